/*
 * Checks how many deposit addresses may still be generated, which addresses can sign messages, and
 * which names count as empty.
 */
import { addressName, canSignMessages, countAddressesLeft } from './ownAddresses';

// Seven BTC addresses are over the quota of five, yet the answer stops at 0 and is not -2.
test.each([
  ['BTC', 0, 5],
  ['BTC', 4, 1],
  ['BTC', 5, 0],
  ['BTC', 7, 0],
  ['USDT', 0, 1],
  ['USDT', 1, 0],
  ['ZAZ', 1, 0],
  ['ZIZ', 1, 4],
  ['PZM', 0, 0],
  ['BTC', undefined, 0],
])('%s with %s addresses may get %i more', (ticker, count, left) => {
  expect(countAddressesLeft(ticker, count)).toBe(left);
});

test.each([
  ['BTC', false, true],
  ['BTC', true, false],
  ['PZM', undefined, true],
  ['LTC', false, false],
])('%s, Segwit %s, signs messages: %s', (ticker, isSegwit, canSign) => {
  expect(canSignMessages(ticker, { address: 'a', isSegwit })).toBe(canSign);
});

test('the text "null" is no name', () => {
  expect([undefined, null, '', 'null', 'nullable'].map(addressName)).toEqual(['', '', '', '', 'nullable']);
});
