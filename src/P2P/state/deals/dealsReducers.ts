import type { Failure } from '@/core/api/answer';
import type { Requisite } from '@/Settings/state/records';

import { joinDealPage } from './dealPages';
import type { DealListItem, DealRecord, DealReview } from './dealRecords';
import { type DealsAction, dealsActionTypes as types } from './dealsActionTypes';

/** All that is about one deal, and goes when another is asked for. */
type ShownDeal = {
  dealId: number | null;
  deal: DealRecord | null;
  /** When the record came, on the device's clock. It stands for the record's `order.time`. */
  dealReceivedAt: number;
  /** Null until they have come. */
  reviews: DealReview[] | null;
  isDealDetailLoading: boolean;
  /** The last answer held no deal. It stays so while the deal is read again. */
  hasDealFailed: boolean;
  /** A step of the user is on its way. */
  isDealChanging: boolean;
  /** A step was taken, or got no answer, and the record has not been read since. */
  isDealStale: boolean;
};

type DealsState = ShownDeal & {
  /** The user's own deals in the coin `listCoin`, all pages so far. */
  list: DealListItem[];
  listCoin: string | null;
  /** The page received last. */
  page: number;
  lastPage: number | null;
  /** A page of own deals, or a two-factor code, is being fetched. */
  isLoading: boolean;
  hasListFailed: boolean;
  errors: Failure | null;

  requisites: Requisite[];
  /** Once known, they stay so when a later reading fails. */
  requisitesState: 'unknown' | 'failed' | 'known';
  /** A review is being sent, or finished chats are being marked as read. */
  isDisabled: boolean;
  /** Coins are being released from the PIN screen. */
  isLoadingConfirmPin: boolean;
  /** The deals whose warning to pay from the same bank was dismissed. */
  hideEqualRequisites: number[];

  /** Unset until it has been read: the security settings show no switch that only seems to be off. */
  userGA: boolean | undefined;
  userPaperCode: boolean;
  userEmail: boolean;
  userLoginGuard: boolean;
  generatedCode: boolean;
  paperCode: number | null;

  countUnreadedMessagesInOrders: number;
  /** All pages so far. */
  ordersWithUnreadedMessages: DealListItem[];
  pageOrdersWithUnreadedMessages: number;
  lastPageOrdersWithUnreadedMessages: number | null;
  loadingOrdersWithUnreadedMessages: boolean;
  hasUnreadListFailed: boolean;
};

const noDeal: ShownDeal = {
  dealId: null,
  deal: null,
  dealReceivedAt: 0,
  reviews: null,
  isDealDetailLoading: false,
  hasDealFailed: false,
  isDealChanging: false,
  isDealStale: false,
};
const noCode = { generatedCode: false, paperCode: null };
const noOwnDeals = { list: [], page: 1, lastPage: null };

const initialDealsState: DealsState = {
  ...noDeal,
  ...noCode,
  ...noOwnDeals,
  listCoin: null,
  isLoading: false,
  hasListFailed: false,
  errors: null,
  requisites: [],
  requisitesState: 'unknown',
  isDisabled: false,
  isLoadingConfirmPin: false,
  hideEqualRequisites: [],
  userGA: undefined,
  userPaperCode: false,
  userEmail: false,
  userLoginGuard: false,
  countUnreadedMessagesInOrders: 0,
  ordersWithUnreadedMessages: [],
  pageOrdersWithUnreadedMessages: 1,
  lastPageOrdersWithUnreadedMessages: null,
  loadingOrdersWithUnreadedMessages: false,
  hasUnreadListFailed: false,
};

const turnedTo = (state: DealsState, dealId: number): DealsState =>
  state.dealId === dealId ? state : { ...state, ...noDeal, dealId };

/** The answer to a step may come when another deal is shown. */
const ifShown = (state: DealsState, dealId: number, change: Partial<ShownDeal>): DealsState =>
  state.dealId === dealId ? { ...state, ...change } : state;

function reduceLists(state: DealsState, action: DealsAction): DealsState {
  switch (action.type) {
    case types.GET_MY_DEALS_REQUEST: {
      const { page, cryptoCurrency, isAgain } = action;
      const isShown = isAgain && cryptoCurrency === state.listCoin;
      return {
        ...state,
        ...(page === 1 && !isShown && noOwnDeals),
        listCoin: cryptoCurrency,
        isLoading: true,
        hasListFailed: false,
        errors: null,
      };
    }
    case types.GET_MY_DEALS_SUCCESS: {
      const { list, page, lastPage, isWhole } = action;
      const joined = joinDealPage(isWhole ? [] : state.list, list, page, lastPage);
      return { ...state, ...joined, page, isLoading: false, hasListFailed: false };
    }
    case types.GET_MY_DEALS_FAIL:
      return { ...state, isLoading: false, hasListFailed: true };

    case types.GET_ORDERS_WITH_UNREADED_MESSAGES:
      return {
        ...state,
        loadingOrdersWithUnreadedMessages: true,
        hasUnreadListFailed: false,
        errors: null,
      };
    case types.GET_ORDERS_WITH_UNREADED_MESSAGES_SUCCESS: {
      const { data, page, lastPageOrdersWithUnreadedMessages: last, isWhole } = action;
      const { list, lastPage } = joinDealPage(isWhole ? [] : state.ordersWithUnreadedMessages, data, page, last);
      return {
        ...state,
        ordersWithUnreadedMessages: list,
        pageOrdersWithUnreadedMessages: page,
        lastPageOrdersWithUnreadedMessages: lastPage,
        loadingOrdersWithUnreadedMessages: false,
      };
    }
    case types.GET_ORDERS_WITH_UNREADED_MESSAGES_FAIL:
      return { ...state, loadingOrdersWithUnreadedMessages: false, hasUnreadListFailed: true };
    case types.GET_COUNT_UNREADED_MESSAGES_IN_P2P_ORDERS_SUCCESS:
      return { ...state, errors: null, countUnreadedMessagesInOrders: action.countUnreadedMessagesInOrders };
    case types.GET_COUNT_ORDERS_WITH_UNREADED_MESSAGES_FROM_SOCKET:
      return { ...state, countUnreadedMessagesInOrders: action.countUnreadedMessagesInOrders };
    default:
      return state;
  }
}

