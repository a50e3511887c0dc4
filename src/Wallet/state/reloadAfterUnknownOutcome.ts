import type { AppThunk } from '@/store/types';

import { getStructureAddresses } from './addresses/actions/structures';
import { selectWalletCurrency } from './selectors';
import { reloadTransactions } from './transactions/transactionsActions';
import { getWallet } from './wallet/walletActions';

/** A withdrawal that got no answer may have gone through: loads the open coin again, which would show it. */
export const reloadAfterUnknownOutcome = (): AppThunk => (dispatch, getState) => {
  const ticker = selectWalletCurrency(getState());
  if (!ticker) return;
  void dispatch(getWallet(ticker, false));
  void dispatch(reloadTransactions(ticker));
  if (ticker === 'ZOR') void dispatch(getStructureAddresses());
};
