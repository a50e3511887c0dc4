/*
 * Draws the fees of the three commission tabs. Each component takes the raw commissions, lets its
 * function in `feeFigures` filter and format them, and only lays out the finished strings. No
 * number is worked out here, so a change of decimals or of what is hidden belongs in `feeFigures`.
 */
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/cards/Card';
import { CoinCircle } from '@/components/coins/CoinIcon';
import { getCryptoName } from '@/components/coins/cryptoCurrencyHelpers';
import { FigureRow } from '@/components/typography/figures';
import { BodyText, Caption } from '@/components/typography/texts';
import { fontFamily, sp, width } from '@/core/config';
import { useTranslate } from '@/core/localeService';
import type { CommissionParams } from '@/store/settings/records';

import { exchangeFigures, p2pFigures, transferFigures } from './feeFigures';

type Props = { commissions: CommissionParams };

/**
 * Takes the label and value as one object and spreads it, adding only the bold style for the
 * value.
 */
const Fee = (figure: { label: string; value: string }) => <FigureRow {...figure} valueStyle={styles.bold} />;

const Title = ({ text }: { text: string }) => <BodyText style={[styles.bold, styles.title]}>{text}</BodyText>;

/**
 * Gives one card for each coin. The ticker is the React key, so it must not occur twice. It is
 * shown as the service spells it and put in upper case only to look up the coin's name.
 */
export function TransferFees({ commissions }: Props) {
  const t = useTranslate();

  return transferFigures(commissions).map(({ ticker, confirmations, minInput, minOutput, withdrawalFee }) => (
    <Card key={ticker} testID={`fees-${ticker}`} style={styles.card}>
      <View style={styles.head}>
        <CoinCircle ticker={ticker} />
        <View style={styles.names}>
          <Title text={ticker} />
          <Caption>{getCryptoName(ticker.toUpperCase())}</Caption>
        </View>
      </View>
      <Fee label={t('commissions.confirmations')} value={confirmations} />
      <Fee label={t('commissions.minInput')} value={minInput} />
      <Fee label={t('commissions.minOutput')} value={minOutput} />
      <Fee label={t('commissions.withdrawalCommission')} value={withdrawalFee} />
    </Card>
  ));
}

export function P2PFees({ commissions }: Props) {
  const t = useTranslate();
  const figures = p2pFigures(commissions);
  // Without this an empty list would leave a card with a title and no rows. The other two
  // components need no such check, because their cards are made per entry and an empty list maps
  // to nothing.
  if (figures.length === 0) return null;

  return (
    <Card testID="fees-p2p" style={styles.card}>
      <Title text={t('commissions.minTransactionAmount')} />
      {figures.map(({ ticker, minSum }) => (
        <Fee key={ticker} label={ticker} value={minSum} />
      ))}
    </Card>
  );
}

export function ExchangeFees({ commissions }: Props) {
  const t = useTranslate();

  // The pair is key, test id and title at once. The commission is shown as a bare figure, such as
  // 0.25, with no percent sign added here.
  return exchangeFigures(commissions).map(({ pair, percent, minSum }) => (
    <Card key={pair} testID={`fees-${pair}`} style={styles.card}>
      <Title text={pair} />
      <Fee label={t('commissions.commission')} value={percent} />
      <Fee label={t('commissions.minTransactionAmount')} value={minSum} />
    </Card>
  ));
}

const styles = StyleSheet.create({
  card: { gap: width(12) },
  head: { flexDirection: 'row', alignItems: 'center', gap: width(12) },
  names: { flex: 1, gap: width(2) },
  title: { fontSize: sp(16) },
  bold: { fontFamily: fontFamily.Roboto700 },
});
