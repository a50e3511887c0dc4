import { View } from 'react-native';

import { Card } from '@/components/cards/Card';
import { AppIcon, type IconName } from '@/components/icons/AppIcon';
import { Colors } from '@/components/theme/Colors';
import { BodyText, Caption } from '@/components/typography/texts';
import { addSeparator, countDigitsForCcy, trimSeparator } from '@/core/appHelpers';
import { darkMode } from '@/core/config';
import type { Numeric } from '@/core/decimal';
import { useTranslate } from '@/core/localeService';
import { useIsDarkMode } from '@/store/hooks';

import { timeFormat } from '../rules/profileTexts';
import type { TradeStatistic } from '../state/records';
import { RatingCard } from './RatingCard';
import { statisticStyles as styles } from './statisticStyles';

type Props = { statistic: Partial<TradeStatistic>; cancellations: number };

export function Statistic({ statistic, cancellations }: Props) {
  const t = useTranslate();
  const blue = useIsDarkMode() ? darkMode.BLUE_COLOR : Colors.BLUE;

  const average = (label: string, seconds: Numeric, color: string) => (
    <Tile label={label} value={timeFormat(t, seconds)} glyph="time" color={color} />
  );

  return (
    <>
      <RatingCard rating={statistic.rating} />
      <Card style={styles.row}>
        <Count label={t('statistic.transactionsPerformedOnP2p')} count={statistic.amount_operations} />
        {cancellations > 0 && (
          <Count label={`${t('tradeOfferDetail.cancellationDeals')}:`} count={cancellations} isBad />
        )}
      </Card>
      <View style={styles.row}>
        <Tile
          label={t('statistic.totalASmountOperationsOnP2p')}
          value={`${trimSeparator(statistic.sum, countDigitsForCcy('USD'))} USD`}
          glyph="sum"
          color={Colors.ERROR}
        />
        <Tile
          label={t('statistic.counterpartiesOnP2p')}
          value={addSeparator(statistic.amount_partners)}
          glyph="user"
          color={Colors.GREEN}
        />
      </View>
      <View style={styles.row}>
        {average(t('statistic.averagePaymentTime'), statistic.execution_time, '#F05AEA')}
        {average(t('statistic.averageReactionTime'), statistic.reaction_time, blue)}
      </View>
      <View style={styles.row}>
        {average(t('statistic.averageTransactionTime'), statistic.transaction_time, blue)}
        {average(t('statistic.averageConfirmationTime'), statistic.confirmation_time, '#5AD5F0')}
      </View>
    </>
  );
}

const Count = ({ label, count, isBad }: { label: string; count: Numeric; isBad?: boolean }) => (
  <View style={styles.cell}>
    <Caption style={[styles.centred, isBad && styles.bad]}>{label}</Caption>
    <BodyText style={[styles.count, isBad && styles.bad]}>{addSeparator(count)}</BodyText>
  </View>
);

const Tile = ({ label, value, glyph, color }: { label: string; value: string; glyph: IconName; color: string }) => (
  <Card style={[styles.cell, styles.tile]}>
    <View style={styles.tileHead}>
      <Caption style={styles.tileLabel}>{label}</Caption>
      <AppIcon name={glyph} style={[styles.tileGlyph, { color }]} />
    </View>
    <BodyText style={styles.tileValue}>{value}</BodyText>
  </Card>
);
