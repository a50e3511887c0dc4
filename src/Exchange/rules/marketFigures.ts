import { countDigitsForExchangeCourse, trimSeparator } from '@/core/appHelpers';
import { coins } from '@/core/coins';
import { isLess, isZero, type Numeric } from '@/core/decimal';
import { UNKNOWN_FIGURE } from '@/core/helpers/formatWorth';

/** A price of the pair, with its ticker. No price is 0: it could not be read, or nothing was traded. */
export const formatPrice = (price: Numeric, main: string, last: string): string =>
  isZero(price)
    ? UNKNOWN_FIGURE
    : `${trimSeparator(price, countDigitsForExchangeCourse(main + last, last, price))} ${last}`;

/** A day's volume as the list of markets shows it. */
export function formatListedVolume(volume: Numeric, ticker: string): string {
  const coarseDigits = isLess(volume, 1) ? 4 : 2;
  return `${trimSeparator(volume, coins[ticker]?.volumeDecimals ?? coarseDigits)} ${ticker}`;
}
