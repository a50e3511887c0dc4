import type { Numeric } from '@/core/decimal';
import { selectNamesOf } from '@/store/selectNamesOf';
import type { RootState } from '@/store/types';

import type { P2PCoin } from './p2p/p2pRecords';

/** The price of one coin in a fiat currency; 0 where the service quotes none. */
export const priceOf = (list: P2PCoin[], ticker: string, fiat: string): Numeric =>
  list.find((coin) => coin.name === ticker)?.price?.[fiat] ?? 0;

/** Changes with every rate message: a view that shows a few prices takes `selectPrice`. */
export const selectP2PList = (state: RootState) => state.p2p.list;
export const selectPrice = (state: RootState, ticker: string, fiat: string) => priceOf(state.p2p.list, ticker, fiat);
export const selectPrices = (state: RootState, ticker: string) =>
  state.p2p.list.find((coin) => coin.name === ticker)?.price;
export const selectP2PTickers = selectNamesOf(selectP2PList);
export const selectIsP2PLoading = (state: RootState) => state.p2p.isLoading;
export const selectCryptoCurrency = (state: RootState) => state.p2p.cryptoCurrency;

export const selectUserGA = (state: RootState) => state.deals.userGA;
export const selectUserLoginGuard = (state: RootState) => state.deals.userLoginGuard;
