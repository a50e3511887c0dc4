// The price list, from which every fiat value of the application comes. The `p2p` slice holds it.
import { priceOf } from './priceList';
import type { RootState } from './types';

/** Changes with every rate message: a view that shows a few prices takes `selectPrice`. */
export const selectP2PList = (state: RootState) => state.p2p.list;
export const selectPrice = (state: RootState, ticker: string, fiat: string) => priceOf(state.p2p.list, ticker, fiat);
export const selectPrices = (state: RootState, ticker: string) =>
  state.p2p.list.find((coin) => coin.name === ticker)?.price;
