import { isOutcomeUnknown } from '@/core/api/answer';
import { reportUnknownOutcome } from '@/core/api/unknownOutcome';
import type { RequestThunk } from '@/store/types';

import { cancelOrder } from '../../state/exchangeOrders/exchangeOrdersActions';
import type { ExchangeOrder } from '../../state/records';
import { reloadAfterUnknownOrder } from '../../state/reloadAfterUnknownOrder';
import { selectIsCancellingOrder } from '../../state/selectors';

/** Cancels an order for a dialog, which stays open only after a refusal. */
export const withdrawOrder =
  (order: ExchangeOrder, closeDialog: () => void): RequestThunk =>
  async (dispatch, getState) => {
    if (selectIsCancellingOrder(getState())) return { kind: 'cancelled' };
    const answer = await dispatch(cancelOrder(order, closeDialog, closeDialog));
    if (isOutcomeUnknown(answer)) {
      closeDialog();
      reportUnknownOutcome('orders');
      await dispatch(reloadAfterUnknownOrder());
    }
    return answer;
  };
