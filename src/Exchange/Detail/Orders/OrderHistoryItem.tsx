import { View } from 'react-native';

import { Card } from '@/components/cards/Card';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { useDarkLook } from '@/components/theme/useDarkLook';
import { BodyText, Caption } from '@/components/typography/texts';
import {
  countDigitsForCcy,
  countDigitsForExchangeAmount,
  countDigitsForExchangeCourse,
  trimSeparator,
} from '@/core/appHelpers';
import { formatDate } from '@/core/dates';
import { max, multiply, subtract } from '@/core/decimal';
import { useTranslate } from '@/core/localeService';

import type { ExchangeOrder } from '../../state/records';
import { CardHead, CopyId } from './cardParts';
import { tickersOf } from './orderFacts';
import { ordersStyles as styles } from './ordersStyles';

const EXECUTED = 2;

export function OrderHistoryItem({ order }: { order: ExchangeOrder }) {
  const t = useTranslate();
  const isDark = useDarkLook();
  const { id, price, sum, balance, commission, status } = order;
  const { main, last } = tickersOf(order);
  const priceDigits = countDigitsForExchangeCourse(main + last, last, order.price);
  const amountDigits = countDigitsForExchangeAmount(main);

  return (
    <Card testID="finished-order" style={styles.card}>
      <CardHead order={order} time={formatDate(order.ord_create_time, 'HH:mm DD.MM.YY')} />
      <View style={styles.columns}>
        <Entry label={t('exchangeDetail.price', { ccy: last })} value={trimSeparator(price, priceDigits)} />
        <Entry label={`${t('exchangeDetail.cost')} ${last}`} value={trimSeparator(multiply(sum, price), priceDigits)} />
      </View>
      <View style={styles.columns}>
        <Entry label={`${t('exchangeDetail.sum')} ${main}`} value={trimSeparator(sum, amountDigits)} />
        <Entry
          label={`${t('exchangeDetail.commission')} ${last}`}
          value={`${trimSeparator(commission, countDigitsForCcy(last))}%`}
        />
      </View>
      <View style={styles.columns}>
        <Entry
          label={`${t('exchangeDetail.executed')} ${main}`}
          value={trimSeparator(max(subtract(sum, balance), 0), amountDigits)}
        />
      </View>
      <View style={[styles.foot, styles.line, isDark && darkModeStyles.darkBlueLine]}>
        <Caption>{`${t('dealDetail.orderId')}: ${id}`}</Caption>
        <CopyId id={id} />
        <BodyText style={[styles.atEnd, styles.entryValue]}>
          {t(status === EXECUTED ? 'exchangeDetail.statusExecuted' : 'exchangeDetail.statusCancelled')}
        </BodyText>
      </View>
    </Card>
  );
}

/** A value that is too long for its label's line goes under it, whole. */
const Entry = ({ label, value }: { label: string; value: string }) => (
  <View style={[styles.column, styles.entry]}>
    <Caption>{label}</Caption>
    <BodyText style={[styles.atEnd, styles.entryValue]}>{value}</BodyText>
  </View>
);
