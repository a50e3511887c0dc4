import { StyleSheet } from 'react-native';

import { Colors } from '@/components/theme/Colors';
import { cardRadius } from '@/components/theme/theme';
import { fontFamily, sp, width } from '@/core/config';

export const walletStyles = StyleSheet.create({
  screen: { flex: 1 },
  totalCard: {
    gap: sp(4),
    marginTop: width(12),
    marginHorizontal: width(16),
    padding: width(16),
    borderRadius: cardRadius,
    backgroundColor: Colors.BLUE,
    overflow: 'hidden',
  },
  pattern: { position: 'absolute', top: 0, right: 0, width: width(382), height: width(120) },
  totalLabel: { color: Colors.WHITE, fontFamily: fontFamily.Roboto, fontSize: sp(14) },
  total: { color: Colors.WHITE, fontFamily: fontFamily.Roboto700, fontSize: sp(26), fontVariant: ['tabular-nums'] },
  list: { marginTop: width(12) },
  rows: { paddingHorizontal: width(16), paddingBottom: width(4) },
});
