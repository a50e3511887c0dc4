import type { Numeric } from '@/core/decimal';
import type { Meant } from '@/core/helpers/meant';

import type { PaymentFilterOption } from '../components/MultiPickerFieldForP2P/paymentSelection';
import type { MarketPrice } from './p2p/p2pRecords';

/** The side of the offer's author: `PURCHASE_OFFER` or `SALE_OFFER`. */
export type OfferType = Meant<1 | 2, 'offer'>;

/** One of `offerStatuses`, or 21. */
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

/** The times are in seconds. */
export type OfferConditions = { rules: string; reaction_time?: Numeric; transaction_time?: Numeric };

/** Fiat amounts are in `currency`, coin amounts in `crypto_cur`. */
export type P2POffer = OfferConditions & {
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
  /** When the offer's life ends, in UTC. */
  update_time: string;
};

/** Why an offer could not be loaded; `reason` is in the service's words, if it gave any. */
export type OfferFailure = { offerId: number; reason?: string };

/** What was read of a list up to this page: all rows if it `isWhole`, else those of this page. */
export type OfferPage = { list: P2POffer[]; page: number; lastPage?: Numeric; isWhole: boolean };

type OfferCurrency = { name: string; identify: string };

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

/** The least coin amount of an offer. */
type OfferLimits = { min?: Numeric };

/** The editor's side, whose numbers mean the opposite: `SALE_FORM` or `PURCHASE_FORM`. */
export type OfferFormType = Meant<1 | 2, 'form'>;

/** One way to pay an offer. With the `mathodId` 1 it is cash in a city; a city from a template has only its `name`. */
export type OfferPaymentEntry = { mathodId?: number | string; typeId?: number; name: string };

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
  /** Of an offer that is changed, which puts it back on the market. */
  isStopped?: boolean;
};

/** An offer as it is sent. */
export type NewOffer = OfferForm & { type: OfferType };
export type ChangedOffer = NewOffer & { offerId: number };
export type OfferTemplateForm = Omit<NewOffer, 'cryptoCurrency' | 'course' | 'count'>;

/** What the user has saved for new offers of one type. Any member may be missing. */
export type OfferTemplate = Partial<{
  currency: string;
  country: Numeric;
  /** The n-th method goes with the n-th type. */
  payment_method: Numeric[];
  payment_type: Numeric[];
  /** The cities for cash, by name. */
  payment_location: string[];
  min_order_sum: Numeric;
  max_order_sum: Numeric;
  max_day_sum: Numeric;
  rules: string;
  reaction_time: Numeric;
  transaction_time: Numeric;
  limit: boolean;
  send_favorite: boolean;
  is_hidden: boolean;
}>;

/** Where the buyer is to pay: to a saved requisite, or to details typed by hand. */
export type BankDetails = { bankAccountId?: number; bankAccountDescription?: string; bankAccountNumber?: string };

/** Only who sells into a purchase offer gives bank details. */
export type DealOpeningForm = BankDetails & {
  offerId: number;
  offerType: OfferType;
  /** The fiat amount. */
  count: string;
  /** A `payt_id` of the offer. */
  paymentType: number;
};

/** Whole methods, and single payment types. */
export type PaymentFilters = { paymentMethod: PaymentFilterOption[]; paymentType: PaymentFilterOption[] };

/** What narrows a list of the market. An empty text narrows nothing. */
export type TradingOffersFilters = PaymentFilters & {
  country: number | '';
  currency: string;
  isOnline: boolean;
  isFavorite: boolean;
  /** The name of a counterparty. */
  search: string;
  /** An amount, as typed. */
  count: string;
  /** 0 by rate, 2 by reputation. */
  sortType: 0 | 2;
  /** Hides the suspicious offers. */
  isSuspicious: boolean;
};

/** What narrows the list of the user's own offers. An empty text or null narrows nothing; the status 0 does. */
export type MyOffersFilters = PaymentFilters & {
  number: string | null;
  type: OfferType | '';
  status: OfferStatus | '';
  startDate: string | null;
  endDate: string | null;
};

/** What the offer screens choose from. */
export type Dictionaries = {
  cryptoCurrencies: string[];
  currencies: OfferCurrency[];
  countries: OfferCountry[];
  paymentMethods: P2PPaymentMethod[];
  locations: OfferLocation[];
  favorites: { name: string }[];
  marketPrices: MarketPrice[];
  courses: Partial<OfferCourses>;
  limits: OfferLimits;
};
