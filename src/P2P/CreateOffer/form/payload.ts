/*
 * Turns the draft into what is sent: a template, or an offer made of the same fields plus coin,
 * rate and amount.
 */
import { oppositeSide } from '../../rules/offerSides';
import type { NewOffer, OfferCountry, OfferTemplateForm } from '../../state/offerRecords';
import type { Draft } from './draft';

/**
 * Minutes go out as seconds: 15 becomes 900, and a blank time becomes 0. A country missing from
 * the list goes out as an empty id.
 */
export const templateOf = (draft: Draft, countries: OfferCountry[]): OfferTemplateForm => ({
  type: oppositeSide(draft.type),
  currency: draft.currency,
  country: countries.find(({ cou_name }) => cou_name === draft.country)?.cou_id ?? '',
  paymentMethods: draft.paymentMethods,
  minLimit: draft.minLimit,
  maxLimit: draft.maxLimit,
  dayLimit: draft.dayLimit,
  termsTransaction: draft.termsTransaction,
  reactionTime: Number(draft.reactionTime) * 60,
  dealTime: Number(draft.dealTime) * 60,
  isUnlimited: draft.isUnlimited,
  isNotifyFavorites: draft.isNotifyFavorites,
  isHidden: draft.isHidden,
});

export const offerOf = (draft: Draft, countries: OfferCountry[]): NewOffer => ({
  ...templateOf(draft, countries),
  cryptoCurrency: draft.cryptoCurrency,
  course: draft.course,
  count: draft.count,
});
