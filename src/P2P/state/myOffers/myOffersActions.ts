import { apiClient, type Fields } from '@/core/api/apiClient';
import { toPlain } from '@/core/decimal';
import { translate } from '@/core/localeService';
import { Toast } from '@/core/toast';
import { selectLang } from '@/store/selectors';
import type { RequestThunk, RootState } from '@/store/types';

import { coinSlots } from '../coinSlots';
import type { MyOffersFilters, OfferStatus, P2POffer } from '../offerRecords';
import {
  asOfferList,
  offerFailure,
  type OfferListReply,
  paymentQuery,
  picked,
  readOneOffer,
  showFailure,
} from '../offerRequests';
import { selectCryptoCurrency } from '../selectors';
import { myOffersActionTypes as types } from './myOffersActionTypes';

/** Loads a page of the own offers of the chosen coin. After a link or a push none is chosen, and nothing is sent. */
export const getMyOffers =
  (page: number, filters: MyOffersFilters): RequestThunk<OfferListReply> =>
  async (dispatch, getState) => {
    const coin = selectCryptoCurrency(getState());
    if (!coin) return { kind: 'cancelled' };
    const query = {
      page,
      cryptoCurrency: coin.toUpperCase(),
      lang: selectLang(getState()),
      offerId: filters.number || undefined,
      type: filters.type || undefined,
      status: filters.status === '' ? undefined : filters.status,
      ...paymentQuery(filters),
    };
    dispatch({ type: types.GET_MY_OFFERS_REQUEST, page, filters });
    const reply = await apiClient.get('/v2/mobile/offer/my-offer-list', query, { slot: coinSlots.myOffers });
    const answer = picked<OfferListReply>(reply, asOfferList);
    if (answer.kind === 'success') {
      dispatch({ type: types.GET_MY_OFFERS_SUCCESS, list: answer.params.list, lastPage: answer.params.max_page, page });
    } else if (answer.kind !== 'cancelled') {
      dispatch({ type: types.GET_MY_OFFERS_FAIL });
    }
    return answer;
  };

export const getOfferDetail =
  (id: number): RequestThunk<P2POffer> =>
  async (dispatch, getState) => {
    dispatch({ type: types.GET_OFFER_DETAIL_REQUEST, offerId: id });
    const answer = await readOneOffer(id, selectLang(getState()), 'myOffers.offer');
    if (answer.kind === 'success') dispatch({ type: types.GET_OFFER_DETAIL_SUCCESS, offer: answer.params });
    else if (answer.kind !== 'cancelled')
      dispatch({ type: types.GET_OFFER_DETAIL_FAIL, failure: offerFailure(id, answer) });
    return answer;
  };

function post(path: string, fields: Fields, state: RootState) {
  const lang = selectLang(state);
  return apiClient.post(path, { ...fields, lang }, { params: { lang } });
}

/** `onFailed` is called when the service has answered with an error. */
export const changeOfferStatus =
  (offerId: number, status: OfferStatus, onDone?: () => void, onFailed?: () => void): RequestThunk =>
  async (dispatch, getState) => {
    dispatch({ type: types.CHANGE_OFFER_STATUS_REQUEST });
    const answer = await post('/v2/mobile/offer/changeStatus', { offerId, status }, getState());
    if (answer.kind === 'success') {
      dispatch({ type: types.CHANGE_OFFER_STATUS_SUCCESS });
      onDone?.();
    } else {
      dispatch({ type: types.CHANGE_OFFER_STATUS_FAIL });
      if (answer.kind === 'failure' && answer.status) onFailed?.();
      showFailure(answer);
    }
    return answer;
  };

/** Prolongs the offer's life. */
export const updateOfferTime =
  (offerId: number): RequestThunk =>
  async (dispatch, getState) => {
    dispatch({ type: types.UPDATE_OFFER_TIMER_REQUEST });
    const answer = await post('/v2/mobile/offer/update-timer', { offerId }, getState());
    if (answer.kind === 'success') {
      dispatch({ type: types.UPDATE_OFFER_TIMER_SUCCESS });
      // Another offer may have been opened meanwhile, whose record this read would take away.
      if (getState().myOffers.offer?.id === offerId) await dispatch(getOfferDetail(offerId));
    } else {
      dispatch({ type: types.UPDATE_OFFER_TIMER_FAIL });
      showFailure(answer);
    }
    return answer;
  };

export const changeOfferCourse =
  ({ id, course }: { id: number; course: string }, onDone?: () => void): RequestThunk =>
  async (dispatch, getState) => {
    dispatch({ type: types.CHANGE_OFFER_COURSE_REQUEST });
    const answer = await post('/v2/mobile/offer/changePrice', { offerId: id, price: toPlain(course) }, getState());
    if (answer.kind === 'success') {
      dispatch({ type: types.CHANGE_OFFER_COURSE_SUCCESS });
      onDone?.();
    } else {
      dispatch({ type: types.CHANGE_OFFER_COURSE_FAIL });
      showFailure(answer, ['offerId', 'price', 'status']);
    }
    return answer;
  };

const SWITCHES = {
  START: { path: '/v2/mobile/offer/all-start', notice: 'myOffers.youHaveActivatedYourOffers' },
  STOP: { path: '/v2/mobile/offer/all-stop', notice: 'myOffers.youHaveStoppedYourOffers' },
} as const;

const switchAllOffers =
  (way: keyof typeof SWITCHES): RequestThunk =>
  async (dispatch, getState) => {
    const coin = selectCryptoCurrency(getState());
    if (!coin) return { kind: 'cancelled' };
    const { path, notice } = SWITCHES[way];
    dispatch({ type: types[`ALL_OFFER_${way}_REQUEST`] });
    const answer = await apiClient.get(path, { lang: selectLang(getState()), ccy: coin.toLowerCase() });
    if (answer.kind === 'success') {
      dispatch({ type: types[`ALL_OFFER_${way}_SUCCESS`] });
      Toast.show({ message: translate(notice), type: 'success' });
    } else if (answer.kind !== 'cancelled') {
      dispatch({ type: types[`ALL_OFFER_${way}_FAIL`] });
      Toast.show({ message: translate('myOffers.somethingWentWrong'), type: 'error' });
    }
    return answer;
  };

export const allOfferStart = () => switchAllOffers('START');
export const allOfferStop = () => switchAllOffers('STOP');
