import { checkTradingZizAvailable } from '@/store/settings/actions/restrictions';
import type { AppThunk } from '@/store/types';
import { loadMissingBalances } from '@/Wallet/state';

import { isZizPair } from '../../rules/tradingLimits';
import { getBothBookSides } from '../../state/exchangeDetailSellBuy/exchangeDetailSellBuyActions';
import { selectOpenPair } from '../../state/selectors';

/** Loads the book, whether the trade in ZIZ goes on, and the balances if the application has failed to. */
export const loadTrading = (): AppThunk => (dispatch, getState) => {
  dispatch(getBothBookSides());
  dispatch(loadMissingBalances());
  if (isZizPair(selectOpenPair(getState()))) void dispatch(checkTradingZizAvailable());
};
