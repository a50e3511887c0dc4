import type { Numeric } from '@/core/decimal';
import type { ActionOf } from '@/store/actionOf';

import type { ChartBar, ExchangePair, FiatRates, OpenPair, PairStatistics } from '../records';

export const exchangeActionTypes = {
  GET_EXCHANGE_REQUES: 'exchange/GET_EXCHANGE_REQUES',
  GET_EXCHANGE_SUCCESS: 'exchange/GET_EXCHANGE_SUCCESS',
  GET_EXCHANGE_FAIL: 'exchange/GET_EXCHANGE_FAIL',
  GET_STATISTICS_REQUEST: 'exchange/GET_STATISTICS_REQUEST',
  GET_STATISTICS_SUCCESS: 'exchange/GET_STATISTICS_SUCCESS',
  GET_STATISTICS_FAIL: 'exchange/GET_STATISTICS_FAIL',
  TOGGLE_FAVORITE_PAIR_REQUEST: 'exchange/TOGGLE_FAVORITE_PAIR_REQUEST',
  TOGGLE_FAVORITE_PAIR_SUCCESS: 'exchange/TOGGLE_FAVORITE_PAIR_SUCCESS',
  TOGGLE_FAVORITE_PAIR_FAIL: 'exchange/TOGGLE_FAVORITE_PAIR_FAIL',
  GET_FIAT_REQUEST: 'exchange/GET_FIAT_REQUEST',
  GET_FIAT_SUCCESS: 'exchange/GET_FIAT_SUCCESS',
  GET_FIAT_FAIL: 'exchange/GET_FIAT_FAIL',
  GET_CHART_DATA_REQUEST: 'exchange/GET_CHART_DATA_REQUEST',
  GET_CHART_DATA_SUCCESS: 'exchange/GET_CHART_DATA_SUCCESS',
  GET_CHART_DATA_FAIL: 'exchange/GET_CHART_DATA_FAIL',
  SET_PAIR: 'exchange/SET_PAIR',
  GET_STAT_VOLUME_FROM_SOCKET: 'GET_STAT_VOLUME_FROM_SOCKET',
  GET_STAT_PERIODS_FROM_SOCKET: 'GET_STAT_PERIODS_FROM_SOCKET',
  GET_STAT_VOLUME_FROM_SOCKET_FOR_LIST: 'GET_STAT_VOLUME_FROM_SOCKET_FOR_LIST',
  GET_STAT_PERIODS_FROM_SOCKET_FOR_LIST: 'GET_STAT_PERIODS_FROM_SOCKET_FOR_LIST',
} as const;

export type ExchangeAction = ActionOf<
  typeof exchangeActionTypes,
  {
    GET_EXCHANGE_SUCCESS: { pairs: ExchangePair[] };
    GET_STATISTICS_SUCCESS: { statistics: PairStatistics };
    TOGGLE_FAVORITE_PAIR_REQUEST: { pair: string; isFavorite: boolean };
    TOGGLE_FAVORITE_PAIR_FAIL: { pair: string; isFavorite: boolean };
    GET_FIAT_SUCCESS: { fiat: FiatRates };
    GET_CHART_DATA_SUCCESS: { chartData: ChartBar[] };
    SET_PAIR: OpenPair;
    GET_STAT_VOLUME_FROM_SOCKET: { price: Numeric; percent: Numeric };
    GET_STAT_PERIODS_FROM_SOCKET: { hight: Numeric; low: Numeric; volume: Numeric };
    GET_STAT_VOLUME_FROM_SOCKET_FOR_LIST: { price: Numeric; percent: Numeric; pair: string };
    GET_STAT_PERIODS_FROM_SOCKET_FOR_LIST: { volume: Numeric; pair: string };
  }
>;
