import type { RootState } from '@/store/types';

/** A new record at each call: compare it with `shallowEqual`. */
export const selectMyOfferList = ({ myOffers: held }: RootState) => ({
  offers: held.list,
  page: held.page,
  lastPage: held.lastPage,
  isLoading: held.isLoadingList,
  hasFailed: held.hasListFailed,
  isStale: held.isListStale,
});

/** The loaded own offer, if it is this one. */
export const selectMyOffer = ({ myOffers: { offer } }: RootState, id: number) => (offer?.id === id ? offer : undefined);

/** The list or an offer is being loaded, or all offers are being started or stopped. */
export const selectIsMyOffersBusy = (state: RootState) => state.myOffers.isLoading;
export const selectIsChangingOfferStatus = (state: RootState) => state.myOffers.isLoadingChangeOfferStatus;
export const selectIsChangingOfferCourse = (state: RootState) => state.myOffers.isLoadingChangeOfferCourse;
