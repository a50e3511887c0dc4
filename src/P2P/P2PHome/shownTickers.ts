import { searchTickers } from '@/components/coins/searchTickers';
import { coins } from '@/core/coins';

/** The traded coins that match the search. */
export const shownTickers = (tickers: readonly string[], search: string): string[] =>
  searchTickers(tickers, search).filter((ticker) => coins[ticker.toUpperCase()]?.p2p !== 'priced');
