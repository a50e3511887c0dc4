import { type Answer, isOutcomeUnknown } from '@/core/answer';
import { apiClient } from '@/core/apiClient';
import { isGreater } from '@/core/decimal';
import { translate } from '@/core/localeService';
import { RootToast } from '@/core/toast';

import { selectIsPaying, selectSubscriptionStatuses, selectZorLimit } from '../../selectors';
import type { RequestThunk, RootAction, RootState } from '../../types';
import type { PaymentReply, SubscriptionKind, SubscriptionKinds, SubscriptionStatuses, ZorAllowance } from '../records';
import { settingsActionTypes as types } from '../settingsActionTypes';

export const getListTypesSubscriptions = (): RequestThunk<SubscriptionKinds> => async (dispatch) => {
  dispatch({ type: types.GET_LIST_TYPE_SUBSCRIPRIONS });
  const answer = await apiClient.get<SubscriptionKinds>('/v1/web/ziz/subscribe-types');
  if (answer.kind === 'success' && answer.data)
    dispatch({ type: types.GET_LIST_TYPE_SUBSCRIPRIONS_SUCCESS, listTypesSubscribe: answer.data });
  else if (answer.kind !== 'cancelled') dispatch({ type: types.GET_LIST_TYPE_SUBSCRIPRIONS_FAIL });
  return answer;
};

export const getListCheckSubscriptions = (): RequestThunk<SubscriptionStatuses> => async (dispatch) => {
  dispatch({ type: types.GET_LIST_CHECK_SUBSCRIPRIONS });
  const answer = await apiClient.get<SubscriptionStatuses>('/v1/web/ziz/check-subscribe');
  if (answer.kind === 'success' && answer.data)
    dispatch({ type: types.GET_LIST_CHECK_SUBSCRIPRIONS_SUCCESS, listCheckSubscribe: answer.data });
  else if (answer.kind !== 'cancelled') dispatch({ type: types.GET_LIST_CHECK_SUBSCRIPRIONS_FAIL });
  return answer;
};

export const getCheckSubscriptionsZor = (): RequestThunk<ZorAllowance['data']> => async (dispatch) => {
  dispatch({ type: types.GET_CHECK_SUBSCRIPRIONS_ZOR });
  const answer = await apiClient.get<ZorAllowance['data']>('/v1/web/zor/limit-payd-zor');
  if (answer.kind === 'success' && answer.data)
    dispatch({ type: types.GET_CHECK_SUBSCRIPRIONS_ZOR_SUCCESS, sumForSellZor: { success: true, data: answer.data } });
  else if (answer.kind !== 'cancelled') dispatch({ type: types.GET_CHECK_SUBSCRIPRIONS_ZOR_FAIL });
  return answer;
};

type Payment = {
  send: () => Promise<Answer>;
  actions: Record<'start' | 'answered' | 'failed', RootAction>;
  /** Reads again what the payment buys. */
  reload: RequestThunk;
  isLoaded: (state: RootState) => boolean;
  wasBought: (before: RootState, after: RootState) => boolean;
  onAnswer: (reply: PaymentReply) => void;
};

/** One payment at a time: the next can start only when the store shows what this one has bought. */
const pay =
  ({ send, actions, reload, isLoaded, wasBought, onAnswer }: Payment): RequestThunk =>
  async (dispatch, getState) => {
    if (selectIsPaying(getState())) return { kind: 'cancelled' };
    dispatch(actions.start);
    // Should the answer get lost, only a difference from what was known before can prove the purchase.
    const reading = isLoaded(getState()) ? undefined : await dispatch(reload);
    const before = !reading || reading.kind === 'success' ? getState() : undefined;
    // A cancelled read means that the user has signed out meanwhile.
    const answer = reading?.kind === 'cancelled' ? reading : await send();

    if (answer.kind === 'success' || answer.kind === 'refusal') {
      dispatch(actions.answered);
      const reloading = dispatch(reload);
      onAnswer(answer.kind === 'success' ? { success: true } : { success: false, code: answer.code });
      await reloading;
    } else {
      dispatch(actions.failed);
    }
    if (isOutcomeUnknown(answer)) {
      RootToast.show({ message: translate('added.outcomeUnknown'), type: 'error' });
      await dispatch(reload);
      if (before && wasBought(before, getState())) onAnswer({ success: true });
    }

    dispatch({ type: types.PAYMENT_SETTLED });
    return answer;
  };

export const registrationSubscriptions = (kind: SubscriptionKind, onAnswer: Payment['onAnswer']) =>
  pay({
    send: () => apiClient.post('/v1/web/ziz/subscribe', { type: kind }, { movesMoney: true }),
    actions: {
      start: { type: types.POST_REGISTER_SUBSCRIPRIONS },
      answered: { type: types.POST_REGISTER_SUBSCRIPRIONS_SUCCESS },
      failed: { type: types.POST_REGISTER_SUBSCRIPRIONS_FAIL },
    },
    reload: getListCheckSubscriptions(),
    isLoaded: (state) => Object.keys(selectSubscriptionStatuses(state)).length > 0,
    wasBought: (before, after) => {
      const paid = selectSubscriptionStatuses(after)[kind];
      return Boolean(paid?.status) && paid?.date !== selectSubscriptionStatuses(before)[kind]?.date;
    },
    onAnswer,
  });

/** `sum` is the contribution in BTC. */
export const buySubscriptionsZOR = (sum: string, onAnswer: Payment['onAnswer']) =>
  pay({
    send: () => apiClient.post('/v1/web/zor/subscribe', { sum }, { movesMoney: true }),
    actions: {
      start: { type: types.POST_BUY_SUBSCRIPRIONS_ZOR },
      answered: { type: types.POST_BUY_SUBSCRIPRIONS_SUCCESS_ZOR },
      failed: { type: types.POST_BUY_SUBSCRIPRIONS_FAIL_ZOR },
    },
    reload: getCheckSubscriptionsZor(),
    isLoaded: (state) => selectZorLimit(state) !== undefined,
    wasBought: (before, after) => isGreater(selectZorLimit(after), selectZorLimit(before)),
    onAnswer,
  });
