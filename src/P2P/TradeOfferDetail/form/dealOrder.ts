import { isGreater, isLess, isPositive, type Numeric, round } from '@/core/decimal';

import { dealRange, isOfferInactive } from '../../rules/offerRange';
import { PURCHASE_OFFER } from '../../rules/offerSides';
import { bankDetailsOf, type SavedRequisites } from '../../rules/requisitesChoice';
import type { DealOpeningForm, P2POffer } from '../../state/offerRecords';
import { type DealDraft, settled, wayToPay } from './dealDraft';

/** Why this user can open no deal on an offer, to which a link may still lead. */
export function obstacleOf(offer: P2POffer, userId: number | null) {
  if (offer.user_id === userId) return 'own';
  return isOfferInactive(offer) ? 'inactive' : undefined;
}

/** The text for a fiat amount outside of the offer's limits. */
export function limitError(sum: Numeric, offer: P2POffer) {
  const { least, most } = dealRange(offer);
  if (!isPositive(sum)) return undefined;
  if (isLess(sum, round(least, 2))) return 'tradeOfferDetail.amountLessThanTransactionAmount';
  if (isPositive(most) && isGreater(sum, round(most, 2))) return 'tradeOfferDetail.amountGreaterThanTransactionAmount';
  return undefined;
}

/** What is sent for a draft; nothing while it is incomplete or invalid. The balance is for the service to judge. */
export function orderOf(draft: DealDraft, savedRequisites: SavedRequisites): DealOpeningForm | undefined {
  const { offer, count, countInCurrency, requisites } = settled(draft);
  const paymentType = wayToPay(draft)?.typeId ?? 0;
  if (!offer || !isPositive(count) || !isPositive(countInCurrency) || limitError(countInCurrency, offer))
    return undefined;
  const bankDetails = offer.type === PURCHASE_OFFER ? bankDetailsOf(requisites, savedRequisites) : {};
  return (
    bankDetails && { offerId: offer.id, offerType: offer.type, count: countInCurrency, paymentType, ...bankDetails }
  );
}
