import { type Answer, isOutcomeUnknown } from '@/core/answer';
import { apiClient } from '@/core/apiClient';
import { isGreater, toPlain } from '@/core/decimal';
import { translate } from '@/core/localeService';
import { RootToast } from '@/core/toast';

import { selectIsPaying, selectSubscriptionStatuses, selectZorLimit } from '../../selectors';
import type { AppThunk, RequestThunk, RootAction, RootState } from '../../types';
import type {
  PaymentDoubt,
  PaymentReply,
  PaymentSubject,
  SubscriptionKind,
  SubscriptionKinds,
  SubscriptionStatuses,
  ZorAllowance,
} from '../records';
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
  subject: PaymentSubject;
  /** In BTC, where the user chooses it. */
  sum?: string;
  send: () => Promise<Answer>;
  actions: Record<'start' | 'answered' | 'failed', RootAction>;
  /** Reads again what the payment buys. */
  reload: RequestThunk;
  isLoaded: (state: RootState) => boolean;
  /** What the user has of it: the subscription's end, or the limit. */
  holdingOf: (state: RootState) => string;
  hasGrown: (before: string, now: string) => boolean;
  onAnswer: (reply: PaymentReply) => void;
};

const setDoubt = (subject: PaymentSubject, doubt?: PaymentDoubt) => ({ type: types.SET_PAYMENT_DOUBT, subject, doubt });

const hasArrived = (reading: Answer) => reading.kind === 'success' && Boolean(reading.data);

const warn = () => RootToast.show({ message: translate('added.outcomeUnknown'), type: 'error' });

/** Looks for an earlier payment that got no answer, and tells whether it is safe to pay now. */
const clearUpDoubt =
  ({ subject, sum, reload, holdingOf, hasGrown, onAnswer }: Payment, doubt: PaymentDoubt): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const reading = await dispatch(reload);
    if (!hasArrived(reading)) {
      if (reading.kind !== 'cancelled') warn();
      return false;
    }
    dispatch(setDoubt(subject));
    if (!hasGrown(doubt.before ?? '', holdingOf(getState()))) return true;
    // What shows may be older than that payment, or another amount than the one asked for now.
    if (doubt.before === undefined || doubt.sum !== sum) warn();
    else onAnswer({ success: true });
    return false;
  };

const sendPayment =
  ({ subject, sum, send, actions, reload, isLoaded, holdingOf, hasGrown, onAnswer }: Payment): RequestThunk =>
  async (dispatch, getState) => {
    // Should the answer get lost, only a difference from what was known before can prove the purchase.
    const reading = isLoaded(getState()) ? undefined : await dispatch(reload);
    const before = !reading || hasArrived(reading) ? holdingOf(getState()) : undefined;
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
      dispatch(setDoubt(subject, { before, sum }));
      warn();
      await dispatch(reload);
      if (before !== undefined && hasGrown(before, holdingOf(getState()))) {
        dispatch(setDoubt(subject));
        onAnswer({ success: true });
      }
    }
    return answer;
  };

/** One payment at a time: the next can start only when the store shows what this one has bought. */
const pay =
  (payment: Payment): RequestThunk =>
  async (dispatch, getState) => {
    if (selectIsPaying(getState())) return { kind: 'cancelled' };
    dispatch(payment.actions.start);
    const doubt = getState().settings.paymentDoubts[payment.subject];
    const isSafe = !doubt || (await dispatch(clearUpDoubt(payment, doubt)));
    const answer: Answer = isSafe ? await dispatch(sendPayment(payment)) : { kind: 'cancelled' };
    dispatch({ type: types.PAYMENT_SETTLED });
    return answer;
  };

export const registrationSubscriptions = (kind: SubscriptionKind, onAnswer: Payment['onAnswer']) =>
  pay({
    subject: kind,
    send: () => apiClient.post('/v1/web/ziz/subscribe', { type: kind }, { movesMoney: true }),
    actions: {
      start: { type: types.POST_REGISTER_SUBSCRIPRIONS },
      answered: { type: types.POST_REGISTER_SUBSCRIPRIONS_SUCCESS },
      failed: { type: types.POST_REGISTER_SUBSCRIPRIONS_FAIL },
    },
    reload: getListCheckSubscriptions(),
    isLoaded: (state) => Object.keys(selectSubscriptionStatuses(state)).length > 0,
    holdingOf: (state) => {
      const paid = selectSubscriptionStatuses(state)[kind];
      return paid?.status ? `until ${paid.date}` : '';
    },
    hasGrown: (before, now) => now !== '' && now !== before,
    onAnswer,
  });

/** `sum` is the contribution in BTC. */
export const buySubscriptionsZOR = (sum: string, onAnswer: Payment['onAnswer']) =>
  pay({
    subject: 'zor',
    sum,
    send: () => apiClient.post('/v1/web/zor/subscribe', { sum }, { movesMoney: true }),
    actions: {
      start: { type: types.POST_BUY_SUBSCRIPRIONS_ZOR },
      answered: { type: types.POST_BUY_SUBSCRIPRIONS_SUCCESS_ZOR },
      failed: { type: types.POST_BUY_SUBSCRIPRIONS_FAIL_ZOR },
    },
    reload: getCheckSubscriptionsZor(),
    isLoaded: (state) => selectZorLimit(state) !== undefined,
    holdingOf: (state) => toPlain(selectZorLimit(state)),
    hasGrown: (before, now) => isGreater(now, before),
    onAnswer,
  });
