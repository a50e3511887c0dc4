import { StyleSheet } from 'react-native';

import { Colors } from '@/components/theme/Colors';
import { fontFamily, sp, width } from '@/core/config';

const ROW_HEIGHT = Math.max(24, width(26));

/** In large letters amount and price do not fit beside one another: the price goes under the amount. */
export function levelLook(fontScale: number) {
  const hasTwoLines = fontScale > 1.12;
  return { hasTwoLines, height: ROW_HEIGHT * fontScale * (hasTwoLines ? 1.5 : 1) };
}

export const bookStyles = StyleSheet.create({
  card: { paddingTop: 0, paddingHorizontal: width(12), paddingBottom: width(12) },

  units: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center' },
  unitsLabel: { marginRight: width(6) },
  unit: { minWidth: 48, height: 44, paddingHorizontal: width(6), alignItems: 'center', justifyContent: 'center' },
  unitText: { fontFamily: fontFamily.Roboto500, fontSize: sp(13) },
  unknownUnit: { opacity: 0.5 },
  activeUnitText: { fontFamily: fontFamily.Roboto700, color: Colors.BLUE },

  sides: { flexDirection: 'row', gap: width(12) },
  side: { flex: 1, minWidth: 0 },
  headings: { flexDirection: 'row', justifyContent: 'space-between', gap: width(4) },
  heading: { flexShrink: 1, fontSize: sp(11) },
  right: { textAlign: 'right' },
  total: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: width(6),
    borderBottomWidth: 2,
  },
  totalText: { textAlign: 'center', fontFamily: fontFamily.Roboto700, fontSize: sp(13), fontVariant: ['tabular-nums'] },
  totalFiat: { fontSize: sp(11), fontVariant: ['tabular-nums'] },

  bars: { position: 'absolute', top: 0, right: 0, left: 0, alignItems: 'flex-end' },
  bar: { marginTop: 1 },
  level: { flexDirection: 'row', alignItems: 'center', columnGap: width(4), paddingRight: width(4) },
  twoLines: { flexWrap: 'wrap', alignContent: 'center' },
  own: { fontSize: sp(12), color: Colors.YELLOW },
  amount: { flexGrow: 1, flexShrink: 1, flexBasis: 0, fontSize: sp(12), fontVariant: ['tabular-nums'] },
  ownLine: { flexBasis: '80%' },
  price: { marginLeft: 'auto', fontFamily: fontFamily.Roboto700, fontSize: sp(13), fontVariant: ['tabular-nums'] },
});
