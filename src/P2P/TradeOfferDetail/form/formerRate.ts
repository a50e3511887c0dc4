import { useState } from 'react';

import { isEqual } from '@/core/decimal';
import type { RouteParams } from '@/core/routes';

import type { P2POffer } from '../../state/offerRecords';

export type Rate = Pick<P2POffer, 'price' | 'currency'>;

/** The rate that the user saw before this screen, if the offer has another by now. */
export function formerRate(seen: RouteParams['TradeOfferDetail'], offer: Rate, first = offer): Rate | undefined {
  const { offerPrice: price = first.price, offerFiat: currency = first.currency } = seen;
  return isEqual(price, offer.price) && currency === offer.currency ? undefined : { price, currency };
}

/** Who comes by a link or a push has seen no rate before, so the first one on this screen counts. */
export function useFormerRate(seen: RouteParams['TradeOfferDetail'], offer: Rate | undefined): Rate | undefined {
  const [first, setFirst] = useState(offer);
  if (offer && !first) setFirst(offer);
  return offer && formerRate(seen, offer, first);
}
