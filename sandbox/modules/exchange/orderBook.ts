import type { Account } from '../../frame/accounts';
import { Decimal } from '../../frame/decimal';

export type Side = 'buy' | 'sale';

export const sides: Side[] = ['buy', 'sale'];
export const opposite = (side: Side): Side => (side === 'buy' ? 'sale' : 'buy');

export type Order = {
  readonly id: number;
  readonly account: Account;
  readonly side: Side;
  readonly price: Decimal;
  /** In the main coin, as is `balance`, the part of it that is still open. */
  readonly sum: Decimal;
  balance: Decimal;
  /** In percent: an order keeps the fee that it was placed with. */
  readonly commission: string;
  readonly isHidden: boolean;
  readonly createdAt: number;
};

export type Level = { price: Decimal; sum: Decimal };

/** The open orders of one pair. Each side runs from the best price on, and within a price from the oldest order on. */
export class OrderBook {
  private readonly queues: Record<Side, Order[]> = { buy: [], sale: [] };

  orders(side: Side): readonly Order[] {
    return this.queues[side];
  }

  all(): Order[] {
    return [...this.queues.buy, ...this.queues.sale];
  }

  best(side: Side): Order | undefined {
    return this.queues[side][0];
  }

  add(order: Order): void {
    const queue = this.queues[order.side];
    const place = queue.findIndex(({ price }) =>
      order.side === 'buy' ? price.lt(order.price) : price.gt(order.price),
    );
    queue.splice(place < 0 ? queue.length : place, 0, order);
  }

  remove(order: Order): void {
    this.queues[order.side] = this.queues[order.side].filter((other) => other !== order);
  }

  /** What everybody may see: the amount at each price, without the hidden orders. */
  levels(side: Side): Level[] {
    const levels: Level[] = [];
    for (const { price, balance, isHidden } of this.queues[side]) {
      if (isHidden) continue;
      const last = levels.at(-1);
      if (last?.price.eq(price)) last.sum = last.sum.plus(balance);
      else levels.push({ price, sum: balance });
    }
    return levels;
  }
}

/** What an amount takes from the one who offers it: the main coin for a sale, the minor coin for a purchase. */
export const outlay = (side: Side, { price, sum }: Level): Decimal => (side === 'buy' ? sum.times(price) : sum);

export const totalOutlay = (side: Side, levels: Level[]): Decimal =>
  Decimal.sum(0, ...levels.map((level) => outlay(side, level)));
