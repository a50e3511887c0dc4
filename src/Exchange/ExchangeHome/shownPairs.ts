import type { ExchangePair } from '../state/records';

/** The codes of the pairs that pass the search and the favourites toggle, in the list's order. */
export function shownPairs(pairs: readonly ExchangePair[], search: string, isFilterStar: boolean): string[] {
  const wanted = search.toUpperCase();
  return pairs
    .filter(({ isFavorite }) => isFavorite || !isFilterStar)
    .filter(({ mainCurrency, minorCurrency }) => mainCurrency.includes(wanted) || minorCurrency.includes(wanted))
    .map(({ pair }) => pair);
}
