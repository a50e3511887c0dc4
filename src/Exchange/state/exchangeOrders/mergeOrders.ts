import type { ExchangeOrder } from '../records';

// The times read "YYYY-MM-DD HH:mm:ss", so their order as texts is their order in time.
const newestFirst = ({ ord_create_time: a }: ExchangeOrder, { ord_create_time: b }: ExchangeOrder) =>
  Number(a < b) - Number(a > b);

/** Puts the pushed orders in place of those of their pair, "ZOR/BTC". No order stands twice. */
export function mergeOrders(held: ExchangeOrder[], pushed: ExchangeOrder[], pair: string): ExchangeOrder[] {
  const pushedIds = new Set(pushed.map(({ id }) => id));
  const kept = held.filter(({ id, pairName }) => pairName !== pair && !pushedIds.has(id));
  return kept.length === held.length && pushed.length === 0 ? held : [...kept, ...pushed].sort(newestFirst);
}
