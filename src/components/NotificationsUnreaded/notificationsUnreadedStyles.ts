import { StyleSheet } from 'react-native';

import { fontFamily, height, sp, width } from '@/core/config';

import { Colors } from '../theme/Colors';
import { Font, lightShadow } from '../theme/theme';

export const notificationsUnreadedStyles = StyleSheet.create({
  body: { paddingHorizontal: width(16), paddingTop: height(14), paddingBottom: height(24) },
  empty: { ...Font.fieldFont, fontSize: sp(16), textAlign: 'center', paddingVertical: height(40) },
  hint: { ...Font.fieldFont, textAlign: 'center', marginBottom: height(12) },
  listBox: { flexShrink: 1, maxHeight: height(550) },
  rows: { gap: width(8) },
  spinner: { position: 'absolute', left: 0, right: 0, bottom: height(12), pointerEvents: 'none' },
  markAll: { alignSelf: 'center', marginVertical: height(8), padding: width(12) },
  markAllText: { ...Font.font, fontFamily: fontFamily.Roboto500, textAlign: 'center', color: Colors.BLUE },
  notice: { gap: sp(10), padding: width(14), borderRadius: width(8), backgroundColor: Colors.BACKGROUND },
  archived: { backgroundColor: Colors.WHITE },
  archivedLink: { backgroundColor: Colors.BACKGROUND },
  noticeText: { ...Font.font, lineHeight: sp(19) },
  noticeFoot: { flexDirection: 'row', alignItems: 'center', gap: width(12) },
  link: {
    ...lightShadow,
    paddingHorizontal: width(14),
    paddingVertical: sp(6),
    borderRadius: 100,
    backgroundColor: Colors.WHITE,
  },
  linkText: { ...Font.fieldFont, fontFamily: fontFamily.Roboto500, color: Colors.BLUE },
  date: { ...Font.fieldFont, flex: 1, textAlign: 'right' },
});
