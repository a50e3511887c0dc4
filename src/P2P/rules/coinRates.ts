import type { PriceMap } from '@/store/priceList';

import { formatMarketRate } from './formatRate';

type Prices = PriceMap | null | undefined;
type CoinPrice = { name: string; price?: Prices };

export type RateCardProps = {
  cryptoCurrency: string;
  cryptoCurrencyCourseList: readonly CoinPrice[];
  /** The display currency. A guest sees USD whatever it is. */
  currentActiveCurrency: string;
  isAuthorized: boolean;
};

export const findPrices = (list: readonly CoinPrice[], ticker: string): Prices =>
  list.find(({ name }) => name.toUpperCase() === ticker.toUpperCase())?.price;

export const formatRateIn = (prices: Prices, fiat: string): string => formatMarketRate(prices?.[fiat], fiat);

/** "0.5 USD = 45 RUB", or the first half alone when the other currency is USD too. */
export const formatRateBesideUsd = (prices: Prices, fiat: string): string =>
  [...new Set(['USD', fiat].map((code) => formatRateIn(prices, code)))].join(' = ');
