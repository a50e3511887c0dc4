import { ListItemCryptoCurrency } from '@/components/coins/ListItemCryptoCurrency';
import { List } from '@/components/lists/List';
import { countDigitsForCcy, countDigitsForCourse, trimSeparator } from '@/core/appHelpers';
import { multiply } from '@/core/decimal';
import { selectPrice } from '@/P2P/state/selectors';
import { useAppSelector } from '@/store/hooks';
import { selectCurrency } from '@/store/selectors';

import { selectWalletEntry } from '../state/selectors';
import { walletStyles as styles } from './walletStyles';

type Props = {
  data: readonly string[];
  /** False when the balances have not been loaded, true when it is only the search that found nothing. */
  hasCoins: boolean;
  isLoading: boolean;
  onReload: () => void;
  onPress: (ticker: string) => void;
};

export const ListWallet = ({ data, hasCoins, isLoading, onReload, onPress }: Props) => (
  <List
    data={data}
    keyExtractor={(ticker) => ticker}
    renderListItem={({ item }) => <CoinRow ticker={item} onPress={onPress} />}
    onRefresh={hasCoins ? onReload : undefined}
    isLoading={!hasCoins && isLoading}
    hasFailed={!hasCoins}
    onRetry={onReload}
    style={styles.list}
    contentContainerStyle={styles.rows}
  />
);

function CoinRow({ ticker, onPress }: { ticker: string; onPress: Props['onPress'] }) {
  const fiat = useAppSelector(selectCurrency);
  const total = useAppSelector((state) => selectWalletEntry(state, ticker)?.total);
  const price = useAppSelector((state) => selectPrice(state, ticker, fiat));
  const value = multiply(total, price);

  return (
    <ListItemCryptoCurrency
      cryptoCurrency={ticker}
      rightTitle={`${trimSeparator(total, countDigitsForCcy(ticker))} ${ticker}`}
      rightSubtitle={`${trimSeparator(value, countDigitsForCourse(value, ticker))} ${fiat}`}
      onPress={onPress}
    />
  );
}
