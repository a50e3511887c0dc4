import type { Failure } from '@/core/answer';
import type { Numeric } from '@/core/decimal';

import type {
  OfferCountry,
  OfferCourses,
  OfferCurrency,
  OfferLocation,
  P2POffer,
  P2PPaymentMethod,
} from '../offerRecords';
import type { MarketPrice } from '../p2p/p2pRecords';
import type { TradingOffersAction } from './tradingOffersActionTypes';

export type TradingOffersState = {
  /** The offers that the user can buy from, that is sale offers. */
  listBuy: P2POffer[];
  listSale: P2POffer[];
  lastPageBuy: number | null;
  lastPageSale: number | null;
  offer: P2POffer | null;
  errors: Failure | null;
  cryptoCurrencies: string[];
  currencies: OfferCurrency[];
  countries: OfferCountry[];
  paymentMethods: P2PPaymentMethod[];
  locations: OfferLocation[];
  favorites: { name: string }[];
  marketPrices: MarketPrice[];
  courses: Partial<OfferCourses>;
  /** The least coin amount of an offer. */
  limits: { min?: Numeric };
  /** The service allows a new ZOR offer now; `textCannotCreateOffer` says why not. */
  canCreateOffer: boolean;
  textCannotCreateOffer: string;
  isLoading: boolean;
  isLoadingBuy: boolean;
  isLoadingSale: boolean;
  isLoadingCreateOffer: boolean;
  isLoadingCryptoCurrencies: boolean;
  isLoadingCurrencies: boolean;
  isLoadingCountries: boolean;
  isLoadingPaymentMethod: boolean;
  isLoadingCourse: boolean;
  isLoadingLimit: boolean;
  isLoadingLocations: boolean;
  isLoadingChangeOffer: boolean;
  isLoadingGetTemplate: boolean;
  isLoadingCreateTemplate: boolean;
  isLoadingP2P: boolean;
};

export const initialTradingOffersState: TradingOffersState = {
  listBuy: [],
  listSale: [],
  lastPageBuy: null,
  lastPageSale: null,
  offer: null,
  errors: null,
  cryptoCurrencies: [],
  currencies: [],
  countries: [],
  paymentMethods: [],
  locations: [],
  favorites: [],
  marketPrices: [],
  courses: {},
  limits: {},
  canCreateOffer: true,
  textCannotCreateOffer: '',
  isLoading: false,
  isLoadingBuy: false,
  isLoadingSale: false,
  isLoadingCreateOffer: false,
  isLoadingCryptoCurrencies: false,
  isLoadingCurrencies: false,
  isLoadingCountries: false,
  isLoadingPaymentMethod: false,
  isLoadingCourse: false,
  isLoadingLimit: false,
  isLoadingLocations: false,
  isLoadingChangeOffer: false,
  isLoadingGetTemplate: false,
  isLoadingCreateTemplate: false,
  isLoadingP2P: false,
};

export function TradingOffers(state = initialTradingOffersState, _action: TradingOffersAction): TradingOffersState {
  return state;
}
