import { StyleSheet } from 'react-native';

import { Colors } from '@/components/theme/Colors';
import { Font } from '@/components/theme/theme';
import { fontFamily, height, sp, width } from '@/core/config';

export const addressInfoStyles = StyleSheet.create({
  screen: { flex: 1 },
  column: { padding: width(16) },
  cards: { gap: width(12), marginTop: width(12) },

  nameCard: { flexDirection: 'row', alignItems: 'center', gap: width(12), paddingVertical: width(4) },
  name: { marginVertical: width(8), flex: 1, minWidth: 0, fontFamily: fontFamily.Roboto700, fontSize: sp(16) },
  setName: { marginTop: height(24) },

  qrCard: { gap: width(20), paddingTop: width(20), paddingBottom: width(2) },
  qrCaption: { marginBottom: -width(4), textAlign: 'center' },
  qrButtons: { flexDirection: 'row', paddingTop: width(2), borderTopWidth: 1, borderTopColor: Colors.BACKGROUND },
  qrButton: { flex: 1 },

  infoBlock: { gap: width(12), paddingVertical: width(12) },

  notes: { flexGrow: 1, gap: width(12), paddingVertical: width(16) },
  note: { flexDirection: 'row', gap: width(8) },
  noteIcon: { fontSize: sp(17), color: Colors.SECONDARY_TEXT_COLOR },
  noteText: { ...Font.fieldFont, flex: 1, lineHeight: sp(17) },
  noteFigure: { fontFamily: fontFamily.Roboto700 },
  warning: { color: Colors.ERROR },

  foot: { flexDirection: 'row' },
  footButton: { flexGrow: 1, flexShrink: 1 },
  leftHalf: { borderTopRightRadius: 0, borderBottomRightRadius: 0 },
  rightHalf: { borderLeftWidth: 0, borderTopLeftRadius: 0, borderBottomLeftRadius: 0 },
});
