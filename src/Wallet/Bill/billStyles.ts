/*
 * Lays out a bill: amount fields that share one row and line up at their lower edges, blocks for
 * the memo and the code, and summary rows. In a summary row the label keeps its width, while a
 * long value shrinks and wraps.
 */
import { StyleSheet } from 'react-native';

import { Colors } from '@/components/theme/Colors';
import { Font } from '@/components/theme/theme';
import { fontFamily, sp, width } from '@/core/config';

export const billStyles = StyleSheet.create({
  amounts: { flexDirection: 'row', alignItems: 'flex-end', gap: width(8) },
  amountField: { flex: 1 },

  memo: { gap: width(12), paddingVertical: width(12) },
  code: { gap: width(8), paddingVertical: width(4), borderBottomWidth: 1, borderBottomColor: Colors.BACKGROUND },
  issued: { fontFamily: fontFamily.Roboto700, fontSize: sp(18), textAlign: 'center' },
  summaryRow: { flexDirection: 'row', justifyContent: 'space-between', gap: width(24) },
  summaryLabel: { flexShrink: 0, fontSize: sp(14) },
  summaryValue: { ...Font.font, flexShrink: 1, fontFamily: fontFamily.Roboto500 },
});
