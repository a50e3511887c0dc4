// The editor's form, as the service reads and checks it.
import type { Call, Words } from '../../frame/call';
import { type Ticker, tickers } from '../../frame/coins';
import { Decimal } from '../../frame/decimal';
import { refusal } from '../../frame/replies';
import { leastOfferAmount } from '../fees';
import { fiatList } from '../fiatCurrencies';
import { moratoriumReasons } from '../moratorium';
import { cashMethod, countries, paymentTypes, type PaymentWay } from '../p2pFilters';
import { isZizTradingOn } from '../subscriptions';
import { isSale, type OfferTerms, offerTypes } from './record';

/**
 * Cash cities and payment types count together towards this limit.
 */
const mostWays = 5;
const longestRules = 1000;
// Above the ids of all payment types.
const firstCityId = 901;

const notListed: Words = ['Choose from the list', 'Выберите значение из списка'];

/**
 * Returns the refusal without throwing it; the callers throw, which lets TypeScript see that the
 * value is present afterwards.
 */
export const fieldRefusal = ({ say }: Call, field: string, words: Words) => refusal({ [field]: [say(...words)] });

/**
 * Ids follow the place in the list: the first city gets 901, the second 902. The same city can
 * thus have another id in another list.
 */
export const cashWays = (cities: string[]): PaymentWay[] =>
  cities.map((city, index) => ({ id: firstCityId + index, method: cashMethod, name: [city, city] }));

/**
 * Any moratorium bars here, whatever its reasons, even with an empty list of them. Orders on the
 * exchange are stricter about which reasons count.
 */
export const requireNoMoratorium = ({ user, say }: Call): void => {
  if (moratoriumReasons(user()))
    throw refusal(say('The account is under a moratorium', 'На аккаунт наложен мораторий'));
};

/** What a new offer, a changed one and a new deal all need. */
export const requireTrading = (call: Call, coin: Ticker): void => {
  requireNoMoratorium(call);
  if (coin === 'ZIZ' && !isZizTradingOn(call.sandbox))
    throw refusal(call.say('Trading in ZIZ is stopped', 'Торговля ZIZ остановлена'));
};

export const readCoin = (call: Call, field = 'cryptoCurrency'): Ticker => {
  // The text is put in upper case first, so 'pzm' finds PZM.
  const coin = tickers.find((ticker) => ticker === call.fields.text(field).toUpperCase());
  if (!coin) throw fieldRefusal(call, field, notListed);
  return coin;
};

export const readFiat = (call: Call): string => {
  // The code must match exactly; 'usd' is refused.
  const fiat = fiatList(call).find(({ identify }) => identify === call.fields.text('currency'));
  if (!fiat) throw fieldRefusal(call, 'currency', notListed);
  return fiat.identify;
};

export const readType = (call: Call): number => {
  const type = call.fields.integer('type');
  if (type !== offerTypes.purchase && type !== offerTypes.sale) throw fieldRefusal(call, 'type', notListed);
  return type;
};

export const readAmount = (call: Call, field: string): Decimal => {
  // A missing amount, 0 and a negative one are all refused. The number of decimals is not limited
  // here.
  const amount = call.fields.amount(field);
  if (!amount?.gt(0)) throw fieldRefusal(call, field, ['Enter a number above 0', 'Введите число больше 0']);
  return amount;
};

/** An empty field sets no bound. */
const readBound = (call: Call, field: string) => (call.fields.text(field) ? readAmount(call, field) : undefined);

