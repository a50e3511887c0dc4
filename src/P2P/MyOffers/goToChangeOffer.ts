import { navigate } from '@/core/navigationService';

import { offerToForm } from '../rules/ownOffer';
import type { MyOffersFilters, P2POffer } from '../state/offerRecords';

/** The editor loads the own list again with `filters` once it has changed the offer. */
export const goToChangeOffer = (offer: P2POffer, filters: MyOffersFilters): void =>
  navigate('CreateOffer', {
    type: offer.type,
    offerId: offer.id,
    data: offerToForm(offer),
    filters,
  });
