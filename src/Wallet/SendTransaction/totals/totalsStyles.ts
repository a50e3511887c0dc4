import { StyleSheet } from 'react-native';

import { Colors } from '@/components/theme/Colors';
import { fontFamily, height, sp, width } from '@/core/config';

export const totalsStyles = StyleSheet.create({
  card: { gap: height(12) },
  spinner: { marginVertical: height(28) },
  row: { flexDirection: 'row', alignItems: 'center', gap: width(8) },
  label: { flexShrink: 1 },
  value: { flexGrow: 1, textAlign: 'right' },
  totalRow: { paddingBottom: height(12), borderBottomWidth: 1, borderBottomColor: Colors.INPUT_BORDER_COLOR },
  total: { fontFamily: fontFamily.Roboto700, fontSize: sp(16) },
  tooMuch: { color: Colors.ERROR },
  error: { textAlign: 'right' },
  priority: { gap: height(5), marginTop: height(4) },
  picker: { width: width(140) },
  timeHint: { flex: 1 },
});
