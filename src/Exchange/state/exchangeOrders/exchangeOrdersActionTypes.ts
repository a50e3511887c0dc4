import type { ActionOf } from '@/store/actionOf';

import type { ExchangeOrder, OrdersFilters } from '../records';

export const exchangeOrdersActionTypes = {
  GET_ACTIVE_ORDERS_REQUEST: 'exchangeOrders/GET_ACTIVE_ORDERS_REQUEST',
  GET_ACTIVE_ORDERS_SUCCESS: 'exchangeOrders/GET_ACTIVE_ORDERS_SUCCESS',
  GET_ACTIVE_ORDERS_FAIL: 'exchangeOrders/GET_ACTIVE_ORDERS_FAIL',
  GET_ACTIVE_ORDERS_FROM_SOCKET: 'exchangeOrders/GET_ACTIVE_ORDERS_FROM_SOCKET',
  GET_HISTORY_ORDERS_REQUEST: 'exchangeOrders/GET_HISTORY_ORDERS_REQUEST',
  GET_HISTORY_ORDERS_SUCCESS: 'exchangeOrders/GET_HISTORY_ORDERS_SUCCESS',
  GET_HISTORY_ORDERS_FAIL: 'exchangeOrders/GET_HISTORY_ORDERS_FAIL',
  GET_HISTORY_ORDERS_FROM_SOCKET: 'exchangeOrders/GET_HISTORY_ORDERS_FROM_SOCKET',
  CANCEL_ORDER_REQUEST: 'exchangeOrders/CANCEL_ORDER_REQUEST',
  CANCEL_ORDER_SUCCESS: 'exchangeOrders/CANCEL_ORDER_SUCCESS',
  CANCEL_ORDER_FAIL: 'exchangeOrders/CANCEL_ORDER_FAIL',
  FORSE_STOP_LOADING: 'exchangeOrders/FORSE_STOP_LOADING',
} as const;

export type ExchangeOrdersAction = ActionOf<
  typeof exchangeOrdersActionTypes,
  {
    GET_ACTIVE_ORDERS_REQUEST: { filters: OrdersFilters; forceLoading: boolean };
    GET_ACTIVE_ORDERS_SUCCESS: { orders: ExchangeOrder[] };
    GET_ACTIVE_ORDERS_FROM_SOCKET: { orders: ExchangeOrder[]; pair: string };
    GET_HISTORY_ORDERS_REQUEST: { filters: OrdersFilters; forceLoading: boolean };
    GET_HISTORY_ORDERS_SUCCESS: { orders: ExchangeOrder[] };
    GET_HISTORY_ORDERS_FROM_SOCKET: { orders: ExchangeOrder[]; pair: string };
  }
>;
