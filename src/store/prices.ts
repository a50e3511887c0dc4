// The price list, from which every fiat value of the application comes. The `p2p` slice holds it.
import type { Numeric } from '@/core/decimal';

import type { RootState } from './types';

/** The price of one coin by fiat code. */
export type PriceMap = Record<string, Numeric>;

export type P2PCoin = { name: string; price: PriceMap | null };

/** The price of one coin in a fiat currency; 0 where the service quotes none. */
export const priceOf = (list: P2PCoin[], ticker: string, fiat: string): Numeric =>
  list.find((coin) => coin.name === ticker)?.price?.[fiat] ?? 0;

/** Changes with every rate message: a view that shows a few prices takes `selectPrice`. */
export const selectP2PList = (state: RootState) => state.p2p.list;
export const selectPrice = (state: RootState, ticker: string, fiat: string) => priceOf(state.p2p.list, ticker, fiat);
export const selectPrices = (state: RootState, ticker: string) =>
  state.p2p.list.find((coin) => coin.name === ticker)?.price;
