import { useState } from 'react';

import type { RouteParams } from '@/core/routes';

import { isSameRate, type Rate } from '../../rules/formatRate';

/** The rate that the user saw before this screen, if the offer has another by now. */
export function formerRate(seen: RouteParams['TradeOfferDetail'], offer: Rate, first = offer): Rate | undefined {
  const former = { price: seen.offerPrice ?? first.price, currency: seen.offerFiat ?? first.currency };
  return isSameRate(former, offer) ? undefined : former;
}

/** Who comes by a link or a push has seen no rate before, so the first one on this screen counts. */
export function useFormerRate(seen: RouteParams['TradeOfferDetail'], offer: Rate | undefined): Rate | undefined {
  const [first, setFirst] = useState(offer);
  if (offer && !first) setFirst(offer);
  return offer && formerRate(seen, offer, first);
}
