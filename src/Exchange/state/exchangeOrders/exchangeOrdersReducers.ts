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
  /** An order that is being changed has been cancelled, and not been placed again yet. */
  isChanging: boolean;
  /** One of the lists is being read, or an order changed. */
  isLoading: boolean;
  cancelLoading: boolean;
  errors: Failure | null;
};

const initialExchangeOrdersState: ExchangeOrdersState = {
  activeOrders: [],
  historyOrders: [],
  reads: { activeOrders: { status: 'unread' }, historyOrders: { status: 'unread' } },
  isChanging: false,
  isLoading: false,
  cancelLoading: false,
  errors: null,
};

type Start = { filters: OrdersFilters; forceLoading: boolean };

function startRead(state: ExchangeOrdersState, list: OrdersList, { filters, forceLoading }: Start) {
  return {
    ...state,
    // Should the read fail, the orders of one filter must not stand under another.
    [list]: shallowEqual(filters, state.reads[list].filters) ? state[list] : [],
    reads: { ...state.reads, [list]: { filters, status: 'running' } },
    isChanging: state.isChanging || forceLoading,
    isLoading: true,
  };
}

function withBusyFlag(state: ExchangeOrdersState): ExchangeOrdersState {
  const isReading = Object.values(state.reads).some(({ status }) => status === 'running');
  return { ...state, isLoading: state.isChanging || isReading };
}

const endRead = (state: ExchangeOrdersState, list: OrdersList, status: ReadStatus) =>
  withBusyFlag({ ...state, reads: { ...state.reads, [list]: { ...state.reads[list], status } } });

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
      return startRead(state, 'activeOrders', action);
    case types.GET_ACTIVE_ORDERS_SUCCESS:
      return { ...endRead(state, 'activeOrders', 'done'), activeOrders: action.orders };
    case types.GET_ACTIVE_ORDERS_FAIL:
      return endRead(state, 'activeOrders', 'failed');
    case types.GET_ACTIVE_ORDERS_FROM_SOCKET:
      return withPushed(state, 'activeOrders', action.orders, action.pair);

    case types.GET_HISTORY_ORDERS_REQUEST:
      return startRead(state, 'historyOrders', action);
    case types.GET_HISTORY_ORDERS_SUCCESS:
      return { ...endRead(state, 'historyOrders', 'done'), historyOrders: action.orders };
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
      return withBusyFlag({ ...state, isChanging: false });
    default:
      return state;
  }
}