function reduceShownDeal(state: DealsState, action: DealsAction): DealsState {
  switch (action.type) {
    case types.GET_DEAL_DETAIL_REQUEST:
      return {
        ...turnedTo(state, action.dealId),
        ...noCode,
        isDealDetailLoading: true,
        errors: null,
      };
    case types.GET_DEAL_DETAIL_SUCCESS: {
      const { deal, receivedAt: dealReceivedAt } = action;
      return {
        ...state,
        ...noCode,
        deal,
        dealReceivedAt,
        isDealDetailLoading: false,
        hasDealFailed: false,
        isDealStale: false,
        errors: null,
      };
    }
    case types.GET_DEAL_DETAIL_FAIL: {
      const hasDealFailed = state.hasDealFailed || !action.isCancelled;
      return { ...state, ...noCode, isDealDetailLoading: false, hasDealFailed, errors: null };
    }
    case types.GET_REVIEWS_REQUEST:
      return { ...turnedTo(state, action.dealId), errors: null };
    case types.GET_REVIEWS_SUCCESS:
      return { ...state, reviews: action.reviews, errors: null };
    case types.CLEAN_DEAL_DETAIL:
      return { ...state, ...noDeal };

    case types.CHANGE_DEAL_REQUEST:
      return { ...ifShown(state, action.dealId, { isDealChanging: true }), errors: null };
    case types.CHANGE_DEAL_SUCCESS:
      return { ...ifShown(state, action.dealId, { isDealChanging: false, isDealStale: true }), errors: null };
    case types.CHANGE_DEAL_FAIL: {
      const { dealId, isOutcomeUnknown, errors = null } = action;
      return { ...ifShown(state, dealId, { isDealChanging: false, isDealStale: isOutcomeUnknown }), errors };
    }
    case types.CONFIRM_DEAL_REQUEST:
      return { ...state, isLoadingConfirmPin: true, errors: null };
    case types.CONFIRM_DEAL_SUCCESS:
      return { ...ifShown(state, action.dealId, { isDealStale: true }), isLoadingConfirmPin: false, errors: null };
    case types.CONFIRM_DEAL_FAIL: {
      const { dealId, isOutcomeUnknown } = action;
      return { ...ifShown(state, dealId, { isDealStale: isOutcomeUnknown }), isLoadingConfirmPin: false, errors: null };
    }
    default:
      return state;
  }
}

export function MyDeals(state = initialDealsState, action: DealsAction): DealsState {
  switch (action.type) {
    case types.GET_COUNT_UNREADED_MESSAGES_IN_P2P_ORDERS:
    case types.GET_COUNT_UNREADED_MESSAGES_IN_P2P_ORDERS_FAIL:
    case types.GET_REVIEWS_FAIL:
    case types.GET_2FA_REQUEST:
    case types.GET_2FA_FAIL:
      return { ...state, errors: null };
    case types.GET_REQUISITES_REQUEST:
    case types.GET_REQUISITES_FAIL: {
      const requisitesState = action.type === types.GET_REQUISITES_FAIL ? 'failed' : 'unknown';
      return { ...state, errors: null, ...(state.requisitesState !== 'known' && { requisitesState }) };
    }
    case types.GET_REQUISITES_SUCCESS:
      return { ...state, errors: null, requisites: action.requisites, requisitesState: 'known' };
    case types.GET_2FA_SUCCESS: {
      const { userGA = false, userEmail = false, userPaperCode = false, userLoginGuard = false } = action;
      return { ...state, errors: null, userGA, userEmail, userPaperCode, userLoginGuard };
    }
    case types.GENERATE_CODE_REQUEST:
      return { ...state, ...noCode, errors: null, isLoading: true };
    case types.GENERATE_CODE_SUCCESS:
      return { ...state, errors: null, isLoading: false, generatedCode: true, paperCode: action.paperCode };
    case types.GENERATE_CODE_FAIL:
      return { ...state, ...noCode, errors: null, isLoading: false };
    case types.ADD_REVIEW_REQUEST:
    case types.READ_DEAL_MESSAGES:
      return { ...state, errors: null, isDisabled: true };
    case types.ADD_REVIEW_SUCCESS:
    case types.ADD_REVIEW_FAIL:
    case types.READ_DEAL_MESSAGES_SUCCESS:
      return { ...state, errors: null, isDisabled: false };
    case types.READ_DEAL_MESSAGES_FAIL:
      return { ...state, errors: action.errors ?? null, isDisabled: false };
    case types.HIDE_EQUAL_REQUISITES_MODAL:
      return { ...state, hideEqualRequisites: [...state.hideEqualRequisites, action.hideEqualRequisites] };
    case types.CLEAN_P2P: {
      // The bank details belong to no coin, and another screen may be showing them.
      const { requisites, requisitesState } = state;
      return { ...initialDealsState, requisites, requisitesState };
    }
    default:
      return reduceShownDeal(reduceLists(state, action), action);
  }
}
