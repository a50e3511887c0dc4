import { StyleSheet } from 'react-native';

import { fontFamily, sp, width } from '@/core/config';

export const exchangeStatisticStyles = StyleSheet.create({
  // As high as its placeholder, so that the tabs under it never move.
  card: { flexDirection: 'row', gap: width(8), minHeight: width(100) },
  current: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: 0,
    gap: width(12),
    paddingLeft: width(12),
    paddingTop: width(16),
    paddingBottom: width(8),
  },
  price: { fontFamily: fontFamily.Roboto700, fontSize: sp(21), lineHeight: sp(28), fontVariant: ['tabular-nums'] },
  change: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: width(8) },
  fiat: { fontFamily: fontFamily.Roboto900, fontSize: sp(13), fontVariant: ['tabular-nums'] },
  day: { justifyContent: 'center', gap: width(10), maxWidth: '50%', paddingRight: width(12) },
  // In large letters the figures of the day take the whole width.
  column: { flexDirection: 'column' },
  ownHeight: { flexBasis: 'auto' },
  wholeDay: { maxWidth: '100%', paddingBottom: width(12), paddingLeft: width(12) },
  figure: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between', gap: width(8) },
  label: { fontSize: sp(11) },
  value: {
    flexShrink: 1,
    fontFamily: fontFamily.Roboto500,
    fontSize: sp(12),
    textAlign: 'right',
    fontVariant: ['tabular-nums'],
  },
});
