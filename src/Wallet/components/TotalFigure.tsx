import { StyleSheet, View } from 'react-native';

import { BodyText, Caption } from '@/components/typography/texts';
import { fontFamily, height, sp } from '@/core/config';

import { formatAmount, formatFiatValue } from '../rules/formatAmount';
import type { TransactionData } from '../state/withdrawalRecords';

/** What a withdrawal takes from the balance, in large type over its worth. */
export const TotalFigure = ({ label, withdrawal }: { label: string; withdrawal: TransactionData }) => (
  <View style={styles.figure}>
    <Caption>{label}</Caption>
    <BodyText style={styles.total}>{formatAmount(withdrawal.finalSum, withdrawal.walletName)}</BodyText>
    <Caption style={styles.worth}>
      {formatFiatValue(withdrawal.finalSum, withdrawal.dollarCourse, withdrawal.currency)}
    </Caption>
  </View>
);

const styles = StyleSheet.create({
  figure: { gap: height(4) },
  total: { fontFamily: fontFamily.Roboto700, fontSize: sp(26) },
  worth: { fontSize: sp(14) },
});
