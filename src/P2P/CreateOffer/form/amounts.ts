// How rate, amounts and limits follow one another.
import { readTypedAmount } from '@/components/inputs/readTypedAmount';
import { countDigitsForCcy } from '@/core/appHelpers';
import { cut, isEqual, isGreater, isLess, isPositive, min, multiply, type Numeric, toPlain } from '@/core/decimal';

import { cutRate } from '../../rules/cutRate';
import { PURCHASE_FORM } from '../../rules/offerSides';
import { coinsForRoubles, isZizInRub, roundDownToHundred } from '../../rules/zizInRub';
import type { AmountField, Draft, RoundedField } from './draft';

const LIMIT_MASK = /^\d{0,14}(\.\d{0,2})?$/;

const isInHundreds = (draft: Draft) => isZizInRub(draft.cryptoCurrency, draft.currency);

export const cutCoins = (coins: Numeric, coin: string) => cut(coins, countDigitsForCcy(coin));
export const cutLimit = (sum: Numeric) => cut(sum, 2);

/** The rate as it will be sent. */
export const keptRate = ({ course, cryptoCurrency, currency, original }: Draft) =>
  cutRate(course, cryptoCurrency, currency === original?.currency ? original.course : undefined);

/** The least offer in fiat, below which no deal may lie. */
export const leastDeal = ({ minAmount, course }: Draft) => cutLimit(multiply(minAmount, course));

/** One deal may take the whole offer again, whenever its worth changes. */
const withWorth = (draft: Draft, countInCurrency: string): Draft => ({
  ...draft,
  countInCurrency,
  maxLimit: countInCurrency && cutLimit(countInCurrency),
});

const withCoins = (draft: Draft, count: string): Draft => withWorth({ ...draft, count }, multiply(count, draft.course));

const withRoubles = (draft: Draft, roubles: string): Draft => ({
  ...withWorth(draft, roubles),
  count: isPositive(draft.course) ? coinsForRoubles(roubles, draft.course) : draft.count,
});

export const withLeastDeal = (draft: Draft): Draft =>
  draft.isMinLimitChosen || draft.minAmount === undefined
    ? draft
    : { ...draft, minLimit: isPositive(draft.course) ? leastDeal(draft) : '' };

/** The coins stay and their worth follows; for ZIZ in roubles it is the other way round. */
function withRate(before: Draft, course: string): Draft {
  const draft = withLeastDeal({ ...before, course });
  const { count, countInCurrency } = draft;
  if (!isPositive(course)) return count && course && !isInHundreds(draft) ? withWorth(draft, '0') : draft;
  if (!isInHundreds(draft)) return count ? withCoins(draft, count) : draft;
  if (countInCurrency) return withRoubles(draft, countInCurrency);
  return count ? withRoubles(draft, roundDownToHundred(multiply(count, course))) : draft;
}

/** Proposes the best rate among the offers of this side. */
export function withMarketRate(draft: Draft): Draft {
  const best = draft.type === PURCHASE_FORM ? draft.courses?.p2pPriceMax : draft.courses?.p2pPriceMin;
  const rate = cutRate(best, draft.cryptoCurrency);
  return isPositive(rate) ? withRate(draft, rate) : withLeastDeal({ ...draft, course: '0' });
}

export const withDayInHundreds = (draft: Draft): Draft =>
  isInHundreds(draft) && draft.dayLimit ? { ...draft, dayLimit: roundDownToHundred(draft.dayLimit) } : draft;

/** No rate and no worth outlive their fiat. An offer that returns to its own gets its own figures back. */
export function withFiat(before: Draft, currency: string): Draft {
  if (currency === before.currency) return before;
  const { original, count, cryptoCurrency } = before;
  const draft = withDayInHundreds({
    ...before,
    currency,
    course: '0',
    courses: undefined,
    isRateChosen: false,
    count: count && cutCoins(count, cryptoCurrency),
    countInCurrency: '',
    maxLimit: count ? '' : before.maxLimit,
    unrounded: [],
  });
  if (currency !== original?.currency) return withLeastDeal(draft);

  const restored = withRate({ ...draft, isRateChosen: true }, original.course);
  if (!count || !isEqual(draft.count, cutCoins(original.count, cryptoCurrency))) return restored;
  return { ...restored, count: original.count, countInCurrency: original.countInCurrency, maxLimit: original.maxLimit };
}

