// What the order book shows of a side.
import {
  countDigitsForCcy,
  countDigitsForExchangeAmount,
  countDigitsForExchangeCourse,
  countDigitsForGlassFiatValue,
  fixedNumber,
  trimNumber,
  trimSeparator,
} from '@/core/appHelpers';
import { pairs } from '@/core/coins';
import { add, isLess, multiply, type Numeric } from '@/core/decimal';

import { bookSideOf } from '../../../rules/tradeSides';
import type { BookSideName, ExchangeOrder, OpenPair, OrderBookLevel } from '../../../state/records';
import type { TappedLevel } from '../form/draft';

export const SHOWN_LEVELS = 20;

export const formatLevelAmount = (sum: Numeric, { pair, main }: OpenPair): string =>
  trimSeparator(sum, pairs[pair]?.bookDecimals ?? countDigitsForExchangeAmount(main));

function priceDigits(price: Numeric, side: BookSideName, { pair, last }: OpenPair): number {
  const bidDecimals = side === 'buy' ? pairs[pair]?.bidDecimals : undefined;
  return bidDecimals ?? countDigitsForExchangeCourse(pair, last, price);
}

/** `fiatRate` is the second ticker's price in the chosen unit; undefined when that is the ticker itself. */
export function formatLevelPrice(price: Numeric, side: BookSideName, pair: OpenPair, fiatRate: Numeric): string {
  if (fiatRate === undefined) return trimSeparator(price, priceDigits(price, side, pair));
  const value = multiply(price, fiatRate);
  return trimSeparator(value, isLess(value, 1) ? countDigitsForGlassFiatValue(pair.main) : 2);
}

const FIGURE_SPACE = '\u2007';
const POINT_SPACE = '\u2008';

const tailOf = (figure: string): string => /\..*$/.exec(figure)?.[0] ?? '';

/** Fills up missing decimals with spaces as wide, so that the points of a right-aligned column stand under one another. */
export function alignPoints(figures: string[]): string[] {
  const longest = Math.max(0, ...figures.map((figure) => tailOf(figure).length));
  const room = POINT_SPACE + FIGURE_SPACE.repeat(longest);
  return figures.map((figure) => figure + room.slice(tailOf(figure).length, longest));
}

/** The decimals of a total in the second ticker. */
export const countDigitsForTotal = (main: string, last: string): number =>
  last === 'USDT' ? Math.min(4, countDigitsForGlassFiatValue(main)) : countDigitsForCcy(last);

export function formatBuyTotal(total: Numeric, { main, last }: OpenPair, fiatRate: Numeric): string {
  if (fiatRate === undefined) return trimSeparator(total, countDigitsForTotal(main, last));
  const inTicker = trimNumber(fixedNumber(total, last), countDigitsForCcy(last));
  return trimSeparator(fixedNumber(multiply(fiatRate, inTicker)), 0);
}

/** For each level, the share of all the levels' amount that lies up to it, in whole percent. Only bars are made of it. */
export function depthShares(levels: OrderBookLevel[]): number[] {
  let total = 0;
  const running = levels.map(({ sum }) => (total += Number(sum) || 0));
  return running.map((amount) => (total > 0 ? Math.min(100, Math.round((amount * 100) / total)) : 100));
}

/** What an order must take to reach down to the level at `index`. */
export function levelAt(levels: OrderBookLevel[], index: number): TappedLevel {
  const taken = levels.slice(0, index + 1);
  return {
    price: levels[index]?.price,
    totalSum: add(...taken.map(({ sum }) => sum)),
    totalAmount: add(...taken.map(({ price, sum }) => multiply(price, sum))),
  };
}

/** The prices at which the user has orders on one side of a pair. */
export const ownPricesOf = (orders: ExchangeOrder[], pair: string, side: BookSideName): Set<number> =>
  new Set(
    orders.filter((order) => order.pair === pair && bookSideOf(order) === side).map(({ price }) => Number(price)),
  );
