import type { OrdersFilters, TradeSide } from '../records';
import { type ExchangeDetailAction, exchangeDetailActionTypes as types } from './exchangeDetailActionTypes';

type ExchangeDetailState = {
  /** The side that the trading tab was last asked to show. */
  tabName: TradeSide;
  /** Counts those requests: the user may have left the side that is asked for again. */
  tabRequests: number;
  filtersActiveOrders: OrdersFilters;
};

const initialExchangeDetailState: ExchangeDetailState = {
  tabName: 'Sell',
  tabRequests: 0,
  filtersActiveOrders: { tradeType: '', pair: '' },
};

export function ExchangeDetailReducers(
  state = initialExchangeDetailState,
  action: ExchangeDetailAction,
): ExchangeDetailState {
  switch (action.type) {
    case types.CHANGE_TAB_NAME_EXCHANGE:
      return { ...state, tabName: action.tabName, tabRequests: state.tabRequests + 1 };
    case types.SET_FILTERS_ACTIVE_ORDERS:
      return { ...state, filtersActiveOrders: action.filtersActiveOrders };
    default:
      return state;
  }
}
