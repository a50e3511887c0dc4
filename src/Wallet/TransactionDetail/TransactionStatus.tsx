import { View } from 'react-native';

import { Card } from '@/components/cards/Card';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { useIsDarkMode } from '@/store/hooks';

import { AmountLine, StatusLine } from '../components/SummaryLines';
import { toneColors } from '../components/toneColors';
import type { TransactionSummary } from '../rules/transactionSummary';
import { transactionDetailStyles as styles } from './transactionDetailStyles';

export function TransactionStatus({ summary }: { summary: TransactionSummary }) {
  const isDark = useIsDarkMode();

  return (
    <Card testID="transaction-status" style={styles.status}>
      <View style={[styles.edge, { backgroundColor: toneColors[summary.tone].strong }]} />
      <AmountLine summary={summary} size={24} />
      <StatusLine summary={summary} style={[styles.statusLine, isDark && darkModeStyles.darkBlueLine]} />
    </Card>
  );
}
