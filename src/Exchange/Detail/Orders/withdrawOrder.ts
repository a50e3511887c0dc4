import { isOutcomeUnknown } from '@/core/api/answer';
import { selectIsAuthorized } from '@/store/selectors';
import type { AppThunk, RequestThunk } from '@/store/types';

import { cancelOrder, getActiveOrders } from '../../state/exchangeOrders/exchangeOrdersActions';
import type { ExchangeOrder } from '../../state/records';
import { reportUnknownOrder } from '../../state/reportUnknownOrder';
import { selectFiltersActiveOrders, selectIsCancellingOrder } from '../../state/selectors';

/** By the filter of this moment: the user may have gone to another pair since the request that led here. */
export const reloadActiveOrders =
  (forceLoading = false): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const state = getState();
    if (selectIsAuthorized(state)) await dispatch(getActiveOrders(selectFiltersActiveOrders(state), forceLoading));
  };

/** Cancels an order for a dialog, which stays open only after a refusal. */
export const withdrawOrder =
  (order: ExchangeOrder, closeDialog: () => void): RequestThunk =>
  async (dispatch, getState) => {
    if (selectIsCancellingOrder(getState())) return { kind: 'cancelled' };
    const answer = await dispatch(cancelOrder(order, closeDialog, closeDialog));
    if (isOutcomeUnknown(answer)) await dispatch(reportUnknownOrder(order.pairName));
    return answer;
  };
