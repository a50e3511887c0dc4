import type { AppThunk } from '@/store/types';

import { getStructureAddresses } from './addresses/actions/structures';
import { selectWalletCurrency } from './selectors';
import { reloadTransactions } from './transactions/transactionsActions';
import { getWallet, getWallets } from './wallet/walletActions';

/** A withdrawal that got no answer may have gone through: loads again all that would show it. */
export const reloadAfterUnknownOutcome = (): AppThunk => (dispatch, getState) => {
  void dispatch(getWallets());
  const ticker = selectWalletCurrency(getState());
  if (!ticker) return;
  void dispatch(getWallet(ticker, false));
  void dispatch(reloadTransactions(ticker));
  if (ticker === 'ZOR') void dispatch(getStructureAddresses());
};
