type Amount = string | number;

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

/** The service's reply on how many ZOR the user may still sell; empty until it has been loaded. */
export type ZorAllowance = { success?: boolean; data?: { limit?: Amount } };

/** What a payment for a subscription came to. Refusals: 421, not eligible; 423, not enough BTC. */
export type PaymentReply = {
  success: boolean;
  code?: number;
  /** No answer came: it may have been paid. */
  isUnknown?: boolean;
};

/** Without a `dateEnd` it has no end. */
export type Moratorium = { dateEnd?: string | null; dateNow?: string; moratoriumReasons?: Amount[] };

export type MoratoriumMessage = {
  data?: { moratorium?: boolean; date_moratorium?: string | null; moratoriumReasons?: Amount[] } | null;
};

export type TechnicalWorkBanner = { date?: string; time?: string };
export type TechnicalWorkBannerMessage = { data?: TechnicalWorkBanner | null };

type TransferFee = {
  ccy: string;
  minconf: number;
  min_input: Amount;
  min_output: Amount;
  output_commission_exchange: Amount;
  output_commission_node: Amount;
};
type P2PFee = { ccy: string; minsum: Amount };
type ExchangeFee = { pair: string; commission: Amount; minsum: Amount };
export type CommissionParams = { input_output?: TransferFee[]; p2p?: P2PFee[]; exchange?: ExchangeFee[] };

export type LoginHistoryEntry = {
  id: number;
  date: string;
  browser: string;
  user_country?: string;
  device_id: string | null;
  ip: string;
};

export type ActivationKey = {
  /** What the user types into the authenticator. */
  secret: string;
  /** The address of the same as a QR picture. */
  qr: string;
  /** Which of the paper codes is asked for. */
  number?: number | string | null;
};

export type TwoFactorMethods = { ga: boolean; email: boolean; paper_code: boolean; login_guard: boolean };

/** What a payment buys: a subscription, or the limit for selling ZOR. */
export type PaymentSubject = SubscriptionKind | 'zor';

/** A payment that got no answer and has not shown since. `before` is what the user had, if that could be read. */
export type PaymentDoubt = { before?: string; sum?: string };
