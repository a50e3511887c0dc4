import { View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { useTranslate } from '@/core/localeService';
import { useAppSelector } from '@/store/hooks';

import { sideColors } from '../../components/sideColors';
import type { TradeSide } from '../../state/records';
import { selectIsLoadingOrders } from '../../state/selectors';
import { ordersStyles as styles } from './ordersStyles';

const BUTTONS = [
  { side: 'Sell', title: 'tradingOffers.sale' },
  { side: 'Buy', title: 'tradingOffers.buy' },
] as const;

export function ExchangeOrdersFooter({ onTrade }: { onTrade: (side: TradeSide) => void }) {
  const t = useTranslate();
  const isLoading = useAppSelector(selectIsLoadingOrders);
  if (isLoading) return null;

  return (
    <View style={styles.footer}>
      {BUTTONS.map(({ side, title }) => (
        <Button
          key={side}
          title={t(title)}
          onPress={() => onTrade(side)}
          style={[styles.footerButton, { borderColor: sideColors[side] }]}
          styleText={{ color: sideColors[side] }}
        />
      ))}
    </View>
  );
}
