import { shallowEqual } from 'react-redux';

import type { Failure } from '@/core/api/answer';

import type { ExchangeOrder, OrdersFilters, OrdersList, ReadStatus } from '../records';
import { type ExchangeOrdersAction, exchangeOrdersActionTypes as types } from './exchangeOrdersActionTypes';
import { mergeOrders } from './mergeOrders';

type ExchangeOrdersState = {
  activeOrders: ExchangeOrder[];
  historyOrders: ExchangeOrder[];
  /** What each list was last asked for by, and how that read stands. */
  reads: Record<OrdersList, { filters?: OrdersFilters; status: ReadStatus }>;
  /** One of the lists is being read, or an order that is being changed has not been placed again yet. */
  isLoading: boolean;
  cancelLoading: boolean;
  errors: Failure | null;
};

const initialExchangeOrdersState: ExchangeOrdersState = {
  activeOrders: [],
  historyOrders: [],
  reads: { activeOrders: { status: 'unread' }, historyOrders: { status: 'unread' } },
  isLoading: false,
  cancelLoading: false,
  errors: null,
};

function startRead(state: ExchangeOrdersState, list: OrdersList, filters: OrdersFilters): ExchangeOrdersState {
  return {
    ...state,
    // Should the read fail, the orders of one filter must not stand under another.
    [list]: shallowEqual(filters, state.reads[list].filters) ? state[list] : [],
    reads: { ...state.reads, [list]: { filters, status: 'running' } },
    isLoading: true,
  };
}

function endRead(state: ExchangeOrdersState, list: OrdersList, status: ReadStatus, forceLoading = false) {
  const reads = { ...state.reads, [list]: { ...state.reads[list], status } };
  const isRunning = Object.values(reads).some((read) => read.status === 'running');
  return { ...state, reads, isLoading: forceLoading || isRunning };
}

function withPushed(state: ExchangeOrdersState, list: OrdersList, orders: ExchangeOrder[], pair: string) {
  const { status, filters } = state.reads[list];
  // In place of the error, one pair's orders would pass for the orders of all pairs.
  if (status === 'failed' && !filters?.pair && state[list].length === 0) return state;
  const merged = mergeOrders(state[list], orders, pair);
  return merged === state[list] ? state : { ...state, [list]: merged };
}

export function ExchangeOrdersReducers(
  state = initialExchangeOrdersState,
  action: ExchangeOrdersAction,
): ExchangeOrdersState {
  switch (action.type) {
    case types.GET_ACTIVE_ORDERS_REQUEST:
      return startRead(state, 'activeOrders', action.filters);
    case types.GET_ACTIVE_ORDERS_SUCCESS:
      return { ...endRead(state, 'activeOrders', 'done', action.forceLoading), activeOrders: action.orders };
    case types.GET_ACTIVE_ORDERS_FAIL:
      return endRead(state, 'activeOrders', 'failed');
    case types.GET_ACTIVE_ORDERS_FROM_SOCKET:
      return withPushed(state, 'activeOrders', action.orders, action.pair);

    case types.GET_HISTORY_ORDERS_REQUEST:
      return startRead(state, 'historyOrders', action.filters);
    case types.GET_HISTORY_ORDERS_SUCCESS:
      return { ...endRead(state, 'historyOrders', 'done', action.forceLoading), historyOrders: action.orders };
    case types.GET_HISTORY_ORDERS_FAIL:
      return endRead(state, 'historyOrders', 'failed');
    case types.GET_HISTORY_ORDERS_FROM_SOCKET:
      return withPushed(state, 'historyOrders', action.orders, action.pair);

    case types.CANCEL_ORDER_REQUEST:
      return { ...state, cancelLoading: true };
    case types.CANCEL_ORDER_SUCCESS:
    case types.CANCEL_ORDER_FAIL:
      return { ...state, cancelLoading: false };
    case types.FORSE_STOP_LOADING:
      return { ...state, isLoading: false };
    default:
      return state;
  }
}
