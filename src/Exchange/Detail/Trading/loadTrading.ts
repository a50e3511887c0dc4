import { selectIsAuthorized } from '@/store/selectors';
import type { AppThunk } from '@/store/types';
import { getWallets } from '@/Wallet/state';
import { selectHaveWalletsFailed, selectWalletTickers } from '@/Wallet/state/selectors';

import { getBothBookSides } from '../../state/exchangeDetailSellBuy/exchangeDetailSellBuyActions';

/** Loads the book, and the balances if the application has failed to. */
export const loadTrading = (): AppThunk => (dispatch, getState) => {
  dispatch(getBothBookSides());
  const state = getState();
  const lacksBalances = selectHaveWalletsFailed(state) || selectWalletTickers(state).length === 0;
  if (selectIsAuthorized(state) && lacksBalances) void dispatch(getWallets());
};
