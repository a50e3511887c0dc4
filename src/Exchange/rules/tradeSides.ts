// A purchase and a sale of the main ticker have several spellings on the exchange. They are translated here.
import type { BookSideName, ExchangeOrder, OrderType, OrderTypeFilter, TradeSide } from '../state/records';

export const BUY_ORDER = 1 as OrderType;
export const SELL_ORDER = 2 as OrderType;

/** For the lists of own orders. */
export const BOUGHT = '1' as OrderTypeFilter;
export const SOLD = '2' as OrderTypeFilter;

/** Of an order, of a deal, or of what a filter asks for. The service may send the number as a text. */
export const sideOf = ({ type }: { type: OrderType | OrderTypeFilter }): TradeSide =>
  Number(type) === BUY_ORDER ? 'Buy' : 'Sell';

/** The side of the book in which an order waits. */
export const bookSideOf = (order: ExchangeOrder): BookSideName => (sideOf(order) === 'Buy' ? 'buy' : 'sale');
