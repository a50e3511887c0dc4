import type { PaymentFilterOption } from '@/components/inputs/MultiPickerFieldForP2P/paymentSelection';
import type { Numeric } from '@/core/decimal';

/** The side of the offer's author: 1 buys the coin, 2 sells it. */
export type OfferType = 1 | 2;

/** 0 cancelled, 1 active, 2 stopped by the author, 3 stopped by the service, 4 executed; 21 has only its `status_name`. */
export type OfferStatus = 0 | 1 | 2 | 3 | 4 | 21;

export type P2PPaymentType = { payt_id: number; payt_type_name: string; payt_method: number | string };

export type P2PPaymentMethod = { id: number | string; name: string; types: P2PPaymentType[] };

/** What an offer or a deal tells of a trader. */
export type Trader = {
  name: string;
  online: boolean;
  amount_operations: number;
  rating?: { percent: Numeric };
  /** Deals cancelled at the checkout stage. */
  canceled_orders_count: number;
};

/** Fiat amounts are in `currency`, coin amounts in `crypto_cur`. */
export type P2POffer = {
  id: number;
  type: OfferType;
  status: OfferStatus;
  status_name: string;
  crypto_cur: string;
  currency: string;
  /** A `cou_id` of the country list. */
  country: number;
  price: Numeric;
  user_id: number;
  user: Trader;
  canceled_orders_count: number;
  /** The rate lies too far from the market's. */
  is_suspicious: boolean;
  /** Left out of the lists and reached only by its link. */
  is_hidden: boolean;
  send_favorite: boolean;
  /** The offer has a total coin amount. */
  limit: boolean;
  /** The fiat range of one deal now; without an upper end the second member is empty. */
  limit_order_sum: [least: Numeric, most: Numeric];
  limit_ccy: [least: Numeric, most: Numeric];
  /** The largest deal possible now on a limited offer, in fiat. */
  max_order_sum_real: Numeric;
  max_crypto_sum_real: Numeric;
  /** The fiat limits of one deal as the author set them. */
  min_order_sum: Numeric;
  max_order_sum: Numeric;
  max_day_sum: Numeric;
  max_day_sum_real: Numeric;
  /** The whole of a limited offer in fiat. */
  all_order_sum: Numeric;
  /** The whole of a limited offer in coins. */
  max_limit_sum: Numeric;
  limit_data: { total: Numeric; available: Numeric; complete: Numeric };
  /** By the id of the method. */
  payment_types: Record<string, P2PPaymentMethod>;
  rules: string;
  /** Seconds. */
  reaction_time?: Numeric;
  transaction_time?: Numeric;
  /** When the offer's life ends, in UTC. */
  update_time: string;
};

export type OfferCurrency = { name: string; identify: string };

/** Offers are saved with `cou_id`, other requests take `cou_name`, and `country_name` is shown. */
export type OfferCountry = { cou_id: number; cou_name: string; country_name: string };

/** A city for payment in cash. */
export type OfferLocation = { id: number; title: string; region: string };

export type OfferCourses = {
  /** The world rate. */
  clubPrice: Numeric;
  /** The highest rate among the offers to buy. */
  p2pPriceMax: Numeric;
  /** The lowest rate among the offers to sell. */
  p2pPriceMin: Numeric;
};

/** One way to pay an offer. With the `mathodId` 1, or none, it is cash in the city `typeId`. */
export type OfferPaymentEntry = { mathodId?: number | string; typeId: number; name: string };

/** An offer as its editor holds it. Limits are in fiat, times in seconds. */
export type OfferForm = {
  cryptoCurrency: string;
  currency: string;
  /** A `cou_id` of the country list; empty while none is chosen. */
  country: number | '';
  paymentMethods: OfferPaymentEntry[];
  course: Numeric;
  /** The coin amount; empty for an unlimited offer. */
  count: Numeric;
  minLimit: Numeric;
  maxLimit: Numeric;
  dayLimit: Numeric;
  termsTransaction: string;
  reactionTime: Numeric;
  dealTime: Numeric;
  isUnlimited: boolean;
  isNotifyFavorites: boolean;
  isHidden: boolean;
};

/** What narrows the list of the user's own offers. An empty text or null narrows nothing; the status 0 does. */
export type MyOffersFilters = {
  number: string | null;
  type: OfferType | '';
  status: OfferStatus | '';
  /** Whole methods, and single payment types. */
  paymentMethod: PaymentFilterOption[];
  paymentType: PaymentFilterOption[];
  startDate: string | null;
  endDate: string | null;
};
