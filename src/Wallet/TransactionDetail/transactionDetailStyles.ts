import { StyleSheet } from 'react-native';

import { Colors } from '@/components/theme/Colors';
import { Font } from '@/components/theme/theme';
import { sp, width } from '@/core/config';

const divided = { borderTopWidth: 1, borderTopColor: Colors.BACKGROUND };

export const transactionDetailStyles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.BACKGROUND },
  content: { gap: width(8), padding: width(15) },
  card: { overflow: 'hidden', paddingHorizontal: width(16), borderRadius: width(4), backgroundColor: Colors.WHITE },

  status: { paddingVertical: width(16), paddingLeft: width(21) },
  edge: { position: 'absolute', top: 0, bottom: 0, left: 0, width: width(5) },
  statusLine: { ...divided, marginTop: width(14), paddingTop: width(14) },

  row: { flexDirection: 'row', alignItems: 'center', gap: width(16), paddingVertical: width(12) },
  divided,
  rowTexts: { flex: 1, gap: width(4) },
  title: Font.fieldFont,
  value: { ...Font.font, lineHeight: sp(19) },
  check: { fontSize: sp(19), color: Colors.GREEN },
});
