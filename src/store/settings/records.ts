export type SubscriptionKind = `${'seller' | 'trader'}_ziz_${'btc' | 'usdt' | 'p2p'}`;

export type SubscriptionStatus = {
  /** True while it is paid. */
  status: boolean;
  /** The end of the paid month. */
  date?: string | null;
};

/** Only the keys count: they are the kinds on offer. */
export type SubscriptionKinds = Partial<Record<SubscriptionKind, unknown>>;
export type SubscriptionStatuses = Partial<Record<SubscriptionKind, SubscriptionStatus>>;