const exceedsWorth = ({ countInCurrency }: Draft, sum: string) => !!countInCurrency && isGreater(sum, countInCurrency);

const awaitingRounding = (draft: Draft, field: RoundedField): Draft =>
  isInHundreds(draft) && !draft.unrounded.includes(field)
    ? { ...draft, unrounded: [...draft.unrounded, field] }
    : draft;

/** Undefined for a text that the field does not take. */
function withText(draft: Draft, field: AmountField, text: string): Draft | undefined {
  switch (field) {
    case 'course':
      return withRate({ ...draft, isRateChosen: true, isMinLimitChosen: false }, text);
    case 'count':
      return countDigitsForCcy(draft.cryptoCurrency) === 0 && /\.\d/.test(text) ? undefined : withCoins(draft, text);
    case 'countInCurrency':
      return awaitingRounding(withRoubles(draft, text), field);
    case 'minLimit':
      return LIMIT_MASK.test(text) ? { ...draft, minLimit: text, isMinLimitChosen: true } : undefined;
    case 'maxLimit': {
      if (!LIMIT_MASK.test(text)) return undefined;
      const isCapped = !draft.isUnlimited && exceedsWorth(draft, text);
      return { ...draft, maxLimit: isCapped ? cutLimit(draft.countInCurrency) : text };
    }
    case 'dayLimit':
      return awaitingRounding({ ...draft, dayLimit: exceedsWorth(draft, text) ? draft.countInCurrency : text }, field);
  }
}

export function typeAmount(draft: Draft, field: AmountField, typed: string): Draft {
  const text = readTypedAmount(typed);
  return (text !== undefined && withText({ ...draft, typedIn: field }, field, text)) || draft;
}

/** Cuts what was typed to its decimals. A field that was only entered and left changes nothing. */
export function endEditing(before: Draft, field: AmountField): Draft {
  if (before.typedIn !== field) return before;
  const draft = { ...before, typedIn: undefined };
  const { cryptoCurrency: coin, minLimit, dayLimit } = draft;
  switch (field) {
    case 'course': {
      const course = keptRate(draft);
      return isPositive(course) ? withRate(draft, course) : { ...draft, course };
    }
    case 'count':
      return withCoins(draft, cutCoins(draft.count, coin));
    case 'countInCurrency':
      // Not later: it sets the greatest deal, which may be typed next.
      return roundTyped(withRoubles(draft, cutCoins(draft.countInCurrency, coin)), field);
    case 'minLimit':
      return { ...draft, minLimit: isLess(minLimit, leastDeal(draft)) ? leastDeal(draft) : toPlain(minLimit) };
    case 'maxLimit':
      return draft;
    case 'dayLimit':
      return { ...draft, dayLimit: dayLimit && cut(dayLimit, countDigitsForCcy(draft.currency)) };
  }
}

/** Only typed roubles are rounded down, never those that were computed or loaded. */
export function roundTyped(before: Draft, field: RoundedField): Draft {
  if (!before.unrounded.includes(field)) return before;
  const draft = { ...before, unrounded: before.unrounded.filter((other) => other !== field) };
  const hundreds = roundDownToHundred(draft[field]);
  if (isEqual(hundreds, draft[field])) return draft;
  return field === 'dayLimit' ? { ...draft, dayLimit: hundreds } : withRoubles(draft, hundreds);
}

/** The draft once the open editing has ended and the roundings that wait are made. */
export const settled = (draft: Draft): Draft =>
  draft.unrounded.reduce(roundTyped, draft.typedIn ? endEditing(draft, draft.typedIn) : draft);

/** The part of a balance that can be offered. */
export function offerableCoins(draft: Draft, balance: Numeric): string {
  if (!isInHundreds(draft)) return cutCoins(balance, draft.cryptoCurrency);
  return isPositive(draft.course) ? withBalance(draft, balance).count : toPlain(balance);
}

export function withBalance(draft: Draft, balance: Numeric): Draft {
  if (!isInHundreds(draft)) return withCoins(draft, cutCoins(balance, draft.cryptoCurrency));
  if (!isPositive(draft.course)) return draft;
  const filled = withRoubles(draft, roundDownToHundred(multiply(balance, draft.course)));
  // The binary quotient can lie a hair above a balance that is worth whole hundreds.
  return { ...filled, count: min(filled.count, balance) };
}
