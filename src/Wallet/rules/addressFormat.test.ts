/*
 * Pins which texts pass as an address of each coin, and how a destination is rewritten before it
 * is sent. Many cases sit one character on either side of a length limit, so a pattern that is
 * loosened or tightened fails a row. The office's variant needs a fresh copy of the module,
 * because the pattern for bitcoin is chosen once, when the module loads.
 */
import { isWellFormedAddress, normalizeAddress } from './addressFormat';

const times = (letter: string, count: number) => letter.repeat(count);

// The counts leave out the prefix: for BTC `1` and 26 letters is the shortest base58 form, `3` and
// 33 letters the longest. Blanks at the ends are trimmed before the match, but two addresses with
// a line break between them fail, since the pattern is anchored at both ends.
test.each([
  ['BTC', `1${times('a', 26)}`, true],
  ['BTC', `1${times('a', 25)}`, false],
  ['BTC', `3${times('a', 33)}`, true],
  ['BTC', `3${times('a', 34)}`, false],
  ['BTC', `1${times('a', 26)}0`, false],
  ['BTC', `bc1${times('q', 87)}`, true],
  ['BTC', `bc1${times('q', 88)}`, false],
  ['BTC', 'bc1qqqqqb', false],
  ['BTC', ` \tbc1${times('q', 39)}\n`, true],
  ['BTC', `bc1${times('q', 39)}\nbc1${times('q', 39)}`, false],
  ['BTC', `ltc1${times('q', 39)}`, false],
  ['LTC', `M${times('a', 33)}`, true],
  ['LTC', `1${times('a', 33)}`, false],
  ['LTC', `ltc1${times('b', 39)}`, true],
  ['LTC', `ltc1${times('b', 87)}`, false],
  ['BIP', `Mx${times('z', 40)}`, true],
  ['BIP', `0x${times('a', 40)}`, false],
  ['EVER', `0:${times('a', 64)}`, true],
  ['EVER', `0:${times('a', 65)}`, false],
  ['EVER', times('a', 66), false],
  ['ETH', `0x${times('z', 40)}`, true],
  ['UGIN', `0x${times('a', 41)}`, false],
  ['USDT', `0x${times('z', 40)}`, false],
  ['USDT', `0x${times('aF', 20)}`, true],
  ['PZM', 'prizm-ab12-CD34-EF56-GH789', true],
  ['PZM', 'PRIZM-AB12-CD34-EF56-GH78', false],
  ['ZOR', times('z', 67), true],
  ['ZAZ', times('z', 62), false],
  ['ZOR', `${times('z', 66)}я`, false],
  ['ZIZ', 'anything at all', true],
  ['ZIZ', '  ', false],
])('%s address %j is well formed: %s', (ticker, address, expected) => {
  expect(isWellFormedAddress(ticker, address)).toBe(expected);
});

test("the office's deployment takes any bitcoin address but a blank one", () => {
  // `doMock` is not hoisted, so it counts only for modules loaded after it; the equal domains are
  // what selects the looser pattern.
  jest.doMock('@/core/config', () => ({ domain: 'https://office.test', officeDomain: 'https://office.test' }));
  jest.isolateModules(() => {
    const atOffice = jest.requireActual<{ isWellFormedAddress: typeof isWellFormedAddress }>('./addressFormat');
    expect(atOffice.isWellFormedAddress('BTC', 'tb1-test')).toBe(true);
    expect(atOffice.isWellFormedAddress('BTC', ' ')).toBe(false);
    expect(atOffice.isWellFormedAddress('LTC', 'tb1-test')).toBe(false);
  });
});

// Only the letters a to z are raised: `toUpperCase` on the whole text would turn `ß` into `SS` and
// make the address longer.
test.each([
  ['PZM', ' prizm-ab12-cd34-ef56-gh789 ', 'PRIZM-AB12-CD34-EF56-GH789'],
  ['PZM', 'prizm-aß1', 'PRIZM-Aß1'],
  ['BTC', ' 1aBc\n', '1aBc'],
])('%s address %j is sent as %j', (ticker, address, expected) => {
  expect(normalizeAddress(ticker, address)).toBe(expected);
});
