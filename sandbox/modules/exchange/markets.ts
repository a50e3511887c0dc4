import type { Account } from '../../frame/accounts';
import { day, hour, minute } from '../../frame/clock';
import { coins } from '../../frame/coins';
import { Decimal } from '../../frame/decimal';
import { sandboxState } from '../../frame/module';
import { refusal } from '../../frame/replies';
import type { Sandbox } from '../../frame/sandbox';
import { houseOf } from './house';
import { Market } from './market';
import { type Level, outlay, type Side, sides } from './orderBook';
import { type Pair, pairs } from './pairs';
import type { Quote } from './priceHistory';
import { type Random, seededRandom } from './random';

/** A price and an amount. */
export type Row = [price: string, sum: string];

export const fullDepth = 35;

const quotes: Record<string, Quote> = {
  ZORBTC: { price: '0.1', percent: '0.84', volume: '61250.5' },
  ZORUSDT: { price: '6400', percent: '-1.25', volume: '148300.25' },
  ZAZUSDT: { price: '0.85', percent: '4.12', volume: '412800' },
  ZIZBTC: { price: '0.00000019', percent: '0', volume: '2150000' },
  ZIZUSDT: { price: '0.012', percent: '-3.4', volume: '7400000' },
  BTCUSDT: { price: '60000', percent: '2.35', volume: '12' },
  ETHBTC: { price: '0.05', percent: '-0.62', volume: '200' },
  LTCBTC: { price: '0.00128', percent: '1.07', volume: '1830.4417' },
  PZMBTC: { price: '0.00000003', percent: '0', volume: '5200000' },
};

/** For any other pair: what its coins are worth. */
const usualQuote = ({ main, minor }: Pair): Quote => ({
  price: new Decimal(coins[main].usd).div(coins[minor].usd).precision(5).toFixed(),
  percent: '0',
  volume: '1000',
});

/** One book is small and round, so that what an order does to it can be worked out by hand. */
const bitcoinBook: Record<Side, Row[]> = {
  buy: [
    ['60000', '0.5'],
    ['59900', '1'],
    ['59800', '2'],
  ],
  sale: [
    ['60100', '0.4'],
    ['60200', '1'],
    ['60300', '2'],
  ],
};

export const toLevels = (rows: Row[]): Level[] =>
  rows.map(([price, sum]) => ({ price: new Decimal(price), sum: new Decimal(sum) }));

/** The decimals of the prices that the house names: six digits, as far as the order form can type them. */
export const priceDecimals = ({ pair, history }: Market): number =>
  Math.min(pair.minor === 'USDT' ? 4 : 8, Math.max(0, 5 - (new Decimal(history.quote.price).e ?? 0)));

/** How far the levels of the house lie apart. */
const levelGap = (market: Market): Decimal => {
  const tick = new Decimal(1).shiftedBy(-priceDecimals(market));
  return Decimal.max(tick, market.history.price.times('0.0004').dp(priceDecimals(market)));
};

/** An amount such as the market's orders have, times `scale`. */
export const someAmount = ({ history }: Market, random: Random, scale = 1): Decimal => {
  const usual = Math.max(Number(history.quote.volume) / 80, 0.01);
  const amount = new Decimal((usual * scale * (0.15 + 2.5 * random() ** 3)).toFixed(usual < 100 ? 6 : 2));
  return Decimal.max(amount, '0.000001');
};

/** The price `distance` gaps away from the last one, on the side's own side of it. */
export const priceAway = (market: Market, side: Side, distance: number): Decimal => {
  const away = levelGap(market).times(distance.toFixed(3)).dp(priceDecimals(market));
  return side === 'buy' ? market.history.price.minus(away) : market.history.price.plus(away);
};

export const someLevels = (market: Market, side: Side): Level[] => {
  const random = seededRandom(market.pair.code + side);
  return Array.from({ length: fullDepth }, (_, index) => ({
    price: priceAway(market, side, index + 1 + random() * 0.7),
    sum: someAmount(market, random),
  })).filter(({ price }) => price.gt(0));
};

/** The house is given what it spends, so that it never runs out. */
export const placeForHouse = (market: Market, side: Side, level: Level, account?: Account) => {
  const owner = account ?? houseOf(market.sandbox).maker;
  market.sandbox.ledger.credit(owner, market.coinSpentBy(side), outlay(side, level));
  return market.placeLimit(owner, { side, ...level });
};

/** Replaces the orders of the house on the sides that are given. Those of users stay, unless they are met. */
export const layBook = (market: Market, book: Partial<Record<Side, Level[]>>): void => {
  for (const order of market.openOrdersOf(houseOf(market.sandbox).maker)) if (book[order.side]) market.cancel(order);
  for (const side of sides) for (const level of book[side] ?? []) placeForHouse(market, side, level);
};

export const layFullBook = (market: Market): void =>
  layBook(market, { buy: someLevels(market, 'buy'), sale: someLevels(market, 'sale') });

/** The latest deals, reaching back into yesterday. */
export const seedDeals = (market: Market): void => {
  const random = seededRandom(`${market.pair.code} deals`);
  const deals = Array.from({ length: 30 }, (_, index) => {
    const side: Side = random() < 0.5 ? 'buy' : 'sale';
    const price = priceAway(market, side, index === 0 ? 0 : -2 * random());
    const at = market.sandbox.clock.in(-(index + random()) * 3 * minute - (index < 22 ? 0 : day));
    return { side, price, sum: someAmount(market, random, 0.3), at };
  });
  market.deals.splice(0, Infinity, ...deals);
};

/** Orders of the past only: open ones would hold a part of the balances. */
const seedOwnPast = (market: Market, account: Account) => {
  const past = [
    { side: 'sale', price: '0.0512', sum: '1.5', balance: '0', ago: 3 * hour },
    { side: 'buy', price: '0.04871234', sum: '2', balance: '1.2', ago: day + 2 * hour, isHidden: true },
    { side: 'buy', price: '0.045', sum: '0.12345678', balance: '0.12345678', ago: 6 * day },
  ] as const;
  const { finished, deals } = market.recordsOf(account);
  for (const { ago, ...terms } of past) {
    const [price, sum, balance] = [new Decimal(terms.price), new Decimal(terms.sum), new Decimal(terms.balance)];
    const at = market.sandbox.clock.in(-ago);
    finished.push({ ...market.makeOrder(account, { ...terms, price, sum }), balance, createdAt: at });
    if (balance.lt(sum)) deals.push({ side: terms.side, price, sum: sum.minus(balance), at });
  }
};

/** Every market, opened at the first need. */
export const marketsOf = sandboxState((sandbox) =>
  pairs.map((pair) => {
    const market = new Market(sandbox, pair, quotes[pair.code] ?? usualQuote(pair));
    if (pair.code === 'BTCUSDT') layBook(market, { buy: toLevels(bitcoinBook.buy), sale: toLevels(bitcoinBook.sale) });
    else layFullBook(market);
    if (pair.code === 'ETHBTC') seedOwnPast(market, sandbox.accounts.seeded('anna'));
    seedDeals(market);
    market.takeChanges();
    return market;
  }),
);

export const requireMarket = (sandbox: Sandbox, code: string): Market => {
  const market = marketsOf(sandbox).find(({ pair }) => pair.code === code);
  if (!market) throw refusal({ message: `There is no pair "${code}"` });
  return market;
};
