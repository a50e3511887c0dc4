// The limits of an offer as its author reads them.
import { countDigitsForCcy, trimSeparator } from '@/core/appHelpers';
import { cut, isPositive, max, min, round } from '@/core/decimal';

import type { P2POffer } from '../state/offerRecords';
import { dealRange, formatRange, hasOfferEnded, type Range } from './offerRange';
import { PURCHASE_OFFER } from './offerSides';

/** The upper end of an unlimited offer follows a balance, and is told as a whole number. */
function actualRange(offer: P2POffer): Range {
  const { least, most } = dealRange(offer);
  return { least, most: offer.limit || most === undefined ? most : round(most, 0) };
}

const inFiat = (offer: P2POffer, range: Range) =>
  `${hasOfferEnded(offer) ? 0 : formatRange(range, offer.currency)} ${offer.currency}`;

/** What one deal can be now. */
export const actualDealRange = (offer: P2POffer): string => inFiat(offer, actualRange(offer));

/** The same for a card, where only the upper end of a sale keeps its cents. */
export function briefDealRange(offer: P2POffer): string {
  const { least, most } = actualRange(offer);
  return inFiat(offer, {
    least: cut(least, 0),
    most: offer.type === PURCHASE_OFFER && most !== undefined ? cut(most, 0) : most,
  });
}

/** What the author has set for one deal, in fiat and in coins. */
export function chosenDealRange(offer: P2POffer): string {
  const { currency, crypto_cur: coin, max_order_sum, limit_ccy } = offer;
  const hasMost = isPositive(max_order_sum);
  const sums = formatRange({ least: offer.min_order_sum, most: hasMost ? max_order_sum : undefined }, currency);
  const coins = formatRange({ least: limit_ccy[0], most: hasMost || offer.limit ? limit_ccy[1] : undefined }, coin);
  return `${sums} ${currency}\n(${coins} ${coin})`;
}

/** The rest of the daily turnover, which is never more than the whole, and the whole. Undefined without such a limit. */
export function dailyTurnover({ max_day_sum: set, max_day_sum_real: real, currency }: P2POffer) {
  if (set === null || set === undefined) return undefined;
  const shown = (sum: string) => trimSeparator(sum, countDigitsForCcy(currency));
  return { count: shown(min(set, real ?? set)), maxCount: shown(max(set, real ?? set)), currency };
}
