import type { ScreenProps } from '@/core/routes';
import { useAppSelector } from '@/store/hooks';
import { selectPrice } from '@/store/prices';
import { selectCurrency } from '@/store/selectors';

import { hasMinimumInput } from '../AddressInfo/depositRules';
import { selectWalletDetails } from '../state/selectors';
import { Bill } from './Bill';

export const BillScreen = (props: ScreenProps<'Bill'>) => <BillContainer {...props} />;

function BillContainer({ route }: ScreenProps<'Bill'>) {
  const { cryptoCurrency, wallet, memo } = route.params;
  const fiat = useAppSelector(selectCurrency);
  const price = useAppSelector((state) => selectPrice(state, cryptoCurrency, fiat));
  const leastDeposit = useAppSelector((state) => selectWalletDetails(state)?.min_input);
  const minInput = hasMinimumInput(cryptoCurrency) ? leastDeposit : undefined;

  return <Bill currency={cryptoCurrency} wallet={wallet} memo={memo} fiat={fiat} price={price} minInput={minInput} />;
}
