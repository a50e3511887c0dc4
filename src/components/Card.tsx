import { StyleSheet, View, type ViewProps } from 'react-native';

import { width } from '@/core/config';

import { Colors } from './theme/Colors';
import { darkModeStyles } from './theme/darkModeStyles';
import { useDarkLook } from './theme/useDarkLook';

/** A padded box that stands out from the screen's ground in both themes. */
export function Card({ style, ...props }: ViewProps) {
  const isDark = useDarkLook();
  return <View {...props} style={[styles.card, isDark && darkModeStyles.secondaryColor, style]} />;
}

const styles = StyleSheet.create({
  card: { padding: width(16), borderRadius: width(4), backgroundColor: Colors.WHITE },
});
