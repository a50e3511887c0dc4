import type { Failure } from '@/core/api/answer';
import type { Numeric } from '@/core/decimal';
import type { ActionOf } from '@/store/actionOf';

import type { BookSideName, OrderBookRow, OrderBookSide } from '../records';

type Tickers = { firstCcy: string; secondCcy: string };

export const exchangeDetailSellBuyActionTypes = {
  GET_ORDER_BOOK: 'GET_ORDER_BOOK',
  GET_ORDER_BOOK_SALE_SUCCESS: 'GET_ORDER_BOOK_SALE_SUCCESS',
  GET_ORDER_BOOK_BUY_SUCCESS: 'GET_ORDER_BOOK_BUY_SUCCESS',
  GET_ORDER_BOOK_FAIL: 'GET_ORDER_BOOK_FAIL',
  CREATE_SALE_ORDER: 'CREATE_SALE_ORDER',
  CREATE_SALE_ORDER_SUCCESS: 'CREATE_SALE_ORDER_SUCCESS',
  CREATE_SALE_ORDER_FAIL: 'CREATE_SALE_ORDER_FAIL',
  CREATE_BUY_ORDER: 'CREATE_BUY_ORDER',
  CREATE_BUY_ORDER_SUCCESS: 'CREATE_BUY_ORDER_SUCCESS',
  CREATE_BUY_ORDER_FAIL: 'CREATE_BUY_ORDER_FAIL',
  GET_ORDER_BOOK_SALE_FROM_SOCKET: 'GET_ORDER_BOOK_SALE_FROM_SOCKET',
  GET_ORDER_BOOK_BUY_FROM_SOCKET: 'GET_ORDER_BOOK_BUY_FROM_SOCKET',
} as const;

export type ExchangeDetailSellBuyAction = ActionOf<
  typeof exchangeDetailSellBuyActionTypes,
  {
    GET_ORDER_BOOK: { side: BookSideName };
    GET_ORDER_BOOK_SALE_SUCCESS: { orderBookSaleData: OrderBookSide };
    GET_ORDER_BOOK_BUY_SUCCESS: { orderBookBuyData: OrderBookSide };
    GET_ORDER_BOOK_FAIL: { side: BookSideName; errors?: Failure };
    CREATE_SALE_ORDER_FAIL: { errors?: Failure };
    CREATE_BUY_ORDER_FAIL: { errors?: Failure };
    GET_ORDER_BOOK_SALE_FROM_SOCKET: { orderBookSaleData: OrderBookRow[]; saleTotal: Numeric } & Tickers;
    GET_ORDER_BOOK_BUY_FROM_SOCKET: { orderBookBuyData: OrderBookRow[]; buyTotal: Numeric } & Tickers;
  }
>;
