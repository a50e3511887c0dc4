import { isPositive } from '@/core/decimal';
import type { PaySubGate } from '@/GuardDialogs';

import { LIMIT, MARKET } from '../../../rules/orderKinds';
import { traderGateOf } from '../../../rules/tradingLimits';
import type { NewOrder, OpenPair } from '../../../state/records';
import { type Draft, isSell } from './draft';

/** What is sent for a draft; undefined while one of its figures is missing. */
export function prepareOrder({ type, amount, price, sum, depo, isHidden }: Draft, pair: string): NewOrder | undefined {
  if (type === MARKET) return isPositive(depo) ? { type, depo, pair } : undefined;
  return [amount, price, sum].every(isPositive)
    ? { type, sum: amount, price, hide: isHidden ? 1 : 0, pair }
    : undefined;
}

const sellerGates: Partial<Record<string, PaySubGate>> = { ZIZUSDT: 'seller_ziz_usdt', ZIZBTC: 'seller_ziz_btc' };

/** What must have been paid before such an order is placed. */
export function gateOf(draft: Draft, { pair, main }: OpenPair): PaySubGate | undefined {
  if (isSell(draft) && main === 'ZOR') return 'noExchange';
  if (draft.type === LIMIT) return traderGateOf(pair);
  return isSell(draft) ? sellerGates[pair] : undefined;
}
