import type { OfferFormType, OfferType } from '../state/offerRecords';

// An offer's type says what its author does with the coins. The editor's forms use the same two numbers the other way
// round, and so does the list in which the offer stands: "Buy" holds the sale offers.
export const PURCHASE_OFFER = 1 as OfferType;
export const SALE_OFFER = 2 as OfferType;
export const SALE_FORM = 1 as OfferFormType;
export const PURCHASE_FORM = 2 as OfferFormType;

/** The form of an offer's type, and the type of a form's offer. */
export function oppositeSide(type: OfferType): OfferFormType;
export function oppositeSide(form: OfferFormType): OfferType;
export function oppositeSide(side: OfferFormType | OfferType): OfferFormType | OfferType {
  return (side === 2 ? 1 : 2) as OfferFormType | OfferType;
}
