import type { Numeric } from '@/core/decimal';
import type { Meant } from '@/core/helpers/meant';

import type { PaymentFilterOption } from '../../components/MultiPickerFieldForP2P/paymentSelection';
import type { P2PPaymentType, Trader } from '../offerRecords';

/** The side of the user who opened the deal: `OPENER_BUYS` or `OPENER_SELLS`. */
export type DealType = Meant<1 | 2, 'deal'>;

/**
 * 1 open, 2 awaiting payment, 3 awaiting release, 4 done, 5 cancelled by the buyer, 6 by the seller,
 * 7 at arbitration (so are the codes of three digits), 8 executed by the arbitrator, 9 cancelled by the arbitrator.
 */
export type DealStatus = 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9 | 711 | 712 | 721 | 722;

export type DealParticipant = Trader;

/** `time` is in Unix seconds. */
type DealEvent = { time: number; create_time: string };

type DealTerms = {
  type: DealType;
  status: DealStatus;
  offer_user_id: number;
  crypto_cur: string;
  currency: string;
  price: Numeric;
  /** What the buyer pays, in fiat. */
  sum: Numeric;
  /** What the seller releases, in coins. */
  ccy_sum: Numeric;
  payment_method: { type: P2PPaymentType };
  messages?: { all?: number; unreaded: number };
};

export type DealOrder = DealTerms & {
  /** Who opened the deal. */
  user_id: number;
  status_name: string;
  rules: string;
  /** Seconds that the seller has to agree; 0 is no limit. */
  reaction_time: Numeric;
  /** Seconds that the buyer has to pay. */
  transaction_time: Numeric;
  /** The service's clock when it answered, in Unix seconds. */
  time: number;
  bank_account_description: string;
  bank_account_number: string;
  /** The seller may release the coins now. */
  can_execute: boolean;
  private_chat_channel: string;
  /** Markers that stay empty until that party has left a review. */
  buyer_review?: unknown;
  seller_review?: unknown;
};

export type DealRecord = {
  order: DealOrder;
  /** By user id. */
  users: Record<string, DealParticipant>;
  /** Newest first. */
  history: DealEvent[];
};

/** Own deals carry `create_time`, deals with unread messages `history`. */
export type DealListItem = DealTerms & {
  id: number;
  users: Record<string, Pick<DealParticipant, 'name' | 'online'>>;
  create_time?: string;
  history?: DealEvent[];
  private_chat_channel?: string;
};

/** `rate` is 1 positive, 2 neutral, 3 negative. */
export type DealReview = { id: number; user_id: number; rate: 1 | 2 | 3; review: string };

export type ReleaseMethod = 'email' | 'ga' | 'paperCode';

export type DealRelease = { dealId: number; method?: ReleaseMethod; pinCode: string };

/** A party's step. The seller agrees with a saved requisite or with typed ones; an appeal names its reason. */
export type DealChange = { orderId: number } & (
  | { status: 2; bankAccountId?: number | null; bankAccountDescription?: string; bankAccountNumber?: string }
  | { status: 3 | 5 | 6 }
  | { status: 4; method?: ReleaseMethod; code: string }
  | { status: 7; comment: string }
);

export type NewDealReview = { orderId: number; rate: DealReview['rate']; review?: string };

/** What narrows the list of the user's own deals. An empty text or null narrows nothing. */
export type MyDealsFilters = {
  attention: boolean;
  number: string | null;
  /** The counterpart's name. */
  search: string;
  /** The user's own side. */
  type: DealType | '';
  status: DealStatus | '';
  /** Whole methods, and single payment types. */
  paymentMethod: PaymentFilterOption[];
  paymentType: PaymentFilterOption[];
  currency: string;
  startDate: string | null;
  endDate: string | null;
};
