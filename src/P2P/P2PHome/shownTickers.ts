import { getPriorityCcy } from '@/components/coins/getPriorityCcy';

const NOT_TRADED = ['PZM', 'EVER', 'BIP'];

const rank = (ticker: string) => getPriorityCcy(ticker.toUpperCase());

/** The traded coins that match the search, by priority; equals stay in the service's order. */
export const shownTickers = (tickers: readonly string[], search: string): string[] =>
  tickers
    .filter((ticker) => !NOT_TRADED.includes(ticker.toUpperCase()) && ticker.includes(search.toUpperCase()))
    .sort((a, b) => rank(a) - rank(b));
