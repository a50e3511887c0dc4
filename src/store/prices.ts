// The price list, from which every fiat value of the application comes. The `p2p` slice holds it.
import { createSelector } from 'reselect';

import { priceOf } from './priceList';
import type { RootState } from './types';

/** Changes with every rate message: a view that shows a few prices takes `selectPrice`. */
export const selectP2PList = (state: RootState) => state.p2p.list;
/** Also of the coins that the market leaves out. */
export const selectAllPrices = createSelector(
  [selectP2PList, (state: RootState) => state.p2p.unlisted],
  (listed, unlisted) => [...listed, ...unlisted],
);
export const selectPrice = (state: RootState, ticker: string, fiat: string) =>
  priceOf(selectAllPrices(state), ticker, fiat);
export const selectPrices = (state: RootState, ticker: string) =>
  state.p2p.list.find((coin) => coin.name === ticker)?.price;
