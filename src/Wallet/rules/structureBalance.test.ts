/*
 * Checks how a balance grows with time and how it is split into main and small type.
 */
import { calcBalance, writeStructureBalance } from './structureBalance';

const DAY = 24 * 60 * 60 * 1000;

// A month counts as 30 days, so 15 days bring half of the 10 per cent: 200 + 20 / 2 = 210.
test.each([
  [0, 10, '200'],
  [15, 10, '210'],
  [30, undefined, '200'],
])('200 coins after %d days at %s per cent a month are %s', (days, percent, expected) => {
  expect(calcBalance('200', days * DAY, percent)).toBe(expected);
});

test.each([
  [12.5, 9, { main: '12.50', small: '000' }],
  ['1234.567891239', 9, { main: '1,234.56789123', small: '789' }],
  ['1234.5', 0, { main: '1234.50' }],
  [undefined, 9, { main: '0' }],
])('a balance of %s at %s per cent is written %j', (balance, percent, expected) => {
  expect(writeStructureBalance(balance, percent)).toEqual(expected);
});
