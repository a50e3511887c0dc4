import { coinPictures } from '@/components/coins/coinPictures';
import { formatPrice } from '@/Exchange/rules/marketFigures';
import { isWellFormedAddress } from '@/Wallet/rules/addressFormat';

import { coins as servedCoins, type Ticker, tickers } from '../../sandbox/frame/coins';
import { pairs as servedPairs } from '../../sandbox/modules/exchange/pairs';
import { makeAddress } from '../../sandbox/modules/wallet/addressForms';
import { coins } from './coins';
import { isGreater } from './decimal';

// A missing record shows as a blank circle, and other decimals than the service's as a deal at another amount.
test.each(tickers)('%s is known as the service has it', (ticker) => {
  expect(coins[ticker]?.decimals).toBe(servedCoins[ticker].decimals);
  expect(coinPictures[ticker]).toBeDefined();
  expect(isWellFormedAddress(ticker, makeAddress(ticker, 'any'))).toBe(true);
});

const worthIn = (main: Ticker, minor: Ticker) => Number(servedCoins[main].usd) / Number(servedCoins[minor].usd);

test.each(servedPairs)('the price of $code can be read', ({ main, minor }) => {
  const price = worthIn(main, minor);
  const shown = Number.parseFloat(formatPrice(price, main, minor).replaceAll(',', ''));

  expect(isGreater(shown, price * 0.9)).toBe(true);
});
