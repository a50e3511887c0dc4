import { StyleSheet } from 'react-native';

import { height, width } from '@/core/config';

export const cardStyles = StyleSheet.create({
  input: { height: Math.max(44, height(45)) },
  halves: { flexDirection: 'row', alignItems: 'flex-start', gap: width(10) },
  half: { flex: 1, minWidth: 0 },
  figures: { gap: width(10) },
});
