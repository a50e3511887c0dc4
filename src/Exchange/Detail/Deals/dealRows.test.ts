import { BUY_ORDER } from '../../rules/tradeSides';
import { barShare, dealRows } from './dealRows';

test('deals stand day by day, and each day but today has a heading', () => {
  const dates = ['02.01.2026', '01.01.2026', '02.01.2026', '31.12.2025', '01.01.2026'];
  const deals = dates.map((date, sum) => ({ date, sum, time: '', price_sum: 1, type: BUY_ORDER }));
  expect(dealRows(deals, '02.01.2026').map(({ deal, heading }) => [deal.sum, heading])).toEqual([
    [0, undefined],
    [2, undefined],
    [1, '01.01.2026'],
    [4, undefined],
    [3, '31.12.2025'],
  ]);
});

test.each([
  ['0.5', '2', 25],
  [3, 2, 100],
  [3, 0, 0],
  [3, undefined, 0],
  ['none', 2, 0],
])('the bar of %j against %j takes %d percent', (sum, lenghtRow, share) => {
  expect(barShare(sum, lenghtRow)).toBe(share);
});
