import { View } from 'react-native';

import { Caption } from '@/components/typography/texts';
import { useTranslate } from '@/core/localeService';

import { ExchangeDealsList, type ExchangeDealsListProps } from './ExchangeDealsList';
import { exchangeDealsStyles as styles } from './exchangeDealsStyles';

export function ExchangeDeals(props: ExchangeDealsListProps) {
  const t = useTranslate();

  return (
    <View style={styles.tab}>
      <View style={styles.headings}>
        <Caption style={styles.left}>{t('exchangeDetail.amount', { ccy: props.main })}</Caption>
        <Caption style={styles.centre}>{t('exchangeDetail.price', { ccy: props.last })}</Caption>
        <Caption style={styles.right}>{t('exchangeDetail.time')}</Caption>
      </View>
      <ExchangeDealsList {...props} />
    </View>
  );
}
