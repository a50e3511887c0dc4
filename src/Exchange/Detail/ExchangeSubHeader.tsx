import { useState } from 'react';

import { SubHeaderCryptoCurrency } from '@/components/coins/SubHeaderCryptoCurrency';
import { isOutcomeUnknown } from '@/core/api/answer';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { getPairs, toggleFavoritePair } from '../state/exchange/exchangeActions';
import type { ExchangePair } from '../state/records';
import { selectPairRow } from '../state/selectors';

type Props = { pair: ExchangePair; isAuthorized: boolean; onBack: () => void };

export function ExchangeSubHeader({ pair: { pair, mainCurrency, minorCurrency }, isAuthorized, onBack }: Props) {
  const dispatch = useAppDispatch();
  const isFavorite = useAppSelector((state) => selectPairRow(state, pair)?.isFavorite);
  const [isToggling, setIsToggling] = useState(false);

  const toggleStar = async () => {
    // Until the list has come, nobody knows what the tap would change.
    if (isToggling || isFavorite === undefined) return;
    setIsToggling(true);
    const reload = () => void dispatch(getPairs());
    if (isOutcomeUnknown(await dispatch(toggleFavoritePair(pair, isFavorite ? 0 : 1, reload)))) reload();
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
