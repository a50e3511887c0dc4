import { StyleSheet } from 'react-native';

import { width } from '@/core/config';

export const p2pStyles = StyleSheet.create({
  screen: { flex: 1 },
  list: { marginTop: width(12) },
  rows: { paddingHorizontal: width(16), paddingBottom: width(4) },
});
