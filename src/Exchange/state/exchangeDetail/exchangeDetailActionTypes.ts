import type { ActionOf } from '@/store/actionOf';

import type { OrdersFilters, TradeSide } from '../records';

export const exchangeDetailActionTypes = {
  CHANGE_TAB_NAME_EXCHANGE: 'CHANGE_TAB_NAME_EXCHANGE',
  SET_FILTERS_ACTIVE_ORDERS: 'SET_FILTERS_ACTIVE_ORDERS',
} as const;

export type ExchangeDetailAction = ActionOf<
  typeof exchangeDetailActionTypes,
  {
    CHANGE_TAB_NAME_EXCHANGE: { tabName: TradeSide };
    SET_FILTERS_ACTIVE_ORDERS: { filtersActiveOrders: OrdersFilters };
  }
>;
