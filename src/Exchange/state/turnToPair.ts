import type { AppThunk } from '@/store/types';

import { setPair } from './exchange/exchangeActions';
import { setFiltersActiveOrders } from './exchangeDetail/exchangeDetailActions';
import type { ExchangePair } from './records';
import { selectPairCode } from './selectors';

/** Makes a pair the open one of all the exchange's screens, and narrows the active orders to it. */
export const turnToPair =
  ({ pair, mainCurrency, minorCurrency }: ExchangePair): AppThunk =>
  (dispatch) => {
    dispatch(setPair(pair, mainCurrency, minorCurrency));
    dispatch(setFiltersActiveOrders({ tradeType: '', pair }));
  };

/** The same, but it leaves the filter of a pair that is open already. */
export const ensureOpenPair =
  (row: ExchangePair): AppThunk =>
  (dispatch, getState) => {
    if (selectPairCode(getState()) !== row.pair) dispatch(turnToPair(row));
  };
