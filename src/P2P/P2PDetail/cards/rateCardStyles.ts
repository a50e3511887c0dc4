import { StyleSheet } from 'react-native';

import { patternedCardStyles } from '@/components/coins/patternedCardStyles';
import { Colors } from '@/components/theme/Colors';
import { Font } from '@/components/theme/theme';
import { sp, width } from '@/core/config';

const ROW = Math.max(44, sp(55));

export const rateCardStyles = StyleSheet.create({
  ...patternedCardStyles,
  row: { minHeight: ROW, gap: width(12), paddingHorizontal: width(16), paddingVertical: sp(8) },
  figures: { flexDirection: 'row', flexWrap: 'wrap', columnGap: width(28), rowGap: sp(8) },
  mark: { fontSize: sp(20), color: Colors.INPUT_FOCUS_BORDER_COLOR },
  header: { flexDirection: 'row' },
  toggle: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  caret: { fontSize: sp(24), color: Colors.ICON_COLOR },
  statistics: { width: ROW, borderLeftWidth: 1, borderColor: Colors.BACKGROUND },
  markets: { paddingVertical: sp(6), borderTopWidth: 1, borderColor: Colors.BACKGROUND },
  market: { flexDirection: 'row', gap: width(12), paddingHorizontal: width(16), paddingVertical: sp(6) },
  marketName: { ...Font.font, flex: 1, minWidth: 0, color: Colors.SECONDARY_TEXT_COLOR },
  marketRate: { ...Font.font, maxWidth: '70%', textAlign: 'right' },
});
