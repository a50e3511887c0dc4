import { StyleSheet } from 'react-native';

import { Colors } from '@/components/theme/Colors';
import { sp, width } from '@/core/config';

const divided = { borderTopWidth: 1, borderTopColor: Colors.BACKGROUND };

export const transactionDetailStyles = StyleSheet.create({
  screen: { flex: 1 },
  content: { gap: width(8), padding: width(16) },

  status: { overflow: 'hidden', paddingLeft: width(21) },
  edge: { position: 'absolute', top: 0, bottom: 0, left: 0, width: width(5) },
  statusLine: { ...divided, marginTop: width(14), paddingTop: width(14) },

  notLoaded: { marginTop: 0 },

  details: { paddingVertical: 0 },
  row: { flexDirection: 'row', alignItems: 'center', gap: width(16), paddingVertical: width(12) },
  divided,
  rowTexts: { flex: 1, gap: width(4) },
  value: { lineHeight: sp(19) },
  check: { fontSize: sp(19), color: Colors.GREEN },
});
