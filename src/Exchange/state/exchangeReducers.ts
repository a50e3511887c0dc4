import type { SubscriptionKinds, SubscriptionStatuses } from '@/store/settings/records';

import type { ExchangeAction } from './exchangeActionTypes';
import type { ChartBar, ExchangePair, FiatRates, PairStatistics } from './records';

export type ExchangeState = {
  /** Highest `volInBTC` first. */
  pairs: ExchangePair[];
  isLoadingList: boolean;
  isLoading: boolean;
  statistics: PairStatistics;
  /** Oldest first. */
  chartData: ChartBar[];
  fiat: FiatRates;
  /** The code of the open pair; `main` and `last` are its tickers. */
  pair: string | null;
  main: string | null;
  last: string | null;
  listTypesSubscribe: SubscriptionKinds;
  listCheckSubscribe: SubscriptionStatuses;
};

export const initialExchangeState: ExchangeState = {
  pairs: [],
  isLoadingList: false,
  isLoading: false,
  statistics: { price: 0, percent: 0, low: 0, hight: 0, volume: 0 },
  chartData: [],
  fiat: {},
  pair: null,
  main: null,
  last: null,
  listTypesSubscribe: {},
  listCheckSubscribe: {},
};

export function ExchangeReducers(state = initialExchangeState, _action: ExchangeAction): ExchangeState {
  return state;
}
