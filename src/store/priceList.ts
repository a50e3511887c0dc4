import type { Numeric } from '@/core/decimal';

/** The price of one coin by fiat code. */
export type PriceMap = Record<string, Numeric>;

export type P2PCoin = { name: string; price: PriceMap | null };

/** The price of one coin in a fiat currency; 0 where the service quotes none. */
export const priceOf = (list: P2PCoin[], ticker: string, fiat: string): Numeric =>
  list.find((coin) => coin.name === ticker)?.price?.[fiat] ?? 0;
