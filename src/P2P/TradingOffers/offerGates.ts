// What must have been paid before an offer can be written or taken.
import type { PaySubGate } from '@/GuardDialogs';

import { PURCHASE_OFFER } from '../rules/offerSides';
import type { OfferType, P2POffer } from '../state/offerRecords';

/** For the plus on the list of this type. */
export function gateOfNewOffer(coin: string, listType: OfferType): PaySubGate | undefined {
  if (coin === 'ZIZ') return 'trader_ziz_p2p';
  return coin === 'ZOR' && listType === PURCHASE_OFFER ? 'noExchange' : undefined;
}

/** Only selling into a purchase offer is guarded. */
export function gateOfOffer({ type, crypto_cur }: Pick<P2POffer, 'type' | 'crypto_cur'>): PaySubGate | undefined {
  if (type !== PURCHASE_OFFER) return undefined;
  if (crypto_cur === 'ZIZ') return 'seller_ziz_p2p';
  return crypto_cur === 'ZOR' ? 'noExchange' : undefined;
}
