/*
 * Checks which explorer page the transaction of a coin opens, with the service's own page for a
 * coin that names no explorer.
 */
import { domain, explorers } from '@/core/config';

import { explorerUrl } from './explorerUrl';

test.each([
  ['EVER', `${explorers.ever}/transactions?section=details&id=ab12`],
  ['WBTC', `${explorers.ethereum}/tx/ab12`],
  ['CAKE', `${explorers.bnb}/tx/ab12`],
  ['ZOR', `${explorers.zor}/transaction/ab12`],
  ['ZAZ', `${explorers.zor}/transaction/ab12`],
  ['ETH', `${domain}/blockchain?ccy=ETH&address=ab12`],
])('%s leads to %s', (ticker, url) => {
  expect(explorerUrl(ticker, 'ab12')).toBe(url);
});

test('neither a ticker nor a hash can change the rest of the address', () => {
  // The slash and the question mark are encoded, so the hash stays a single piece of the path.
  expect(explorerUrl('BNB', '../x?y')).toBe(`${explorers.bnb}/tx/..%2Fx%3Fy`);
  expect(explorerUrl('A&b=1', '#')).toBe(`${domain}/blockchain?ccy=A%26b%3D1&address=%23`);
});
