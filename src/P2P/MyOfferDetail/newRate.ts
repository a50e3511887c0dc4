import { countDigitsForCourse } from '@/core/appHelpers';
import { cut, isPositive, type Numeric } from '@/core/decimal';

const MOST_WHOLE_DIGITS = 8;

const decimalsOf = (coin: string) => countDigitsForCourse(undefined, coin, true);

export const cutRate = (rate: Numeric, coin: string): string => cut(rate, decimalsOf(coin));

export function isRateAcceptable(text: string, coin: string): boolean {
  const [whole = '', decimals = ''] = text.split('.');
  return isPositive(text) && whole.length <= MOST_WHOLE_DIGITS && decimals.length <= decimalsOf(coin);
}
