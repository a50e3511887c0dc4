import { Image, Text, View } from 'react-native';

import pattern from '@/assets/img/backgroundInfoBox.png';
import { patternedCardStyles } from '@/components/coins/patternedCardStyles';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { useDarkLook } from '@/components/theme/useDarkLook';
import { BodyText, Caption } from '@/components/typography/texts';
import { countDigitsForCourse, countDigitsForExchangeAmount, trimSeparator } from '@/core/appHelpers';
import { isZero, type Numeric } from '@/core/decimal';
import { formatWorth } from '@/core/helpers/formatWorth';

import { PriceChange } from '../../components/PriceChange';
import { trendOf } from '../../components/trend';
import { useFontScale } from '../../components/useFontScale';
import { formatPrice } from '../../rules/marketFigures';
import type { PairStatistics } from '../../state/records';
import { exchangeStatisticStyles as styles } from './exchangeStatisticStyles';
import { LoaderExchangeStatistic } from './loaders';

type Props = PairStatistics & {
  main: string;
  last: string;
  currency: string;
  /** The price of `last` in `currency`. */
  rate: Numeric;
  isLoading: boolean;
};

/** The last price and the figures of 24 hours. A price that is known also stands while the rest is loading. */
export function ExchangeStatistic(props: Props) {
  const { price, percent, hight, low, volume, main, last, currency, rate, isLoading } = props;
  const isDark = useDarkLook();
  const isLarge = useFontScale() > 1.3;
  const showsPrice = !isLoading || !isZero(price);

  return (
    <View
      testID="pair-statistics"
      style={[patternedCardStyles.card, styles.card, isLarge && styles.column, isDark && darkModeStyles.secondaryColor]}
    >
      <Image aria-hidden source={pattern} resizeMode="stretch" style={patternedCardStyles.pattern} />
      {isLoading && <LoaderExchangeStatistic hasPrice={showsPrice} />}
      <View style={[styles.current, isLarge && styles.ownHeight]}>
        {showsPrice && <BodyText style={styles.price}>{formatPrice(price, main, last)}</BodyText>}
        {!isLoading && (
          <View style={styles.change}>
            <PriceChange percent={percent} />
            <Text style={[styles.fiat, { color: trendOf(percent).color }]}>
              {formatWorth(price, rate, currency, (worth) => countDigitsForCourse(worth, main))}
            </Text>
          </View>
        )}
      </View>
      {!isLoading && (
        <View style={[styles.day, isLarge && styles.wholeDay]}>
          <DayFigure label="HIGH" value={formatPrice(hight, main, last)} />
          <DayFigure label="LOW" value={formatPrice(low, main, last)} />
          <DayFigure label="24H" value={`${trimSeparator(volume, countDigitsForExchangeAmount(main))} ${main}`} />
        </View>
      )}
    </View>
  );
}

const DayFigure = ({ label, value }: { label: string; value: string }) => (
  <View style={styles.figure}>
    <Caption style={styles.label}>{label}</Caption>
    <BodyText style={styles.value}>{value}</BodyText>
  </View>
);
