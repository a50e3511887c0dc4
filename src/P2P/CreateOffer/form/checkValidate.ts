/*
 * Judges a draft without altering it and returns errors by field, at most one warning about the
 * rate, and whether the offer can be sent. Each field has a check that stops at its first error,
 * so the order of its conditions decides which text is shown. Apart from the rate, an empty field
 * gets no error; `isComplete` holds such a draft back silently. A warning has no influence on
 * `isValid`.
 */
import { isGreater, isLess, isPositive, isZero, type Numeric, percentOf } from '@/core/decimal';

import { SALE_FORM, PURCHASE_FORM } from '../../rules/offerSides';
import { keptRate, leastDeal } from './amounts';
import type { Draft } from './draft';

/** Names of texts under "createOffer". */
export type ErrorName =
  | 'courseCannotBe0'
  | 'amountLessMinimum'
  | 'amountGreaterAvailableBalance'
  | 'valueCannotBe0'
  | 'minimumTransactionLimitLessMinimumAmount'
  | 'maximumLimitLessMinimumLimit'
  | 'maximumLimitGreaterAmount'
  | 'dailyTurnoverGreaterAmount'
  | 'dailyTurnoverLessMinimumTransactionAmount';
export type WarningName = 'courseHighestOfferBuy' | 'courseLowerCheapestOffer';

type Errors = Partial<Record<'course' | 'count' | 'minLimit' | 'maxLimit' | 'dayLimit', ErrorName>>;

/**
 * An amount of 0 counts as missing here and is left to `isComplete`.
 */
function countError({ type, count, isUnlimited, minAmount, original }: Draft, balance: Numeric): ErrorName | undefined {
  if (isUnlimited || !isPositive(count)) return undefined;
  if (isLess(count, minAmount)) return 'amountLessMinimum';
  // The coins of an offer's running deals have left the balance, so its former amount always passes.
  const isUncovered = balance !== undefined && isGreater(count, balance) && isGreater(count, original?.count);
  // For a new offer there is no former amount, so the balance alone decides. A purchase spends no
  // coins of this balance.
  return type === SALE_FORM && isUncovered ? 'amountGreaterAvailableBalance' : undefined;
}

/**
 * The floor moves with the rate: 0.1 coins at 100 make 10, so 9.99 is an error while it is typed.
 * Leaving the field then raises it to 10 in `endEditing`.
 */
function minLimitError(draft: Draft): ErrorName | undefined {
  if (!draft.minLimit) return undefined;
  if (isZero(draft.minLimit)) return 'valueCannotBe0';
  return isLess(draft.minLimit, leastDeal(draft)) ? 'minimumTransactionLimitLessMinimumAmount' : undefined;
}

function maxLimitError({ maxLimit, minLimit, countInCurrency, isUnlimited }: Draft): ErrorName | undefined {
  if (!maxLimit) return undefined;
  if (isZero(maxLimit)) return 'valueCannotBe0';
  if (isLess(maxLimit, minLimit)) return 'maximumLimitLessMinimumLimit';
  // An unlimited offer has no total that could cap a deal.
  const isAboveWorth = !isUnlimited && !!countInCurrency && isGreater(maxLimit, countInCurrency);
  return isAboveWorth ? 'maximumLimitGreaterAmount' : undefined;
}

function dayLimitError({ dayLimit, minLimit, countInCurrency }: Draft): ErrorName | undefined {
  if (!dayLimit) return undefined;
  // Tested before the worth, so a turnover that breaks both bounds is reported as too low.
  if (isLess(dayLimit, minLimit)) return 'dailyTurnoverLessMinimumTransactionAmount';
  return countInCurrency && isGreater(dayLimit, countInCurrency) ? 'dailyTurnoverGreaterAmount' : undefined;
}

/** For a rate that is more than 2 % worse for its author than the best on the market. */
function rateWarning(draft: Draft): WarningName | undefined {
  // An empty rate already has its error.
  if (!draft.course) return undefined;
  const { type, courses } = draft;
  const course = keptRate(draft);
  if (type === SALE_FORM)
    return isLess(course, percentOf(courses?.p2pPriceMin, 98)) ? 'courseLowerCheapestOffer' : undefined;
  const highest = courses?.p2pPriceMax;
  // The guard matters: measured against an absent best rate, any positive rate would look too
  // high. A sale asks for a rate below the bound, which an absent one does not trigger.
  return isPositive(highest) && isGreater(course, percentOf(highest, 102)) ? 'courseHighestOfferBuy' : undefined;
}

/** What is only missing keeps the offer from being sent, without a text. */
const isComplete = (draft: Draft): boolean =>
  [draft.cryptoCurrency, draft.currency, draft.country, draft.paymentMethods.length, draft.minLimit].every(Boolean) &&
  (draft.isUnlimited || (isPositive(draft.count) && isPositive(draft.countInCurrency) && !!draft.maxLimit)) &&
  (draft.type === PURCHASE_FORM || !!draft.reactionTime) &&
  !!draft.dealTime;

/** `balance` is undefined for a user without a wallet of the coin. */
export function checkValidate(draft: Draft, balance: Numeric) {
  // All checks run, so several fields can show errors at once. The keys exist even without an
  // error, which is why the values are tested below and not the number of keys.
  const errors: Errors = {
    course: isPositive(draft.course) ? undefined : 'courseCannotBe0',
    count: countError(draft, balance),
    minLimit: minLimitError(draft),
    maxLimit: maxLimitError(draft),
    dayLimit: dayLimitError(draft),
  };
  return { errors, warning: rateWarning(draft), isValid: isComplete(draft) && !Object.values(errors).some(Boolean) };
}
