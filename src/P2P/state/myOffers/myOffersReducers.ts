import { shallowEqual } from 'react-redux';

import { removeDuplicate } from '@/core/appHelpers';

import type { MyOffersFilters, OfferFailure, P2POffer } from '../offerRecords';
import {
  type TradingOffersAction,
  tradingOffersActionTypes as market,
} from '../tradingOffers/tradingOffersActionTypes';
import { type MyOffersAction, myOffersActionTypes as types } from './myOffersActionTypes';

type MyOffersState = {
  list: P2POffer[];
  /** What the list was asked for with. */
  listFilters: MyOffersFilters | null;
  /** The last page received; 0 before the first. */
  page: number;
  lastPage: number | null;
  isLoadingList: boolean;
  hasListFailed: boolean;
  /** Own offers may have been created or changed since the first page was asked for. */
  isListStale: boolean;
  /** The list or an offer is being loaded. */
  isLoading: boolean;
  /** All offers are being started or stopped. */
  isSwitchingAll: boolean;
  isLoadingChangeOfferCourse: boolean;
  isLoadingChangeOfferStatus: boolean;
  offer: P2POffer | null;
  offerFailure: OfferFailure | null;
};

const initialMyOffersState: MyOffersState = {
  list: [],
  listFilters: null,
  page: 0,
  lastPage: 0,
  isLoadingList: false,
  hasListFailed: false,
  isListStale: false,
  isLoading: false,
  isSwitchingAll: false,
  isLoadingChangeOfferCourse: false,
  isLoadingChangeOfferStatus: false,
  offer: null,
  offerFailure: null,
};

export function MyOffeers(state = initialMyOffersState, action: MyOffersAction | TradingOffersAction): MyOffersState {
  switch (action.type) {
    case types.GET_MY_OFFERS_REQUEST: {
      const isHeld = action.isAgain && shallowEqual(action.filters, state.listFilters);
      return {
        ...state,
        isLoading: true,
        isLoadingList: true,
        hasListFailed: false,
        ...(action.page === 1 && { listFilters: action.filters, isListStale: false }),
        ...(action.page === 1 && !isHeld && { list: [], page: 0, lastPage: null }),
      };
    }
    case types.GET_MY_OFFERS_SUCCESS:
      return {
        ...state,
        isLoading: false,
        isLoadingList: false,
        hasListFailed: false,
        list: removeDuplicate(action.isWhole ? [] : state.list, action.list, 'id'),
        page: action.page,
        lastPage: Number(action.lastPage) || 0,
      };
    case types.GET_MY_OFFERS_FAIL:
      return { ...state, isLoading: false, isLoadingList: false, hasListFailed: true };
    // A failure too: it may be only the answer that was lost.
    case market.CREATE_OFFER_SUCCESS:
    case market.CREATE_OFFER_FAIL:
    case market.CHANGE_OFFER_SUCCESS:
    case market.CHANGE_OFFER_FAIL:
    case types.UPDATE_OFFER_TIMER_SUCCESS:
    case types.UPDATE_OFFER_TIMER_FAIL:
      return { ...state, isListStale: true };

    case types.GET_OFFER_DETAIL_REQUEST:
      return {
        ...state,
        isLoading: true,
        offer: state.offer?.id === action.offerId ? state.offer : null,
        offerFailure: null,
      };
    case types.GET_OFFER_DETAIL_SUCCESS:
      return { ...state, isLoading: false, offer: action.offer };
    case types.GET_OFFER_DETAIL_FAIL:
      return { ...state, isLoading: false, offer: null, offerFailure: action.failure };

    case types.CHANGE_OFFER_STATUS_REQUEST:
      return { ...state, isLoadingChangeOfferStatus: true };
    case types.CHANGE_OFFER_STATUS_SUCCESS:
    case types.CHANGE_OFFER_STATUS_FAIL:
      return { ...state, isLoadingChangeOfferStatus: false, isListStale: true };
    case types.CHANGE_OFFER_COURSE_REQUEST:
      return { ...state, isLoadingChangeOfferCourse: true };
    case types.CHANGE_OFFER_COURSE_SUCCESS:
    case types.CHANGE_OFFER_COURSE_FAIL:
      return { ...state, isLoadingChangeOfferCourse: false, isListStale: true };
    case types.ALL_OFFER_START_REQUEST:
    case types.ALL_OFFER_STOP_REQUEST:
      return { ...state, isSwitchingAll: true };
    case types.ALL_OFFER_START_SUCCESS:
    case types.ALL_OFFER_START_FAIL:
    case types.ALL_OFFER_STOP_SUCCESS:
    case types.ALL_OFFER_STOP_FAIL:
      return { ...state, isSwitchingAll: false, isListStale: true };

    case types.CLEAN_P2P:
      return initialMyOffersState;
    default:
      return state;
  }
}
