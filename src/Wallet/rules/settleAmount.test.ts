/*
 * Checks that a typed amount keeps its first 12 whole digits and is cut, not rounded, to the
 * coin's decimals.
 */
import { settleAmount } from './settleAmount';

test.each([
  ['BTC', '1234567890123.123456789', '123456789012.12345678'],
  ['BTC', '0.000000019', '0.00000001'],
  ['PZM', '1.999', '1.99'],
  ['SHIB', '1500.9', '1500'],
  ['BTC', '007.', '7'],
  ['BTC', '', '0'],
])('%s: "%s" is left as "%s"', (ticker, typed, settled) => {
  expect(settleAmount(ticker, typed)).toBe(settled);
});
