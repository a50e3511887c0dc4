import { selectIsAuthorized } from '@/store/selectors';
import type { AppThunk } from '@/store/types';
import { getWallets } from '@/Wallet/state';

import { getBothBookSides } from './exchangeDetailSellBuy/exchangeDetailSellBuyActions';
import { getActiveOrders, getHistoryOrders } from './exchangeOrders/exchangeOrdersActions';
import { selectFiltersActiveOrders } from './selectors';

/** An order or a cancellation that got no answer may have gone through: loads again all that would show it. */
export const reloadAfterUnknownOrder = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const state = getState();
  if (!selectIsAuthorized(state)) return;
  // A history that has not been opened yet loads when it is.
  const historyFilters = state.exchangeOrders.reads.historyOrders.filters;
  dispatch(getBothBookSides());
  await Promise.all([
    dispatch(getActiveOrders(selectFiltersActiveOrders(state))),
    historyFilters && dispatch(getHistoryOrders(historyFilters)),
    dispatch(getWallets()),
  ]);
};
