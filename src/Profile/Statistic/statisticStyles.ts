import { StyleSheet } from 'react-native';

import { Colors } from '@/components/theme/Colors';
import { fontFamily, sp, width } from '@/core/config';

import { CARD_GAP } from '../profileStyles';

export const GAUGE_WIDTH = width(217);
export const GAUGE_STROKE = width(15);
/** The round ends of the ring reach below its centre. */
export const GAUGE_HEIGHT = (GAUGE_WIDTH + GAUGE_STROKE) / 2;

export const statisticStyles = StyleSheet.create({
  ratingCard: { alignItems: 'center', paddingVertical: width(20), borderRadius: width(4) },
  gauge: { width: GAUGE_WIDTH, minHeight: GAUGE_HEIGHT, gap: 2, alignItems: 'center', justifyContent: 'flex-end' },
  arcs: { position: 'absolute', top: 0, left: 0 },
  percent: { fontFamily: fontFamily.Roboto700, fontSize: sp(24) },

  row: { flexDirection: 'row', gap: CARD_GAP },
  cell: { flex: 1, minWidth: 0, gap: width(8), justifyContent: 'space-between' },
  centred: { textAlign: 'center' },
  count: { fontFamily: fontFamily.Roboto700, fontSize: sp(18), textAlign: 'center' },
  bad: { color: Colors.ERROR },

  tile: { padding: width(12) },
  tileHead: { flexDirection: 'row', alignItems: 'flex-start', gap: width(6) },
  tileLabel: { flex: 1, minWidth: 0 },
  tileGlyph: { fontSize: sp(18) },
  tileValue: { fontFamily: fontFamily.Roboto700 },
});
