import type { Failure } from '@/core/answer';

import type { ExchangeDetailSellBuyAction } from './exchangeDetailSellBuyActionTypes';
import type { OrderBookSide } from './records';

export type ExchangeDetailSellBuyState = {
  orderBookSaleData: OrderBookSide;
  orderBookBuyData: OrderBookSide;
  loading: boolean;
  createLoading: boolean;
  errors: Failure | null;
};

export const initialExchangeDetailSellBuyState: ExchangeDetailSellBuyState = {
  orderBookSaleData: { glass: [], market_depth: 0 },
  orderBookBuyData: { glass: [], market_depth: 0 },
  loading: false,
  createLoading: false,
  errors: null,
};

export function ExchangeDetailSellBuyReducers(
  state = initialExchangeDetailSellBuyState,
  _action: ExchangeDetailSellBuyAction,
): ExchangeDetailSellBuyState {
  return state;
}
