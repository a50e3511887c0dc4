/** How an order is carried out: at its own price, or at once at those of the book. Whether it buys is its `OrderType`. */
export const LIMIT = 1;
export const MARKET = 2;

export type OrderKind = typeof LIMIT | typeof MARKET;
