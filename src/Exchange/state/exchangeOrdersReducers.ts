import type { Failure } from '@/core/answer';

import type { ExchangeOrdersAction } from './exchangeOrdersActionTypes';
import type { ExchangeOrder } from './records';

export type ExchangeOrdersState = {
  activeOrders: ExchangeOrder[];
  historyOrders: ExchangeOrder[];
  isLoading: boolean;
  cancelLoading: boolean;
  errors: Failure | null;
};

export const initialExchangeOrdersState: ExchangeOrdersState = {
  activeOrders: [],
  historyOrders: [],
  isLoading: false,
  cancelLoading: false,
  errors: null,
};

export function ExchangeOrdersReducers(
  state = initialExchangeOrdersState,
  _action: ExchangeOrdersAction,
): ExchangeOrdersState {
  return state;
}
