import { useEffect, useState } from 'react';

import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectPrices } from '@/store/prices';
import { selectCurrency } from '@/store/selectors';
import { selectWalletEntry } from '@/Wallet/state/selectors';

import { setP2PWallet } from '../state/p2p/p2pActions';
import { CryptoCurrencyPeriodStatistic } from './cards/CryptoCurrencyPeriodStatistic';
import { CryptoCurrencyStatisticP2P } from './cards/CryptoCurrencyStatisticP2P';
import { StatisticModal } from './StatisticModal';

/** The coin's balance and rates, which open its statistics. They stand apart, so that a new rate redraws no list. */
export function RateCards({ coin, isAuthorized }: { coin: string; isAuthorized: boolean }) {
  const dispatch = useAppDispatch();
  const currency = useAppSelector(selectCurrency);
  const price = useAppSelector((state) => selectPrices(state, coin));
  const wallet = useAppSelector((state) => selectWalletEntry(state, coin));
  const marketRates = useAppSelector((state) => state.p2p.currentRate);
  const [isStatisticOpen, setStatisticOpen] = useState(false);
  useEffect(() => void dispatch(setP2PWallet(wallet)), [dispatch, wallet]);

  const isZor = coin === 'ZOR';
  const fiat = isAuthorized ? currency : 'USD';
  const openStatistic = () => setStatisticOpen(true);
  const card = {
    cryptoCurrency: coin,
    cryptoCurrencyCourseList: [{ name: coin, price }],
    currentActiveCurrency: currency,
    isAuthorized,
  };

  return (
    <>
      {(isAuthorized || !isZor) && (
        <CryptoCurrencyStatisticP2P {...card} available={wallet?.available} onPress={openStatistic} />
      )}
      {isZor && (
        <CryptoCurrencyPeriodStatistic
          {...card}
          // Without rates there is nothing to open.
          periodStatic={marketRates.length > 0 ? marketRates : undefined}
          onPressStatistic={openStatistic}
        />
      )}
      <StatisticModal
        isOpen={isStatisticOpen}
        onClose={() => setStatisticOpen(false)}
        coin={coin}
        fiat={fiat}
        rate={price?.[fiat]}
      />
    </>
  );
}
