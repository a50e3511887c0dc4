/*
 * Lays fields side by side in equal widths, with spacing that cards share.
 */
import { StyleSheet } from 'react-native';

import { width } from '@/core/config';

export const cardStyles = StyleSheet.create({
  halves: { flexDirection: 'row', alignItems: 'flex-start', gap: width(10) },
  half: { flex: 1, minWidth: 0 },
  figures: { gap: width(10) },
});
