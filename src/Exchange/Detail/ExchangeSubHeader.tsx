import { useState } from 'react';

import { SubHeaderCryptoCurrency } from '@/components/coins/SubHeaderCryptoCurrency';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { getPairs, toggleFavoritePair } from '../state/exchange/exchangeActions';
import type { ExchangePair } from '../state/records';
import { selectIsLoadingPairs, selectPairRow } from '../state/selectors';

type Props = { pair: ExchangePair; isAuthorized: boolean; onBack: () => void };

export function ExchangeSubHeader({ pair: { pair, mainCurrency, minorCurrency }, isAuthorized, onBack }: Props) {
  const dispatch = useAppDispatch();
  const isFavorite = useAppSelector((state) => selectPairRow(state, pair)?.isFavorite ?? false);
  const isLoadingList = useAppSelector(selectIsLoadingPairs);
  const [isToggling, setIsToggling] = useState(false);

  const toggleStar = async () => {
    if (isToggling || isLoadingList) return;
    setIsToggling(true);
    await dispatch(toggleFavoritePair(pair, isFavorite ? 0 : 1, () => void dispatch(getPairs())));
    setIsToggling(false);
  };

  return (
    <SubHeaderCryptoCurrency
      cryptoCurrency={mainCurrency}
      title={`${mainCurrency} / ${minorCurrency}`}
      isFavorite={isFavorite}
      onPressLeftElement={onBack}
      onPressRightElement={isAuthorized ? () => void toggleStar() : undefined}
    />
  );
}
