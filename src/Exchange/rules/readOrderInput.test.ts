import { readOrderInput } from './readOrderInput';

test.each([
  ['', 'BTCUSDT', 'BTC', ''],
  ['.', 'BTCUSDT', 'BTC', '0.'],
  [',5', 'BTCUSDT', 'BTC', '0.5'],
  ['1,50', 'BTCUSDT', 'USDT', '1.50'],
  [' 1,5 ', 'BTCUSDT', 'USDT', '1.5'],
  ['1.505', 'BTCUSDT', 'USDT', undefined],
  ['2.4001', 'ZAZUSDT', 'USDT', '2.4001'],
  ['2.40001', 'ZAZUSDT', 'USDT', undefined],
  ['1000', 'SHIBBNB', 'SHIB', '1000'],
  ['1000.', 'SHIBBNB', 'SHIB', undefined],
])('%j in %s as %s gives %j', (typed, pair, ticker, held) => {
  expect(readOrderInput(typed, pair, ticker)).toBe(held);
});

test.each(['-5', '1e3', '0x10', 'Infinity', '1.2.3', '1,2,3', '1 0'])('%j is refused', (typed) => {
  expect(readOrderInput(typed, 'ETHBTC', 'ETH')).toBeUndefined();
});
