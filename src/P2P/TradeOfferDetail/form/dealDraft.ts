// What the user fills in to open a deal. The fiat amount is what is sent; the coin amount shows what it comes to.
import { countDigitsForCcy, countDigitsForFiat } from '@/core/appHelpers';
import { cut, divide, isEqual, isGreater, multiply, type Numeric, toPlain } from '@/core/decimal';

import { SALE_OFFER } from '../../rules/offerSides';
import { paymentTypesOf } from '../../rules/paymentTypes';
import { emptyRequisitesChoice, type RequisitesChoice } from '../../rules/requisitesChoice';
import { coinsForRoubles, isZizInRub, roundDownToHundred } from '../../rules/zizInRub';
import type { OfferConditions, P2POffer } from '../../state/offerRecords';

/** In coins, and in fiat. */
export type AmountField = 'count' | 'countInCurrency';
type Amounts = Record<AmountField, string>;
type PaymentWay = ReturnType<typeof paymentTypesOf>[number];

export type DealDraft = Amounts & {
  /** The offer that the amounts were worked out for. It is the one drawn, so that rate and amounts change together. */
  offer?: P2POffer;
  /** As the user has read them: before this form or, without that, as they first stood in it. */
  readConditions?: OfferConditions;
  /** The field whose text the other one has not followed yet. */
  typedIn?: AmountField;
  /** What the user has chosen, or else the first way to pay. The offer may have lost it since. */
  chosenWay?: PaymentWay;
  requisites: RequisitesChoice;
};

export type DealEvent =
  | { type: 'offerArrived'; offer: P2POffer }
  | { type: 'amountTyped'; field: AmountField; text: string }
  | { type: 'amountLeft'; field: AmountField }
  | { type: 'typingPaused' }
  | { type: 'largestDealAsked'; balance: Numeric }
  | { type: 'paymentTypeChosen'; paymentType: number }
  | { type: 'requisitesChanged'; changes: Partial<RequisitesChoice> }
  | { type: 'confirmationAsked' }
  | { type: 'outcomeUnknown' };

export const emptyDealDraft: DealDraft = { count: '', countInCurrency: '', requisites: emptyRequisitesChoice };

export const isInHundreds = (offer: P2POffer): boolean => isZizInRub(offer.crypto_cur, offer.currency);

const asCoins = (amount: Numeric, offer: P2POffer) => cut(amount, countDigitsForCcy(offer.crypto_cur));
const asFiat = (amount: Numeric, offer: P2POffer) => cut(amount, countDigitsForCcy(offer.currency));
const worthOf = (coins: Numeric, offer: P2POffer) => asFiat(multiply(coins, offer.price), offer);

function fromFiat(sum: Numeric, offer: P2POffer): Amounts {
  if (isInHundreds(offer)) {
    const roubles = roundDownToHundred(sum);
    return { count: coinsForRoubles(roubles, offer.price), countInCurrency: roubles };
  }
  return {
    count: asCoins(divide(sum, offer.price), offer),
    countInCurrency: cut(sum, countDigitsForFiat(offer.crypto_cur)),
  };
}

const MOST_DECIMALS = 8;

/** What the deal will hold: the fiat amount is all that is sent, and the service works out the coins from it. */
export const dealCoins = ({ countInCurrency }: Amounts, offer: P2POffer): string =>
  cut(fromFiat(countInCurrency, offer).count, MOST_DECIMALS);

/** The draft as it is once the field being typed in has been left. */
export function settled(draft: DealDraft): DealDraft {
  const { offer, typedIn, count, countInCurrency } = draft;
  if (!offer || !typedIn) return draft;
  const amounts =
    typedIn === 'count'
      ? { count: asCoins(count, offer), countInCurrency: worthOf(count, offer) }
      : fromFiat(countInCurrency, offer);
  return { ...draft, ...amounts, typedIn: undefined };
}

