// Offers that come from no editor: the seeds, and those that a tester asks for.
import { hour, minute } from '../../frame/clock';
import { coins, type Ticker, tickers } from '../../frame/coins';
import { Decimal, isPlainDecimal } from '../../frame/decimal';
import { refusal } from '../../frame/replies';
import type { Sandbox } from '../../frame/sandbox';
import { paymentTypes } from '../p2pFilters';
import { pricesOf, requireTicker } from '../prices';
import { residentAt } from '../traders';
import { cashWays } from './form';
import { addOffer, isSale, type OfferTerms, offerTypes } from './record';

/** An empty `total` makes the offer unlimited; an empty `max` or `dayLimit` sets no bound. */
export const usualFigures = {
  type: offerTypes.sale as number,
  currency: 'LTC',
  fiat: 'USD',
  country: 5,
  price: '80',
  total: '10',
  min: '10',
  max: '400',
  dayLimit: '',
  paymentTypes: [21, 31],
  cities: [] as string[],
  rules: 'Pay from an account in your own name, and leave the purpose of the payment empty.',
  reactionSeconds: 30 * minute,
  paymentSeconds: hour,
  hidden: false,
};

/**
 * Derived from the object above, so a figure added there becomes one that a tester may give, with
 * its usual value as the fallback.
 */
export type Figures = typeof usualFigures;

export const requireAmount = (text: string): Decimal => {
  // Number turns `0`, `0.00` and an empty text alike into 0, so one comparison refuses them all. A
  // price that came through here can therefore be divided by, as coinsFor does.
  if (!isPlainDecimal(text) || Number(text) === 0) throw refusal(`"${text}" is no amount above 0`);
  return new Decimal(text);
};

export const madeUpTerms = (given: Partial<Figures>): OfferTerms => {
  const figures = { ...usualFigures, ...given };
  const { type, fiat, country, rules, paymentSeconds } = figures;
  // Absence is kept as undefined, which limitsOf leaves out when it looks for the least bound. The
  // text `0` is not empty, so it is refused and never taken to mean unlimited.
  const bound = (text: string) => (text ? requireAmount(text) : undefined);
  // Cities come first, then payment types in the order of the catalogue, not of the given ids.
  // Unknown ids drop out silently, and the refusal below comes only when nothing at all is left.
  const ways = [...cashWays(figures.cities), ...paymentTypes.filter(({ id }) => figures.paymentTypes.includes(id))];
  if (ways.length === 0) throw refusal('An offer needs a payment type of the catalogue, or a city');
  return {
    type,
    coin: requireTicker(figures.currency),
    fiat,
    country,
    price: requireAmount(figures.price),
    total: bound(figures.total),
    minSum: requireAmount(figures.min),
    maxSum: bound(figures.max),
    daySum: bound(figures.dayLimit),
    ways,
    rules,
    reactionSeconds: isSale(figures) ? figures.reactionSeconds : 0,
    paymentSeconds,
    isHidden: figures.hidden,
    notifiesFavorites: false,
  };
};

const places = [
  { fiat: 'USD', country: 5, city: 'New York' },
  { fiat: 'RUB', country: 1, city: 'Petropavlovsk-Kamchatsky' },
  { fiat: 'EUR', country: 4, city: 'Lisbon' },
  { fiat: 'KZT', country: 2, city: 'Almaty' },
  { fiat: 'RUB', country: 1, city: 'Moscow' },
  { fiat: 'IDR', country: 3, city: 'Jakarta' },
  { fiat: 'USD', country: 6, city: 'Kyiv' },
  { fiat: 'CNY', country: 7, city: 'Shenzhen' },
  { fiat: 'UAH', country: 6, city: 'Kyiv' },
];
/**
 * Seven sets against nine places have no common factor, so the same pair of set and place comes
 * back only after 63 offers.
 */
const typeSets = [[21], [31], [21, 22, 31], [41, 91], [32], [21, 23, 32, 42], [51, 91]];
const ruleTexts = [
  usualFigures.rules,
  '',
  'Только с личной карты, без комментариев к платежу. На связи с 9 до 23.',
  'I answer within five minutes.\n\n1. Wait until I have agreed.\n2. Pay the exact sum in one transfer.\n3. Post the receipt in the chat.\n\nPayments from third parties are sent back, less the bank’s fee.',
];

/**
 * The index wraps round: 9 in the list of nine places gives the first again. The cast holds only
 * for a list that is not empty.
 */
const pick = <Item>(items: Item[], index: number) => items[index % items.length] as Item;

/** Residents' offers of every kind, the same at every start. The fifth of each twelve has a suspicious price. */
export const addCrowd = (sandbox: Sandbox, coin: Ticker, type: number, count: number, nextId: () => number): void => {
  const prices = pricesOf(sandbox, coin);
  for (let index = 0; index < count; index++) {
    const { fiat, country, city } = pick(places, index);
    const market = new Decimal(prices[fiat] ?? 1);
    // Index 4, 16, 28 and so on get 31 %, well over the 15 % from which isSuspicious speaks. The
    // others stay between 0.4 % and about 6.3 %; index 1 gets 0.004 + 37 / 1700, about 2.6 %.
    const spread = index % 12 === 4 ? 0.31 : 0.004 + ((index * 37) % 101) / 1700;
    // Sales lie above the market and purchases below it. With a market price of 80, index 1 sells
    // at 82.06118 or buys at 77.93882. Every third price keeps only four significant digits.
    const price = market.times(isSale({ type }) ? 1 + spread : 1 - spread).precision(index % 3 ? 7 : 4);
    const coinsWorth = (dollars: number) => new Decimal(dollars).div(coins[coin].usd);
    // Goes from dollars through coins to the fiat currency, then keeps two significant digits, so
    // 923.4 becomes 920. toFixed writes the number out without an exponent.
    const sumOf = (dollars: number) => coinsWorth(dollars).times(market).precision(2).toFixed();
    // Index 3, 8, 13 and so on have no total; the odd ones among them, such as 3 and 13, get no
    // greatest sum either.
    const isUnlimited = index % 5 === 3;
    const terms = madeUpTerms({
      type,
      currency: coin,
      fiat,
      country,
      price: price.toFixed(),
      total: isUnlimited
        ? ''
        : coinsWorth(pick([900, 4000, 350, 26_000], index))
            .precision(3)
            .toFixed(),
      min: sumOf(pick([10, 50, 20], index)),
      max: isUnlimited && index % 2 ? '' : sumOf(pick([500, 2000, 300, 20_000], index)),
      paymentTypes: pick(typeSets, index),
      cities: index % 4 === 1 ? [city] : [],
      rules: pick(ruleTexts, index),
      paymentSeconds: pick([30 * minute, hour, 2 * hour, 3 * hour], index),
    });
    // Coin and type shift the index given to residentAt, so crowds of different coins need not
    // begin with the same resident: for the second ticker and type 2, index 0 becomes 11.
    addOffer(sandbox, residentAt(sandbox, index + tickers.indexOf(coin) + type * 5), terms, nextId());
  }
};
