import { countDigitsForCcy, trimSeparator } from '@/core/appHelpers';
import type { Numeric } from '@/core/decimal';

const LARGE_DECIMALS = 2;

/** A ZOR amount in two pieces: the large one ends with the second decimal, the small one holds the rest. */
export function formattedNumberForZor(amount: Numeric): { large: string; small: string } {
  const text = trimSeparator(amount, countDigitsForCcy('ZOR'));
  const point = text.indexOf('.');
  const end = point < 0 ? text.length : point + 1 + LARGE_DECIMALS;
  return { large: text.slice(0, end), small: text.slice(end) };
}
