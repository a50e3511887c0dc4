import { removeDuplicate } from '@/core/appHelpers';

import type { Dictionaries, OfferFailure, OfferPage, P2POffer } from '../offerRecords';
import { type TradingOffersAction, tradingOffersActionTypes as types } from './tradingOffersActionTypes';

type TradingOffersState = Dictionaries & {
  /** The offers that the user can buy from, that is sale offers. */
  listBuy: P2POffer[];
  listSale: P2POffer[];
  lastPageBuy: number | null;
  lastPageSale: number | null;
  /** The last page received; 0 before the first. */
  pageBuy: number;
  pageSale: number;
  hasFailedBuy: boolean;
  hasFailedSale: boolean;
  offer: P2POffer | null;
  offerFailure: OfferFailure | null;
  /** What a record was loaded for. For anything else it counts as absent. */
  subjects: { [Field in keyof Dictionaries | 'canCreateOffer']?: string };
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

const initialTradingOffersState: TradingOffersState = {
  listBuy: [],
  listSale: [],
  lastPageBuy: null,
  lastPageSale: null,
  pageBuy: 0,
  pageSale: 0,
  hasFailedBuy: false,
  hasFailedSale: false,
  offer: null,
  offerFailure: null,
  cryptoCurrencies: [],
  currencies: [],
  countries: [],
  paymentMethods: [],
  locations: [],
  favorites: [],
  marketPrices: [],
  courses: {},
  limits: {},
  subjects: {},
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

const joined = (held: P2POffer[], { list, isWhole }: OfferPage) => removeDuplicate(isWhole ? [] : held, list, 'id');

export function TradingOffers(state = initialTradingOffersState, action: TradingOffersAction): TradingOffersState {
  const changed = (fields: Partial<TradingOffersState>) => ({ ...state, ...fields });
  const filled = <Field extends keyof Dictionaries>(
    field: Field,
    answer: Pick<Dictionaries, Field> & { subject?: string },
    flag: keyof TradingOffersState & `isLoading${string}`,
  ) => ({ ...state, [flag]: false, [field]: answer[field], subjects: { ...state.subjects, [field]: answer.subject } });

  switch (action.type) {
    case types.GET_TRADING_OFFERS_BUY_REQUEST:
      return changed({
        isLoadingBuy: true,
        hasFailedBuy: false,
        ...(action.page === 1 && !action.isAgain && { listBuy: [], pageBuy: 0, lastPageBuy: null }),
      });
    case types.GET_TRADING_OFFERS_BUY_SUCCESS:
      return changed({
        isLoadingBuy: false,
        hasFailedBuy: false,
        listBuy: joined(state.listBuy, action),
        pageBuy: action.page,
        lastPageBuy: Number(action.lastPage) || 0,
      });
    case types.GET_TRADING_OFFERS_BUY_FAIL:
      return changed({ isLoadingBuy: false, hasFailedBuy: true });

    case types.GET_TRADING_OFFERS_SALE_REQUEST:
      return changed({
        isLoadingSale: true,
        hasFailedSale: false,
        ...(action.page === 1 && !action.isAgain && { listSale: [], pageSale: 0, lastPageSale: null }),
      });
    case types.GET_TRADING_OFFERS_SALE_SUCCESS:
      return changed({
        isLoadingSale: false,
        hasFailedSale: false,
        listSale: joined(state.listSale, action),
        pageSale: action.page,
        lastPageSale: Number(action.lastPage) || 0,
      });
    case types.GET_TRADING_OFFERS_SALE_FAIL:
      return changed({ isLoadingSale: false, hasFailedSale: true });

    case types.GET_OFFER_DETAIL_REQUEST:
      return changed(action.loading ? { isLoading: false } : { isLoading: true, offer: null, offerFailure: null });
    case types.GET_OFFER_DETAIL_SUCCESS:
      return changed({ isLoading: false, offer: action.offer });
    case types.GET_OFFER_DETAIL_FAIL:
      return changed({ isLoading: false, offer: null, offerFailure: action.failure });

    case types.GET_CRYPTO_CURRENCIES_REQUEST:
      return changed({ isLoadingCryptoCurrencies: true });
    case types.GET_CRYPTO_CURRENCIES_SUCCESS:
      return filled('cryptoCurrencies', action, 'isLoadingCryptoCurrencies');
    case types.GET_CRYPTO_CURRENCIES_FAIL:
      return changed({ isLoadingCryptoCurrencies: false });
    case types.GET_CURRENCIES_REQUEST:
      return changed({ isLoadingCurrencies: true });
    case types.GET_CURRENCIES_SUCCESS:
      return filled('currencies', action, 'isLoadingCurrencies');
    case types.GET_CURRENCIES_FAIL:
      return changed({ isLoadingCurrencies: false });
    case types.GET_COUNTRIES_REQUEST:
      return changed({ isLoadingCountries: true });
    case types.GET_COUNTRIES_SUCCESS:
      return filled('countries', action, 'isLoadingCountries');
    case types.GET_COUNTRIES_FAIL:
      return changed({ isLoadingCountries: false });
    case types.GET_PAYMENT_METHODS_REQUEST:
      return changed({ isLoadingPaymentMethod: true });
    case types.GET_PAYMENT_METHODS_SUCCESS:
      return filled('paymentMethods', action, 'isLoadingPaymentMethod');
    case types.GET_PAYMENT_METHODS_FAIL:
      return changed({ isLoadingPaymentMethod: false });
    case types.GET_COURSE_REQUEST:
      return changed({ isLoadingCourse: true });
    case types.GET_COURSE_SUCCESS:
      return filled('courses', action, 'isLoadingCourse');
    case types.GET_COURSE_FAIL:
      return changed({ isLoadingCourse: false });
    case types.GET_LIMITS_REQUEST:
      return changed({ isLoadingLimit: true });
    case types.GET_LIMITS_SUCCESS:
      return filled('limits', action, 'isLoadingLimit');
    case types.GET_LIMITS_FAIL:
      return changed({ isLoadingLimit: false });
    case types.GET_LOCATIONS_REQUEST:
      return changed({ isLoadingLocations: true });
    case types.GET_LOCATIONS_SUCCESS:
      return filled('locations', action, 'isLoadingLocations');
    case types.GET_LOCATIONS_FAIL:
      return changed({ isLoadingLocations: false });
    case types.GET_FAVORITES_REQUEST:
      return changed({ isLoading: true });
    case types.GET_FAVORITES_SUCCESS:
      return filled('favorites', action, 'isLoading');
    case types.GET_FAVORITES_FAIL:
      return changed({ isLoading: false });
    case types.GET_P2P_MARKETS:
      return changed({ isLoadingP2P: true });
    case types.GET_P2P_MARKETS_SUCCESS:
      return filled('marketPrices', action, 'isLoadingP2P');
    case types.GET_P2P_MARKETS_FAIL:
      return changed({ isLoadingP2P: false });

    case types.CREATE_ORDER_REQUEST:
    case types.CREATE_OFFER_REQUEST:
      return changed({ isLoadingCreateOffer: true });
    case types.CREATE_ORDER_SUCCESS:
    case types.CREATE_ORDER_FAIL:
    case types.CREATE_OFFER_SUCCESS:
    case types.CREATE_OFFER_FAIL:
      return changed({ isLoadingCreateOffer: false });
    case types.CHANGE_OFFER_REQUEST:
      return changed({ isLoadingChangeOffer: true });
    case types.CHANGE_OFFER_SUCCESS:
    case types.CHANGE_OFFER_FAIL:
      return changed({ isLoadingChangeOffer: false });
    case types.GET_TEMPLATE:
      return changed({ isLoadingGetTemplate: true });
    case types.GET_TEMPLATE_SUCCESS:
    case types.GET_TEMPLATE_FAIL:
      return changed({ isLoadingGetTemplate: false });
    case types.CREATE_TEMPLATE:
      return changed({ isLoadingCreateTemplate: true });
    case types.CREATE_TEMPLATE_SUCCESS:
    case types.CREATE_TEMPLATE_FAIL:
      return changed({ isLoadingCreateTemplate: false });

    case types.CAN_CREATE_OFFER_SUCCESS:
      return changed({ canCreateOffer: true });
    case types.CAN_CREATE_OFFER_FAIL:
      return changed({
        canCreateOffer: false,
        textCannotCreateOffer: action.textCannotCreateOffer,
        subjects: { ...state.subjects, canCreateOffer: action.subject },
      });

    case types.CLEAN_P2P:
      return initialTradingOffersState;
    default:
      return state;
  }
}
