import { Image, Text, View } from 'react-native';

import pattern from '@/assets/img/balance_background.png';
import { useFigureInSight } from '@/components/hooks/useFigureInSight';
import { countDigitsForCcy, trimSeparator } from '@/core/appHelpers';
import { UNKNOWN_FIGURE } from '@/core/helpers/formatWorth';
import { useTranslate } from '@/core/localeService';

import { selectTotalCurrency, selectTotalValue } from '../state/selectors';
import { walletStyles as styles } from './walletStyles';

/** What all coins are worth together. */
export function TotalCard() {
  const t = useTranslate();
  const total = useFigureInSight(selectTotalValue);
  const totalCurrency = useFigureInSight(selectTotalCurrency);
  const hasBeenRead = totalCurrency !== '';

  return (
    <View style={styles.totalCard}>
      <Image source={pattern} resizeMode="cover" aria-hidden style={styles.pattern} />
      <Text style={styles.totalLabel}>{t('wallet.total')}</Text>
      <Text testID="wallet-total" style={styles.total}>
        {hasBeenRead ? `~ ${trimSeparator(total, countDigitsForCcy(totalCurrency))} ${totalCurrency}` : UNKNOWN_FIGURE}
      </Text>
    </View>
  );
}
