import { searchTickers } from '@/components/coins/searchTickers';

const NOT_TRADED = ['PZM', 'EVER', 'BIP'];

/** The traded coins that match the search. */
export const shownTickers = (tickers: readonly string[], search: string): string[] =>
  searchTickers(tickers, search).filter((ticker) => !NOT_TRADED.includes(ticker.toUpperCase()));
