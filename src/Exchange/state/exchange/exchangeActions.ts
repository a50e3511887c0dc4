import { shallowEqual } from 'react-redux';

import { isRecord, isRecordList } from '@/core/api/answer';
import { apiClient } from '@/core/api/apiClient';
import type { Numeric } from '@/core/decimal';
import { selectLang } from '@/store/selectors';
import type { RequestThunk } from '@/store/types';

import type { ChartBar, ChartRequest, ExchangePair, FiatRates } from '../records';
import { selectPairCode, selectPairs, selectStatistics } from '../selectors';
import { exchangeActionTypes as types } from './exchangeActionTypes';
import { readBar, readPairs, readStatistics, type SentBar, type SentPairs, type SentStatistics } from './readMarkets';

/** What the feed has changed in a record while a request ran. It is newer than the answer. */
const pushedSince = <T extends object>(before: T, now: T) =>
  Object.fromEntries(Object.entries(now).filter(([name, value]) => value !== before[name as keyof T])) as Partial<T>;

/** A row that the answer leaves as it was keeps its record, so that it is not drawn again. */
function reloadedRow(row: ExchangePair, before: ExchangePair[], now: ExchangePair[]): ExchangePair {
  const [former, held] = [before, now].map((rows) => rows.find(({ pair }) => pair === row.pair));
  if (!former || !held) return row;
  const next = { ...row, ...pushedSince(former, held) };
  return shallowEqual(next, held) ? held : next;
}

/** Loads the pairs and orders them by the rates that are held. A failure leaves the list as it is. */
export const getPairs = (): RequestThunk => async (dispatch, getState) => {
  const before = selectPairs(getState());
  dispatch({ type: types.GET_EXCHANGE_REQUES });
  const answer = await apiClient.get<SentPairs>(
    '/v2/mobile/trading/list-pairs',
    { lang: selectLang(getState()) },
    { slot: 'exchange.pairs' },
  );
  if (answer.kind === 'success' && Array.isArray(answer.params?.statistic)) {
    const { fiat, pairs: now } = getState().exchange;
    const pairs = readPairs(answer.params, fiat).map((row) => reloadedRow(row, before, now));
    dispatch({ type: types.GET_EXCHANGE_SUCCESS, pairs });
  } else if (answer.kind !== 'cancelled') {
    dispatch({ type: types.GET_EXCHANGE_FAIL });
  }
  return answer;
};

/** Loads the rates by which the pairs are ordered and then, with or without them, the pairs. */
export const getFiat = (): RequestThunk => async (dispatch, getState) => {
  dispatch({ type: types.GET_FIAT_REQUEST });
  const answer = await apiClient.get<FiatRates>('/v2/mobile/statistic/fiat', { lang: selectLang(getState()) });
  if (answer.kind === 'success' && isRecord(answer.params)) {
    dispatch({ type: types.GET_FIAT_SUCCESS, fiat: answer.params });
  } else {
    dispatch({ type: types.GET_FIAT_FAIL });
  }
  await dispatch(getPairs());
  return answer;
};

/** Loads the open pair's last price and its figures of 24 hours. */
export const getStatistics = (): RequestThunk => async (dispatch, getState) => {
  const pair = selectPairCode(getState());
  const before = selectStatistics(getState());
  dispatch({ type: types.GET_STATISTICS_REQUEST });
  const answer = await apiClient.get<SentStatistics>(
    '/v2/mobile/trading/stat-data',
    { lang: selectLang(getState()), pair: pair.toLowerCase() },
    { slot: 'exchange.statistics' },
  );
  if (answer.kind === 'success' && isRecord(answer.params) && pair === selectPairCode(getState())) {
    const statistics = { ...readStatistics(answer.params), ...pushedSince(before, selectStatistics(getState())) };
    dispatch({ type: types.GET_STATISTICS_SUCCESS, statistics });
  } else if (answer.kind !== 'cancelled') {
    dispatch({ type: types.GET_STATISTICS_FAIL });
  }
  return answer;
};

/** Loads candles. Two charts can be open, so they go to `onBars` of the one that asked, oldest first. */
export const getChartData =
  ({ pair, size, until, limit }: ChartRequest, onBars?: (bars: ChartBar[]) => void): RequestThunk =>
  async (dispatch) => {
    dispatch({ type: types.GET_CHART_DATA_REQUEST });
    const answer = await apiClient.get<SentBar[]>('/v2/web-public/trading/get-chart', { pair, size, until, limit });
    if (answer.kind === 'success' && isRecordList(answer.data)) {
      const chartData = answer.data
        .map(readBar)
        .filter(({ time }) => time > 0)
        .reverse();
      dispatch({ type: types.GET_CHART_DATA_SUCCESS, chartData });
      onBars?.(chartData);
    } else {
      dispatch({ type: types.GET_CHART_DATA_FAIL });
    }
    return answer;
  };

/** `type` 1 makes the pair a favourite, 0 ends that. The star follows with the next read of the list. */
export const toggleFavoritePair =
  (pair: string, type: 0 | 1, onSuccess?: () => void): RequestThunk =>
  async (dispatch, getState) => {
    const lang = selectLang(getState());
    dispatch({ type: types.TOGGLE_FAVORITE_PAIR_REQUEST });
    const answer = await apiClient.post(
      '/v2/mobile/trading/save-pairs',
      { pairs: [pair], type, lang },
      { params: { lang } },
    );
    if (answer.kind === 'success') {
      dispatch({ type: types.TOGGLE_FAVORITE_PAIR_SUCCESS });
      onSuccess?.();
    } else {
      dispatch({ type: types.TOGGLE_FAVORITE_PAIR_FAIL });
    }
    return answer;
  };

export const setPair = (pair: string, main: string, last: string) => ({ type: types.SET_PAIR, pair, main, last });

export const getStatVolumeFromSocket = (price: Numeric, percent: Numeric) => ({
  type: types.GET_STAT_VOLUME_FROM_SOCKET,
  price,
  percent,
});

export const getStatPeriodsFromSocket = (hight: Numeric, low: Numeric, volume: Numeric) => ({
  type: types.GET_STAT_PERIODS_FROM_SOCKET,
  hight,
  low,
  volume,
});

export const getStatVolumeFromSocketForList = (price: Numeric, percent: Numeric, pair: string) => ({
  type: types.GET_STAT_VOLUME_FROM_SOCKET_FOR_LIST,
  price,
  percent,
  pair,
});

export const getStatPeriodsFromSocketForList = (volume: Numeric, pair: string) => ({
  type: types.GET_STAT_PERIODS_FROM_SOCKET_FOR_LIST,
  volume,
  pair,
});
