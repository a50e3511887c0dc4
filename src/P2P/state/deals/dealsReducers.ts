import type { Failure } from '@/core/answer';
import type { Requisite } from '@/Settings/state/records';

import type { DealListItem, DealRecord, DealReview } from './dealRecords';
import { type DealsAction, dealsActionTypes as types } from './dealsActionTypes';

export type DealsState = {
  /** The user's own deals, all pages so far. */
  list: DealListItem[];
  page: number;
  lastPage: number | null;
  /** A page of own deals, or a two-factor code, is being fetched. */
  isLoading: boolean;
  errors: Failure | null;

  /** The deal on the screen. */
  deal: DealRecord | null;
  reviews: DealReview[];
  requisites: Requisite[];
  isDealDetailLoading: boolean;
  /** A review is being sent, or finished chats are being marked as read. */
  isDisabled: boolean;
  /** Coins are being released from the PIN screen. */
  isLoadingConfirmPin: boolean;
  /** The deals whose warning to pay from the same bank was dismissed. */
  hideEqualRequisites: number[];

  userGA: boolean;
  userPaperCode: boolean;
  userEmail: boolean;
  userLoginGuard: boolean;
  generatedCode: boolean;
  paperCode: number | null;

  countUnreadedMessagesInOrders: number;
  /** Only the page fetched last. */
  ordersWithUnreadedMessages: DealListItem[];
  lastPageOrdersWithUnreadedMessages: number | null;
  loadingOrdersWithUnreadedMessages: boolean;
};

export const initialDealsState: DealsState = {
  list: [],
  page: 1,
  lastPage: null,
  isLoading: false,
  errors: null,
  deal: null,
  reviews: [],
  requisites: [],
  isDealDetailLoading: false,
  isDisabled: false,
  isLoadingConfirmPin: false,
  hideEqualRequisites: [],
  userGA: false,
  userPaperCode: false,
  userEmail: false,
  userLoginGuard: false,
  generatedCode: false,
  paperCode: null,
  countUnreadedMessagesInOrders: 0,
  ordersWithUnreadedMessages: [],
  lastPageOrdersWithUnreadedMessages: null,
  loadingOrdersWithUnreadedMessages: false,
};

export function MyDeals(state = initialDealsState, action: DealsAction): DealsState {
  switch (action.type) {
    case types.GET_COUNT_UNREADED_MESSAGES_IN_P2P_ORDERS:
    case types.GET_COUNT_UNREADED_MESSAGES_IN_P2P_ORDERS_FAIL:
    case types.GET_2FA_REQUEST:
    case types.GET_2FA_FAIL:
      return { ...state, errors: null };
    case types.GET_COUNT_UNREADED_MESSAGES_IN_P2P_ORDERS_SUCCESS:
      return { ...state, errors: null, countUnreadedMessagesInOrders: action.countUnreadedMessagesInOrders };
    case types.GET_COUNT_ORDERS_WITH_UNREADED_MESSAGES_FROM_SOCKET:
      return { ...state, countUnreadedMessagesInOrders: action.countUnreadedMessagesInOrders };
    case types.GET_2FA_SUCCESS: {
      const { userGA = false, userEmail = false, userPaperCode = false, userLoginGuard = false } = action;
      return { ...state, errors: null, userGA, userEmail, userPaperCode, userLoginGuard };
    }
    case types.CONFIRM_DEAL_REQUEST:
      return { ...state, errors: null, isLoadingConfirmPin: true };
    case types.CONFIRM_DEAL_SUCCESS:
    case types.CONFIRM_DEAL_FAIL:
      return { ...state, errors: null, isLoadingConfirmPin: false };
    case types.CLEAN_DEAL_DETAIL:
      return { ...state, deal: null };
    case types.CLEAN_P2P:
      return initialDealsState;
    default:
      return state;
  }
}
