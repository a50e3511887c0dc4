import type { Numeric } from '@/core/decimal';

/** 0 all, 1 received, 2 sent, 3 paramining income, 7 change from the network fee. */
export type TransactionFilter = 0 | 1 | 2 | 3 | 7;

export type TransactionItem = {
  id: number | string;
  /** 1 incoming, 2 outgoing; 5 is shown like an incoming one. */
  type: number;
  amount: Numeric;
  fee?: Numeric;
  date: string;
  /** The network's hash; a ZOR row without one has "-". */
  tx?: string | null;
  confirmed?: boolean;
  statusText: string;
  /** The e-mail that confirms this withdrawal may be sent again. */
  canResend?: boolean;
  /** Only in the history of a structure address. */
  outputs?: { value: Numeric }[];
};

export type TransactionPage = {
  list: TransactionItem[];
  /** In the store always the page to ask for next. */
  page: number;
  lastPage: number;
  count?: number;
  countInput?: number;
  countOutput?: number;
  countParammaning?: number;
  countCashBack?: number;
  amountInput?: Numeric;
  amountOutput?: Numeric;
  amountParammaning?: Numeric;
};

export type TransactionInfo = {
  tx?: string | null;
  sender?: string | null;
  recipient?: string | null;
  type: number;
  /** An off-chain transfer to another account of the service. */
  in?: boolean;
  /** The network's fee, or the off-chain fee. */
  comm_output?: Numeric;
  /** The service's own fee. */
  comm_input?: Numeric;
  /** The structure fee of a ZOR transaction. */
  fee?: Numeric;
  total: Numeric;
  amount: Numeric;
  /** This and the comment may be the text "null". */
  confirmations?: Numeric;
  comment?: string | null;
  /** 4 is cancelled. Only ZOR has other than numbers here. */
  status?: number | string | boolean | null;
  statusText: string;
  confirmed?: boolean;
};

export type WithdrawalWithoutReview = { id: number | string; amount: Numeric };
