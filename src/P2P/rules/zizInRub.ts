// ZIZ is traded for roubles in whole hundreds. The rouble amount leads, and the coins follow from it.
import { countDigitsForCcy } from '@/core/appHelpers';
import {
  abs,
  divide,
  isGreater,
  isPositive,
  multiply,
  type Numeric,
  remainder,
  round,
  subtract,
  toPlain,
} from '@/core/decimal';

export const isZizInRub = (coin: string, fiat: string): boolean => coin === 'ZIZ' && fiat === 'RUB';

export const roundDownToHundred = (roubles: Numeric): string => subtract(roubles, remainder(roubles, 100));

/** Not cut to the coin's decimals, so that the service gets back to the same roubles. "0" without a rate. */
export const coinsForRoubles = (roubles: Numeric, rate: Numeric): string =>
  isPositive(rate) ? toPlain(Number(roubles) / Number(rate)) : '0';

/** What a stored coin amount is worth. Within one smallest unit of the coin from a hundred, it was meant as that hundred. */
export function roublesForCoins(coins: Numeric, rate: Numeric): string {
  const roubles = multiply(coins, rate);
  const nearest = multiply(round(divide(roubles, 100), 0), 100);
  const worthOfUnit = divide(rate, 10 ** countDigitsForCcy('ZIZ'));
  return isGreater(abs(subtract(roubles, nearest)), worthOfUnit) ? roubles : nearest;
}
