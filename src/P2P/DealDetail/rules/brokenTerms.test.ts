import type { Numeric } from '@/core/decimal';
import { translate } from '@/core/localeService';

import type { DealStatus } from '../../state/deals/dealRecords';
import { brokenTermsText } from './brokenTerms';

const agreed = { price: '80', currency: 'USD', transaction_time: 3600, rules: 'Own account only\nNo cash' };
const deal = {
  ...agreed,
  transaction_time: agreed.transaction_time as Numeric,
  status: 2 as DealStatus,
  crypto_cur: 'LTC',
  sum: '40',
  ccy_sum: '0.5',
};
const advice = 'If you do not want that, do not pay or release anything.';
const figures = (confirmed: string, present: string) =>
  `You confirmed ${confirmed}, but this deal says ${present}. ${advice}`;

test.each<[string, Partial<typeof deal>, string | undefined]>([
  ['nothing', { price: '80.00', transaction_time: '3600', rules: 'Own account only\r\nNo cash\r\n' }, undefined],
  ['a time to pay that the service does not tell', { transaction_time: null }, undefined],
  ['the last digit, rounded by the service', { ccy_sum: '0.50000001' }, undefined],
  ['the last coins of an offer, whose worth was rounded to cents', { ccy_sum: '0.5001' }, undefined],
  ['a fifth of the coins', { price: '400', ccy_sum: '0.1' }, figures('0.5 LTC = 40 USD', '0.1 LTC = 40 USD')],
  [
    'a rate that reads the same with two decimals',
    { price: '80.004', sum: '4000', ccy_sum: '49.9975' },
    figures('50 LTC = 4,000 USD', '49.9975 LTC = 4,000 USD'),
  ],
  ['another currency at the same figures', { currency: 'IDR' }, figures('0.5 LTC = 40 USD', '0.5 LTC = 40 IDR')],
  [
    'less time to pay',
    { transaction_time: 60, ccy_sum: '0.50000001' },
    figures('0.50000001 LTC = 40 USD, 60 min to pay', '0.50000001 LTC = 40 USD, 1 min to pay'),
  ],
  [
    'other rules',
    { rules: 'Pay 20 % more' },
    `The author changed the conditions after you had read them: see “Terms of a transaction”. ${advice}`,
  ],
  ['a fifth of the coins, in a deal that has ended', { ccy_sum: '0.1', status: 5 }, undefined],
])('what the deal has made of the terms that were confirmed: %s', (_, fields, text) => {
  expect(brokenTermsText(translate, { ...deal, ...fields }, agreed)).toBe(text);
});
