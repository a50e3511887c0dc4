import { ListItemCryptoCurrency } from '@/components/coins/ListItemCryptoCurrency';
import { useFigureInSight } from '@/components/hooks/useFigureInSight';
import { List } from '@/components/lists/List';
import { countDigitsForCourse } from '@/core/appHelpers';
import { formatWorth } from '@/core/helpers/formatWorth';
import { useAppSelector } from '@/store/hooks';
import { selectPrice } from '@/store/prices';
import { selectCurrency } from '@/store/selectors';

import { formatAmount } from '../rules/formatAmount';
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
    renderListItem={({ item }) => (
      <ListItemCryptoCurrency
        cryptoCurrency={item}
        rightTitle={<CoinAmount ticker={item} />}
        rightSubtitle={<FiatValue ticker={item} />}
        onPress={onPress}
      />
    )}
    onRefresh={hasCoins ? onReload : undefined}
    isLoading={!hasCoins && isLoading}
    hasFailed={!hasCoins}
    onRetry={onReload}
    // Rows out of sight follow their figures too, so few are kept.
    windowSize={3}
    style={styles.list}
    contentContainerStyle={styles.rows}
  />
);

const useTotal = (ticker: string) => useFigureInSight((state) => selectWalletEntry(state, ticker)?.total);

function CoinAmount({ ticker }: { ticker: string }) {
  return formatAmount(useTotal(ticker), ticker);
}

function FiatValue({ ticker }: { ticker: string }) {
  const fiat = useAppSelector(selectCurrency);
  const price = useFigureInSight((state) => selectPrice(state, ticker, fiat));
  return formatWorth(useTotal(ticker), price, fiat, (worth) => countDigitsForCourse(worth, ticker));
}
