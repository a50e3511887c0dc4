import { isEqual } from '@/core/decimal';
import type { RouteParams } from '@/core/routes';

import type { P2POffer } from '../../state/offerRecords';

export type Rate = Pick<P2POffer, 'price' | 'currency'>;

/** The rate that the user saw before this screen, if the offer has another by now. */
export function formerRate(seen: RouteParams['TradeOfferDetail'], offer: Rate): Rate | undefined {
  const { offerPrice: price = offer.price, offerFiat: currency = offer.currency } = seen;
  return isEqual(price, offer.price) && currency === offer.currency ? undefined : { price, currency };
}
