import { translate } from '@/core/localeService';

import { PURCHASE_OFFER } from '../../rules/offerSides';
import { anOffer } from '../../state/offer.fixture';
import type { P2POffer } from '../../state/offerRecords';
import {
  type AmountField,
  type DealEvent,
  dealCoins,
  dealDraftReducer,
  emptyDealDraft,
  lostWay,
  termsOf,
} from './dealDraft';
import { limitError, orderOf } from './dealOrder';
import { formerRate } from './formerRate';
import { newConditions } from './newConditions';

const arrives = (fields: Partial<P2POffer> = {}): DealEvent => ({ type: 'offerArrived', offer: anOffer(fields) });
const types = (field: AmountField, text: string): DealEvent => ({ type: 'amountTyped', field, text });
const leaves = (field: AmountField): DealEvent => ({ type: 'amountLeft', field });
const coins = (text: string) => [types('count', text), leaves('count')];
const fiat = (text: string) => [types('countInCurrency', text), leaves('countInCurrency')];
const fills = (balance: string): DealEvent => ({ type: 'largestDealAsked', balance });
const pauses: DealEvent = { type: 'typingPaused' };
const draftAfter = (...events: DealEvent[]) => events.reduce(dealDraftReducer, emptyDealDraft);

const ziz = { crypto_cur: 'ZIZ', currency: 'RUB', price: '85', max_order_sum_real: '345', max_crypto_sum_real: '4.05' };
const purchase = { type: PURCHASE_OFFER, max_order_sum_real: '320', max_crypto_sum_real: '4' };

test.each<[string, DealEvent[], string, string]>([
  ['the offer has just come', [arrives()], '', '0'],
  ['a digit after the first 0', [arrives(), types('countInCurrency', '04')], '', '4'],
  ['fiat is left', [arrives(), ...fiat('40')], '0.5', '40'],
  ['fiat is cut after the coins are worked out', [arrives(), ...fiat('40.009')], '0.5001125', '40'],
  ['0.29 at 100', [arrives({ price: '100' }), ...coins('0.29')], '0.29', '29'],
  ['0.05 at 1.4', [arrives({ price: '1.4' }), ...coins('0.05')], '0.05', '0.07'],
  ['surplus decimals of coins', [arrives({ price: '97' }), ...coins('0.100000009')], '0.1', '9.7'],
  ['SHIB', [arrives({ crypto_cur: 'SHIB', price: '0.00002' }), ...fiat('10.123456')], '506172', '10.12345'],
  ['an emptied field', [arrives(), ...fiat('40'), ...coins('')], '0', '0'],
  ['a rate of 0', [arrives({ price: '0' }), ...fiat('40')], '0', '40'],
  ['a field only passed through', [arrives({ price: '81.57' }), ...fiat('10'), leaves('count')], '0.12259409', '10'],
  ['a pause', [arrives(), types('countInCurrency', '40.'), pauses], '', '40.'],

  ['a new rate', [arrives(), ...fiat('40'), arrives({ price: '81.57' })], '0.5', '40.78'],
  ['the same rate again', [arrives({ price: '81.57' }), ...fiat('10'), arrives({ price: 81.57 })], '0.12259409', '10'],
  ['a new rate over typed coins', [arrives(), types('count', '2.'), arrives({ price: '90' })], '2.', '180'],
  [
    'a new rate over typed fiat',
    [arrives(), types('countInCurrency', '45'), arrives({ price: '90' }), leaves('countInCurrency')],
    '0.5',
    '45',
  ],
  ['another fiat', [arrives(), ...fiat('40'), arrives({ currency: 'RUB', price: '7000' })], '0.5', '3500'],

  ['roubles after a pause', [arrives(ziz), types('countInCurrency', '250'), pauses], '2.3529411764705883', '200'],
  ['under a hundred roubles', [arrives(ziz), types('countInCurrency', '99'), pauses], '0', '0'],
  [
    'roubles confirmed before the pause',
    [arrives(ziz), types('countInCurrency', '1799'), { type: 'confirmationAsked' }],
    '20',
    '1700',
  ],
  ['roubles at a new rate', [arrives(ziz), ...fiat('700'), arrives({ ...ziz, price: '70' }), pauses], '10', '700'],

  ['the largest purchase, whatever the balance', [arrives(), fills('0')], '5', '400'],
  ['the largest sale, by the balance', [arrives(purchase), fills('1.500000009')], '1.5', '120'],
  ['the largest sale, by the offer', [arrives(purchase), fills('5')], '4', '320'],
  ['the largest sale in roubles', [arrives({ ...ziz, type: PURCHASE_OFFER }), fills('9'), pauses], '3.52', '300'],
  ['the largest purchase in roubles', [arrives({ ...ziz, price: '75' }), fills('0')], '4', '300'],
  ['a lost answer', [arrives(), ...fiat('40'), { type: 'outcomeUnknown' }, arrives()], '', ''],
])('the amounts: %s', (_, events, count, countInCurrency) => {
  expect(draftAfter(...events)).toMatchObject({ count, countInCurrency });
});

