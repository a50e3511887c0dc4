import { Text, View } from 'react-native';

import { AppIcon, type IconName } from '@/components/icons/AppIcon';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { useIsDarkMode } from '@/store/hooks';

import { walletDetailStyles as styles } from './walletDetailStyles';

type Props = { amount: string; label: string; iconName: IconName; color: string };

export function SubBalance({ amount, label, iconName, color }: Props) {
  const isDark = useIsDarkMode();

  return (
    <View
      accessible
      role="group"
      aria-label={`${label} ${amount}`}
      style={[styles.tile, isDark && darkModeStyles.secondaryColor]}
    >
      <View style={styles.tileIconBox}>
        <AppIcon name={iconName} style={[styles.tileIcon, { color }]} />
      </View>
      <Text style={[styles.tileAmount, isDark && darkModeStyles.textWhiteColor]}>{amount}</Text>
      <Text style={[styles.tileLabel, isDark && darkModeStyles.secondaryTextColor]}>{label}</Text>
    </View>
  );
}
