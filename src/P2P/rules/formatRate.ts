import { countDigitsForCourse, trimSeparator } from '@/core/appHelpers';
import { isEqual, isNumeric, isZero, type Numeric } from '@/core/decimal';
import { UNKNOWN_FIGURE } from '@/core/helpers/formatWorth';

import type { P2POffer } from '../state/offerRecords';

export type Rate = Pick<P2POffer, 'price' | 'currency'>;

export const isSameRate = (one: Rate, other: Rate): boolean =>
  isEqual(one.price, other.price) && one.currency === other.currency;

/** A rate, or a sum of money, with the decimals that its size asks for. */
export const formatRate = (rate: Numeric, furtherDigits = 0): string =>
  isNumeric(rate) ? trimSeparator(rate, countDigitsForCourse(rate) + furtherDigits) : UNKNOWN_FIGURE;

/** "81.5 USD". No rate is 0: it is not known, or nobody offers one. */
export const formatMarketRate = (rate: Numeric, fiat: string): string =>
  isZero(rate) ? UNKNOWN_FIGURE : `${formatRate(rate)} ${fiat}`;

/** Two rates, with as many further decimals as tell them apart. */
export function formatRatesApart(one: Numeric, other: Numeric): [string, string] {
  let digits = 0;
  while (!isEqual(one, other) && formatRate(one, digits) === formatRate(other, digits)) digits += 1;
  return [formatRate(one, digits), formatRate(other, digits)];
}
