/*
 * Tests the verdict on a draft by overriding a few fields of one offer that passes. The overrides
 * go past the reducer, so dependent figures do not follow: with `count: '3'` the worth is still
 * 200. The tables cover drafts that pass, drafts that are merely incomplete, drafts with a named
 * error, and rates that only cause a warning.
 */
import { PURCHASE_FORM, SALE_FORM } from '../../rules/offerSides';
import { checkValidate } from './checkValidate';
import type { Draft } from './draft';
import { after, bank, entered, opened, ownOffer } from './draft.fixture';
import { draftOfOffer } from './fills';

/** A sale of 2 LTC at 100 USD, in deals of 10 to 200. */
const complete = after(
  opened('LTC', 'USD', '100'),
  { kind: 'countryPicked', country: 'US' },
  { kind: 'typePicked', type: bank },
  entered('count', '2'),
  { kind: 'timePicked', field: 'reactionTime', minutes: 30 },
  { kind: 'timePicked', field: 'dealTime', minutes: 60 },
);
/**
 * Without a total there is no worth to compare with, so even limits of 9000 pass.
 */
const noTotal = { isUnlimited: true, count: '', countInCurrency: '', maxLimit: '' };
const check = (changes: Partial<Draft>) => checkValidate({ ...complete, ...changes }, '3');

// The bounds are inclusive: 0.1 equals the least amount, 3 the balance, 10 the floor of a deal and
// 200 the worth. The purchase of 5 passes because a balance matters to sales only.
test.each<Partial<Draft>>([
  {},
  { count: '3' },
  { count: '0.1' },
  { type: PURCHASE_FORM, count: '5', reactionTime: '' },
  { maxLimit: '10', dayLimit: '10' },
  { dayLimit: '200' },
  noTotal,
  { ...noTotal, maxLimit: '9000', dayLimit: '9000' },
])('passes with %j', (changes) => {
  // `toEqual` ignores keys that hold undefined, so five unset errors equal `{}`.
  expect(check(changes)).toEqual({ errors: {}, isValid: true });
});

test.each<Partial<Draft>>([
  { cryptoCurrency: '' },
  { currency: '' },
  { country: '' },
  { paymentMethods: [] },
  { count: '0' },
  { countInCurrency: '' },
  { minLimit: '' },
  { ...noTotal, minLimit: '' },
  { maxLimit: '' },
  { reactionTime: '' },
  { dealTime: '' },
])('fails without a text with %j', (changes) => {
  expect(check(changes)).toEqual({ errors: {}, isValid: false });
});

// In the last case 250 is also above the worth of 200, which shows that the comparison with the
// least deal comes first. `maxLimit` is emptied there, as 200 would be below 300 and add a second
// error.
test.each<[Partial<Draft>, object]>([
  [{ course: '' }, { course: 'courseCannotBe0' }],
  [{ course: '0.00' }, { course: 'courseCannotBe0' }],
  [{ count: '0.09999999' }, { count: 'amountLessMinimum' }],
  [{ count: '3.00000001' }, { count: 'amountGreaterAvailableBalance' }],
  [{ minLimit: '0' }, { minLimit: 'valueCannotBe0' }],
  [{ minLimit: '9.99' }, { minLimit: 'minimumTransactionLimitLessMinimumAmount' }],
  [{ ...noTotal, maxLimit: '0' }, { maxLimit: 'valueCannotBe0' }],
  [{ maxLimit: '9.99' }, { maxLimit: 'maximumLimitLessMinimumLimit' }],
  [{ maxLimit: '200.01' }, { maxLimit: 'maximumLimitGreaterAmount' }],
  [{ dayLimit: '200.01' }, { dayLimit: 'dailyTurnoverGreaterAmount' }],
  [{ dayLimit: '250', minLimit: '300', maxLimit: '' }, { dayLimit: 'dailyTurnoverLessMinimumTransactionAmount' }],
])('%j fails with %j', (changes, errors) => {
  const verdict = check(changes);
  expect(verdict.errors).toEqual(errors);
  expect(verdict.isValid).toBe(false);
});

// The best rate is 100 on both sides, so the bounds are 102 and 98. 102.009 is cut to 102 before
// it is compared.
test.each([
  [PURCHASE_FORM, '102', undefined],
  [PURCHASE_FORM, '102.009', undefined],
  [PURCHASE_FORM, '102.01', 'courseHighestOfferBuy'],
  [PURCHASE_FORM, '50', undefined],
  [SALE_FORM, '98', undefined],
  [SALE_FORM, '97.99', 'courseLowerCheapestOffer'],
] as const)('form %i at %s warns of %s and stays valid', (type, course, warning) => {
  // With a least amount of 0.1 the floor at a rate of 102 would be 10.2, above the least deal of
  // 10, and an error would join the warning.
  expect(check({ type, course, minAmount: undefined })).toEqual({ errors: {}, warning, isValid: true });
  expect(check({ type, course, courses: { p2pPriceMax: null } }).warning).toBeUndefined();
});

// The changed offer had 10 coins: 10 pass against a balance of 4, while 10.1 do not.
test('an empty wallet covers nothing, an unknown one is not checked, and an offer keeps its own amount', () => {
  const changed = draftOfOffer(SALE_FORM, ownOffer);
  expect(checkValidate(complete, 0).errors.count).toBe('amountGreaterAvailableBalance');
  expect(checkValidate(complete, undefined).isValid).toBe(true);
  expect(checkValidate(changed, '4').errors.count).toBeUndefined();
  expect(checkValidate({ ...changed, count: '10.1' }, '4').errors.count).toBe('amountGreaterAvailableBalance');
});
