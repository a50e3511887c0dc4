import { countDigitsForCourse } from '@/core/appHelpers';
import { cut, isEqual, type Numeric, toPlain } from '@/core/decimal';

export const rateDecimals = (coin: string) => countDigitsForCourse(undefined, coin, true);

/** A new rate has few decimals. An offer's own may have more and keeps them, or saving it would change its price. */
export const cutRate = (rate: Numeric, coin: string, ownRate?: Numeric): string =>
  isEqual(rate, ownRate) ? toPlain(rate) : cut(rate, rateDecimals(coin));
