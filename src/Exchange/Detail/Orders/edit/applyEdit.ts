// The service can't change an order: the old one is cancelled, and after a pause a new one is placed.
import { isOutcomeUnknown } from '@/core/answer';
import { apiClient } from '@/core/apiClient';
import { isPositive } from '@/core/decimal';
import { translate } from '@/core/localeService';
import { pause } from '@/core/pause';
import { RootToast } from '@/core/toast';
import { reportUnknownOutcome } from '@/core/unknownOutcome';
import { selectAccountId, selectLang } from '@/store/selectors';
import type { AppThunk } from '@/store/types';

import { forceStopLoadingExchangeOrders } from '../../../state/exchangeOrders/exchangeOrdersActions';
import { readOrders } from '../../../state/exchangeOrders/readOrders';
import type { ExchangeOrder } from '../../../state/records';
import { reloadAfterUnknownOrder } from '../../../state/reloadAfterUnknownOrder';
import { selectActiveOrders, selectIsPlacingOrder } from '../../../state/selectors';
import { sendOrder } from '../../../state/sendOrder';
import { sideOf } from '../orderFacts';
import { reloadActiveOrders, withdrawOrder } from '../withdrawOrder';
import { newOrderOf, type OrderEdit, refilledFrom } from './orderEdit';

const PAUSE_MS = 3000;

/** Its screen may be gone by the time that these are called. */
export type EditDialog = { show: (edit: OrderEdit) => void; close: () => void };

const tellNotReplaced = () => RootToast.show({ message: translate('added.orderNotReplaced'), type: 'error' });

/** Tells whether the service has turned the order down. */
const placeNewOrder =
  (edit: OrderEdit): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const onPlaced = () => void dispatch(reloadActiveOrders());
    const answer = await dispatch(sendOrder(sideOf(edit.order), newOrderOf(edit), onPlaced));
    if (!isOutcomeUnknown(answer)) return answer.kind !== 'success';
    reportUnknownOutcome('orders');
    void dispatch(reloadAfterUnknownOrder());
    return false;
  };

/** Takes as long as the pause, and gives the pair's cancelled orders if they could be read in that time. */
async function pauseAndReadCancelled(pair: string, lang: string): Promise<ExchangeOrder[]> {
  let finished: ExchangeOrder[] | undefined;
  void apiClient
    .get<{ orders?: unknown } | null>('/v2/mobile/trading/my-order', { type: 2, lang, pair })
    .then((answer) => {
      if (answer.kind === 'success') finished = readOrders(answer.params?.orders);
    });
  await pause(PAUSE_MS);
  // What could be cancelled had a remainder: a record without one tells nothing.
  return finished?.filter(({ balance }) => isPositive(balance)) ?? [];
}

const replaceOrder =
  (edit: OrderEdit, dialog: EditDialog): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const accountId = selectAccountId(getState());
    const isSameAccount = () => selectAccountId(getState()) === accountId;
    if (!(await dispatch(withdrawOrder(edit.order, dialog.close)))) return;
    if (!isSameAccount()) return tellNotReplaced();

    const listRead = dispatch(reloadActiveOrders(true));
    const cancelled = await pauseAndReadCancelled(edit.order.pair, selectLang(getState()));
    if (!isSameAccount()) return tellNotReplaced();

    // A trade can reach the old order while its cancellation is on the way.
    const refilled = refilledFrom(edit, cancelled);
    if (!refilled && !(await dispatch(placeNewOrder(edit)))) return;

    tellNotReplaced();
    if (isSameAccount()) dialog.show({ ...(refilled ?? { ...edit, isRefilled: false }), isCancelled: true });
    await listRead;
    dispatch(forceStopLoadingExchangeOrders());
  };

/** Runs to its end whether or not the dialog and its screen stay. */
export const applyEdit =
  (edit: OrderEdit, dialog: EditDialog): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (!edit.isCancelled) {
      const refilled = refilledFrom(edit, selectActiveOrders(getState()));
      return refilled ? dialog.show(refilled) : dispatch(replaceOrder(edit, dialog));
    }
    if (selectIsPlacingOrder(getState())) return;
    if (await dispatch(placeNewOrder(edit))) tellNotReplaced();
    else dialog.close();
  };
