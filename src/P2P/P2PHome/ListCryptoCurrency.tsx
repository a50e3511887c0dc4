import { ListItemCryptoCurrency } from '@/components/coins/ListItemCryptoCurrency';
import { useFigureInSight } from '@/components/hooks/useFigureInSight';
import { ErrorPanel } from '@/components/lists/ErrorPanel';
import { List } from '@/components/lists/List';
import { useAppSelector } from '@/store/hooks';
import { selectPrices } from '@/store/prices';
import { selectCurrency, selectIsAuthorized } from '@/store/selectors';
import type { RootState } from '@/store/types';

import { formatRateIn } from '../rules/coinRates';
import { p2pStyles as styles } from './p2pStyles';
import type { PriceListLoad } from './usePriceListLoad';

type Props = {
  /** Tickers only: each row reads its own prices, so that a rate message draws one row and not the list. */
  data: readonly string[];
  /** False when it is the price list itself that is empty, and not the search that found nothing. */
  hasCoins: boolean;
  load: PriceListLoad;
  onPress: (ticker: string) => void;
};

export const ListCryptoCurrency = ({ data, hasCoins, load, onPress }: Props) => (
  <List
    data={data}
    keyExtractor={(ticker) => ticker}
    renderListItem={({ item }) => <RateRow ticker={item} onPress={onPress} />}
    onRefresh={hasCoins ? load.reload : undefined}
    isLoading={!hasCoins && load.isFirstRunning}
    listEmptyComponent={hasCoins ? null : <ErrorPanel onRetry={load.reload} isLoading={load.isRunning} />}
    style={styles.list}
    contentContainerStyle={styles.rows}
  />
);

const selectSecondCurrency = (state: RootState) => (selectIsAuthorized(state) ? selectCurrency(state) : 'RUB');

function RateRow({ ticker, onPress }: { ticker: string; onPress: Props['onPress'] }) {
  const secondCurrency = useAppSelector(selectSecondCurrency);

  return (
    <ListItemCryptoCurrency
      cryptoCurrency={ticker}
      rightTitle={<Rate ticker={ticker} fiat="USD" />}
      rightSubtitle={<Rate ticker={ticker} fiat={secondCurrency} />}
      onPress={onPress}
    />
  );
}

function Rate({ ticker, fiat }: { ticker: string; fiat: string }) {
  const prices = useFigureInSight((state) => selectPrices(state, ticker));
  return formatRateIn(prices, fiat);
}
