import { useAppSelector } from '@/store/hooks';

import { selectWalletCurrency } from '../state/selectors';
import { Transactions } from './Transactions';

export function TransactionsContainer() {
  const currency = useAppSelector(selectWalletCurrency);
  // A push can open another coin under the mounted tab, and not every coin has every filter.
  return <Transactions key={currency} currency={currency} />;
}
