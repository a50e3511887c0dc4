import { Image, View } from 'react-native';

import pattern from '@/assets/img/backgroundInfoBox.png';
import { AppIcon } from '@/components/icons/AppIcon';
import { ListItem } from '@/components/lists/ListItem';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { useDarkLook } from '@/components/theme/useDarkLook';
import { countDigitsForCcy, trimSeparator } from '@/core/appHelpers';
import { coins } from '@/core/coins';
import type { Numeric } from '@/core/decimal';
import { useTranslate } from '@/core/localeService';

import { findPrices, formatRateIn, type RateCardProps } from '../../rules/coinRates';
import { CardFigure } from './CardFigure';
import { rateCardStyles as styles } from './rateCardStyles';

type Props = RateCardProps & { available?: Numeric; onPress?: () => void };

/** The user's balance of a coin and, while it is traded, its rate and the way to its statistics. ZOR has its rate on a card of its own. */
export function CryptoCurrencyStatisticP2P({
  cryptoCurrency,
  cryptoCurrencyCourseList,
  currentActiveCurrency,
  available,
  isAuthorized,
  onPress,
}: Props) {
  const t = useTranslate();
  const isDark = useDarkLook();
  const ticker = cryptoCurrency.toUpperCase();
  const isTraded = !coins[ticker]?.hasDealsOnly;
  const hasBalance = isAuthorized && (available ?? '') !== '';
  const rate = formatRateIn(findPrices(cryptoCurrencyCourseList, ticker), isAuthorized ? currentActiveCurrency : 'USD');

  return (
    <View style={[styles.card, isDark && darkModeStyles.secondaryColor]}>
      <Image aria-hidden source={pattern} resizeMode="stretch" style={styles.pattern} />
      <ListItem
        testID="coin-card"
        onPress={isTraded && onPress ? () => onPress() : undefined}
        style={styles.row}
        styleBody={styles.figures}
        bodyElement={
          <>
            {hasBalance && (
              <CardFigure
                label={t('p2pDetail.available')}
                value={`${trimSeparator(available, countDigitsForCcy(ticker))} ${cryptoCurrency}`}
                isDark={isDark}
              />
            )}
            {isTraded && ticker !== 'ZOR' && (
              <CardFigure
                label={t('p2pDetail.currentCourse')}
                value={`1 ${cryptoCurrency} = ${rate}`}
                isDark={isDark}
              />
            )}
          </>
        }
        rightElement={
          isTraded && <AppIcon name="statistik" style={[styles.mark, isDark && darkModeStyles.whiteColor]} />
        }
      />
    </View>
  );
}
