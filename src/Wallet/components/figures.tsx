import { StyleSheet, View } from 'react-native';

import { BodyText, Caption } from '@/components/texts';
import { fontFamily, height, sp } from '@/core/config';

import { formatAmount, formatFiatValue } from '../rules/formatAmount';
import type { TransactionData } from '../state/withdrawalRecords';

type FigureProps = {
  label: string;
  value?: string;
  /** Shares a row evenly with its neighbours. */
  isColumn?: boolean;
};

/** A value in full, under its name. */
export const Figure = ({ label, value, isColumn }: FigureProps) => (
  <View style={[styles.figure, isColumn && styles.column]}>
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
  figure: { gap: height(4) },
  column: { flex: 1 },
  value: { fontFamily: fontFamily.Roboto500, lineHeight: sp(20) },
  total: { fontFamily: fontFamily.Roboto700, fontSize: sp(26) },
  worth: { fontSize: sp(14) },
});
