import { isRateAcceptable } from '../MyOfferDetail/newRate';
import { anOffer } from '../state/offer.fixture';
import type { P2POffer } from '../state/offerRecords';
import { lifeOf } from './offerLife';
import { PURCHASE_OFFER } from './offerSides';
import { actualDealRange, briefDealRange, chosenDealRange, dailyTurnover } from './ownOfferLimits';

const cents: Partial<P2POffer> = { limit_order_sum: ['10.5', '1400.75'], max_order_sum_real: '1200.75' };

test.each<[Partial<P2POffer>, string, string]>([
  [cents, '10 - 1,200.75 USD', '10.5 - 1,200.75 USD'],
  [{ ...cents, type: PURCHASE_OFFER }, '10 - 1,200 USD', '10.5 - 1,200.75 USD'],
  [{ ...cents, limit: false, status: 2 }, '10 - 1,401 USD', '10.5 - 1,401 USD'],
  [{ limit: false, limit_order_sum: ['10', 0] }, '10 - ∞ USD', '10 - ∞ USD'],
  [{ status: 3 }, '0 USD', '0 USD'],
])('the deals of %j', (fields, onCard, inDetail) => {
  expect([briefDealRange(anOffer(fields)), actualDealRange(anOffer(fields))]).toEqual([onCard, inDetail]);
});

test.each<[Partial<P2POffer>, string]>([
  [{}, '10 - 400 USD\n(0.125 - 5 LTC)'],
  [{ max_order_sum: null }, '10 - ∞ USD\n(0.125 - 5 LTC)'],
  [{ limit: false, max_order_sum: null }, '10 - ∞ USD\n(0.125 - ∞ LTC)'],
])('the limits set on %j', (fields, text) => {
  expect(chosenDealRange(anOffer(fields))).toBe(text);
});

test('the daily turnover shows when it is set, also to 0', () => {
  expect(dailyTurnover(anOffer())).toBeUndefined();
  expect(dailyTurnover(anOffer({ max_day_sum: 0 }))).toMatchObject({ count: '0', maxCount: '0' });
  expect(dailyTurnover(anOffer({ max_day_sum: '5000', max_day_sum_real: '1200.5' }))).toMatchObject({
    count: '1,200.5',
    maxCount: '5,000',
  });
});

test.each([
  ['2030-01-01 12:59:59', true],
  ['2030-01-01 13:00:00', false],
  ['2030-01-01 12:00:00', undefined],
  ['', undefined],
])('at noon UTC, the last hour of a life until "%s"', (update_time, isLastHour) => {
  expect(lifeOf({ update_time }, Date.UTC(2030, 0, 1, 12))?.isLastHour).toBe(isLastHour);
});

test('a new rate is above 0, with at most eight digits and two decimals', () => {
  const rates = ['', '0', '0.00', '0.01', '12.', '12.345', '12345678.99', '123456789'];
  expect(rates.filter((rate) => isRateAcceptable(rate, 'LTC'))).toEqual(['0.01', '12.', '12345678.99']);
});
