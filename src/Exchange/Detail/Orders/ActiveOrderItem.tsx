import { Text, View } from 'react-native';

import { CardButton } from '@/components/buttons/CardButton';
import { Touchable } from '@/components/buttons/Touchable';
import { Card } from '@/components/cards/Card';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { useDarkLook } from '@/components/theme/useDarkLook';
import { Figure } from '@/components/typography/figures';
import { countDigitsForExchangeAmount, countDigitsForExchangeCourse, trimSeparator } from '@/core/appHelpers';
import { useTranslate } from '@/core/localeService';

import type { ExchangeOrder } from '../../state/records';
import { CardHead, CopyId } from './cardParts';
import { tickersOf } from './orderFacts';
import { ordersStyles as styles } from './ordersStyles';

type Props = { order: ExchangeOrder; onCancel: () => void; onEdit: () => void };

export function ActiveOrderItem({ order, onCancel, onEdit }: Props) {
  const t = useTranslate();
  const isDark = useDarkLook();
  const { main, last } = tickersOf(order);
  const [day = '', clock = ''] = order.time.split(' ');

  return (
    <Card testID="active-order" style={styles.card}>
      <CardHead order={order} time={`${clock.slice(0, 5)} ${day}`} />
      <View style={styles.columns}>
        <View style={[styles.column, styles.idFigure]}>
          <Figure label={t('dealDetail.orderId')} value={String(order.id)} />
          <CopyId id={order.id} />
        </View>
        <Figure
          isColumn
          label={t('exchangeDetail.price', { ccy: last })}
          value={trimSeparator(order.price, countDigitsForExchangeCourse(main + last, last, order.price))}
        />
      </View>
      <View style={styles.columns}>
        <Figure
          isColumn
          label={t('exchangeDetail.amount', { ccy: main })}
          value={trimSeparator(order.sum, countDigitsForExchangeAmount(main))}
        />
        <Figure
          isColumn
          label={`${t('exchangeDetail.remainder')} ${main}`}
          value={trimSeparator(order.balance, countDigitsForExchangeAmount(main))}
        />
      </View>
      <View style={[styles.foot, isDark && darkModeStyles.darkBlueLine]}>
        <Touchable adjoins onPress={() => onCancel()} style={styles.cancel}>
          <Text style={styles.cancelTitle}>{t('exchangeDetail.cancel')}</Text>
        </Touchable>
        <CardButton title={t('myOffer.edit')} onPress={onEdit} style={styles.column} />
      </View>
    </Card>
  );
}
