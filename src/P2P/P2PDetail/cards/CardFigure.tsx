import { StyleSheet, Text, View } from 'react-native';

import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { Font } from '@/components/theme/theme';
import { fontFamily, sp } from '@/core/config';

/** A value of a rate card under its label. */
export function CardFigure({ label, value, isDark }: { label: string; value: string; isDark: boolean }) {
  return (
    <View style={styles.figure}>
      <Text style={[styles.label, isDark && darkModeStyles.secondaryTextColor]}>{label}</Text>
      <Text style={[styles.value, isDark && darkModeStyles.textWhiteColor]}>{value}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  figure: { flexShrink: 1, gap: sp(4) },
  label: { ...Font.fieldFont, fontSize: sp(11), letterSpacing: 0.4, textTransform: 'uppercase' },
  value: { ...Font.font, fontFamily: fontFamily.Roboto700 },
});
