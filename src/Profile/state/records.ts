import type { Numeric } from '@/core/decimal';
import type { UserRating } from '@/store/userLists/records';

/** `cou_name` is the country's code, `country_name` its shown name. */
export type CountryEntry = { cou_name: string; country_name: string };

export type TimeZoneEntry = { code: number | string; time: string };

export type LanguageEntry = { code: string; name: string };

/** Seconds, minutes, hours, days and years, by position. */
export type TimeSpan = number[];

export type ProfileInfo = {
  id: number;
  name: string;
  online: boolean;
  /** Since the user was last seen. */
  updated?: TimeSpan;
  /** The age of the account. */
  created?: TimeSpan;
  /** Only in the own profile. */
  email?: string;
  country?: CountryEntry;
  timezone?: TimeZoneEntry;
  language?: LanguageEntry[];
  /** Further languages, typed freely. */
  sub_language?: string[] | null;
  /** Deals cancelled at the checkout stage. */
  canceled_orders_count: number;
};

export type PersonalData = { user: { info: ProfileInfo } };

/** What the editor saves. */
export type ChangedUserData = Pick<ProfileInfo, 'id' | 'name' | 'country' | 'timezone' | 'language' | 'sub_language'>;

/** The times are averages, in seconds. */
export type TradeStatistic = {
  rating: UserRating;
  amount_operations: number;
  /** In USD. */
  sum: Numeric;
  amount_partners: number;
  execution_time: number;
  reaction_time: number;
  transaction_time: number;
  confirmation_time: number;
};

/** 1 good, 2 medium, 3 bad. */
export type ReviewRate = 1 | 2 | 3;

export type ProfileReview = {
  /** The author's side in the deal. */
  type: 'seller' | 'buyer';
  sum: Numeric;
  ccy: string;
  rate: ReviewRate;
  rate_text: string;
  user_id: number;
  user_name: string;
  user_amount_operations: number;
  user_rating?: UserRating;
  review: string;
  create_time: string;
  exec_time: TimeSpan;
};

export type ReviewsPage = { estimates: ProfileReview[]; maxPage: Numeric; count: Numeric };

/** Empty for all reviews. */
export type ReviewFilter = ReviewRate | '';

export type FeaturedUser = { favorite_user_id: number };

export type BlacklistedUser = { blacklist_user_id: number };
