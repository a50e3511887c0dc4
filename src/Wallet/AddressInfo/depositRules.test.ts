import { translate } from '@/core/localeService';

import { countConfirmations, depositMemo, hasMinimumInput, networkWarning } from './depositRules';

test.each([
  ['TON', 101, '101'],
  ['TON', null, undefined],
  ['BSC', 101, ''],
  ['', null, ''],
  [undefined, 101, undefined],
])('on the network %p the MEMO of user %p is %p', (network, userId, memo) => {
  expect(depositMemo(network, userId)).toBe(memo);
});

test.each([
  ['ETH', true, 'directly to contracts'],
  ['BNB', false, 'crediting Ethereum (ETH) to BNB addresses'],
  ['USDT', true, 'Binance Smart Chain (BEP20)'],
  ['ZAZ', true, 'zaz prefix'],
  ['WBTC', false, 'tokens WBTC network ERC-20'],
  ['SHIB', true, 'tokens SHIB network BSC'],
  ['IBT', true, 'tokens IBT network BSC'],
])('%s has a minimum: %s, and warns of "%s"', (ticker, hasMinimum, warning) => {
  expect(hasMinimumInput(ticker)).toBe(hasMinimum);
  expect(networkWarning(ticker, translate)).toContain(warning);
});

test.each(['BTC', 'LTC', 'ZOR', 'PZM', 'EVER'])('%s has no warning', (ticker) => {
  expect(networkWarning(ticker, translate)).toBeUndefined();
});

test('ZOR is credited after one confirmation, whatever the service says', () => {
  expect([countConfirmations('ZOR', 12), countConfirmations('ETH', 12)]).toEqual([1, 12]);
});
