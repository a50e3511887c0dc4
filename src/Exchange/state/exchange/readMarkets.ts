// The service's market answers, turned into the records of the store.
import { divide, multiply, type Numeric, toPlain } from '@/core/decimal';
import { toRecords } from '@/core/helpers/toList';

import type { ChartBar, ExchangePair, FiatRates, PairStatistics } from '../records';

type SentPair = Pick<ExchangePair, 'id' | 'pair' | 'percent' | 'price'> & { name: string; sum: Numeric };
export type SentPairs = { statistic: SentPair[]; favorite?: { name?: string }[] } | null;

export type SentPrice = { price?: Numeric; percent?: Numeric };
export type SentDay = { low?: Numeric; hight?: Numeric; volume?: Numeric };
export type SentPeriods = { periods?: { '1d'?: SentDay | null } | null };
export type SentStatistics = { period?: ({ current?: SentPrice | null } & SentPeriods) | null };

/** `d` is the start of the candle in seconds. */
export type SentBar = Partial<Record<'d' | 'o' | 'h' | 'l' | 'c' | 'v', Numeric>>;

const isPair = ({ name, pair }: SentPair) => typeof name === 'string' && typeof pair === 'string';

/** The most traded first; a pair whose volume has no price counts as not traded. Undefined for what is no list. */
export function readPairs(sent: SentPairs, { USD }: FiatRates): ExchangePair[] | undefined {
  const starred = toRecords<{ name?: string }>(sent?.favorite) ?? [];
  const favorites = new Set(starred.map(({ name }) => String(name).toUpperCase()));

  return toRecords<SentPair>(sent?.statistic)
    ?.filter(isPair)
    .map(({ id, name, pair, percent, price, sum }) => {
      const [mainCurrency = '', minorCurrency = ''] = name.split('/');
      const volInBTC = Number(divide(multiply(sum, USD?.[mainCurrency]), USD?.BTC));
      const isFavorite = favorites.has(pair.toUpperCase());
      return { id, name, pair, mainCurrency, minorCurrency, percent, price, vol: sum, volInBTC, isFavorite };
    })
    .sort((a, b) => b.volInBTC - a.volInBTC);
}

export function readStatistics({ period }: SentStatistics): PairStatistics {
  const day = period?.periods?.['1d'];
  return {
    price: period?.current?.price || 0,
    percent: period?.current?.percent ?? 0,
    low: day?.low ?? 0,
    hight: day?.hight ?? 0,
    volume: day?.volume ?? 0,
  };
}

export const readBar = ({ d, o, h, l, c, v }: SentBar): ChartBar => ({
  time: Number(d) * 1000,
  open: o ?? '0',
  high: h ?? '0',
  low: l ?? '0',
  close: c ?? '0',
  volume: Number(toPlain(v)),
});
