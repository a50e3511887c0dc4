import { shallowEqual } from 'react-redux';

import type { SubscriptionKinds, SubscriptionStatuses } from '@/store/settings/records';
import { type SubscriptionAction, subscriptionActionTypes as subscriptions } from '@/store/sharedActionTypes';

import type { ChartBar, ExchangePair, FiatRates, PairStatistics } from '../records';
import { type ExchangeAction, exchangeActionTypes as types } from './exchangeActionTypes';

type ExchangeState = {
  /** Highest `volInBTC` first. */
  pairs: ExchangePair[];
  isLoadingList: boolean;
  /** A read of the list has ended, well or not. */
  isListRead: boolean;
  /** Shared by the statistics, the candles, the star and the subscriptions. */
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

const initialExchangeState: ExchangeState = {
  pairs: [],
  isLoadingList: false,
  isListRead: false,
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

function withStatistics(state: ExchangeState, figures: Partial<PairStatistics>): ExchangeState {
  const statistics = { ...state.statistics, ...figures };
  return shallowEqual(statistics, state.statistics) ? state : { ...state, statistics };
}

function withRow(state: ExchangeState, code: string, figures: Partial<ExchangePair>): ExchangeState {
  const held = state.pairs.find(({ pair }) => pair === code);
  const row = held && { ...held, ...figures };
  if (!row || shallowEqual(row, held)) return state;
  return { ...state, pairs: state.pairs.map((other) => (other === held ? row : other)) };
}

export function ExchangeReducers(
  state = initialExchangeState,
  action: ExchangeAction | SubscriptionAction,
): ExchangeState {
  switch (action.type) {
    case types.GET_FIAT_REQUEST:
    case types.GET_EXCHANGE_REQUES:
      return { ...state, isLoadingList: true };
    case types.GET_FIAT_SUCCESS:
      return { ...state, fiat: action.fiat };
    case types.GET_EXCHANGE_SUCCESS:
      return { ...state, isLoadingList: false, isListRead: true, pairs: action.pairs };
    case types.GET_EXCHANGE_FAIL:
      return { ...state, isLoadingList: false, isListRead: true };

    case types.SET_PAIR: {
      const { pair, main, last } = action;
      // The figures of one pair must never stand under the name of another.
      const { statistics } = pair === state.pair ? state : initialExchangeState;
      return { ...state, pair, main, last, statistics };
    }

    case types.GET_STAT_VOLUME_FROM_SOCKET:
      return withStatistics(state, { price: action.price || 0, percent: action.percent || 0 });
    case types.GET_STAT_PERIODS_FROM_SOCKET:
      return withStatistics(state, { hight: action.hight ?? 0, low: action.low ?? 0, volume: action.volume ?? 0 });
    case types.GET_STAT_VOLUME_FROM_SOCKET_FOR_LIST:
      return withRow(state, action.pair, { price: action.price, percent: action.percent });
    case types.GET_STAT_PERIODS_FROM_SOCKET_FOR_LIST:
      return withRow(state, action.pair, { vol: action.volume ?? 0 });

    case types.TOGGLE_FAVORITE_PAIR_REQUEST:
      return { ...withRow(state, action.pair, { isFavorite: action.isFavorite }), isLoading: true };
    case types.TOGGLE_FAVORITE_PAIR_FAIL:
      return { ...withRow(state, action.pair, { isFavorite: action.isFavorite }), isLoading: false };

    case types.GET_STATISTICS_REQUEST:
    case types.GET_CHART_DATA_REQUEST:
    case subscriptions.GET_LIST_TYPE_SUBSCRIPRIONS:
    case subscriptions.GET_LIST_CHECK_SUBSCRIPRIONS:
    case subscriptions.POST_REGISTER_SUBSCRIPRIONS:
      return { ...state, isLoading: true };
    case types.GET_STATISTICS_SUCCESS:
      return { ...state, isLoading: false, statistics: action.statistics };
    case types.GET_CHART_DATA_SUCCESS:
      return { ...state, isLoading: false, chartData: action.chartData };
    case subscriptions.GET_LIST_TYPE_SUBSCRIPRIONS_SUCCESS:
      return { ...state, isLoading: false, listTypesSubscribe: action.listTypesSubscribe };
    case subscriptions.GET_LIST_CHECK_SUBSCRIPRIONS_SUCCESS:
      return { ...state, isLoading: false, listCheckSubscribe: action.listCheckSubscribe };
    case types.GET_STATISTICS_FAIL:
    case types.GET_CHART_DATA_FAIL:
    case types.TOGGLE_FAVORITE_PAIR_SUCCESS:
    case subscriptions.GET_LIST_TYPE_SUBSCRIPRIONS_FAIL:
    case subscriptions.GET_LIST_CHECK_SUBSCRIPRIONS_FAIL:
    case subscriptions.POST_REGISTER_SUBSCRIPRIONS_SUCCESS:
    case subscriptions.POST_REGISTER_SUBSCRIPRIONS_FAIL:
      return { ...state, isLoading: false };
    default:
      return state;
  }
}
