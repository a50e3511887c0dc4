import type { Numeric } from '@/core/decimal';

export type UserRating = { percent: Numeric; good: number; normal: number; bad: number };

/** A user among the featured ones, on the blacklist or in the results of a search. */
export type UserListEntry = {
  id: number;
  name: string;
  /** Unknown for a user who has just been added from a profile. */
  online?: boolean;
  rating?: UserRating;
  userCountOperations?: number;
  /** In search results: purchases and sales, joined by "/". */
  buySaleCountOrders?: string;
  /** In search results: the user has just been added to the list. */
  isAdded?: boolean;
};
