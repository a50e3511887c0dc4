import { shallowEqual } from 'react-redux';

import type { RootState } from '@/store/types';

import type { MyOffersFilters } from '../offerRecords';

/** A new record at each call: compare it with `shallowEqual`. */
export const selectMyOfferList = ({ myOffers: held }: RootState) => ({
  offers: held.list,
  page: held.page,
  lastPage: held.lastPage,
  isLoading: held.isLoadingList,
  hasFailed: held.hasListFailed,
});

/** Offers may have been created or changed since, or a screen that did not know this filter has loaded the list. */
export const selectIsMyOfferListStale = ({ myOffers: held }: RootState, filters: MyOffersFilters) =>
  held.isListStale || (held.listFilters !== null && !shallowEqual(held.listFilters, filters));

/** The loaded own offer, if it is this one. */
export const selectMyOffer = ({ myOffers: { offer } }: RootState, id: number) => (offer?.id === id ? offer : undefined);

export const selectMyOfferFailure = ({ myOffers: { offerFailure } }: RootState, id: number) =>
  offerFailure?.offerId === id ? offerFailure : undefined;

/** The list or an offer is being loaded, or all offers are being started or stopped. */
export const selectIsMyOffersBusy = ({ myOffers: held }: RootState) => held.isLoading || held.isSwitchingAll;
export const selectIsChangingOfferStatus = (state: RootState) => state.myOffers.isLoadingChangeOfferStatus;
export const selectIsChangingOfferCourse = (state: RootState) => state.myOffers.isLoadingChangeOfferCourse;