test.each<[string, DealEvent[], string]>([
  ['coins whose worth was cut to cents', [arrives({ price: '81.57' }), ...coins('0.29')], '0.28993502'],
  ['roubles for ZIZ', [arrives(ziz), ...fiat('200')], '2.35294117'],
])('the deal holds what its sum comes to: %s', (_, events, held) => {
  const draft = draftAfter(...events);
  expect(dealCoins(draft, draft.offer!)).toBe(held);
});

test('the chosen way to pay stays for as long as the offer has it, and the lack of it changes the terms', () => {
  const ways = (...ids: number[]) =>
    arrives({
      payment_types: {
        2: { id: 2, name: '', types: ids.map((id) => ({ payt_id: id, payt_type_name: `Way ${id}`, payt_method: 2 })) },
      },
    });
  const chosen: DealEvent[] = [ways(21, 22), ...fiat('40'), { type: 'paymentTypeChosen', paymentType: 22 }];
  const after = (...events: DealEvent[]) => {
    const draft = draftAfter(...events);
    return [orderOf(draft, [])?.paymentType, termsOf(draft), lostWay(draft)?.name];
  };
  expect(after(...chosen, ways(21, 22, 23))).toEqual([22, '80 USD 22', undefined]);
  expect(after(...chosen, ways(23, 21))).toEqual([23, '80 USD 23', 'Way 22']);
  expect(after(ways(21, 22), ...fiat('40'), ways(22))).toEqual([22, '80 USD 22', 'Way 21']);
  expect(after(...chosen, ways(23), ways(21, 22))).toEqual([22, '80 USD 22', undefined]);
});

test.each<[string, Partial<P2POffer>, string[]]>([
  ['the same in another form', { transaction_time: '3600', rules: 'Own account only\n' }, []],
  ['less time', { transaction_time: 60 }, ['Payment time: 1 min']],
  ['no time limit', { reaction_time: 0 }, ['Reaction time: —']],
  ['other rules', { rules: 'Pay 20 % more' }, ['Terms of a transaction: Pay 20 % more']],
])('conditions that have changed since they were read are named, and new terms: %s', (_, fields, lines) => {
  const read = { transaction_time: 3600, reaction_time: '1800', rules: 'Own account only' };
  const before = draftAfter(arrives(read));
  const after = dealDraftReducer(before, arrives({ ...read, ...fields }));
  expect(newConditions(translate, after)).toEqual(lines);
  expect(termsOf(after) !== termsOf(before)).toBe(lines.length > 0);
  expect(newConditions(translate, dealDraftReducer(after, arrives(read)))).toEqual([]);
});

const unlimited: Partial<P2POffer> = { limit: false, limit_order_sum: ['10', null] };

test.each<[string, Partial<P2POffer>, string | undefined]>([
  ['9.99', {}, 'Less'],
  ['10', {}, undefined],
  ['400', {}, undefined],
  ['400.01', {}, 'Greater'],
  ['10', { limit_order_sum: ['10.004', '400'] }, undefined],
  ['200.01', { max_order_sum_real: '200', limit_order_sum: ['10', null] }, 'Greater'],
  ['1000000', unlimited, undefined],
  ['50.01', { ...unlimited, limit_order_sum: ['10', '50'] }, 'Greater'],
])('the limits for %s of %j', (sum, fields, side) => {
  expect(limitError(sum, anOffer(fields))).toBe(side && `tradeOfferDetail.amount${side}ThanTransactionAmount`);
  expect(orderOf(draftAfter(arrives(fields), ...fiat(sum)), [])?.count).toBe(side ? undefined : sum);
});

test('nothing is sent without an offer, an amount, or coins for it', () => {
  expect(orderOf(draftAfter(...fiat('40')), [])).toBeUndefined();
  expect(orderOf(draftAfter(arrives()), [])).toBeUndefined();
  expect(orderOf(draftAfter(arrives({ price: '0' }), ...fiat('40')), [])).toBeUndefined();
});

test('a seller names where to be paid, and the switch forgets the other way', () => {
  const saved = [{ id: 3 }];
  const order = { offerId: 7, offerType: 1, count: '40', paymentType: 21 };
  const orderWith = (...changes: object[]) =>
    orderOf(
      draftAfter(
        arrives(purchase),
        ...fiat('40'),
        ...changes.map((change): DealEvent => ({ type: 'requisitesChanged', changes: change })),
      ),
      saved,
    );
  expect(orderWith()).toBeUndefined();
  expect(orderWith({ requisitesId: 3 })).toEqual({ ...order, bankAccountId: 3 });
  expect(orderWith({ requisitesId: 3 }, { isNotByHand: false }, { isNotByHand: true })).toBeUndefined();
  expect(orderWith({ isNotByHand: false }, { description: 'abc' })).toEqual({
    ...order,
    bankAccountDescription: 'abc',
  });
});

test.each([
  [{}, undefined],
  [{ offerPrice: '80.00', offerFiat: 'USD' }, undefined],
  [
    { offerPrice: '79', offerFiat: 'USD' },
    { price: '79', currency: 'USD' },
  ],
  [
    { offerPrice: '80', offerFiat: 'EUR' },
    { price: '80', currency: 'EUR' },
  ],
])('the rate that was seen as %j', (seen, former) => {
  expect(formerRate({ offerId: 7, ...seen }, anOffer())).toEqual(former);
});
