import { isRecord } from '@/core/api/answer';

import { readOrders } from '../state/exchangeOrders/readOrders';
import type { ExchangeOrder, OrdersFilters, OrdersList } from '../state/records';
import { sideOf } from './tradeSides';

const NAMES = {
  activeOrders: { prefix: 'user_active_order', member: 'myOrders' },
  historyOrders: { prefix: 'user_complete_order', member: 'myOrdersComplete' },
};

/** One side of one pair has a channel of its own. Every other filter sifts the channel of all the user's orders. */
const hasOwnChannel = ({ pair, tradeType }: OrdersFilters) => pair !== '' && tradeType !== '';

export const ownOrdersChannel = (list: OrdersList, userId: number | string, filters: OrdersFilters): string =>
  hasOwnChannel(filters)
    ? `${NAMES[list].prefix}_${userId}_${filters.pair}_${filters.tradeType}`
    : `userOrder_${userId}`;

const passes = (order: ExchangeOrder, { pair, tradeType }: OrdersFilters) =>
  (!pair || order.pair === pair) && (!tradeType || sideOf(order) === sideOf({ type: tradeType }));

/** The orders of a message, and the pair that they are all of; without a pair they are the whole list. Null is none. */
export function readOwnOrdersMessage(
  list: OrdersList,
  filters: OrdersFilters,
  data: unknown,
): { orders: ExchangeOrder[]; pair?: string } | undefined {
  if (hasOwnChannel(filters)) {
    const orders = readOrders(data ?? undefined);
    return orders && { orders };
  }
  if (!isRecord(data)) return undefined;
  const orders = readOrders(data[NAMES[list].member] ?? undefined)?.filter((order) => passes(order, filters));
  return orders && { orders, pair: typeof data.pair === 'string' ? data.pair : undefined };
}
