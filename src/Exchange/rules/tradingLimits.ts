import { pairs } from '@/core/coins';

import type { OpenPair } from '../state/records';

const BARRING_REASONS = [7, 11, 16];

/** Whether one of the account's moratoriums forbids orders. */
export const isTradingBarred = (moratoriumReasons: readonly number[]): boolean =>
  moratoriumReasons.some((reason) => BARRING_REASONS.includes(reason));

/** Such a pair takes no orders while the service has switched the trade in ZIZ off. */
export const isZizPair = ({ main, last }: Pick<OpenPair, 'main' | 'last'>): boolean => main === 'ZIZ' || last === 'ZIZ';

/** The subscription that a limit order in this pair needs, on either side. */
export function traderGateOf(pair: string) {
  if (pair === 'ZIZUSDT') return 'trader_ziz_usdt';
  return pair === 'ZIZBTC' ? 'trader_ziz_btc' : undefined;
}

export const canHideOrder = (pair: string): boolean => !pairs[pair]?.showsAllOrders;
