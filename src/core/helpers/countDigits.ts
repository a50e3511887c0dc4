// The one place that decides with how many decimals a value is shown and typed.
import { isGreater, isLess, isNumeric, type Numeric } from '../decimal';

type Ticker = string | null | undefined;

const isOneOf = (name: Ticker, names: string[]): boolean => names.includes(name ?? '');

const FINE_COINS = ['BTC', 'BIP', 'LTC', 'EVER', 'ETH', 'WBTC', 'BNB', 'CAKE', 'SUSHI', 'BTT', 'BAT', 'IBT', 'ZOR'];

export const countDigitsForCcy = (ticker?: Ticker): number => {
  const coin = ticker?.toUpperCase();
  if (coin === 'SHIB') return 0;
  return isOneOf(coin, FINE_COINS) ? 8 : 2;
};

export const countDigitsForFiat = (ticker?: Ticker): number => {
  const coin = ticker?.toUpperCase();
  if (coin === 'SHIB') return 5;
  return isOneOf(coin, ['BIP', 'PZM', 'BTT', 'BAT']) ? 4 : 2;
};

/** Fiat values in the order book. */
export const countDigitsForGlassFiatValue = (ticker?: Ticker): number => {
  if (ticker === 'SHIB') return 5;
  return isOneOf(ticker, ['BTC', 'LTC', 'IBT']) ? 2 : 4;
};

export const countDigitsForP2PVolumeFiat = (_amount?: unknown): number => 0;

export const countDigitsForP2PVolume = (amount: Numeric, ticker?: Ticker): number => {
  if (isGreater(amount, 9999)) return 0;
  if (!isLess(amount, 1)) return 2;
  return isLess(amount, '0.0001') ? countDigitsForCcy(ticker) : 4;
};

export const countDigitsForCourse = (rate: Numeric, ticker?: Ticker, fixed = false): number => {
  if (fixed) return ticker === 'ZOR' ? 4 : 2;
  if (!isNumeric(rate)) return 4;
  if (isLess(rate, '0.00001')) return 8;
  if (isLess(rate, '0.0001')) return 5;
  return isLess(rate, 1) ? 4 : 2;
};

export const countDigitsForExchangeCourse = (pair: Ticker, ticker?: Ticker): number =>
  isOneOf(pair, ['ZAZUSDT', 'ZORUSDT', 'ZIZUSDT']) ? 4 : countDigitsForCcy(ticker);

export const countDigitsForExchangeCommissions = (pair: Ticker): number => {
  if (pair === 'SHIBBNB') return 0;
  return isOneOf(pair, ['ZORBTC', 'ZAZZOR']) ? 2 : 8;
};

/** An order's amount in `ticker`, which is one side of the pair. */
export const countDigitsForExchangeOrders = (pair: Ticker, ticker?: Ticker): number => {
  switch (pair) {
    case 'ZAZZOR':
      return 2;
    case 'ZAZUSDT':
    case 'ZIZUSDT':
      return ticker === 'USDT' ? 4 : 2;
    case 'IBTUSDT':
    case 'BTCUSDT':
    case 'LTCUSDT':
      return ticker === 'USDT' ? 2 : 8;
    case 'SHIBBNB':
      return ticker === 'SHIB' ? 0 : 8;
    case 'ZAZLTC':
    case 'ZAZBNB':
    case 'ZAZBTC':
      return ticker === 'ZAZ' ? 2 : 8;
    default:
      return 8;
  }
};
