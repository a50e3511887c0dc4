import { useBackKey } from '@/components/stack/useBackKey';
import { navigate } from '@/core/navigationService';
import { logEvent } from '@/core/reports/analytics';
import { useTradingRights } from '@/GuardDialogs';
import { exitApp } from '@/platform/backKey';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectIsAuthorized } from '@/store/selectors';

import { changeCryptoCurrency } from '../state/p2p/p2pActions';
import { selectP2PTickers } from '../state/selectors';
import { P2P } from './P2P';
import { RateFeeds } from './RateFeeds';
import { usePriceListLoad } from './usePriceListLoad';

export const P2PScreen = () => (
  <>
    <RateFeeds />
    <P2PContainer />
  </>
);

function P2PContainer() {
  const dispatch = useAppDispatch();
  const tickers = useAppSelector(selectP2PTickers);
  const isAuthorized = useAppSelector(selectIsAuthorized);
  const load = usePriceListLoad();
  useTradingRights();
  useBackKey(true, exitApp);

  const openCoin = (cryptoCurrency: string) => {
    dispatch(changeCryptoCurrency(cryptoCurrency));
    logEvent(`tab_p2p_${cryptoCurrency.toLowerCase()}`);
    navigate('P2PDetail', { cryptoCurrency });
  };

  return <P2P tickers={tickers} isAuthorized={isAuthorized} load={load} onOpenCoin={openCoin} />;
}
