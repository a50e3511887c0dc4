import type { Numeric } from '@/core/decimal';

/** What the user holds of one coin, as decimal texts. */
export type Balances = {
  /** Free to spend or send. */
  available: string;
  /** Held for orders, offers and deals. */
  deposited: string;
  /** On its way in. */
  pending: string;
  /** On its way out. */
  waiting: string;
  total: string;
};

/** The service sends amounts as numbers or as texts. */
export type SentBalances = { [Amount in keyof Balances]?: Numeric };

/** What only the coin's own request tells. */
export type WalletDetails = {
  paramining?: Numeric;
  min_input?: Numeric;
  min_output?: Numeric;
  min_confirmation?: Numeric;
  /** The user's trade address in this coin. */
  currentWalletAdress?: string;
};

export type WalletEntry = { name: string } & Balances & WalletDetails;

export type WalletList = { list: Record<string, SentBalances>; totalUSD: Numeric; user_head_currency: string };

export type BalanceMessage = { data?: ({ currency: string } & SentBalances) | null };
