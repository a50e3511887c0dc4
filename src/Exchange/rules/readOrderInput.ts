import { countDigitsForCcy, countDigitsForExchangeOrders } from '@/core/appHelpers';
import { isAmount } from '@/core/decimal';

/**
 * What a field of an order holds once `typed` has been entered in `ticker`. Undefined when the field must keep its
 * text: for what is no amount, and for more decimals than the pair allows.
 */
export function readOrderInput(typed: string, pair: string, ticker: string): string | undefined {
  if (typed === '') return '';
  const text = typed.trim().replace(',', '.').replace(/^\./, '0.');
  if (!isAmount(text)) return undefined;

  const [, decimals] = text.split('.');
  if (decimals === undefined) return text;
  const isWholeOnly = countDigitsForCcy(ticker) === 0;
  return isWholeOnly || decimals.length > countDigitsForExchangeOrders(pair, ticker) ? undefined : text;
}
