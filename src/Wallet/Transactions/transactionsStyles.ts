import { StyleSheet } from 'react-native';

import { Colors } from '@/components/theme/Colors';
import { Font } from '@/components/theme/theme';
import { fontFamily, sp, width } from '@/core/config';

const BUTTON = 44;
const STATUS_LINE = 36;

export const transactionsStyles = StyleSheet.create({
  rows: { paddingHorizontal: width(16), paddingBottom: width(8) },

  choices: { gap: width(8), paddingVertical: width(8) },
  listTabs: { flexDirection: 'row', borderRadius: width(4), backgroundColor: Colors.WHITE },
  bold: { fontFamily: fontFamily.Roboto700 },
  statistic: { flexDirection: 'row', justifyContent: 'space-between', gap: width(12), paddingHorizontal: width(4) },
  statisticTitle: { flexShrink: 1, fontSize: sp(14) },

  card: { marginBottom: width(8), padding: 0 },
  lines: { paddingTop: width(10), paddingHorizontal: width(12) },
  amountLine: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: width(8) },
  date: { textAlign: 'right' },
  statusLine: { minHeight: STATUS_LINE, paddingVertical: width(4), paddingRight: BUTTON },
  resendButton: { position: 'absolute', right: 0, bottom: 0, width: BUTTON, height: STATUS_LINE },
  aboveHashLine: { bottom: BUTTON },

  hashLine: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: width(8),
    height: BUTTON,
    borderTopWidth: 1,
    borderTopColor: Colors.BACKGROUND,
  },
  hashLabel: {
    overflow: 'hidden',
    paddingVertical: width(4),
    paddingHorizontal: width(6),
    borderRadius: width(4),
    backgroundColor: Colors.BACKGROUND,
    fontFamily: fontFamily.Roboto700,
    fontSize: sp(11),
  },
  hash: { ...Font.font, width: width(130), fontSize: sp(12), textTransform: 'uppercase' },
  hashButtons: { position: 'absolute', right: 0, bottom: 0, flexDirection: 'row' },
  hashButton: { width: BUTTON, height: BUTTON },
});
