import { isRecordList } from '@/core/api/answer';
import { apiClient } from '@/core/api/apiClient';
import type { Numeric } from '@/core/decimal';
import type { RequestThunk } from '@/store/types';

import type { ExchangeDeal } from '../records';
import { selectHistoryDeals, selectMyDeals, selectPairCode } from '../selectors';
import { exchangeDealsActionTypes as types } from './exchangeDealsActionTypes';

/** A list that the feed has replaced while the request ran is newer than the answer. */
const newest = (sent: ExchangeDeal[], before: ExchangeDeal[], held: ExchangeDeal[]) => (held === before ? sent : held);

/** Loads the market's latest deals in the open pair. */
export const getHistoryDeals = (): RequestThunk => async (dispatch, getState) => {
  const pair = selectPairCode(getState());
  const before = selectHistoryDeals(getState());
  dispatch({ type: types.GET_HISTORY_DEALS_REQUEST });
  const answer = await apiClient.get<{ data: ExchangeDeal[]; lenghtRow: Numeric }>(
    '/v2/mobile/trading/biding-data',
    { pair },
    { slot: 'exchangeDeals.historyDeals' },
  );
  if (answer.kind === 'cancelled' || pair !== selectPairCode(getState())) return answer;

  if (answer.kind === 'success' && isRecordList(answer.params?.data)) {
    const deals = newest(answer.params.data, before, selectHistoryDeals(getState()));
    dispatch({ type: types.GET_HISTORY_DEALS_SUCCESS, deals, lenghtRow: answer.params.lenghtRow });
  } else {
    dispatch({ type: types.GET_HISTORY_DEALS_FAIL });
  }
  return answer;
};

/** Loads the user's own deals in the open pair. */
export const getMyDeals = (): RequestThunk => async (dispatch, getState) => {
  const pair = selectPairCode(getState());
  const before = selectMyDeals(getState());
  dispatch({ type: types.GET_MY_DEALS_REQUEST });
  const answer = await apiClient.get<ExchangeDeal[]>(
    '/v2/mobile/trading/my-orders',
    { pair },
    { slot: 'exchangeDeals.myDeals' },
  );
  if (answer.kind === 'cancelled' || pair !== selectPairCode(getState())) return answer;

  if (answer.kind === 'success' && isRecordList(answer.params)) {
    dispatch({ type: types.GET_MY_DEALS_SUCCESS, deals: newest(answer.params, before, selectMyDeals(getState())) });
  } else {
    dispatch({ type: types.GET_MY_DEALS_FAIL });
  }
  return answer;
};

export const getHistoryDealsFromSocket = (deals: ExchangeDeal[]) => ({
  type: types.GET_HISTORY_DEALS_FROM_SOCKET,
  deals,
});

export const getMyDealsFromSocket = (deals: ExchangeDeal[]) => ({ type: types.GET_MY_DEALS_FROM_SOCKET, deals });
