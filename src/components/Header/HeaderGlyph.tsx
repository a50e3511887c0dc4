import { Text, View } from 'react-native';

import { AppIcon, type IconName } from '../icons/AppIcon';
import { headerStyles as styles } from './headerStyles';

type Props = { iconName: IconName; count?: number };

export const badgeText = (count: number) => (count > 9 ? '9+' : String(count));

/** What a button of the header shows. A notice that covers the header draws it again. */
export const HeaderGlyph = ({ iconName, count = 0 }: Props) => (
  <View style={styles.button}>
    <AppIcon name={iconName} style={styles.icon} />
    {count > 0 && (
      <View style={styles.badge}>
        <Text allowFontScaling={false} style={styles.badgeText}>
          {badgeText(count)}
        </Text>
      </View>
    )}
  </View>
);
