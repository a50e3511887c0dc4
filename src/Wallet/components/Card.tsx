import { StyleSheet, View, type ViewProps } from 'react-native';

import { Colors } from '@/components/theme/Colors';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { lightShadow } from '@/components/theme/theme';
import { width } from '@/core/config';
import { useIsDarkMode } from '@/store/hooks';

/** A box that keeps its children evenly apart. */
export function Card({ style, ...props }: ViewProps) {
  const isDark = useIsDarkMode();
  return <View {...props} style={[styles.card, isDark && darkModeStyles.secondaryColor, style]} />;
}

const styles = StyleSheet.create({
  card: { ...lightShadow, gap: width(16), padding: width(16), borderRadius: width(8), backgroundColor: Colors.WHITE },
});
