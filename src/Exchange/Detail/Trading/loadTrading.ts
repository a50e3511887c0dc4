import { selectIsAuthorized } from '@/store/selectors';
import type { AppThunk } from '@/store/types';
import { getWallets } from '@/Wallet/state';
import { selectWalletTickers } from '@/Wallet/state/selectors';

import { getBothBookSides } from '../../state/exchangeDetailSellBuy/exchangeDetailSellBuyActions';

/** Loads the book, and the balances if the start of the application has failed to. */
export const loadTrading = (): AppThunk => (dispatch, getState) => {
  dispatch(getBothBookSides());
  const state = getState();
  if (selectIsAuthorized(state) && selectWalletTickers(state).length === 0) void dispatch(getWallets());
};
