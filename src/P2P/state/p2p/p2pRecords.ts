import type { Numeric } from '@/core/decimal';
import type { PriceMap } from '@/store/priceList';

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
