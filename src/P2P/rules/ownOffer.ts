import { domain } from '@/core/config';

import type { MyOffersFilters, OfferForm, P2POffer } from '../state/offerRecords';
import { offerStatuses } from './offerStatus';
import { paymentTypesOf } from './paymentTypes';

export const defaultMyOffersFilters: MyOffersFilters = {
  number: null,
  type: '',
  status: '',
  paymentMethod: [],
  paymentType: [],
  startDate: null,
  endDate: null,
};

/** The only way to a hidden offer. */
export const offerLink = (offerId: number): string => `${domain}/offer?id=${offerId}`;

/** What the editor starts from when an offer is changed. */
export const offerToForm = (offer: P2POffer): OfferForm => ({
  cryptoCurrency: offer.crypto_cur,
  currency: offer.currency,
  country: offer.country || '',
  paymentMethods: paymentTypesOf(offer),
  course: offer.price,
  // The whole amount: `limit_ccy` holds only the largest deal that is possible now.
  count: offer.limit ? offer.max_limit_sum : '',
  minLimit: offer.min_order_sum,
  maxLimit: offer.max_order_sum,
  dayLimit: offer.max_day_sum,
  termsTransaction: offer.rules,
  reactionTime: offer.reaction_time,
  dealTime: offer.transaction_time,
  isUnlimited: !offer.limit,
  isNotifyFavorites: offer.send_favorite,
  isHidden: offer.is_hidden,
  isStopped: offer.status !== offerStatuses.ACTIVE,
});
