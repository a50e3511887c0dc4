import type { RootState } from '@/store/types';

import { SALE_OFFER } from '../../rules/offerSides';
import type { Dictionaries, OfferType } from '../offerRecords';
import { subjectOf } from './subjectOf';

/** The list of the offers of one type. A new record at each call: compare it with `shallowEqual`. */
export const selectOfferList = ({ tradingOffers: held }: RootState, type: OfferType) =>
  type === SALE_OFFER
    ? {
        offers: held.listBuy,
        page: held.pageBuy,
        lastPage: held.lastPageBuy,
        isLoading: held.isLoadingBuy,
        hasFailed: held.hasFailedBuy,
      }
    : {
        offers: held.listSale,
        page: held.pageSale,
        lastPage: held.lastPageSale,
        isLoading: held.isLoadingSale,
        hasFailed: held.hasFailedSale,
      };

/** The loaded offer, if it is this one. */
export const selectTradingOffer = ({ tradingOffers: { offer } }: RootState, id: number) =>
  offer?.id === id ? offer : undefined;

export const selectTradingOfferFailure = ({ tradingOffers: { offerFailure } }: RootState, id: number) =>
  offerFailure?.offerId === id ? offerFailure : undefined;

const loadedFor = <Field extends keyof Dictionaries>(
  { tradingOffers }: RootState,
  field: Field,
  ...subject: string[]
) => (tradingOffers.subjects[field] === subjectOf(...subject) ? (tradingOffers as Dictionaries)[field] : undefined);

export const selectOfferCoins = (state: RootState) => state.tradingOffers.cryptoCurrencies;
export const selectOfferCountries = (state: RootState) => state.tradingOffers.countries;
export const selectFavoriteTraders = (state: RootState) => state.tradingOffers.favorites;
export const selectOfferCurrencies = (state: RootState, coin: string) => loadedFor(state, 'currencies', coin);
export const selectCourses = (state: RootState, coin: string, fiat: string) => loadedFor(state, 'courses', coin, fiat);
export const selectCountryPaymentMethods = (state: RootState, countryName: string) =>
  loadedFor(state, 'paymentMethods', countryName);
export const selectLocations = (state: RootState, countryName: string, search: string) =>
  loadedFor(state, 'locations', countryName, search);

/** Why the service allows no new ZOR offer of this fiat and type now, in its own words and markup. */
export const selectCreationRefusal = ({ tradingOffers: held }: RootState, fiat: string, type: OfferType) =>
  !held.canCreateOffer && held.subjects.canCreateOffer === subjectOf(fiat, type)
    ? held.textCannotCreateOffer
    : undefined;

export const selectIsLoadingLocations = (state: RootState) => state.tradingOffers.isLoadingLocations;
export const selectIsSavingTemplate = (state: RootState) => state.tradingOffers.isLoadingCreateTemplate;

/** One of the offer editor's requests runs, other than the saving of a template. */
export const selectIsEditorBusy = ({ tradingOffers: held }: RootState) =>
  held.isLoadingCryptoCurrencies ||
  held.isLoadingCurrencies ||
  held.isLoadingCourse ||
  held.isLoadingLimit ||
  held.isLoadingCountries ||
  held.isLoadingGetTemplate ||
  held.isLoadingPaymentMethod ||
  held.isLoadingLocations ||
  held.isLoadingCreateOffer ||
  held.isLoadingChangeOffer;
