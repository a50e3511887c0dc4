import { useState } from 'react';
import { Text, View } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { Touchable } from '@/components/buttons/Touchable';
import { AppIcon } from '@/components/icons/AppIcon';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { useDarkLook } from '@/components/theme/useDarkLook';
import { useTranslate } from '@/core/localeService';

import { findPrices, formatRateBesideUsd, type RateCardProps } from '../../rules/coinRates';
import type { MarketPrice } from '../../state/p2p/p2pRecords';
import { CardFigure } from './CardFigure';
import { rateCardStyles as styles } from './rateCardStyles';

type Props = RateCardProps & { periodStatic?: readonly MarketPrice[]; onPressStatistic: () => void };

/** A coin's rate, which opens into its rate on each market. */
export function CryptoCurrencyPeriodStatistic({
  cryptoCurrency,
  cryptoCurrencyCourseList,
  currentActiveCurrency,
  periodStatic,
  isAuthorized,
  onPressStatistic,
}: Props) {
  const t = useTranslate();
  const isDark = useDarkLook();
  const [isExpanded, setIsExpanded] = useState(false);
  const fiat = isAuthorized ? currentActiveCurrency : 'USD';
  const rate = formatRateBesideUsd(findPrices(cryptoCurrencyCourseList, cryptoCurrency), fiat);

  const renderCoursesForPeriod = ({ market, price }: MarketPrice, index: number) => (
    <View key={`item-${index}`} style={styles.market}>
      <Text style={[styles.marketName, isDark && darkModeStyles.secondaryTextColor]}>{market}</Text>
      <Text style={[styles.marketRate, isDark && darkModeStyles.textWhiteColor]}>
        {formatRateBesideUsd(price, fiat)}
      </Text>
    </View>
  );

  return (
    <View style={[styles.card, isDark && darkModeStyles.secondaryColor]}>
      <View style={styles.header}>
        <Touchable
          adjoins
          aria-expanded={isExpanded}
          disabled={!periodStatic}
          onPress={() => setIsExpanded(!isExpanded)}
          style={[styles.row, styles.toggle]}
        >
          <CardFigure label={t('p2pDetail.currentCourse')} value={`1 ${cryptoCurrency} = ${rate}`} isDark={isDark} />
          {periodStatic && (
            <AppIcon
              name={isExpanded ? 'arrow-up' : 'arrow-down'}
              style={[styles.caret, isDark && darkModeStyles.iconMainColor]}
            />
          )}
        </Touchable>
        {/* A signed-in user has the statistics on the card with the balance. */}
        {!isAuthorized && (
          <IconButton
            adjoins
            iconName="statistik"
            label={t('added.statistics')}
            onPress={() => onPressStatistic()}
            style={[styles.statistics, isDark && darkModeStyles.darkBlueLineBorder]}
            iconStyle={[styles.mark, isDark && darkModeStyles.whiteColor]}
          />
        )}
      </View>
      {isExpanded && periodStatic && (
        <View style={[styles.markets, isDark && darkModeStyles.darkBlueLineBorder]}>
          {periodStatic.map(renderCoursesForPeriod)}
        </View>
      )}
    </View>
  );
}
