import { reportUnknownOutcome } from '@/store/app/unknownOutcomes';
import { selectIsAuthorized } from '@/store/selectors';
import type { AppThunk } from '@/store/types';

import { getBothBookSides } from './exchangeDetailSellBuy/exchangeDetailSellBuyActions';
import { getActiveOrders, getHistoryOrders } from './exchangeOrders/exchangeOrdersActions';
import { selectFiltersActiveOrders } from './selectors';

/**
 * For an order or a cancellation that got no answer and may have gone through: tells the user, and loads again the lists
 * that would show it. `pairName` is "BTC/USDT".
 */
export const reportUnknownOrder =
  (pairName: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    dispatch(reportUnknownOutcome('orders', pairName));
    const state = getState();
    if (!selectIsAuthorized(state)) return;
    // A history that has not been opened yet loads when it is.
    const historyFilters = state.exchangeOrders.reads.historyOrders.filters;
    dispatch(getBothBookSides());
    await Promise.all([
      dispatch(getActiveOrders(selectFiltersActiveOrders(state))),
      historyFilters && dispatch(getHistoryOrders(historyFilters)),
    ]);
  };
