import { StyleSheet, View } from 'react-native';

import { BodyText, Caption } from '@/components/texts';
import { fontFamily, height, sp } from '@/core/config';

import { formatAmount, formatFiatValue } from '../rules/formatAmount';
import type { TransactionData } from '../state/withdrawalRecords';

/** A value in full, under its name. */
export const Figure = ({ label, value }: { label: string; value?: string }) => (
  <View style={styles.figure}>
    <Caption>{label}</Caption>
    <BodyText selectable style={styles.value}>
      {value}
    </BodyText>
  </View>
);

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
  figure: { flexGrow: 1, flexShrink: 1, gap: height(4) },
  value: { fontFamily: fontFamily.Roboto500, lineHeight: sp(20) },
  total: { fontFamily: fontFamily.Roboto700, fontSize: sp(26) },
  worth: { fontSize: sp(14) },
});
