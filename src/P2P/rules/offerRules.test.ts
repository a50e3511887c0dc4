import { anOffer } from '../state/offer.fixture';
import type { P2POffer } from '../state/offerRecords';
import { formatRatesApart } from './formatRate';
import { nextPage } from './nextPage';
import { dealRangeInCoins, dealRangeText, formatRange } from './offerRange';
import { offerToForm } from './ownOffer';
import { bankDetailsOf, emptyRequisitesChoice, type RequisitesChoice } from './requisitesChoice';
import { coinsForRoubles, roublesForCoins, roundDownToHundred } from './zizInRub';

test.each([
  [0, null, undefined],
  [1, 3, 2],
  [3, 3, undefined],
  [3, 2, undefined],
])('after page %p of %p comes %p', (received, lastPage, next) => {
  expect(nextPage(received, lastPage)).toBe(next);
});

test.each<[Partial<P2POffer>, string, string]>([
  [{ max_order_sum_real: '1234.567' }, '10 - 1,234.56 USD', '0.125 - 15.4320875'],
  [{ max_order_sum_real: '0' }, '10 - 0 USD', '0.125 - 0'],
  [{ limit: false, max_order_sum_real: '1' }, '10 - 400 USD', '0.125 - 5'],
  [{ limit: false, limit_order_sum: ['10', ''] }, '10 - ∞ USD', '0.125 - ∞'],
  [{ limit: false, limit_order_sum: ['10', '0'], status: 21 }, '10 - ∞ USD', '0.125 - ∞'],
  [{ status: 3, price: '0' }, '0 USD', '0.125 - 0'],
])('the range of one deal of %j', (fields, inFiat, inCoins) => {
  expect(dealRangeText(anOffer(fields))).toBe(inFiat);
  expect(formatRange(dealRangeInCoins(anOffer(fields)), 'LTC')).toBe(inCoins);
});

test.each([
  ['81.57', 90, '81.57', '90'],
  ['81.57', '81.57123', '81.57', '81.571'],
  ['0.000021', '0.0000210004', '0.000021', '0.0000210004'],
  ['80', '80.00', '80', '80'],
])('the rates %s and %s can be told apart', (one, other, ...texts) => {
  expect(formatRatesApart(one, other)).toEqual(texts);
});

test('an offer is edited with its whole amount and all its ways to pay, by rising method', () => {
  const cash = { id: '1', name: 'Cash', types: [{ payt_id: 901, payt_type_name: 'Lisbon', payt_method: '1' }] };
  const offer = anOffer({ payment_types: { ...anOffer().payment_types, 1: cash } });

  expect(offerToForm(offer)).toMatchObject({
    count: '10',
    paymentMethods: [
      { mathodId: 1, typeId: 901, name: 'Lisbon' },
      { mathodId: 2, typeId: 21, name: 'Debit card' },
    ],
  });
  expect(offerToForm({ ...offer, limit: false })).toMatchObject({ count: '', isUnlimited: true });
});

test('roubles for ZIZ lose no hundred on their way through a coin amount', () => {
  expect(['2171.75', '99.9', '700'].map(roundDownToHundred)).toEqual(['2100', '0', '700']);
  expect([coinsForRoubles(200, 85), coinsForRoubles(200, 0)]).toEqual(['2.3529411764705883', '0']);
  expect(roublesForCoins(coinsForRoubles(700, 85), 85)).toBe('700');
  expect(roublesForCoins('24.7', 85)).toBe('2100');
  expect(roublesForCoins('24.69', 85)).toBe('2098.65');
});

test.each<[Partial<RequisitesChoice>, number[] | undefined, object | undefined]>([
  [{}, undefined, undefined],
  [{ isNotByHand: false, number: '12345' }, undefined, { bankAccountNumber: '12345' }],
  [{}, [4], undefined],
  [{ requisitesId: 4, number: '12345' }, [4], { bankAccountId: 4 }],
  [{ requisitesId: 9 }, [4], undefined],
  [{ isNotByHand: false, requisitesId: 4, number: '  ' }, [4], undefined],
  [{ description: ' abc ' }, [], { bankAccountDescription: 'abc' }],
  [{ description: 'abc', number: '12' }, [], undefined],
  [{ number: '1'.repeat(19) }, [], { bankAccountNumber: '1'.repeat(19) }],
  [{ number: '1'.repeat(20) }, [], undefined],
  [{ description: 'a'.repeat(91) }, [], undefined],
])('the bank details of %j with the saved requisites %j', (choice, savedIds, details) => {
  expect(
    bankDetailsOf(
      { ...emptyRequisitesChoice, ...choice },
      savedIds?.map((id) => ({ id })),
    ),
  ).toEqual(details);
});
