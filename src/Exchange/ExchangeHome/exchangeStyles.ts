import { StyleSheet } from 'react-native';

import { Colors } from '@/components/theme/Colors';
import { cardRadius } from '@/components/theme/theme';
import { fontFamily, sp, width } from '@/core/config';

export const exchangeStyles = StyleSheet.create({
  screen: { flex: 1 },
  list: { marginTop: width(12) },
  rows: { paddingHorizontal: width(16), paddingBottom: width(4) },

  subHeader: { flexDirection: 'row' },
  toggle: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: width(10),
    maxWidth: '50%',
    marginTop: width(12),
    marginLeft: width(16),
  },
  toggleText: { flexShrink: 1, fontSize: sp(13) },
  search: { flex: 1 },

  item: {
    gap: sp(4),
    marginBottom: width(8),
    paddingHorizontal: width(16),
    paddingVertical: width(12),
    borderRadius: cardRadius,
    backgroundColor: Colors.WHITE,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: width(8) },
  star: { fontSize: sp(15) },
  litStar: { color: Colors.YELLOW },
  name: { flex: 1, fontFamily: fontFamily.Roboto700, fontSize: sp(16) },
  price: { fontFamily: fontFamily.Roboto500, fontVariant: ['tabular-nums'] },
  volume: { flex: 1, textAlign: 'right', fontVariant: ['tabular-nums'] },
});
