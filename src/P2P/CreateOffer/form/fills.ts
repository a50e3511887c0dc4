// What the editor starts from: the offer that is changed, or the user's template.
import { isEqual, isPositive, multiply, type Numeric, remainder, toPlain } from '@/core/decimal';

import { coinsForRoubles, isZizInRub, roublesForCoins } from '../../rules/zizInRub';
import type {
  OfferCountry,
  OfferForm,
  OfferFormType,
  OfferPaymentEntry,
  OfferTemplate,
  P2PPaymentMethod,
  P2PPaymentType,
} from '../../state/offerRecords';
import { cutCoins, cutLimit, withDayInHundreds, withFiat, withLeastDeal } from './amounts';
import { type Draft, emptyDraft, isSet, type Minutes } from './draft';

/** What the service has answered to the requests that follow the choice of a coin. */
export type Lists = {
  minAmount?: Numeric;
  fiats: string[];
  countries: OfferCountry[];
  /** The offer that is changed, as it is now. */
  offer?: OfferForm;
  template?: OfferTemplate;
  /** Of the template's country. */
  methods?: P2PPaymentMethod[];
};

/** Deal times in seconds that old templates hold and new offers may not have. */
const RETIRED_DEAL_TIMES = [21_600, 86_400, 172_800, 259_200];

const minutesOf = (seconds: Numeric): Minutes => Number(seconds) / 60 || '';
const limitOf = (sum: Numeric) => (isSet(sum) ? cutLimit(sum) : '');
const turnoverOf = (sum: Numeric) => (isSet(sum) ? toPlain(sum) : '');

export const countryNameOf = (countries: OfferCountry[], id: Numeric): string =>
  countries.find(({ cou_id }) => Number(cou_id) === Number(id))?.cou_name ?? '';

export const typesOf = (methods: P2PPaymentMethod[] | undefined, methodId: Numeric): P2PPaymentType[] =>
  methods?.find(({ id }) => Number(id) === Number(methodId))?.types ?? [];

export const wayOf = (type: P2PPaymentType): OfferPaymentEntry => ({
  mathodId: Number(type.payt_method),
  typeId: Number(type.payt_id),
  name: type.payt_type_name,
});

function amountsOf({ cryptoCurrency: coin, currency, count, course, isUnlimited }: OfferForm) {
  if (isUnlimited) return { count: '', countInCurrency: '' };
  if (!isZizInRub(coin, currency)) return { count: cutCoins(count, coin), countInCurrency: multiply(count, course) };
  const roubles = roublesForCoins(count, course);
  const isWhole = isPositive(course) && isEqual(remainder(roubles, 100), 0);
  return { count: isWhole ? coinsForRoubles(roubles, course) : cutCoins(count, coin), countInCurrency: roubles };
}

/** The country follows with the country list. */
export function draftOfOffer(type: OfferFormType, offer: OfferForm): Draft {
  const terms = {
    currency: offer.currency,
    course: toPlain(offer.course),
    maxLimit: limitOf(offer.maxLimit),
    ...amountsOf(offer),
    minLimit: limitOf(offer.minLimit),
    dayLimit: turnoverOf(offer.dayLimit),
    termsTransaction: offer.termsTransaction,
    reactionTime: minutesOf(offer.reactionTime),
    dealTime: minutesOf(offer.dealTime),
    isUnlimited: offer.isUnlimited && offer.cryptoCurrency !== 'ZOR',
    isHidden: offer.isHidden,
  };
  const ways = offer.paymentMethods.map(({ mathodId, typeId }) => `${mathodId}-${typeId}`).join();
  return {
    ...emptyDraft(type, offer.cryptoCurrency),
    ...terms,
    original: { ...terms, ways, countryId: offer.country, isStopped: offer.isStopped },
    paymentMethods: offer.paymentMethods,
    isNotifyFavorites: offer.isNotifyFavorites,
    isRateChosen: true,
    isMinLimitChosen: isSet(offer.minLimit),
  };
}

/** The screen that opened the editor may have held an older copy, which would undo what was changed since. */
function withOffer(before: Draft, offer: OfferForm): Draft {
  const draft = draftOfOffer(before.type, offer);
  return draft.currency === before.currency ? { ...draft, courses: before.courses } : draft;
}

export const withUnlimited = (draft: Draft, isUnlimited: boolean): Draft =>
  isUnlimited === draft.isUnlimited ? draft : { ...draft, isUnlimited, count: '', countInCurrency: '', dayLimit: '' };

/** Types that the country does not have are left out. */
function waysOf(template: OfferTemplate, methods: Lists['methods']): OfferPaymentEntry[] {
  const types = (template.payment_method ?? []).flatMap((methodId, index) =>
    typesOf(methods, methodId).filter(({ payt_id }) => Number(payt_id) === Number(template.payment_type?.[index])),
  );
  return [...types.map(wayOf), ...(template.payment_location ?? []).map((name) => ({ name }))];
}

function withTemplate(before: Draft, template: OfferTemplate, { fiats, countries, methods }: Lists): Draft {
  const draft = withFiat(before, fiats.find((fiat) => fiat === template.currency) ?? fiats[0] ?? '');
  const country = countryNameOf(countries, template.country);
  const isRetired = RETIRED_DEAL_TIMES.includes(Number(template.transaction_time));
  const filled = withDayInHundreds({
    ...draft,
    country,
    paymentMethod: '',
    search: '',
    paymentMethods: country ? waysOf(template, methods) : [],
    minLimit: limitOf(template.min_order_sum) || draft.minLimit,
    isMinLimitChosen: isSet(template.min_order_sum) || draft.isMinLimitChosen,
    maxLimit: limitOf(template.max_order_sum) || draft.maxLimit,
    dayLimit: turnoverOf(template.max_day_sum) || draft.dayLimit,
    termsTransaction: template.rules || draft.termsTransaction,
    reactionTime: minutesOf(template.reaction_time) || draft.reactionTime,
    dealTime: (!isRetired && minutesOf(template.transaction_time)) || draft.dealTime,
    isNotifyFavorites: isOn(template.send_favorite),
    isHidden: isOn(template.is_hidden),
  });
  return draft.cryptoCurrency === 'ZOR' ? filled : withUnlimited(filled, !isOn(template.limit));
}

/** A flag may come as a boolean, a number or a digit. */
const isOn = (flag: unknown) => Number(flag) > 0;

/** Fills the form once for a coin. Lists that come again bring only what is still missing. */
export function withLists(held: Draft, lists: Lists): Draft {
  const before = lists.offer && !held.isFilled ? withOffer(held, lists.offer) : held;
  const minAmount = isSet(lists.minAmount) ? toPlain(lists.minAmount) : before.minAmount;
  const known = { ...before, minAmount, isFilled: true };
  const draft = before.minAmount === undefined ? withLeastDeal(known) : known;
  if (draft.original) {
    const country = draft.country || countryNameOf(lists.countries, draft.original.countryId);
    return withFiat({ ...draft, country }, draft.currency || (lists.fiats[0] ?? ''));
  }
  if (lists.template && !before.isFilled) return withTemplate(draft, lists.template, lists);
  const isTraded = lists.fiats.length === 0 || lists.fiats.includes(draft.currency);
  return isTraded ? draft : withFiat(draft, '');
}