/** The coins stay and the fiat follows, unless the fiat leads: while it is being typed, and in hundreds of roubles. */
function atNewRate({ offer: former, typedIn, count, countInCurrency }: DealDraft, offer: P2POffer): Partial<DealDraft> {
  if (former?.currency === offer.currency) {
    if (typedIn === 'countInCurrency' || isEqual(former.price, offer.price)) return {};
    if (isInHundreds(offer)) return fromFiat(countInCurrency, offer);
  }
  const worth = worthOf(count, offer);
  if (former && isInHundreds(offer)) return { ...fromFiat(worth, offer), typedIn: undefined };
  return { countInCurrency: worth, typedIn: typedIn === 'count' ? typedIn : undefined };
}

const findWay = (offer: P2POffer, typeId: number | undefined) =>
  paymentTypesOf(offer).find((way) => way.typeId === typeId);

/** How the deal will be paid: as chosen or, while the offer lacks that, in the first way that it has. */
export const wayToPay = ({ offer, chosenWay }: DealDraft): PaymentWay | undefined =>
  (offer && (findWay(offer, chosenWay?.typeId) ?? paymentTypesOf(offer)[0])) ?? chosenWay;

/** The way to pay whose place another one has taken. */
export const lostWay = (draft: DealDraft): PaymentWay | undefined =>
  wayToPay(draft)?.typeId === draft.chosenWay?.typeId ? undefined : draft.chosenWay;

/** What the offer brings to the deal. The user must have seen it to agree to it. */
export function termsOf(draft: DealDraft): string {
  const { price, currency, reaction_time, transaction_time, rules } = draft.offer ?? {};
  const terms = [toPlain(price), currency, wayToPay(draft)?.typeId, reaction_time, transaction_time, rules];
  return terms.join(' ').trim();
}

/** Who sells into a purchase offer can sell no more than the balance. */
function largestDeal(offer: P2POffer, balance: Numeric): Amounts {
  const whole = {
    count: asCoins(offer.max_crypto_sum_real, offer),
    countInCurrency: asFiat(offer.max_order_sum_real, offer),
  };
  if (offer.type === SALE_OFFER) return isInHundreds(offer) ? fromFiat(whole.countInCurrency, offer) : whole;

  const own = asCoins(balance, offer);
  const most = isGreater(whole.count, own) ? { count: own, countInCurrency: worthOf(own, offer) } : whole;
  if (!isInHundreds(offer)) return most;
  const roubles = roundDownToHundred(most.countInCurrency);
  return { count: asCoins(divide(roubles, offer.price), offer), countInCurrency: roubles };
}

export function dealDraftReducer(draft: DealDraft, event: DealEvent): DealDraft {
  const { offer } = draft;
  switch (event.type) {
    case 'offerArrived':
      return {
        ...draft,
        ...atNewRate(draft, event.offer),
        offer: event.offer,
        readConditions: draft.readConditions ?? event.offer,
        chosenWay: findWay(event.offer, draft.chosenWay?.typeId) ?? draft.chosenWay ?? paymentTypesOf(event.offer)[0],
      };
    case 'amountTyped': {
      // The 0 of an unfilled field gives way to the first digit.
      const text = draft[event.field] === '0' ? event.text.replace(/^0(?=\d)/, '') : event.text;
      return { ...draft, [event.field]: text, typedIn: event.field };
    }
    case 'amountLeft':
      return draft.typedIn === event.field ? settled(draft) : draft;
    case 'typingPaused':
      // An emptied field is about to be typed in anew.
      return offer && isInHundreds(offer) && draft.countInCurrency ? settled(draft) : draft;
    case 'largestDealAsked':
      return offer ? { ...draft, ...largestDeal(offer, event.balance), typedIn: undefined } : draft;
    case 'paymentTypeChosen':
      return { ...draft, chosenWay: offer && findWay(offer, event.paymentType) };
    case 'requisitesChanged': {
      // To turn to the other way forgets what was chosen or typed in this one.
      const { isNotByHand = draft.requisites.isNotByHand } = event.changes;
      const kept = isNotByHand === draft.requisites.isNotByHand ? draft.requisites : emptyRequisitesChoice;
      return { ...draft, requisites: { ...kept, ...event.changes } };
    }
    case 'confirmationAsked':
      return settled(draft);
    case 'outcomeUnknown':
      return { ...draft, count: '', countInCurrency: '', typedIn: undefined };
  }
}
