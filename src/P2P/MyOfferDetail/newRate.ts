import { isPositive } from '@/core/decimal';

import { rateDecimals } from '../rules/cutRate';

const MOST_WHOLE_DIGITS = 8;

export function isRateAcceptable(text: string, coin: string): boolean {
  const [whole = '', decimals = ''] = text.split('.');
  return isPositive(text) && whole.length <= MOST_WHOLE_DIGITS && decimals.length <= rateDecimals(coin);
}
