import type { Failure } from '@/core/api/answer';

import type { BookSideName, OrderBookRow, OrderBookSide } from '../records';
import {
  type ExchangeDetailSellBuyAction,
  exchangeDetailSellBuyActionTypes as types,
} from './exchangeDetailSellBuyActionTypes';

type ExchangeDetailSellBuyState = {
  orderBookSaleData: OrderBookSide;
  orderBookBuyData: OrderBookSide;
  loading: boolean;
  /** The sides whose latest read has failed. */
  failedSides: readonly BookSideName[];
  createLoading: boolean;
  errors: Failure | null;
};

const initialExchangeDetailSellBuyState: ExchangeDetailSellBuyState = {
  orderBookSaleData: { glass: [], market_depth: 0 },
  orderBookBuyData: { glass: [], market_depth: 0 },
  loading: false,
  failedSides: [],
  createLoading: false,
  errors: null,
};

const pushedSide = (rows: OrderBookRow[], tickers: { firstCcy: string; secondCcy: string }): OrderBookSide => ({
  glass: rows.map((row) => ({ price: row[0], sum: row[1] })),
  main_cur: tickers.firstCcy,
  last_cur: tickers.secondCcy,
});

export function ExchangeDetailSellBuyReducers(
  state = initialExchangeDetailSellBuyState,
  action: ExchangeDetailSellBuyAction,
): ExchangeDetailSellBuyState {
  switch (action.type) {
    case types.GET_ORDER_BOOK: {
      const failedSides = state.failedSides.filter((side) => side !== action.side);
      return { ...state, errors: null, loading: true, failedSides };
    }
    case types.GET_ORDER_BOOK_SALE_SUCCESS:
      return { ...state, loading: false, orderBookSaleData: action.orderBookSaleData };
    case types.GET_ORDER_BOOK_BUY_SUCCESS:
      return { ...state, loading: false, orderBookBuyData: action.orderBookBuyData };
    case types.GET_ORDER_BOOK_FAIL: {
      const failedSides = [...state.failedSides, action.side];
      return { ...state, errors: action.errors ?? null, loading: false, failedSides };
    }

    case types.GET_ORDER_BOOK_SALE_FROM_SOCKET: {
      const side = pushedSide(action.orderBookSaleData, action);
      return { ...state, orderBookSaleData: { ...side, total_sale: action.saleTotal } };
    }
    case types.GET_ORDER_BOOK_BUY_FROM_SOCKET: {
      const side = pushedSide(action.orderBookBuyData, action);
      const { main_cur, last_cur, commission, market_depth } = state.orderBookBuyData;
      // The channel does not carry these two, and another pair's would be wrong.
      const kept = main_cur === side.main_cur && last_cur === side.last_cur ? { commission, market_depth } : {};
      return { ...state, orderBookBuyData: { ...side, ...kept, total_buy: action.buyTotal } };
    }

    case types.CREATE_SALE_ORDER:
    case types.CREATE_BUY_ORDER:
      return { ...state, errors: null, createLoading: true };
    case types.CREATE_SALE_ORDER_SUCCESS:
    case types.CREATE_BUY_ORDER_SUCCESS:
      return { ...state, createLoading: false };
    case types.CREATE_SALE_ORDER_FAIL:
    case types.CREATE_BUY_ORDER_FAIL:
      return { ...state, errors: action.errors ?? null, createLoading: false };
    default:
      return state;
  }
}
