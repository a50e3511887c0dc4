import type { Failure } from '@/core/answer';
import type { Numeric } from '@/core/decimal';

import type { ExchangeDealsAction } from './exchangeDealsActionTypes';
import type { ExchangeDeal } from './records';

export type ExchangeDealsState = {
  errors: Failure | null;
  isLoading: boolean;
  /** The market's deals in the open pair. */
  historyDeals: ExchangeDeal[];
  myDeals: ExchangeDeal[];
  /** The amount that fills a volume bar. */
  lenghtRow?: Numeric;
};

export const initialExchangeDealsState: ExchangeDealsState = {
  errors: null,
  isLoading: false,
  historyDeals: [],
  myDeals: [],
};

export function ExchangeDealsReducers(
  state = initialExchangeDealsState,
  _action: ExchangeDealsAction,
): ExchangeDealsState {
  return state;
}
