// The figures that the form shows beside its fields.
import { countDigitsForExchangeAmount, countDigitsForGlassFiatValue, trimSeparator } from '@/core/appHelpers';
import { add, divide, isGreater, isPositive, multiply, type Numeric, percentOf, subtract } from '@/core/decimal';
import { UNKNOWN_FIGURE } from '@/core/helpers/formatWorth';

import { LIMIT } from '../../../rules/orderKinds';
import type { OrderBookLevel } from '../../../state/records';
import { countDigitsForTotal } from '../book/bookFigures';
import { type Draft, isSell } from './draft';
import { digitsOf, isFiat, type Market, rateOf } from './units';

/** How much of the first ticker `depo` buys from the asks; the whole side at most. */
export function calcMarketSumBuy(depo: string, asks: OrderBookLevel[]): string {
  let left = depo;
  let got = '0';
  for (const { price, sum } of asks) {
    if (!isPositive(left)) break;
    const cost = multiply(sum, price);
    got = add(got, isGreater(cost, left) ? divide(left, price) : sum);
    left = subtract(left, cost);
  }
  return got;
}

/** How much of the second ticker the bids pay for `depo`; the whole side's value at most. */
export function calcMarketSumSale(depo: string, bids: OrderBookLevel[]): string {
  let left = depo;
  let got = '0';
  for (const { price, sum } of bids) {
    if (!isPositive(left)) break;
    got = add(got, multiply(isGreater(sum, left) ? left : sum, price));
    left = subtract(left, sum);
  }
  return got;
}

/** A value of the second ticker, in the chosen unit. */
function inUnit(value: Numeric, digits: number, { activeSecondCurrency: unit }: Draft, market: Market) {
  return `${trimSeparator(multiply(value, rateOf(market, unit)), digits)} ${unit}`;
}

const inFirstTicker = (value: Numeric, digits: number, { main }: Market) => `${trimSeparator(value, digits)} ${main}`;

/** The balance of the coin that the order gives. */
export function formatAvailable(available: Numeric, draft: Draft, market: Market): string {
  if (isSell(draft)) return inFirstTicker(available, digitsOf(market, market.main), market);
  const digits = isFiat(draft.activeSecondCurrency)
    ? countDigitsForGlassFiatValue(market.main.toUpperCase())
    : digitsOf(market, market.last);
  return inUnit(available, digits, draft, market);
}

/** `proceeds` is what the order brings: the second ticker for a sale, the first for a purchase. */
export function formatProceeds(proceeds: string | undefined, draft: Draft, market: Market): string {
  if (proceeds === undefined) return UNKNOWN_FIGURE;
  return isSell(draft)
    ? inUnit(proceeds, digitsOf(market, market.last), draft, market)
    : inFirstTicker(proceeds, digitsOf(market, market.main), market);
}

function saleFeeDigits(draft: Draft, { main, last }: Market): number {
  if (isFiat(draft.activeSecondCurrency)) return Math.max(4, countDigitsForGlassFiatValue(main.toUpperCase()));
  return draft.type === LIMIT && last === 'USDT' ? 4 : countDigitsForTotal(main, last);
}

/** The fee is taken from the proceeds. While these or its rate are unknown, no number is shown. */
export function formatFee(proceeds: string | undefined, commission: Numeric, draft: Draft, market: Market): string {
  if (proceeds === undefined || commission === undefined) return UNKNOWN_FIGURE;
  const fee = percentOf(proceeds, commission);
  return isSell(draft)
    ? inUnit(fee, saleFeeDigits(draft, market), draft, market)
    : inFirstTicker(fee, countDigitsForExchangeAmount(market.main), market);
}
