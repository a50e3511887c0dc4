// The filter of each list outlives a restart, all but its counterparty and amount. A store that refuses is no error.
import { isRecord } from '@/core/api/answer';
import { deviceStorage } from '@/core/deviceStorage';
import { toId } from '@/core/helpers/toId';

import type { PaymentFilterOption } from '../components/MultiPickerFieldForP2P/paymentSelection';
import type { OfferType, TradingOffersFilters } from '../state/offerRecords';
import { clearedFilters, showsPresence } from './filterRules';

type OfferList = { coin: string; type: OfferType };

const keysOf = ({ coin, type }: OfferList) => ({
  country: `traddingOfferFilterCountry-${coin}-${type}`,
  currency: `traddingOfferFilterCurrency-${coin}-${type}`,
  sortType: `traddingOfferFilterSortType-${coin}-${type}`,
  paymentMethod: `traddingOfferFilterPaymentMethod-${coin}-${type}`,
  paymentType: `traddingOfferFilterPaymentType-${coin}-${type}`,
  /** In which the ways to pay are named. */
  lang: `traddingOfferFilterLanguage-${coin}-${type}`,
  isSuspicious: `traddingOfferFilterIsSuspicious-${coin === 'ZAZ' ? `${coin}-${type}` : type}`,
  isOnline: `tradingOfferIsOnline-${coin}-${type}`,
});

type StoredField = keyof ReturnType<typeof keysOf>;

const isOptionList = (list: unknown): list is PaymentFilterOption[] =>
  Array.isArray(list) &&
  list.every(
    (entry) =>
      isRecord(entry) &&
      typeof entry.label === 'string' &&
      toId(entry.value) !== undefined &&
      isOptionList(entry.child ?? []),
  );

function readOptions(text: string | false): PaymentFilterOption[] {
  try {
    const list: unknown = JSON.parse(text || '[]');
    return isOptionList(list) ? list : [];
  } catch {
    return [];
  }
}

/** A value that can't be used counts as missing, and so does a way to pay under its name in another language. */
export async function readStoredFilters(
  list: OfferList,
  isAuthorized: boolean,
  lang: string,
): Promise<TradingOffersFilters> {
  const read = (field: StoredField) => deviceStorage.getItem(keysOf(list)[field]);
  const [country, currency, sortType, paymentMethod, paymentType, langOfNames, isSuspicious, isOnline] =
    await Promise.all([
      read('country'),
      read('currency'),
      read('sortType'),
      read('paymentMethod'),
      read('paymentType'),
      read('lang'),
      read('isSuspicious'),
      read('isOnline'),
    ]);
  const cleared = clearedFilters(list.coin);
  const isReadable = !langOfNames || langOfNames === lang;

  return {
    ...cleared,
    country: toId(country) || '',
    currency: currency || '',
    sortType: sortType === '0' ? 0 : cleared.sortType,
    paymentMethod: isReadable ? readOptions(paymentMethod) : [],
    paymentType: isReadable ? readOptions(paymentType) : [],
    isSuspicious: isSuspicious !== 'false',
    isOnline: showsPresence(list.coin, isAuthorized) && isOnline !== 'false',
  };
}

/** Stores those of the given fields that have a key; an empty text removes its key. */
export function storeFilters(list: OfferList, filters: Partial<TradingOffersFilters> & { lang?: string }): void {
  for (const [field, key] of Object.entries(keysOf(list))) {
    const value = filters[field as StoredField];
    if (value === '') deviceStorage.removeItem(key).catch(() => undefined);
    else if (value !== undefined)
      void deviceStorage.trySetItem(key, Array.isArray(value) ? JSON.stringify(value) : String(value));
  }
}
