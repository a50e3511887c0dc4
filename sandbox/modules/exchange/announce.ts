/*
 * Publishes the changes of a market to the feed, on public channels for the book, deals, prices
 * and candles and on personal ones for an account's orders and deals. The market itself collects
 * what changed; announce takes that collection and sends only the parts concerned. Channel names
 * are built from the pair's code and the account's id, so listeners must use exactly the same
 * spelling.
 */
import type { Account } from '../../frame/accounts';
import { userChannel } from '../../frame/feed';
import type { Market } from './market';
import { type Side, totalOutlay } from './orderBook';
import { candleSizes } from './priceHistory';
import { candleRecord, dealRecords, finishedOrders, openOrders, pairName, sideTypes, statistics } from './records';

/**
 * Each pattern captures the account's id where the functions below put it, as in userOrder_7 or
 * biddingUser_BTCUSDT_7. A change to those names must be made here as well.
 */
export const ownChannels = [
  userChannel(/^userOrder_(\d+)$/),
  userChannel(/^user_(?:active|complete)_order_(\d+)_/),
  userChannel(/^biddingUser_.*_(\d+)$/),
];

/**
 * Sends the whole side anew, not a difference. Hidden orders are absent from the levels and hence
 * from the total too.
 */
export const announceSide = ({ sandbox, pair, book }: Market, side: Side): void => {
  const name = side === 'buy' ? 'Buy' : 'Sale';
  const levels = book.levels(side);
  sandbox.feed.publish(`list${name}Order_${pair.code}_`, {
    [`glass${name}`]: levels.map(({ price, sum }) => [price, sum]),
    [`course${name}`]: totalOutlay(side, levels),
  });
};

export const announceDeals = ({ sandbox, pair, deals }: Market): void =>
  sandbox.feed.publish(`biddingMarket_${pair.code}`, { market: dealRecords(deals) });

export const announcePrice = (market: Market): void =>
  market.sandbox.feed.publish(`statVolume_${market.pair.code}`, statistics(market).current);

export const announceStatistics = (market: Market): void => {
  announcePrice(market);
  market.sandbox.feed.publish(`statPeriods_${market.pair.code}`, { periods: statistics(market).periods });
};

/**
 * Sends just the newest candle of each size, and nothing for a size that has none.
 */
const announceCandles = (market: Market) => {
  for (const size of candleSizes) {
    const running = market.history.series(size).at(-1);
    const channel = `lastChartUpdateWeb_${market.pair.code}_${size}`;
    if (running) market.sandbox.feed.publish(channel, candleRecord(market, running));
  }
};

/**
 * The same lists go out twice: together in one message, then split by state and side. Empty lists
 * are sent as well, which is how a listener learns that the last order of a side has gone.
 */
const announceOrders = (market: Market, account: Account) => {
  const { feed } = market.sandbox;
  const lists = { active: openOrders(market, account), complete: finishedOrders(market, account) };
  const message = { pair: pairName(market), myOrders: lists.active, myOrdersComplete: lists.complete };
  feed.publish(`userOrder_${account.id}`, message);
  for (const [state, orders] of Object.entries(lists))
    for (const type of Object.values(sideTypes)) {
      const ofSide = orders.filter((order) => order.type === type);
      feed.publish(`user_${state}_order_${account.id}_${market.pair.code}_${type}`, ofSide);
    }
};

/** Tells the listeners all that has happened in a market since the last time. */
export const announce = (market: Market): void => {
  // Taking the changes also clears them, so they are read once and used for everything below.
  const { sides, owners, traders } = market.takeChanges();
  const { feed, sessions } = market.sandbox;
  // Spares the work for accounts without a session, such as those of the house, which nobody signs
  // in with.
  const isSignedIn = (account: Account) => sessions.of(account).length > 0;

  for (const side of sides) announceSide(market, side);
  for (const account of [...owners].filter(isSignedIn)) announceOrders(market, account);
  // An order merely placed or withdrawn alters the book and its owner's lists, but no deal, price
  // or candle.
  if (traders.size === 0) return;

  announceDeals(market);
  announceStatistics(market);
  announceCandles(market);
  for (const account of [...traders].filter(isSignedIn)) {
    const message = { my_orders: dealRecords(market.recordsOf(account).deals) };
    feed.publish(`biddingUser_${market.pair.code}_${account.id}`, message);
  }
};
