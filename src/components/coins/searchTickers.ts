import { getPriorityCcy } from './getPriorityCcy';

const rank = (ticker: string) => getPriorityCcy(ticker.toUpperCase());

/** The coins that match a search, by priority; equals stay in the service's order. */
export const searchTickers = (tickers: readonly string[], search: string): string[] =>
  tickers.filter((ticker) => ticker.includes(search.toUpperCase())).sort((a, b) => rank(a) - rank(b));
