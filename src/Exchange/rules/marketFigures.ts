import { countDigitsForExchangeCourse, trimSeparator } from '@/core/appHelpers';
import { coins } from '@/core/coins';
import { isLess, type Numeric } from '@/core/decimal';

/** A price of the pair, with its ticker. */
export const formatPrice = (price: Numeric, main: string, last: string): string =>
  `${trimSeparator(price, countDigitsForExchangeCourse(main + last, last, price))} ${last}`;

/** A day's volume as the list of markets shows it. */
export function formatListedVolume(volume: Numeric, ticker: string): string {
  const coarseDigits = isLess(volume, 1) ? 4 : 2;
  return `${trimSeparator(volume, coins[ticker]?.volumeDecimals ?? coarseDigits)} ${ticker}`;
}
