import { Colors } from '../theme/Colors';
import { getCryptoColor, getCryptoImage, getCryptoName, getNetworkName } from './cryptoCurrencyHelpers';
import { getPriorityCcy } from './getPriorityCcy';
import { searchTickers } from './searchTickers';

test.each([
  ['ZOR', 'ZOR Legend', Colors.ZOR, 'BSC', 1, true],
  ['USDT', 'USDT', Colors.USDT, 'BSC (BEP20)', 5, true],
  ['UGIN', 'UGIN', Colors.EVER, 'BSC', 6, true],
  ['LTC', 'Litecoin', Colors.LTC, 'BSC', 9, true],
  ['WBTC', 'Wrapped Bitcoin', Colors.WBTC, 'ERC-20', 10, true],
  ['USDTON', 'USDTON', Colors.USDT, 'BSC', 10, true],
  ['usdt', 'USDT', 'transparent', 'BSC (BEP20)', 10, false],
  ['XYZ', 'XYZ', 'transparent', 'BSC', 10, false],
  ['ETH_DARK', 'ETH_DARK', 'transparent', 'BSC', 10, true],
])('%s is shown as %s', (ticker, ...expected) => {
  const hasPicture = getCryptoImage(ticker) !== undefined;

  expect([
    getCryptoName(ticker),
    getCryptoColor(ticker),
    getNetworkName(ticker),
    getPriorityCcy(ticker),
    hasPicture,
  ]).toEqual(expected);
});

test('sorting puts the head of the list first and leaves the rest in its order', () => {
  const coins = ['PZM', 'btc', 'EVER', 'ZAZ', 'BAT', 'ZOR'];

  expect(searchTickers(Object.freeze(coins), '')).toEqual(['ZOR', 'ZAZ', 'btc', 'PZM', 'EVER', 'BAT']);
});
