import type { Numeric } from '@/core/decimal';

/** The price of one coin by fiat code. */
export type PriceMap = Record<string, Numeric>;

export type P2PCoin = { name: string; price: PriceMap | null };

/** A coin as the service lists it. */
export type P2PCoinEntry = { ccy: string; price: PriceMap | null };

export type P2PStatistic = {
  last_update: string;
  /** Deals of the last day. */
  count_orders: number;
  count_orders_week: number;
  /** Coins traded in the last day. */
  vol: Numeric;
  vol_week: Numeric;
  /** Coins offered for sale. */
  supply: Numeric;
  /** Coins wanted for purchase. */
  demand: Numeric;
};

export type MarketPrice = { market: string; price?: PriceMap | null };
