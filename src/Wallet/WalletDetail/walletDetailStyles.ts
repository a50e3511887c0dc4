import { StyleSheet } from 'react-native';

import { Colors } from '@/components/theme/Colors';
import { Font } from '@/components/theme/theme';
import { fontFamily, height, sp, width } from '@/core/config';

// The cards stand close together, and read as one block.
const SEAM = 2;

export const walletDetailStyles = StyleSheet.create({
  screen: { flex: 1 },
  balances: { paddingHorizontal: width(16) },
  pattern: { position: 'absolute', top: 0, right: 0, width: width(382), height: '100%' },

  balanceCard: {
    overflow: 'hidden',
    borderRadius: width(4),
    flexDirection: 'row',
    minHeight: height(96),
    marginTop: SEAM,
    backgroundColor: Colors.BLUE,
  },
  balance: { flex: 1, justifyContent: 'center', gap: height(6), padding: width(16) },
  balanceLabel: { ...Font.font, color: Colors.WHITE },
  balanceAmount: { fontFamily: fontFamily.Roboto700, color: Colors.WHITE },
  send: {
    minWidth: width(88),
    alignItems: 'center',
    justifyContent: 'center',
    gap: height(6),
    paddingHorizontal: width(8),
    backgroundColor: 'rgba(255, 255, 255, 0.1)',
  },
  sendIcon: { fontSize: sp(28), color: Colors.WHITE },
  sendLabel: { fontFamily: fontFamily.Roboto700, fontSize: sp(13), color: Colors.WHITE },

  tiles: { flexDirection: 'row', gap: SEAM, marginTop: SEAM },
  tile: { flex: 1, gap: height(3), paddingVertical: width(10), paddingHorizontal: width(8), borderRadius: width(4) },
  tileIconBox: {
    alignSelf: 'flex-start',
    marginBottom: height(5),
    padding: width(4),
    borderRadius: width(6),
    backgroundColor: '#E8F4FF',
  },
  tileIcon: { fontSize: sp(16), transform: [{ scaleY: -1 }] },
  tileAmount: { fontFamily: fontFamily.Roboto700 },
  tileLabel: { fontSize: sp(11) },

  paraminingCard: {
    overflow: 'hidden',
    paddingVertical: 0,
    justifyContent: 'center',
    gap: height(4),
    minHeight: height(68),
    marginTop: SEAM,
    borderRadius: width(4),
  },
  paraminingAmount: { fontFamily: fontFamily.Roboto900, fontSize: sp(18) },

  tabBar: { marginTop: width(8), marginHorizontal: width(16), borderRadius: width(4) },
});
