import { isRecord } from '@/core/api/answer';
import { type Numeric, toPlain } from '@/core/decimal';
import { toFlag } from '@/core/helpers/toFlag';
import { toId } from '@/core/helpers/toId';
import { toList } from '@/core/helpers/toList';
import { toText } from '@/core/helpers/toText';

import { BUY_ORDER, SELL_ORDER } from '../../rules/tradeSides';
import type { ExchangeOrder } from '../records';

const amount = (value: unknown) => toPlain(value as Numeric);

function readOrder(sent: unknown): ExchangeOrder[] {
  if (!isRecord(sent)) return [];
  const id = toId(sent.id);
  if (id === undefined) return [];
  return [
    {
      id,
      type: Number(sent.type) === BUY_ORDER ? BUY_ORDER : SELL_ORDER,
      pair: toText(sent.pair),
      pairName: toText(sent.pairName),
      sum: amount(sent.sum),
      balance: amount(sent.balance),
      price: amount(sent.price),
      price_sum: amount(sent.price_sum),
      commission: amount(sent.commission),
      hide: toFlag(sent.hide),
      time: toText(sent.time),
      ord_create_time: toText(sent.ord_create_time),
      status: toId(sent.status),
    },
  ];
}

/** The orders of an answer or a message, whose numbers may come as texts. Undefined for what is no list. */
export const readOrders = (sent: unknown): ExchangeOrder[] | undefined => toList(sent)?.flatMap(readOrder);
