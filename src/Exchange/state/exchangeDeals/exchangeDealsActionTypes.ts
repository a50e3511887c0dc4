import type { Numeric } from '@/core/decimal';
import type { ActionOf } from '@/store/actionOf';

import type { ExchangeDeal } from '../records';

export const exchangeDealsActionTypes = {
  GET_HISTORY_DEALS_REQUEST: 'exchangeDeald/GET_HISTORY_DEALS_REQUEST',
  GET_HISTORY_DEALS_SUCCESS: 'exchangeDeald/GET_HISTORY_DEALS_SUCCESS',
  GET_HISTORY_DEALS_FAIL: 'exchangeDeald/GET_HISTORY_DEALS_FAIL',
  GET_MY_DEALS_REQUEST: 'exchangeDeald/GET_MY_DEALS_REQUEST',
  GET_MY_DEALS_SUCCESS: 'exchangeDeald/GET_MY_DEALS_SUCCESS',
  GET_MY_DEALS_FAIL: 'exchangeDeald/GET_MY_DEALS_FAIL',
  GET_HISTORY_DEALS_FROM_SOCKET: 'GET_HISTORY_DEALS_FROM_SOCKET',
  GET_MY_DEALS_FROM_SOCKET: 'GET_MY_DEALS_FROM_SOCKET',
} as const;

export type ExchangeDealsAction = ActionOf<
  typeof exchangeDealsActionTypes,
  {
    GET_HISTORY_DEALS_SUCCESS: { deals: ExchangeDeal[]; lenghtRow: Numeric };
    GET_MY_DEALS_SUCCESS: { deals: ExchangeDeal[] };
    GET_HISTORY_DEALS_FROM_SOCKET: { deals: ExchangeDeal[] };
    GET_MY_DEALS_FROM_SOCKET: { deals: ExchangeDeal[] };
  }
>;
