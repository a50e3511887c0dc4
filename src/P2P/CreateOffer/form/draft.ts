// The offer as its editor holds it. Amounts are decimal texts, as typed or as computed.
import type { Numeric } from '@/core/decimal';

import type { OfferCourses, OfferFormType, OfferPaymentEntry } from '../../state/offerRecords';

export const LONGEST_TERMS = 1000;
export const MOST_PAYMENT_WAYS = 5;

export type AmountField = 'course' | 'count' | 'countInCurrency' | 'minLimit' | 'maxLimit' | 'dayLimit';
/** The fields that take whole hundreds for ZIZ in roubles. */
export type RoundedField = 'countInCurrency' | 'dayLimit';
export type Minutes = number | '';

type OriginalTerm =
  | 'currency'
  | 'course'
  | 'count'
  | 'countInCurrency'
  | 'minLimit'
  | 'maxLimit'
  | 'dayLimit'
  | 'termsTransaction'
  | 'reactionTime'
  | 'dealTime'
  | 'isUnlimited'
  | 'isHidden';

export type Draft = {
  type: OfferFormType;
  cryptoCurrency: string;
  currency: string;
  /** A `cou_name` of the country list. */
  country: string;
  /** Picked, but not yet completed by a type or a city. */
  paymentMethod: number | '';
  /** For a city. */
  search: string;
  paymentMethods: OfferPaymentEntry[];
  course: string;
  count: string;
  countInCurrency: string;
  minLimit: string;
  maxLimit: string;
  dayLimit: string;
  termsTransaction: string;
  reactionTime: Minutes;
  dealTime: Minutes;
  isUnlimited: boolean;
  isNotifyFavorites: boolean;
  isHidden: boolean;

  /** The offer that is being changed, as the editor opened with it. */
  original?: Pick<Draft, OriginalTerm> & {
    /** Names the ways to pay, in whatever language they come. */
    ways: string;
    countryId: Numeric;
    isStopped?: boolean;
  };
  /** The least coin amount of an offer, once it is known for this coin. */
  minAmount: string | undefined;
  /** For this coin and fiat. Absent until the service has been asked; empty if it did not tell. */
  courses: Partial<OfferCourses> | undefined;
  /** The lists of this coin have come, and with them the template. */
  isFilled: boolean;
  /** The rate is the user's or the offer's own, so the market's does not replace it. */
  isRateChosen: boolean;
  /** The least sum of a deal is the user's, the template's or the offer's own, so it does not follow the market. */
  isMinLimitChosen: boolean;
  /** The field that has been typed in since its editing last ended. */
  typedIn?: AmountField;
  /** Typed roubles that still wait for their rounding. */
  unrounded: RoundedField[];
};

/** An empty text, the number 0 and nothing at all are not set; the text "0" is. */
export const isSet = (value: Numeric): boolean => !!value;

export const emptyDraft = (type: OfferFormType, cryptoCurrency: string, currency = ''): Draft => ({
  type,
  cryptoCurrency,
  currency,
  country: '',
  paymentMethod: '',
  search: '',
  paymentMethods: [],
  course: '0',
  count: '',
  countInCurrency: '',
  minLimit: '',
  maxLimit: '',
  dayLimit: '',
  termsTransaction: '',
  reactionTime: '',
  dealTime: '',
  isUnlimited: false,
  isNotifyFavorites: false,
  isHidden: false,
  minAmount: undefined,
  courses: undefined,
  isFilled: false,
  isRateChosen: false,
  isMinLimitChosen: false,
  unrounded: [],
});
