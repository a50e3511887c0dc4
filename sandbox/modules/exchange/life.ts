import type { Sandbox } from '../../frame/sandbox';
import { announce } from './announce';
import { houseOf } from './house';
import type { Market } from './market';
import { fullDepth, layFullBook, marketsOf, placeForHouse, priceAway, someAmount } from './markets';
import { opposite, type Side, sides } from './orderBook';
import type { Random } from './random';

const beatSeconds = 0.4;

/** Takes some of the best offer, whoever's it is. The further the price has strayed, the likelier it is led back. */
const trade = (market: Market, random: Random) => {
  const { price, quote } = market.history;
  const strayed = price.div(quote.price).toNumber() - 1;
  const side: Side = random() < 0.5 - strayed * 8 ? 'buy' : 'sale';
  const offer = market.book.best(opposite(side));
  if (!offer) return;
  // Now and then a whole level goes, which moves the price.
  const sum = random() < 0.04 ? offer.balance : someAmount(market, random, 0.01);
  const order = placeForHouse(market, side, { price: offer.price, sum }, houseOf(market.sandbox).taker);
  if (order.balance.gt(0)) market.cancel(order);
};

/** Withdraws one order of the house and fills the side up again around the last price. */
const requote = (market: Market, side: Side, random: Random) => {
  const own = market.book.orders(side).filter(({ account }) => account === houseOf(market.sandbox).maker);
  const withdrawn = own[Math.floor(random() * own.length)];
  if (withdrawn) market.cancel(withdrawn);
  const facing = market.book.best(opposite(side))?.price;
  for (let count = own.length; count <= fullDepth; count++) {
    const price = priceAway(market, side, 0.3 + random() ** 1.3 * fullDepth);
    const wouldTrade = facing && (side === 'buy' ? price.gte(facing) : price.lte(facing));
    if (price.gt(0) && !wouldTrade) placeForHouse(market, side, { price, sum: someAmount(market, random) });
  }
};

export const stir = (market: Market, random: Random): void => {
  if (random() < 0.35) trade(market, random);
  for (const side of sides) if (random() < 0.5) requote(market, side, random);
  announce(market);
};

/** Lets the house quote and trade on every pair, so that one person alone sees a living exchange. */
export const bringToLife = (sandbox: Sandbox): void => {
  marketsOf(sandbox).forEach(layFullBook);
  sandbox.clock.every(beatSeconds, () => marketsOf(sandbox).forEach((market) => stir(market, Math.random)));
};
