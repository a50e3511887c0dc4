import { StyleSheet } from 'react-native';

import { Colors } from '@/components/theme/Colors';
import { fontFamily, height, sp, width } from '@/core/config';

const LINE_HEIGHT = sp(20);

export const clubStyles = StyleSheet.create({
  page: { gap: height(16), padding: width(16) },
  card: { borderRadius: width(8) },
  centred: { textAlign: 'center' },
  linked: { textAlign: 'center', fontFamily: fontFamily.Roboto700, fontSize: sp(18), lineHeight: sp(24) },
  question: { marginTop: height(8), textAlign: 'center', fontFamily: fontFamily.Roboto500, fontSize: sp(16) },
  buttonTitle: { fontSize: sp(14) },

  attention: { marginTop: height(8), borderRadius: width(8) },
  attentionTitle: { color: Colors.ERROR },
  paragraph: { flexShrink: 1, lineHeight: LINE_HEIGHT },
  step: { flexDirection: 'row', gap: width(10) },
  dot: { width: 4, height: 4, marginTop: LINE_HEIGHT / 2 - 2, borderRadius: 2, backgroundColor: Colors.ICON_COLOR },

  spinner: { height: height(72) },
  sheet: { paddingTop: 0, paddingHorizontal: width(20), paddingBottom: height(20) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderBottomColor: Colors.BORDER_BOTTOM_COLOR,
  },
  rowTexts: {
    flex: 1,
    minWidth: 0,
    minHeight: 48,
    justifyContent: 'center',
    gap: height(4),
    paddingVertical: height(12),
  },
  greyed: { opacity: 0.55 },
  value: { fontFamily: fontFamily.Roboto500, fontSize: sp(15), color: Colors.TEXT_COLOR },
  levelLine: { flexDirection: 'row', alignItems: 'center' },
  level: { width: sp(12), height: sp(12), borderRadius: 2 },
  cross: { width: 44, height: 44 },
  check: { marginLeft: width(8) },

  phraseLine: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingTop: width(16),
    borderTopWidth: 1,
    borderColor: Colors.BORDER_BOTTOM_COLOR,
  },
  phraseTexts: { flex: 1, gap: height(4) },
  phrase: { fontFamily: fontFamily.Roboto700, fontSize: sp(18), letterSpacing: 0.5 },
});
