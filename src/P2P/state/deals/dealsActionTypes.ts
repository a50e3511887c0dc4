/*
 * Names the actions of the deals slice and states what each one carries, so that thunks and
 * reducer agree on the payloads. A request action usually marks something as loading or locked,
 * and its success or failure action lifts that mark. Actions about one deal mostly carry its
 * `dealId`, by which the reducer tells whether that deal is still the one shown.
 */
import type { Failure } from '@/core/api/answer';
import type { Numeric } from '@/core/decimal';
import type { Requisite } from '@/Settings/state/records';
import type { ActionOf } from '@/store/actionOf';
import { sharedP2PActionTypes, twoFactorActionTypes } from '@/store/sharedActionTypes';

import type { DealListItem, DealRecord, DealReview } from './dealRecords';

/**
 * `as const` keeps each text as a literal type, which lets a `switch` on `type` narrow the
 * payload. The spreads at the end supply the `GET_2FA_*` names and `CLEAN_P2P`, which the reducer
 * also handles.
 */
export const dealsActionTypes = {
  GET_MY_DEALS_REQUEST: 'deals/GET_MY_DEALS_REQUEST',
  GET_MY_DEALS_SUCCESS: 'deals/GET_MY_DEALS_SUCCESS',
  GET_MY_DEALS_FAIL: 'deals/GET_MY_DEALS_FAIL',
  GET_DEAL_DETAIL_REQUEST: 'deals/GET_DEAL_DETAIL_REQUEST',
  GET_DEAL_DETAIL_SUCCESS: 'deals/GET_DEAL_DETAIL_SUCCESS',
  GET_DEAL_DETAIL_FAIL: 'deals/GET_DEAL_DETAIL_FAIL',
  CHANGE_DEAL_REQUEST: 'deals/CHANGE_DEAL_REQUEST',
  CHANGE_DEAL_SUCCESS: 'deals/CHANGE_DEAL_SUCCESS',
  CHANGE_DEAL_FAIL: 'deals/CHANGE_DEAL_FAIL',
  GET_REVIEWS_REQUEST: 'deals/GET_REVIEWS_REQUEST',
  GET_REVIEWS_SUCCESS: 'deals/GET_REVIEWS_SUCCESS',
  GET_REVIEWS_FAIL: 'deals/GET_REVIEWS_FAIL',
  ADD_REVIEW_REQUEST: 'deals/ADD_REVIEW_REQUEST',
  ADD_REVIEW_SUCCESS: 'deals/ADD_REVIEW_SUCCESS',
  ADD_REVIEW_FAIL: 'deals/ADD_REVIEW_FAIL',
  GET_REQUISITES_REQUEST: 'deals/GET_REQUISITES_REQUEST',
  GET_REQUISITES_SUCCESS: 'deals/GET_REQUISITES_SUCCESS',
  GET_REQUISITES_FAIL: 'deals/GET_REQUISITES_FAIL',
  GENERATE_CODE_REQUEST: 'deals/GENERATE_CODE_REQUEST',
  GENERATE_CODE_SUCCESS: 'deals/GENERATE_CODE_SUCCESS',
  GENERATE_CODE_FAIL: 'deals/GENERATE_CODE_FAIL',
  CONFIRM_DEAL_REQUEST: 'deals/CONFIRM_DEAL_REQUEST',
  CONFIRM_DEAL_SUCCESS: 'deals/CONFIRM_DEAL_SUCCESS',
  CONFIRM_DEAL_FAIL: 'deals/CONFIRM_DEAL_FAIL',
  GET_ORDERS_WITH_UNREADED_MESSAGES: 'GET_ORDERS_WITH_UNREADED_MESSAGES',
  GET_ORDERS_WITH_UNREADED_MESSAGES_SUCCESS: 'GET_ORDERS_WITH_UNREADED_MESSAGES_SUCCESS',
  GET_ORDERS_WITH_UNREADED_MESSAGES_FAIL: 'GET_ORDERS_WITH_UNREADED_MESSAGES_FAIL',
  GET_COUNT_UNREADED_MESSAGES_IN_P2P_ORDERS: 'GET_COUNT_UNREADED_MESSAGES_IN_P2P_ORDERS',
  GET_COUNT_UNREADED_MESSAGES_IN_P2P_ORDERS_SUCCESS: 'GET_COUNT_UNREADED_MESSAGES_IN_P2P_ORDERS_SUCCESS',
  GET_COUNT_UNREADED_MESSAGES_IN_P2P_ORDERS_FAIL: 'GET_COUNT_UNREADED_MESSAGES_IN_P2P_ORDERS_FAIL',
  READ_DEAL_MESSAGES: 'READ_DEAL_MESSAGES',
  READ_DEAL_MESSAGES_SUCCESS: 'READ_DEAL_MESSAGES_SUCCESS',
  READ_DEAL_MESSAGES_FAIL: 'READ_DEAL_MESSAGES_FAIL',
  GET_COUNT_ORDERS_WITH_UNREADED_MESSAGES_FROM_SOCKET: 'GET_COUNT_ORDERS_WITH_UNREADED_MESSAGES_FROM_SOCKET',
  HIDE_EQUAL_REQUISITES_MODAL: 'HIDE_EQUAL_REQUISITES_MODAL',
  CLEAN_DEAL_DETAIL: 'CLEAN_DEAL_DETAIL',
  ...twoFactorActionTypes,
  ...sharedP2PActionTypes,
} as const;

