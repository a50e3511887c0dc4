import { Text, View } from 'react-native';

import { Caption } from '@/components/typography/texts';
import { countDigitsForExchangeAmount, trimSeparator } from '@/core/appHelpers';
import type { Numeric } from '@/core/decimal';
import { formatWorth, UNKNOWN_FIGURE } from '@/core/helpers/formatWorth';
import { useTranslate } from '@/core/localeService';
import { useAppSelector } from '@/store/hooks';
import { selectPrice } from '@/store/prices';
import { selectCurrency } from '@/store/selectors';

import { sideColors } from '../../../components/sideColors';
import type { OpenPair } from '../../../state/records';
import { selectHasBothSides } from '../../../state/selectors';
import { formatBuyTotal } from './bookFigures';
import { bookStyles as styles } from './bookStyles';
import { useBookSide, useFiatRate } from './useBookSide';

type Props = { pair: OpenPair; unit: string };

/** The headings of the book's columns, and the total of each side. */
export function GlassLabels({ pair, unit }: Props) {
  const t = useTranslate();
  const headings = (
    <View style={styles.headings}>
      <Caption style={styles.heading}>{`${t('exchangeDetail.sum')} ${pair.main}`}</Caption>
      <Caption style={[styles.heading, styles.right]}>{`${t('exchangeDetail.cost')} ${unit}`}</Caption>
    </View>
  );

  return (
    <View style={styles.sides}>
      <View testID="bids-total" style={styles.side}>
        {headings}
        <BuyTotal pair={pair} unit={unit} />
      </View>
      <View testID="asks-total" style={styles.side}>
        {headings}
        <SaleTotal main={pair.main} />
      </View>
    </View>
  );
}

function BuyTotal({ pair, unit }: Props) {
  const total = useBookSide('buy').total_buy;
  const fiatRate = useFiatRate(unit);
  const isInCurrency = useAppSelector(selectCurrency) === unit;

  return (
    <View style={[styles.total, { borderColor: sideColors.Buy }]}>
      <Text style={[styles.totalText, { color: sideColors.Buy }]}>
        {`${formatBuyTotal(total, pair, fiatRate)} ${unit}`}
      </Text>
      {!isInCurrency && <Worth total={total} ticker={pair.last} />}
    </View>
  );
}

function SaleTotal({ main }: { main: string }) {
  const total = useBookSide('sale').total_sale;
  // The tab only waits for the buy side.
  const isKnown = useAppSelector(selectHasBothSides);

  return (
    <View style={[styles.total, { borderColor: sideColors.Sell }]}>
      <Text style={[styles.totalText, { color: sideColors.Sell }]}>
        {isKnown ? `${trimSeparator(total, countDigitsForExchangeAmount(main))} ${main}` : UNKNOWN_FIGURE}
      </Text>
      {isKnown && <Worth total={total} ticker={main} />}
    </View>
  );
}

function Worth({ total, ticker }: { total: Numeric; ticker: string }) {
  const currency = useAppSelector(selectCurrency);
  const price = useAppSelector((state) => selectPrice(state, ticker, currency));

  return <Caption style={styles.totalFiat}>{formatWorth(total, price, currency, () => 0)}</Caption>;
}
