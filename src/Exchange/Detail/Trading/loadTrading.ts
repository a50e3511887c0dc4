import type { AppThunk } from '@/store/types';
import { loadMissingBalances } from '@/Wallet/state';

import { getBothBookSides } from '../../state/exchangeDetailSellBuy/exchangeDetailSellBuyActions';

/** Loads the book, and the balances if the application has failed to. */
export const loadTrading = (): AppThunk => (dispatch) => {
  dispatch(getBothBookSides());
  dispatch(loadMissingBalances());
};