/** `isOutcomeUnknown`: no answer came, so the service may have carried the step out. */
type FailedStep = { dealId: number; isOutcomeUnknown: boolean };

/**
 * Keys here repeat the names above, not their texts. An action without an entry, such as
 * `GET_MY_DEALS_FAIL`, is dispatched with its `type` alone.
 */
export type DealsAction = ActionOf<
  typeof dealsActionTypes,
  {
    /**
     * `isAgain` keeps the shown list only if `cryptoCurrency` equals the held `listCoin`; for
     * another coin, page 1 empties it.
     */
    GET_MY_DEALS_REQUEST: { page: number; cryptoCurrency: string; isAgain: boolean };
    /** `isWhole`: the list holds all pages up to `page`, and not only that one. */
    GET_MY_DEALS_SUCCESS: { list: DealListItem[]; lastPage: Numeric; page: number; isWhole: boolean };
    /**
     * Another id than the held one clears the record, reviews and locks; the same id keeps them
     * while the deal is read again.
     */
    GET_DEAL_DETAIL_REQUEST: { dealId: number };
    GET_DEAL_DETAIL_SUCCESS: { deal: DealRecord; receivedAt: number };
    /**
     * A cancelled reading leaves `hasDealFailed` as it was; any other failure sets it.
     */
    GET_DEAL_DETAIL_FAIL: { isCancelled: boolean };
    CHANGE_DEAL_REQUEST: { dealId: number };
    /**
     * The deal stays locked after this, because the record is now stale until
     * `GET_DEAL_DETAIL_SUCCESS` brings a new one.
     */
    CHANGE_DEAL_SUCCESS: { dealId: number };
    /**
     * With `isOutcomeUnknown` false the deal is unlocked for another try; with true it stays
     * locked until it is read again.
     */
    CHANGE_DEAL_FAIL: FailedStep & { errors?: Failure };
    CONFIRM_DEAL_SUCCESS: { dealId: number };
    CONFIRM_DEAL_FAIL: FailedStep;
    GET_REVIEWS_REQUEST: { dealId: number };
    GET_REVIEWS_SUCCESS: { reviews: DealReview[] };
    GET_REQUISITES_SUCCESS: { requisites: Requisite[] };
    /**
     * A flag left out is stored as false. If several are true, `get2FAMethod` prefers email, then
     * `ga`, then the paper code.
     */
    GET_2FA_SUCCESS: { userGA?: boolean; userEmail?: boolean; userPaperCode?: boolean; userLoginGuard?: boolean };
    GENERATE_CODE_SUCCESS: { paperCode: number | null };
    /** Despite its name, the member is the page that is asked for. */
    GET_ORDERS_WITH_UNREADED_MESSAGES: { lastPageOrdersWithUnreadedMessages: number };
    /**
     * An empty `data` ends the list whatever the service says: page 4 without entries and a last
     * page of 9 is stored as last page 4.
     */
    GET_ORDERS_WITH_UNREADED_MESSAGES_SUCCESS: {
      data: DealListItem[];
      lastPageOrdersWithUnreadedMessages: Numeric;
      page: number;
      isWhole: boolean;
    };
    GET_COUNT_UNREADED_MESSAGES_IN_P2P_ORDERS_SUCCESS: { countUnreadedMessagesInOrders: number };
    /**
     * Replaces the count, as the fetched one does; it is not added to it.
     */
    GET_COUNT_ORDERS_WITH_UNREADED_MESSAGES_FROM_SOCKET: { countUnreadedMessagesInOrders: number };
    /**
     * One deal's id, which the reducer appends to the array of the same name.
     */
    HIDE_EQUAL_REQUISITES_MODAL: { hideEqualRequisites: number };
    READ_DEAL_MESSAGES_FAIL: { errors?: Failure };
  }
>;
