import type { ExchangeDetailAction } from './exchangeDetailActionTypes';
import type { OrdersFilters } from './records';

export type ExchangeDetailState = {
  /** The side that the trading tab shows. */
  tabName: 'Sell' | 'Buy';
  filtersActiveOrders: OrdersFilters;
};

export const initialExchangeDetailState: ExchangeDetailState = {
  tabName: 'Sell',
  filtersActiveOrders: { tradeType: '', pair: '' },
};

export function ExchangeDetailReducers(
  state = initialExchangeDetailState,
  _action: ExchangeDetailAction,
): ExchangeDetailState {
  return state;
}
