// The one place that decides with how many decimals a value is shown and typed.
import { coins, pairs } from '../coins';
import { isGreater, isLess, isNumeric, isPositive, type Numeric } from '../decimal';

type Ticker = string | null | undefined;

const coinOf = (ticker: Ticker) => coins[ticker?.toUpperCase() ?? ''];

/** Also for a national currency, and for a coin that is not known: those have 2. */
export const countDigitsForCcy = (ticker?: Ticker): number => coinOf(ticker)?.decimals ?? 2;

export const countDigitsForFiat = (ticker?: Ticker): number => coinOf(ticker)?.fiatDecimals ?? 2;

/** Fiat values in the order book. */
export const countDigitsForGlassFiatValue = (ticker?: Ticker): number => coins[ticker ?? '']?.bookFiatDecimals ?? 4;

export const countDigitsForP2PVolumeFiat = (_amount?: unknown): number => 0;

export const countDigitsForP2PVolume = (amount: Numeric, ticker?: Ticker): number => {
  if (isGreater(amount, 9999)) return 0;
  if (!isLess(amount, 1)) return 2;
  return isLess(amount, '0.0001') ? countDigitsForCcy(ticker) : 4;
};

export const countDigitsForCourse = (rate: Numeric, ticker?: Ticker, fixed = false): number => {
  if (fixed) return coins[ticker ?? '']?.offerRateDecimals ?? 2;
  if (!isNumeric(rate)) return 4;
  if (isLess(rate, '0.00001')) return 8;
  if (isLess(rate, '0.0001')) return 5;
  return isLess(rate, 1) ? 4 : 2;
};

/** Enough for five figures: 2 for 580, 6 for 0.012. */
const countDigitsBySize = (value: Numeric): number =>
  isPositive(value) ? Math.min(8, 4 - Math.floor(Math.log10(Number(value)))) : 0;

/** A pair that is not known, since the service has added it, shows as many as its `price` needs. */
export const countDigitsForExchangeCourse = (pair: Ticker, ticker?: Ticker, price?: Numeric): number => {
  const known = pairs[pair ?? ''];
  const usual = countDigitsForCcy(ticker);
  return known ? (known.priceDecimals ?? usual) : Math.max(usual, countDigitsBySize(price));
};

/** An amount of a pair's first coin. One that is not known is shown as the service sends it. */
export const countDigitsForExchangeAmount = (ticker: string): number => coinOf(ticker)?.decimals ?? 8;

export const countDigitsForExchangeCommissions = (pair: Ticker): number => pairs[pair ?? '']?.leastOrderDecimals ?? 8;

/** An order's amount in `ticker`, which is one side of the pair. */
export const countDigitsForExchangeOrders = (pair: Ticker, ticker?: Ticker): number => {
  const decimals = pairs[pair ?? '']?.orderDecimals;
  return decimals?.[ticker ?? ''] ?? decimals?.other ?? 8;
};
