// The balance of a structure address grows by the second; the service names it only when asked.
import { countDigitsForCcy, trimSeparator } from '@/core/appHelpers';
import { add, divide, isZero, multiply, type Numeric, percentOf, withDecimals } from '@/core/decimal';

const MONTH = 30 * 24 * 60 * 60 * 1000;

/** The balance after `elapsed` milliseconds of growth. For show only: nothing is sent by it. */
export const calcBalance = (balance: Numeric, elapsed: number, monthlyPercent: Numeric): string =>
  add(balance, divide(multiply(percentOf(balance, monthlyPercent), elapsed), MONTH));

/** A growing balance is followed by its third to fifth decimals in small type. */
export function writeStructureBalance(balance: Numeric, monthlyPercent: Numeric): { main: string; small?: string } {
  if (isZero(balance)) return { main: '0' };
  if (isZero(monthlyPercent)) return { main: withDecimals(balance, 2) };
  return {
    main: trimSeparator(balance, countDigitsForCcy('ZOR')).replace(/\.\d$/, '$&0'),
    small: withDecimals(balance, 5).slice(-3),
  };
}
