// The two lines with which both a row of the history and the detail begin.
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';

import { AppIcon } from '@/components/icons/AppIcon';
import { Colors } from '@/components/theme/Colors';
import { BodyText } from '@/components/typography/texts';
import { fontFamily, sp, width } from '@/core/config';
import { useIsDarkMode } from '@/store/hooks';

import type { TransactionSummary } from '../rules/transactionSummary';
import { fitFontSize } from './fitFontSize';
import { toneColors } from './toneColors';

const AMOUNT_ROOM = 22;

export function AmountLine({ summary, size = 15 }: { summary: TransactionSummary; size?: number }) {
  const isDark = useIsDarkMode();
  const { strong, light } = toneColors[summary.tone];
  // The grey of the light theme would sink into a dark card.
  const color = isDark && summary.tone === 'neutral' ? Colors.ICON_COLOR : strong;

  return (
    <View style={styles.amountLine}>
      <View style={[styles.glyphBox, !isDark && { backgroundColor: light }]}>
        <AppIcon name={summary.isOutgoing ? 'left_short' : 'right_short'} style={{ color, fontSize: sp(size) }} />
      </View>
      <Text style={[styles.amount, { color, fontSize: fitFontSize(summary.amount, size, AMOUNT_ROOM) }]}>
        {summary.amount}
      </Text>
    </View>
  );
}

export function StatusLine({ summary, style }: { summary: TransactionSummary; style: StyleProp<ViewStyle> }) {
  return (
    <View style={[styles.statusLine, style]}>
      {/* As wide as the arrow's box, so that all statuses begin in one line. */}
      <View style={styles.checkBox}>{summary.isConfirmed && <AppIcon name="check" style={styles.check} />}</View>
      <BodyText style={styles.status}>{summary.statusText}</BodyText>
    </View>
  );
}

const styles = StyleSheet.create({
  amountLine: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: width(8) },
  glyphBox: { padding: width(5), borderRadius: width(6) },
  amount: { flexShrink: 1, minWidth: 0, fontFamily: fontFamily.Roboto700, textTransform: 'uppercase' },
  statusLine: { flexDirection: 'row', alignItems: 'center', gap: width(8) },
  checkBox: { width: sp(15) + width(10), alignItems: 'center' },
  check: { fontSize: sp(15), color: Colors.GREEN },
  status: { flexShrink: 1, minWidth: 0 },
});
