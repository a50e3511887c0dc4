import { useEffect, useLayoutEffect } from 'react';

import { useCurrent } from '@/components/hooks/useCurrent';
import { closeOwnRoute } from '@/components/stack/closeOwnRoute';
import type { ScreenProps } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectCurrency, selectIsAuthorized, selectLang } from '@/store/selectors';

import { changeCryptoCurrency, cleanP2P, getP2PCurrentRate } from '../state/p2p/p2pActions';
import { selectCryptoCurrency } from '../state/selectors';
import { getP2PMarkets } from '../state/tradingOffers/tradingOffersActions';
import { P2PDetail } from './P2PDetail';

export function P2PDetailScreen({ navigation, route }: ScreenProps<'P2PDetail'>) {
  const coin = route.params.cryptoCurrency;
  return <P2PDetailContainer key={coin} coin={coin} onBack={() => closeOwnRoute(navigation, route)} />;
}

function P2PDetailContainer({ coin, onBack }: { coin: string; onBack: () => void }) {
  const dispatch = useAppDispatch();
  const isAuthorized = useAppSelector(selectIsAuthorized);
  const currency = useAppSelector(selectCurrency);
  const lang = useAppSelector(selectLang);
  const isChosen = useAppSelector((state) => selectCryptoCurrency(state) === coin);

  // The tabs and their requests take the coin from the store, so it must be this one whoever has opened the screen.
  useLayoutEffect(() => void dispatch(changeCryptoCurrency(coin)), [dispatch, coin]);
  useEffect(() => () => dispatch(cleanP2P()), [dispatch]);

  useCurrent(() => coin === 'BTC' && dispatch(getP2PMarkets(currency.toUpperCase())), [coin, currency]);
  useCurrent(() => coin === 'ZOR' && dispatch(getP2PCurrentRate(coin, currency)), [coin, currency, lang]);

  return isChosen ? <P2PDetail coin={coin} isAuthorized={isAuthorized} onBack={onBack} /> : null;
}
