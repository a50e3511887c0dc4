/*
 * Styles shared by the subscription page and its rows, sized through the helpers of the
 * configuration.
 */
import { StyleSheet } from 'react-native';

import { Colors } from '@/components/theme/Colors';
import { fontFamily, height, sp, width } from '@/core/config';

/**
 * The texts take all the width left between picture and tick, which pushes the tick to the far
 * edge, and their zero minimum width lets long titles shrink. The room below a row belongs to the
 * pressable wrapper, not to the card.
 */
export const subscriptionsStyles = StyleSheet.create({
  page: { padding: width(16) },
  introduction: { gap: height(8), marginBottom: height(16) },
  banner: { width: '100%', height: width(118), marginBottom: height(8) },
  sentence: { textAlign: 'center', lineHeight: sp(20) },
  price: { textAlign: 'center', fontFamily: fontFamily.Roboto900, fontSize: sp(26) },

  rowRoom: { marginBottom: width(8), borderRadius: width(4) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: width(12),
    paddingVertical: width(12),
  },
  picture: { width: width(40), height: width(40) },
  texts: { flex: 1, minWidth: 0, gap: height(4) },
  title: { fontFamily: fontFamily.Roboto700, fontSize: sp(15) },
  date: { fontFamily: fontFamily.Roboto500, fontSize: sp(12) },
  inactive: { color: Colors.ERROR },
  tick: { width: width(22), height: width(22) },
});
