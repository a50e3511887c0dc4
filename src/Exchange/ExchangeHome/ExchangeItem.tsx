import { View } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { AppIcon } from '@/components/icons/AppIcon';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { useDarkLook } from '@/components/theme/useDarkLook';
import { BodyText, Caption } from '@/components/typography/texts';
import { useAppSelector } from '@/store/hooks';
import { selectIsAuthorized } from '@/store/selectors';

import { PriceChange } from '../components/PriceChange';
import { formatListedVolume, formatPrice } from '../rules/marketFigures';
import type { ExchangePair } from '../state/records';
import { selectPairRow } from '../state/selectors';
import { exchangeStyles as styles } from './exchangeStyles';

type Props = { pair: ExchangePair; isAuthorized: boolean; onPress: (pair: ExchangePair) => void };

export function ExchangeItemContainer({ code, onPress }: { code: string; onPress: Props['onPress'] }) {
  const pair = useAppSelector((state) => selectPairRow(state, code));
  const isAuthorized = useAppSelector(selectIsAuthorized);
  return pair ? <ExchangeItem pair={pair} isAuthorized={isAuthorized} onPress={onPress} /> : null;
}

function ExchangeItem({ pair, isAuthorized, onPress }: Props) {
  const { mainCurrency, minorCurrency, isFavorite } = pair;
  const isDark = useDarkLook();

  return (
    <Touchable
      adjoins
      testID={`pair-${pair.pair}`}
      onPress={() => onPress(pair)}
      style={[styles.item, isDark && darkModeStyles.secondaryColor]}
    >
      <View style={styles.line}>
        {isAuthorized && (
          <AppIcon name={isFavorite ? 'star_fill' : 'star'} style={[styles.star, isFavorite && styles.litStar]} />
        )}
        <BodyText numberOfLines={1} style={styles.name}>{`${mainCurrency} / ${minorCurrency}`}</BodyText>
        <PriceChange percent={pair.percent} />
      </View>
      <View style={styles.line}>
        <BodyText style={styles.price}>{formatPrice(pair.price, mainCurrency, minorCurrency)}</BodyText>
        <Caption style={styles.volume}>{`24H  ${formatListedVolume(pair.vol, mainCurrency)}`}</Caption>
      </View>
    </Touchable>
  );
}
