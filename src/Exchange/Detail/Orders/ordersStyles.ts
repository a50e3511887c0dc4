import { StyleSheet } from 'react-native';

import { Colors } from '@/components/theme/Colors';
import { fontFamily, height, sp, width } from '@/core/config';

export const ordersStyles = StyleSheet.create({
  tab: { flex: 1 },
  tabBar: { backgroundColor: Colors.TRANSPARENT },
  cards: { paddingHorizontal: width(16) },
  footer: { flexDirection: 'row', gap: width(12), paddingHorizontal: width(16), paddingVertical: width(8) },
  footerButton: { flex: 1, minHeight: 44, paddingVertical: 0 },

  card: { gap: width(10), marginBottom: width(8), paddingTop: width(14), paddingBottom: 0 },
  line: { flexDirection: 'row', alignItems: 'center', gap: width(8) },
  atEnd: { marginLeft: 'auto' },
  pairName: { fontFamily: fontFamily.Roboto700, fontSize: sp(16) },
  hiddenMark: { fontSize: sp(16) },
  columns: { flexDirection: 'row', gap: width(16) },
  column: { flex: 1 },
  idFigure: { flexDirection: 'row', alignItems: 'flex-start', gap: width(8) },
  entry: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: width(6) },
  entryValue: { maxWidth: '100%', fontFamily: fontFamily.Roboto500, fontSize: sp(13) },
  foot: { flexDirection: 'row', minHeight: 44, borderTopWidth: 1, borderTopColor: Colors.LAVENDER },
  cancel: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  cancelTitle: { fontFamily: fontFamily.Roboto500, fontSize: sp(14), color: Colors.ERROR },

  dialogBody: { gap: height(12), paddingBottom: height(16) },
  question: { lineHeight: sp(28) },
  questionAmount: { fontFamily: fontFamily.Roboto900, fontSize: sp(18) },
  filterBody: { gap: height(20) },
  filterApply: { marginTop: height(12) },
});
