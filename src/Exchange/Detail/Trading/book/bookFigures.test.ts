import type { Numeric } from '@/core/decimal';

import type { BookSideName } from '../../../state/records';
import { marketOf } from '../form/market.fixture';
import { depthShares, formatBuyTotal, formatLevelPrice, levelAt } from './bookFigures';

test.each<[Numeric[], number[]]>([
  [
    ['1', 1, '2'],
    [25, 50, 100],
  ],
  [
    [0, '0'],
    [100, 100],
  ],
  [
    [undefined, '3'],
    [0, 100],
  ],
])('the amounts %j give the bars %j', (sums, shares) => {
  expect(depthShares(sums.map((sum) => ({ price: 1, sum })))).toEqual(shares);
});

test('a level counts all those before it, exactly', () => {
  const levels = [
    { price: 3, sum: 0.1 },
    { price: '2', sum: '0.2' },
    { price: 1, sum: 5 },
  ];
  expect(levelAt(levels, 1)).toEqual({ price: '2', totalSum: '0.3', totalAmount: '0.7' });
});

test.each<[string, string, BookSideName, Numeric, string]>([
  ['ZOR', 'USDT', 'buy', undefined, '0.12345678'],
  ['ZOR', 'USDT', 'sale', undefined, '0.1234'],
  ['ZOR', 'TON', 'sale', undefined, '0.12'],
  ['ZIZ', 'USDT', 'buy', undefined, '0.1234'],
  ['ETH', 'BTC', 'sale', 60_000, '7,407.4'],
  ['ZAZ', 'USDT', 'sale', 2, '0.2469'],
  ['ETH', 'BTC', 'buy', 0, '0'],
])('a price of %s/%s on the %s side, at the rate %s', (main, last, side, rate, shown) => {
  expect(formatLevelPrice('0.123456789', side, marketOf(main, last), rate)).toBe(shown);
});

test.each<[string, Numeric, string]>([
  ['BTC', undefined, '1,000.99'],
  ['ZAZ', undefined, '1,000.9987'],
  ['ZAZ', 90, '90,090'],
])('the total of the bids for %s in USDT, at the rate %s', (main, rate, shown) => {
  expect(formatBuyTotal('1000.99876', marketOf(main, 'USDT'), rate)).toBe(shown);
});
