import { isZero, multiply, type Numeric } from '../decimal';
import { trimSeparator } from './numberFormats';

/** Stands for a figure that is not known, where a zero would be a claim. */
export const UNKNOWN_FIGURE = '—';

/** What an amount is worth at a price: "1,234.5 USD". Not known, if there is something but no price for it. */
export function formatWorth(
  amount: Numeric,
  price: Numeric,
  currency: string,
  countDigits: (worth: string) => number,
): string {
  if (isZero(price) && !isZero(amount)) return UNKNOWN_FIGURE;
  const worth = multiply(amount, price);
  return `${trimSeparator(worth, countDigits(worth))} ${currency}`;
}
