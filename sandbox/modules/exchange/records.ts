// What the service tells of a market, in answers and in messages alike.
import type { Account } from '../../frame/accounts';
import { timeText } from '../../frame/clock';
import { Decimal } from '../../frame/decimal';
import type { Deal, Market } from './market';
import { priceDecimals } from './markets';
import type { Order, Side } from './orderBook';
import type { Candle } from './priceHistory';

/**
 * The same numbers go out in order and deal records and come in as `type` when orders are
 * cancelled, so both directions must change together.
 */
export const sideTypes: Record<Side, number> = { buy: 1, sale: 2 };

const statuses = { open: 1, executed: 2, cancelled: 3 };

/**
 * The parts of the date between dashes are put in reverse and joined with dots: a-b-c becomes
 * c.b.a.
 */
const dayAndTime = (instant: number) => {
  const [date = '', time = ''] = timeText(instant).split(' ');
  return { date: date.split('-').toReversed().join('.'), time };
};

/**
 * The number is first cut to its decimals, then Decimal drops the padding: 0.1 at 8 decimals is
 * '0.10000000' and comes out as '0.1'. It also writes very small values without an exponent.
 */
const rounded = (value: number, decimals: number) => new Decimal(value.toFixed(decimals)).toFixed();

export const pairName = ({ pair }: Market): string => `${pair.main}/${pair.minor}`;

/**
 * `price_sum` is reckoned from the whole sum, not from the balance still open, so it stays the
 * same while the order fills.
 */
const orderRecord = (market: Market, order: Order, status: number) => {
  const { date, time } = dayAndTime(order.createdAt);
  return {
    id: order.id,
    type: sideTypes[order.side],
    pair: market.pair.code,
    pairName: pairName(market),
    sum: order.sum.toFixed(),
    balance: order.balance.toFixed(),
    price: order.price.toFixed(),
    price_sum: order.sum.times(order.price).toFixed(),
    commission: order.commission,
    hide: Number(order.isHidden),
    time: `${date} ${time}`,
    ord_create_time: timeText(order.createdAt),
    status,
  };
};

type OrderRecord = ReturnType<typeof orderRecord>;

/**
 * Orders with the same time text fall back on the id, the higher one first. The given array is
 * left as it was.
 */
export const newestFirst = (orders: OrderRecord[]): OrderRecord[] =>
  orders.toSorted((a, b) => b.ord_create_time.localeCompare(a.ord_create_time) || b.id - a.id);

export const openOrders = (market: Market, account: Account): OrderRecord[] =>
  newestFirst(market.openOrdersOf(account).map((order) => orderRecord(market, order, statuses.open)));

/**
 * The balance alone tells the two endings apart: an order of 5 with 0 left is executed (2), one
 * with 2 left is cancelled (3) even though 3 were traded.
 */
export const finishedOrders = (market: Market, account: Account): OrderRecord[] =>
  newestFirst(
    market
      .recordsOf(account)
      .finished.map((order) =>
        orderRecord(market, order, order.balance.isZero() ? statuses.executed : statuses.cancelled),
      ),
  );

export const dealRecords = (deals: Deal[]) =>
  deals.map(({ at, sum, price, side }) => ({ ...dayAndTime(at), sum, price_sum: price, type: sideTypes[side] }));

export const candleRecord = (market: Market, { d, o, h, l, c, v }: Candle) => {
  // The last price may have more decimals than the market usually shows; the larger count wins.
  // With 2 for the market and a last price of 0.12345, candles get 5.
  const price = (value: number) => rounded(value, Math.max(priceDecimals(market), market.history.price.dp() ?? 0));
  return { d, o: price(o), h: price(h), l: price(l), c: price(c), v: rounded(v, 8) };
};

export const statistics = (market: Market) => {
  // The percentage uses the unrounded candle: an opening of 100 and a close of 105 give 5.
  const lastDay = market.history.lastDay();
  const { h, l, v } = candleRecord(market, lastDay);
  return {
    current: { price: market.history.price, percent: Number(((lastDay.c / lastDay.o - 1) * 100).toFixed(2)) },
    periods: { '1d': { low: l, hight: h, volume: v } },
  };
};
