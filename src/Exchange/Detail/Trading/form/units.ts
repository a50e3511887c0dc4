// A value of the second ticker is kept in three units at once, so that the unit can be changed without typing again.
import { countDigitsForExchangeOrders } from '@/core/appHelpers';
import { cut, divide, isPositive, multiply, type Numeric, round } from '@/core/decimal';

import type { OpenPair } from '../../../state/records';

/** The open pair, and what one coin of its second ticker costs; 0 where no price is known. */
export type Market = OpenPair & { priceByUSD: Numeric; priceByRUB: Numeric };

export type ThreeUnits = readonly [inTicker: string, inUSD: string, inRUB: string];

export const NO_VALUE: ThreeUnits = ['', '', ''];

export const isFiat = (unit: string): unit is 'USD' | 'RUB' => unit === 'USD' || unit === 'RUB';

export const digitsOf = ({ pair }: OpenPair, ticker: string) => countDigitsForExchangeOrders(pair, ticker);

/** What one coin of the second ticker is in `unit`. */
export const rateOf = (market: Market, unit: string): Numeric => (isFiat(unit) ? market[`priceBy${unit}`] : 1);

/** From a value that was computed in the second ticker. Empty in a unit without a known price. */
export function fromTicker(value: Numeric, market: Market): ThreeUnits {
  const inUnit = (unit: string) => {
    const rate = rateOf(market, unit);
    return isPositive(rate) ? cut(multiply(value, rate), digitsOf(market, market.last)) : '';
  };
  return [inUnit(market.last), inUnit('USD'), inUnit('RUB')];
}

/** From a text in `unit`, which stays as it is. Without a price for that unit the two others stay empty. */
export function fromUnit(text: string, unit: string, market: Market, digits: number): ThreeUnits {
  const rate = rateOf(market, unit);
  const inUnit = (other: string) => {
    if (other === unit) return text;
    if (!isPositive(rate)) return '';
    const shorten = unit === 'USD' && other === market.last ? round : cut;
    return shorten(divide(multiply(text, rateOf(market, other)), rate), digits);
  };
  return [inUnit(market.last), inUnit('USD'), inUnit('RUB')];
}

/** Whether the one in place of the other would mislead. */
export const areFarApart = (one: Numeric, other: Numeric): boolean => Math.abs(Number(one) / Number(other) - 1) > 0.005;

/** By so much that values in fiat money, worked out before, would mislead. */
export const havePricesMoved = (before: Market, now: Market): boolean =>
  (['priceByUSD', 'priceByRUB'] as const).some((name) => Number(now[name]) > 0 && areFarApart(now[name], before[name]));
