import { countDigitsForCcy, trimSeparator } from '@/core/appHelpers';
import { divide, isZero, type Numeric } from '@/core/decimal';

import type { P2POffer } from '../state/offerRecords';
import { offerStatuses } from './offerStatus';

type Limited = Pick<P2POffer, 'limit' | 'limit_order_sum' | 'max_order_sum_real'>;

/** Without `most` it has no upper end. */
export type Range = { least: Numeric; most?: Numeric };

const ENDED: number[] = [offerStatuses.CANCELED, offerStatuses.STOPPED_BY_SERVICE, offerStatuses.EXECUTED];

/** No deal is possible. */
export const hasOfferEnded = ({ status }: Pick<P2POffer, 'status'>): boolean => ENDED.includes(status);

/** The same, or stopped by its author, who can start it again. */
export const isOfferInactive = (offer: Pick<P2POffer, 'status'>): boolean =>
  hasOfferEnded(offer) || offer.status === offerStatuses.STOPPED;

/** The fiat amounts between which one deal can be opened now. */
export function dealRange({ limit, limit_order_sum: [least, most], max_order_sum_real }: Limited): Range {
  if (limit) return { least, most: max_order_sum_real ?? 0 };
  return { least, most: isZero(most) ? undefined : most };
}

/** The same in coins. */
export function dealRangeInCoins(offer: Limited & Pick<P2POffer, 'limit_ccy' | 'price'>): Range {
  const { most } = dealRange(offer);
  return { least: offer.limit_ccy[0], most: most === undefined ? undefined : divide(most, offer.price) };
}

/** "10 - 1,400.5" or "10 - ∞", with the decimals of a fiat or a coin. */
export function formatRange({ least, most }: Range, unit: string): string {
  const digits = countDigitsForCcy(unit);
  return `${trimSeparator(least, digits)} - ${most === undefined ? '∞' : trimSeparator(most, digits)}`;
}

/** "10 - 400 USD", and "0 USD" for an offer that has ended. */
export const dealRangeText = (offer: Limited & Pick<P2POffer, 'status' | 'currency'>): string =>
  `${hasOfferEnded(offer) ? 0 : formatRange(dealRange(offer), offer.currency)} ${offer.currency}`;