export const readWays = (call: Call): PaymentWay[] => {
  // The two lists run in parallel: the type at place 2 must belong to the method at place 2. Cash
  // is refused among the types because it comes in through the cities instead.
  const methods = call.fields.list('paymentMethod');
  const types = call.fields.list('paymentType').map((id, index) => {
    const type = paymentTypes.find((it) => String(it.id) === id && String(it.method) === methods[index]);
    if (!type || type.method === cashMethod) throw fieldRefusal(call, 'paymentType', notListed);
    return type;
  });
  // A repeated type is the same object from `paymentTypes`, so the Set drops it before the ways
  // are counted. Blank cities are dropped too.
  const ways = [...cashWays(call.fields.list('paymentLocation').filter((city) => city.trim())), ...new Set(types)];
  if (ways.length > mostWays)
    throw fieldRefusal(call, 'paymentMethod', [`At most ${mostWays} ways to pay`, `Не больше ${mostWays} способов`]);
  return ways;
};

export const readRules = (call: Call): string => {
  const rules = call.fields.text('rules');
  // Spaces around the text do not count towards the limit, but they stay in the returned rules.
  if (rules.trim().length > longestRules)
    throw fieldRefusal(call, 'rules', ['The terms are too long', 'Условия слишком длинные']);
  return rules;
};

const checkTerms = (call: Call, terms: OfferTerms) => {
  const { coin, fiat, price, total, minSum, maxSum, daySum } = terms;
  const least = new Decimal(leastOfferAmount(coin));
  // The least amount of the coin is turned into fiat at the offer's own price: a least of 2 at a
  // price of 41.5 asks for 83.
  const leastSum = least.times(price).dp(2);
  const atLeast = (amount: Decimal, unit: string): Words => [
    `Enter at least <strong>${amount.toFixed()} ${unit}</strong>`,
    `Введите не меньше <strong>${amount.toFixed()} ${unit}</strong>`,
  ];
  // A bound left out gives undefined, which counts as no fault. Bounds may be equal: a largest sum
  // of 100 with a smallest of 100 passes.
  const checks: [field: string, isWrong: boolean | undefined, words: Words][] = [
    ['country', !countries.some(({ id }) => id === terms.country), notListed],
    ['paymentMethod', terms.ways.length === 0, ['Choose a way to pay', 'Выберите способ оплаты']],
    ['maxLimitSum', total?.lt(least), atLeast(least, coin)],
    ['minOrderSum', minSum.lt(leastSum), atLeast(leastSum, fiat)],
    ['maxOrderSum', maxSum?.lt(minSum), atLeast(minSum, fiat)],
    ['maxDaySum', daySum?.lt(minSum), atLeast(minSum, fiat)],
    ['reactionTime', isSale(terms) && terms.reactionSeconds <= 0, ['Choose a reaction time', 'Выберите время реакции']],
    ['transactionTime', terms.paymentSeconds <= 0, ['Choose a deal time', 'Выберите время сделки']],
  ];
  const failed = checks.filter(([, isWrong]) => isWrong);
  // All failed checks go out in one refusal. No two of them share a field, so no message
  // overwrites another.
  if (failed.length > 0)
    throw refusal(Object.fromEntries(failed.map(([field, , words]) => [field, [call.say(...words)]])));
};

export const readTerms = (call: Call): OfferTerms => {
  const { fields } = call;
  // The fields are read in this order and the first unreadable one throws, so the joint checks
  // below run only on values that were all read. A missing time becomes 0, which is refused for
  // payment and, in sales, for reaction. `maxLimitSum` is looked at only when `limit` is set.
  const terms = {
    type: readType(call),
    coin: readCoin(call),
    fiat: readFiat(call),
    country: fields.integer('country') ?? 0,
    price: readAmount(call, 'price'),
    total: fields.flag('limit') ? readAmount(call, 'maxLimitSum') : undefined,
    minSum: readAmount(call, 'minOrderSum'),
    maxSum: readBound(call, 'maxOrderSum'),
    daySum: readBound(call, 'maxDaySum'),
    ways: readWays(call),
    rules: readRules(call),
    reactionSeconds: fields.integer('reactionTime') ?? 0,
    paymentSeconds: fields.integer('transactionTime') ?? 0,
    isHidden: fields.flag('isHidden'),
    notifiesFavorites: fields.flag('sendFavorite'),
  };
  checkTerms(call, terms);
  return terms;
};
