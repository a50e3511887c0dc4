import { StyleSheet } from 'react-native';

import { fontFamily, height, sp, width } from '@/core/config';

import { Colors } from '../theme/Colors';
import { Font } from '../theme/theme';

export const chipStyles = StyleSheet.create({
  box: { gap: 0, paddingHorizontal: 0 },
  wholeButton: {
    flex: 1,
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: width(15),
  },
  chips: { flex: 1, alignSelf: 'stretch' },
  chipsContent: { flexGrow: 1, alignItems: 'center', gap: width(6), paddingHorizontal: width(8) },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: width(6),
    height: 30,
    paddingHorizontal: width(10),
    borderRadius: width(4),
    backgroundColor: Colors.BACKGROUND,
  },
  chipLabel: { ...Font.font, maxWidth: width(200), fontSize: sp(13) },
  endButton: {
    alignSelf: 'stretch',
    width: Math.max(44, height(48)),
    alignItems: 'center',
    justifyContent: 'center',
    borderLeftWidth: 1,
    borderColor: Colors.INPUT_BORDER_COLOR,
  },
  dots: { ...Font.font, fontFamily: fontFamily.Roboto900, fontSize: sp(18), color: Colors.SECONDARY_TEXT_COLOR },
});
