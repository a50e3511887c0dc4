import { StyleSheet } from 'react-native';

import { Colors } from '@/components/theme/Colors';
import { fontFamily, sp, width } from '@/core/config';

const ROW_HEIGHT = Math.max(24, width(26));

export const bookStyles = StyleSheet.create({
  card: { paddingTop: 0, paddingHorizontal: width(12), paddingBottom: width(12) },

  units: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center' },
  unitsLabel: { marginRight: width(6) },
  unit: { minWidth: 48, height: 44, alignItems: 'center', justifyContent: 'center' },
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
  totalText: { fontFamily: fontFamily.Roboto700, fontSize: sp(13), fontVariant: ['tabular-nums'] },
  totalFiat: { fontSize: sp(11), fontVariant: ['tabular-nums'] },

  bars: { position: 'absolute', top: 0, right: 0, left: 0, alignItems: 'flex-end' },
  bar: { height: ROW_HEIGHT - 1, marginTop: 1 },
  level: { height: ROW_HEIGHT, flexDirection: 'row', alignItems: 'center', gap: width(4), paddingRight: width(4) },
  own: { fontSize: sp(12), color: Colors.YELLOW },
  amount: { flex: 1, fontSize: sp(12), fontVariant: ['tabular-nums'] },
  price: { fontFamily: fontFamily.Roboto700, fontSize: sp(13), fontVariant: ['tabular-nums'] },
});
