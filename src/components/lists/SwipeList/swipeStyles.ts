import { StyleSheet } from 'react-native';

import { width } from '@/core/config';

/** Of keys under a shut row: screen readers pass over what is wholly transparent. */
export const COVERED_OPACITY = 0.02;

export const swipeStyles = StyleSheet.create({
  row: { overflow: 'hidden' },
  keysLayer: { position: 'absolute', top: 0, right: 0, bottom: 0 },
  keys: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: width(8) },
  front: { zIndex: 1 },
});
