/*
 * Checks which fields the form of a trusted address has for a coin, when its texts may be sent,
 * and which addresses a search keeps. Tickers come in lower case and are raised for the look-up of
 * comments and networks. The cases for sending start from one complete set of texts and change a
 * single field, so a refusal has one cause.
 */
import type { TrustedAddress } from '../state/trustedAddresses/trustedAddressRecords';
import {
  isCompleteTrustedAddress,
  searchTrustedAddresses,
  trustedAddressFields,
  type TrustedAddressTexts,
} from './trustedAddresses';

test.each([
  ['btc', { hasPublicKey: false, hasComment: true, hasNetworkWarning: false }],
  ['pzm', { hasPublicKey: true, hasComment: true, hasNetworkWarning: false }],
  ['zor', { hasPublicKey: false, hasComment: false, hasNetworkWarning: false }],
  ['bip', { hasPublicKey: false, hasComment: false, hasNetworkWarning: false }],
  ['usdt', { hasPublicKey: false, hasComment: true, hasNetworkWarning: true }],
])('the form for %s has its own fields', (ccy, fields) => {
  expect(trustedAddressFields(ccy)).toEqual(fields);
});

describe('a trusted address can be sent', () => {
  // The empty key is enough for `btc`, but a `pzm` case has to fill it in. The address need not
  // look like one, since only a blank one is refused.
  const filled = { name: 'Savings', address: 'any text', publicKey: '', comment: '', code: '012345' };
  const letters = (count: number) => 'a'.repeat(count);

  // Lengths are measured after trimming, so `12345 ` counts as five. The form for `bip` has no
  // comment field, yet a stored comment over the limit still blocks sending; `zor` alone is
  // exempt.
  test.each<[string, string, Partial<TrustedAddressTexts>, boolean]>([
    ['a name of 100 characters between blanks', 'btc', { name: ` ${letters(100)} ` }, true],
    ['a name of 101 characters', 'btc', { name: letters(101) }, false],
    ['a blank name', 'btc', { name: '  ' }, false],
    ['a blank address', 'btc', { address: ' ' }, false],
    ['a comment of 70 characters', 'btc', { comment: letters(70) }, true],
    ['a comment of 71 characters', 'btc', { comment: letters(71) }, false],
    ['a stored comment of 71 characters', 'bip', { comment: letters(71) }, false],
    ['a stored comment of 71 characters', 'zor', { comment: letters(71) }, true],
    ['a blank key', 'pzm', { publicKey: ' ' }, false],
    ['a key', 'pzm', { publicKey: 'ab12' }, true],
    ['a code of five digits', 'btc', { code: '12345 ' }, false],
    ['a code of seven digits', 'btc', { code: '1234567' }, false],
    ['a code between blanks', 'btc', { code: ' 123456 ' }, true],
  ])('with %s for %s', (_, ccy, texts, isComplete) => {
    expect(isCompleteTrustedAddress(ccy, { ...filled, ...texts })).toBe(isComplete);
  });
});

describe('the search', () => {
  // The third entry has neither a name nor an address: the search must not fail on it, nor find it
  // by the text "undefined".
  const addresses = [
    { id: 1, name: 'Cold storage', address: 'bc1qxy' },
    { id: 2, name: 'Биржа', address: '1Bcold' },
    { id: 3 },
  ] as TrustedAddress[];

  // The search is a pattern that ignores case and the blanks around it: `^cold` finds a name that
  // starts so, but not `1Bcold`. The text with the unclosed bracket is not a valid regular
  // expression and still has to find "Cold storage", so a pattern that is only half typed must not
  // throw.
  test.each([
    ['', [1, 2, 3]],
    [' cOLD ', [1, 2]],
    ['бир', [2]],
    ['^cold', [1]],
    ['xy$|биржа', [1, 2]],
    ['.', [1, 2]],
    ['[(stor*\\', [1]],
    ['undefined', []],
  ])('for "%s" keeps %j', (search, ids) => {
    expect(searchTrustedAddresses(addresses, search).map(({ id }) => id)).toEqual(ids);
  });
});
