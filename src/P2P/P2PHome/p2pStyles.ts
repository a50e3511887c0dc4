import { StyleSheet } from 'react-native';

import { Colors } from '@/components/theme/Colors';
import { width } from '@/core/config';

export const p2pStyles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.BACKGROUND },
  search: { marginTop: width(12), marginHorizontal: width(16) },
  list: { marginTop: width(12) },
  rows: { paddingHorizontal: width(16), paddingBottom: width(4) },
});
