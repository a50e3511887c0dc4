/*
 * Styles of the ZOR purchase form, with the red variants used while the amount is below the
 * minimum.
 */
import { StyleSheet } from 'react-native';

import { Colors } from '@/components/theme/Colors';
import { fontFamily, height, sp, width } from '@/core/config';

/**
 * The frame of a refused purchase is one unit wide and has a margin of minus one, so the two
 * cancel out and nothing shifts when it appears. Its large radius gives it fully rounded ends.
 */
export const subscriptionsZorStyles = StyleSheet.create({
  page: { padding: width(16) },
  tinted: { gap: height(4), padding: width(12), borderRadius: width(8), backgroundColor: Colors.BACKGROUND },
  sentence: { textAlign: 'center', lineHeight: sp(20) },
  bold: { fontFamily: fontFamily.Roboto700 },
  title: { textAlign: 'center', fontFamily: fontFamily.Roboto700, fontSize: sp(16) },
  banner: { width: '100%', height: width(108) },
  label: { marginBottom: height(5) },
  field: { height: height(48) },
  invalidField: { borderColor: Colors.ERROR },
  coin: { minWidth: width(52), alignItems: 'center' },
  price: { textAlign: 'center', fontFamily: fontFamily.Roboto700, fontSize: sp(16) },
  limit: { textAlign: 'center', fontFamily: fontFamily.Roboto900, fontSize: sp(24) },
  // A disabled button has no border of its own.
  refusedFrame: { margin: -1, borderWidth: 1, borderRadius: 100, borderColor: Colors.ERROR },
  refusedTitle: { color: Colors.ERROR },
});
