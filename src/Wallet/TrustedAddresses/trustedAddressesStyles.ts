import { StyleSheet } from 'react-native';

import { Colors } from '@/components/theme/Colors';
import { Font } from '@/components/theme/theme';
import { fontFamily, height, sp, width } from '@/core/config';

export const ROW_OPEN_WIDTH = width(180);

const SIDE = width(16);
const ROW_HEIGHT = width(76);
const ROW_GAP = height(8);

export const trustedAddressesStyles = StyleSheet.create({
  screen: { flex: 1 },
  search: { marginTop: height(16), marginHorizontal: SIDE },
  body: { flex: 1 },
  hint: { marginHorizontal: SIDE, marginVertical: height(12), textAlign: 'center' },
  rows: { paddingHorizontal: SIDE },
  add: { marginHorizontal: SIDE, marginTop: height(8), marginBottom: height(16) },

  menu: {
    flexGrow: 0,
    flexShrink: 0,
    marginTop: height(8),
    borderBottomWidth: 1,
    borderBottomColor: Colors.INPUT_BORDER_COLOR,
  },
  menuEntries: { flexDirection: 'row', minHeight: 44, paddingHorizontal: SIDE },
  menuEntry: {
    justifyContent: 'center',
    paddingHorizontal: width(12),
    borderBottomWidth: height(3),
    borderBottomColor: Colors.TRANSPARENT,
  },
  shownMenuEntry: { borderBottomColor: Colors.BLUE },
  menuLabel: { ...Font.font, color: Colors.SECONDARY_TEXT_COLOR },
  shownMenuLabel: { fontFamily: fontFamily.Roboto700, color: Colors.TEXT_COLOR },

  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: width(14),
    minHeight: ROW_HEIGHT,
    marginBottom: ROW_GAP,
    paddingVertical: height(10),
  },
  rowTexts: { flex: 1, minWidth: 0, gap: height(4) },
  name: { fontFamily: fontFamily.Roboto700, fontSize: sp(15) },
  address: { lineHeight: sp(16) },
  rowGlyph: { fontSize: sp(20) },
  rowKey: { width: ROW_HEIGHT, height: ROW_HEIGHT, marginBottom: ROW_GAP, borderRadius: width(8) },
});
