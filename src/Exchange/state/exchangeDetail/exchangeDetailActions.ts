import type { OrdersFilters, TradeSide } from '../records';
import { exchangeDetailActionTypes as types } from './exchangeDetailActionTypes';

export const changeTabName = (tabName: TradeSide) => ({ type: types.CHANGE_TAB_NAME_EXCHANGE, tabName });

export const setFiltersActiveOrders = (filtersActiveOrders: OrdersFilters) => ({
  type: types.SET_FILTERS_ACTIVE_ORDERS,
  filtersActiveOrders,
});
