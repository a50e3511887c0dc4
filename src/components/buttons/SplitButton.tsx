import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { height, width } from '@/core/config';

import { Colors } from '../theme/Colors';
import { darkModeStyles } from '../theme/darkModeStyles';
import { raisedShadow } from '../theme/theme';
import { useDarkLook } from '../theme/useDarkLook';
import { Button } from './Button';

type Half = { title: string; onPress: () => void; disabled?: boolean; isLoading?: boolean };
type Props = { primary: Half; secondary?: Half; style?: StyleProp<ViewStyle> };

const HEIGHT = Math.max(44, height(50));

/** One pill in two halves, for the foot of a screen. Without `secondary` the pill is whole. */
export function SplitButton({ primary, secondary, style }: Props) {
  const isDark = useDarkLook();

  return (
    <View style={[styles.row, style]}>
      <Button {...primary} style={[styles.half, secondary && styles.left]} />
      {secondary && (
        <Button
          {...secondary}
          style={[styles.half, styles.right]}
          styleText={!secondary.disabled && (isDark ? darkModeStyles.button2TextColor : styles.secondaryTitle)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: width(2), marginHorizontal: width(27) },
  // A larger radius would be scaled down to fit, and the small corners with it.
  half: { ...raisedShadow, flex: 1, minHeight: HEIGHT, paddingVertical: 0, borderRadius: HEIGHT / 2 },
  left: { borderTopRightRadius: 4, borderBottomRightRadius: 4 },
  right: { borderTopLeftRadius: 4, borderBottomLeftRadius: 4, borderColor: Colors.TRANSPARENT },
  secondaryTitle: { color: Colors.SECONDARY_TEXT_COLOR },
});
