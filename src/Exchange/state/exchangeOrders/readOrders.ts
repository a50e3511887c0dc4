import { isRecord } from '@/core/api/answer';
import { type Numeric, toPlain } from '@/core/decimal';
import { toId } from '@/core/helpers/toId';

import { BUY_ORDER, SELL_ORDER } from '../../rules/tradeSides';
import type { ExchangeOrder } from '../records';

const text = (value: unknown) => (typeof value === 'string' ? value : '');
const amount = (value: unknown) => toPlain(value as Numeric);

function readOrder(sent: unknown): ExchangeOrder[] {
  if (!isRecord(sent)) return [];
  const id = toId(sent.id);
  if (id === undefined) return [];
  return [
    {
      id,
      type: Number(sent.type) === BUY_ORDER ? BUY_ORDER : SELL_ORDER,
      pair: text(sent.pair),
      pairName: text(sent.pairName),
      sum: amount(sent.sum),
      balance: amount(sent.balance),
      price: amount(sent.price),
      price_sum: amount(sent.price_sum),
      commission: amount(sent.commission),
      hide: Number(sent.hide) === 1,
      time: text(sent.time),
      ord_create_time: text(sent.ord_create_time),
      status: toId(sent.status),
    },
  ];
}

/** The orders of an answer or a message, whose numbers may come as texts. Undefined for what is no list. */
export const readOrders = (sent: unknown): ExchangeOrder[] | undefined =>
  Array.isArray(sent) ? sent.flatMap(readOrder) : undefined;
