import type { TradingOffersFilters } from '../state/offerRecords';

/** What "Reset" restores: everything but the online switch, which stands outside the sheet. */
export const clearedFilters = (coin: string): Omit<TradingOffersFilters, 'isOnline'> => ({
  country: '',
  currency: '',
  paymentMethod: [],
  paymentType: [],
  isFavorite: false,
  search: '',
  count: '',
  sortType: coin === 'ZOR' ? 2 : 0,
  isSuspicious: true,
});

/** Whether the filter button lights up. The two flags that are on from the start don't count. */
export function isNarrowed(filters: TradingOffersFilters, coin: string): boolean {
  const { country, currency, paymentMethod, paymentType, search, isFavorite, count, sortType } = filters;
  return (
    [country, currency, paymentMethod.length, paymentType.length, search, isFavorite, count].some(Boolean) ||
    sortType !== clearedFilters(coin).sortType
  );
}

/** Guests and the traders of ZIZ are not told who is online. */
export const showsPresence = (coin: string, isAuthorized: boolean): boolean => isAuthorized && coin !== 'ZIZ';
