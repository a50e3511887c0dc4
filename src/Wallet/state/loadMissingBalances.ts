import { selectIsAuthorized } from '@/store/selectors';
import type { AppThunk } from '@/store/types';

import { selectHaveWalletsFailed, selectWalletTickers } from './selectors';
import { getWallets } from './wallet/walletActions';

/** For a screen that goes by a balance: the application reads them all at its start, and may have failed to. */
export const loadMissingBalances = (): AppThunk => (dispatch, getState) => {
  const state = getState();
  const areMissing = selectHaveWalletsFailed(state) || selectWalletTickers(state).length === 0;
  if (areMissing && selectIsAuthorized(state)) void dispatch(getWallets());
};
