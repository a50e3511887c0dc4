/*
 * Turns each event of the offer form, from the user or from an answer of the service, into the
 * next draft. Sums, limits and rates are left to the functions of `amounts`, and what comes from
 * lists to those of `fills`; the reducer itself decides which held choices survive an event. An
 * event that is turned down returns the very draft it was given, which React takes as no change.
 */
import { isPositive, type Numeric } from '@/core/decimal';

import { CASH_METHOD, isCashWay } from '../../rules/paymentTypes';
import type { OfferCourses, OfferLocation, OfferPaymentEntry, P2PPaymentType } from '../../state/offerRecords';
import {
  endEditing,
  roundTyped,
  settled,
  typeAmount,
  withBalance,
  withFiat,
  withLeastDeal,
  withMarketRate,
} from './amounts';
import { type AmountField, type Draft, emptyDraft, LONGEST_TERMS, type Minutes, type RoundedField } from './draft';
import { type Lists, wayOf, withLists, withUnlimited } from './fills';

export type DraftEvent =
  | { kind: 'coinPicked'; coin: string }
  | { kind: 'fiatPicked'; fiat: string }
  | { kind: 'countryPicked'; country: string }
  | { kind: 'methodPicked'; methodId: number }
  | { kind: 'typePicked'; type: P2PPaymentType }
  | { kind: 'searchTyped'; text: string }
  | { kind: 'cityPicked'; city: OfferLocation }
  | { kind: 'wayRemoved'; position: number }
  | { kind: 'amountTyped'; field: AmountField; text: string }
  | { kind: 'editingEnded'; field: AmountField }
  | { kind: 'typingPaused'; field: RoundedField }
  | { kind: 'balanceTapped'; balance: Numeric }
  | { kind: 'unlimitedToggled' }
  | { kind: 'termsTyped'; text: string }
  | { kind: 'timePicked'; field: 'reactionTime' | 'dealTime'; minutes: Minutes }
  | { kind: 'flagToggled'; field: 'isNotifyFavorites' | 'isHidden' }
  | { kind: 'cleared'; fiat: string }
  | { kind: 'submitted' }
  | { kind: 'listsArrived'; coin: string; lists: Lists }
  | { kind: 'coursesArrived'; coin: string; fiat: string; courses: Partial<OfferCourses> };

export type Change = (event: DraftEvent) => void;

// Cities and payment types are numbered apart, so an id alone says nothing.
const isSameWay = (a: OfferPaymentEntry, b: OfferPaymentEntry) =>
  isCashWay(b)
    ? a.name.toUpperCase() === b.name.toUpperCase()
    : Number(a.mathodId) === b.mathodId && a.typeId === b.typeId;

/**
 * A way that is already held leaves the list as it is, so picking the same type twice adds one
 * entry. The picked method is cleared in both cases.
 */
const withWay = (draft: Draft, way: OfferPaymentEntry): Draft => ({
  ...draft,
  paymentMethod: '',
  paymentMethods: draft.paymentMethods.some((held) => isSameWay(held, way))
    ? draft.paymentMethods
    : [...draft.paymentMethods, way],
});

/** Without its `courses` the draft has the market's rate asked for again. */
function cleared(draft: Draft, fiat: string): Draft {
  // These five outlive the clearing because they are spread over the empty draft. With `isFilled`
  // among them, lists that come again do not put the template back into a form the user has just
  // emptied.
  const { type, cryptoCurrency, currency, course, paymentMethod, search, minAmount, isFilled } = draft;
  const kept = { course, paymentMethod, search, minAmount, isFilled };
  return withLeastDeal(withFiat({ ...emptyDraft(type, cryptoCurrency, currency), ...kept }, fiat));
}

/**
 * There is no default case on purpose of the types: under strict checks TypeScript refuses a new
 * kind of event that has no case here, since a Draft must be returned.
 */
export function draftReducer(draft: Draft, event: DraftEvent): Draft {
  switch (event.kind) {
    case 'coinPicked':
      // Only the type and the fiat pass on to another coin. The same coin picked again must not
      // wipe what was typed.
      return event.coin === draft.cryptoCurrency ? draft : emptyDraft(draft.type, event.coin, draft.currency);
    case 'fiatPicked':
      return withFiat(draft, event.fiat);
    case 'countryPicked':
      // The first country, or the same one again, keeps the ways already held. A move from one
      // country to another drops them, as types and cities belong to a country.
      if (!draft.country || draft.country === event.country) return { ...draft, country: event.country };
      return { ...draft, country: event.country, paymentMethod: '', search: '', paymentMethods: [] };

    case 'methodPicked':
      return { ...draft, paymentMethod: event.methodId };
    case 'typePicked':
      return withWay(draft, wayOf(event.type));
    case 'searchTyped':
      return { ...draft, search: event.text };
    case 'cityPicked':
      return withWay(
        { ...draft, search: '' },
        { mathodId: CASH_METHOD, typeId: event.city.id, name: event.city.title },
      );
    case 'wayRemoved':
      // The position counts in the list as it is now; one outside it removes nothing.
      return { ...draft, paymentMethods: draft.paymentMethods.filter((_, position) => position !== event.position) };

    case 'amountTyped':
      return typeAmount(draft, event.field, event.text);
    case 'editingEnded':
      return endEditing(draft, event.field);
    case 'typingPaused':
      return roundTyped(draft, event.field);
    case 'balanceTapped':
      return withBalance(draft, event.balance);
    case 'unlimitedToggled':
      // The amount's field goes away, and the end of its editing must not bring a 0 back.
      return withUnlimited(settled(draft), !draft.isUnlimited);

    case 'termsTyped':
      // Spaces at the ends do not count towards the length but are stored as typed. A text that is
      // too long is refused whole, not cut, so the last accepted one stays.
      return event.text.trim().length > LONGEST_TERMS ? draft : { ...draft, termsTransaction: event.text };
    case 'timePicked':
      return { ...draft, [event.field]: event.minutes };
    case 'flagToggled':
      return { ...draft, [event.field]: !draft[event.field] };
    case 'cleared':
      return cleared(draft, event.fiat);
    case 'submitted':
      return settled(draft);

    case 'listsArrived':
      // Lists asked for a former coin would bring the wrong least amount and fiats.
      return event.coin === draft.cryptoCurrency ? withLists(draft, event.lists) : draft;
    case 'coursesArrived': {
      if (event.coin !== draft.cryptoCurrency || event.fiat !== draft.currency) return draft;
      // The courses are stored even if empty, which ends the need for them in useDraft.
      const informed = { ...draft, courses: event.courses };
      // A later one changes nothing under the user's hands. A warning tells if the rate is too far off by now.
      const hasRate = draft.isRateChosen || (draft.courses && isPositive(draft.course));
      // The first courses set the market's rate even over a positive course, unless a rate was
      // chosen: a course of 90 that outlived a clearing is replaced. Once courses are held, only a
      // course that is not positive is filled.
      return hasRate ? informed : withMarketRate(informed);
    }
  }
}
