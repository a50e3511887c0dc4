/*
 * Fetches the user's own deals and the deals with unread messages, and marks finished chats as
 * read. Both loaders announce the request, run `readPages` with `readDealPage`, and hand what was
 * found to the reducer. Asking for page 1 covers the pages already held and replaces the list,
 * while a later page is read alone and joined to it. Marking chats as read ends with a reload of
 * the unread list.
 */
import { errorsOf, isRejected } from '@/core/api/answer';
import { apiClient, type Query } from '@/core/api/apiClient';
import { readPages } from '@/core/api/readPages';
import type { Numeric } from '@/core/decimal';
import { selectLang } from '@/store/selectors';
import type { RequestThunk } from '@/store/types';

import { coinSlots } from '../coinSlots';
import { selectCryptoCurrency } from '../selectors';
import { readDealPage } from './dealPages';
import type { DealListItem, MyDealsFilters } from './dealRecords';
import { dealsActionTypes as types } from './dealsActionTypes';

/**
 * False, null and an empty text become undefined: `{ attention: false, type: 2 }` gives `type` 2
 * and undefined for the rest. An empty payment array stays an empty array.
 */
const queryOf = (filters: Partial<MyDealsFilters>): Query => ({
  attention: filters.attention ? 1 : undefined,
  orderId: filters.number || undefined,
  type: filters.type || undefined,
  status: filters.status || undefined,
  paymentMethod: filters.paymentMethod?.map(({ value }) => value),
  paymentType: filters.paymentType?.map(({ value }) => value),
  currency: filters.currency || undefined,
  username: filters.search || undefined,
});

type OwnDeals = { list: DealListItem[]; max_page: Numeric } | null;

/** Loads a page of the user's deals in the opened coin. `isAgain`: page 1 is for the list that is shown, and it stays. */
export const getMyDeals =
  (page: number, filters: Partial<MyDealsFilters> = {}, isAgain = false): RequestThunk<OwnDeals> =>
  async (dispatch, getState) => {
    // Upper case, because the reducer keeps this as `listCoin` and the selectors compare that with
    // the opened coin in upper case. In another spelling the list would stay hidden and seem to be
    // loading.
    const cryptoCurrency = selectCryptoCurrency(getState())?.toUpperCase() ?? '';
    dispatch({ type: types.GET_MY_DEALS_REQUEST, page, cryptoCurrency, isAgain });
    // Must be read after the dispatch above, which puts the held page back to 1 for a new list.
    // With page 3 held, a repeat for the same coin asks for 1 to 3, a new list for 1 to 1, and
    // page 4 for 4 to 4.
    const lastHeld = getState().deals.page;
    const get = (number: number) =>
      apiClient.get<OwnDeals>(
        '/v2/mobile/order/my-order-list',
        { page: number, cryptoCurrency, lang: selectLang(getState()), ...queryOf(filters) },
        { slot: coinSlots.myDeals },
      );
    const { answer, found } = await readPages(page, page === 1 ? lastHeld : page, get, readDealPage);
    if (found) dispatch({ type: types.GET_MY_DEALS_SUCCESS, ...found, isWhole: page === 1 });
    else if (answer.kind !== 'cancelled') dispatch({ type: types.GET_MY_DEALS_FAIL });
    return answer;
  };

type UnreadDeals = { list: DealListItem[]; maxPage: Numeric } | null;

/** Loads a page of the deals with unread messages. What is shown stays until the new list has come. */
export const getOrdersWithUnreadedMessages =
  (page = 1): RequestThunk<UnreadDeals> =>
  async (dispatch, getState) => {
    dispatch({ type: types.GET_ORDERS_WITH_UNREADED_MESSAGES, lastPageOrdersWithUnreadedMessages: page });
    // Unlike the request for own deals, this one never resets the held page, so page 1 always
    // reloads as far as the user had come.
    const lastHeld = getState().deals.pageOrdersWithUnreadedMessages;
    const get = (number: number) =>
      apiClient.get<UnreadDeals>(
        '/v2/mobile/order/orders-with-unread-messages',
        { lang: selectLang(getState()), page: number },
        { slot: 'deals.unread' },
      );
    const { answer, found } = await readPages(page, page === 1 ? lastHeld : page, get, readDealPage);
    if (found) {
      dispatch({
        type: types.GET_ORDERS_WITH_UNREADED_MESSAGES_SUCCESS,
        data: found.list,
        lastPageOrdersWithUnreadedMessages: found.lastPage,
        page: found.page,
        isWhole: page === 1,
      });
    } else if (answer.kind !== 'cancelled') {
      dispatch({ type: types.GET_ORDERS_WITH_UNREADED_MESSAGES_FAIL });
    }
    return answer;
  };

/** Marks the chats of all finished deals as read. */
export const readDealMessages =
  (onDone?: () => void): RequestThunk =>
  async (dispatch, getState) => {
    dispatch({ type: types.READ_DEAL_MESSAGES });
    const answer = await apiClient.post('/v2/mobile/chat/read-finished-chats', { lang: selectLang(getState()) });
    if (answer.kind === 'success') {
      dispatch({ type: types.READ_DEAL_MESSAGES_SUCCESS });
      onDone?.();
      // Not awaited: the caller gets the answer to the marking without waiting for the new list.
      void dispatch(getOrdersWithUnreadedMessages(1));
    } else if (isRejected(answer)) {
      dispatch({ type: types.READ_DEAL_MESSAGES_FAIL, errors: errorsOf(answer) });
    }
    return answer;
  };
