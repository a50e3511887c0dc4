import AsyncStorage from '@react-native-async-storage/async-storage';

import { PURCHASE_OFFER, SALE_OFFER } from '../rules/offerSides';
import type { OfferType } from '../state/offerRecords';
import { clearedFilters } from './filterRules';
import { readStoredFilters, storeFilters } from './storedFilters';

beforeEach(() => AsyncStorage.clear());

test.each(['{no json', '{}', '[null]', '[{"label":"Cards","value":2,"child":"x"}]'])(
  'the stored payment filter %s counts as missing',
  async (text) => {
    await AsyncStorage.multiSet([
      ['traddingOfferFilterPaymentMethod-ZOR-1', text],
      ['traddingOfferFilterLanguage-ZOR-1', 'en'],
      ['traddingOfferFilterCountry-ZOR-1', 'NaN'],
      ['traddingOfferFilterSortType-ZOR-1', '1'],
      ['traddingOfferFilterCurrency-ZOR-1', 'RUB'],
    ]);
    expect(await readStoredFilters({ coin: 'ZOR', type: PURCHASE_OFFER }, true, 'en')).toMatchObject({
      paymentMethod: [],
      country: '',
      sortType: 2,
      currency: 'RUB',
    });
  },
);

test('a filter belongs to its coin and list, but all coins except ZAZ share the flag for suspicious offers', async () => {
  storeFilters(
    { coin: 'ZOR', type: PURCHASE_OFFER },
    { ...clearedFilters('ZOR'), country: 5, sortType: 0, search: 'Clara', isSuspicious: false },
  );
  const read = (coin: string, type: OfferType) => readStoredFilters({ coin, type }, true, 'en');

  expect(await read('ZOR', PURCHASE_OFFER)).toMatchObject({ country: 5, sortType: 0, search: '', isSuspicious: false });
  expect(await read('ZOR', SALE_OFFER)).toMatchObject({ country: '', sortType: 2, isSuspicious: true });
  expect(await read('LTC', PURCHASE_OFFER)).toMatchObject({ country: '', isSuspicious: false });
  expect(await read('ZAZ', PURCHASE_OFFER)).toMatchObject({ isSuspicious: true });
});

test.each([
  ['LTC', true, true],
  ['LTC', false, false],
  ['ZIZ', true, false],
])('the list of %s, signed in %p, starts with those online only: %p', async (coin, isAuthorized, isOnline) => {
  expect(await readStoredFilters({ coin, type: SALE_OFFER }, isAuthorized, 'en')).toMatchObject({ isOnline });
});

test.each([
  ['en', 'en', true],
  ['en', 'ru', false],
  // Written by a version that did not note the language. The ids still say which they are.
  [undefined, 'ru', true],
])('ways to pay that were stored in the language %p are read in %p: %p', async (lang, present, isKept) => {
  const list = { coin: 'LTC', type: SALE_OFFER };
  const paymentMethod = [{ label: 'Bank cards', value: 2 }];
  storeFilters(list, { paymentMethod, paymentType: [], lang });
  expect(await readStoredFilters(list, true, present)).toMatchObject({ paymentMethod: isKept ? paymentMethod : [] });
});
