import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { shallowEqual } from 'react-redux';

import { useCurrent } from '@/components/hooks/useCurrent';
import { useLostAnswer } from '@/components/hooks/useLostAnswer';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectIsMoratorium, selectLang } from '@/store/selectors';
import type { AppThunk } from '@/store/types';

import { nextPage } from '../rules/nextPage';
import { getMyOffers } from '../state/myOffers/myOffersActions';
import { selectIsMyOfferListStale, selectMyOfferList } from '../state/myOffers/myOffersSelectors';
import type { MyOffersFilters } from '../state/offerRecords';

// Asks the store, since the first showing has just loaded the list anyway.
const reloadIfStale =
  (filters: MyOffersFilters): AppThunk =>
  (dispatch, getState) => {
    if (selectIsMyOfferListStale(getState(), filters)) void dispatch(getMyOffers(1, filters));
  };

/** Loads the first page for each new filter and when the list held is stale, all again after a gap, and further ones on demand. */
export function useMyOfferPages(filters: MyOffersFilters) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isMoratorium = useAppSelector(selectIsMoratorium);
  const lang = useAppSelector(selectLang);
  const { offers, page, lastPage, isLoading, hasFailed } = useAppSelector(selectMyOfferList, shallowEqual);
  const isStale = useAppSelector((state) => selectIsMyOfferListStale(state, filters));
  const isBusy = isLoading || (page === 0 && !hasFailed);

  useCurrent((isAgain) => dispatch(getMyOffers(1, filters, isAgain)), [filters, isMoratorium, lang]);
  useEffect(() => {
    if (isFocused && isStale) dispatch(reloadIfStale(filters));
  }, [dispatch, filters, isFocused, isStale]);

  // The user is sent here to look whether an offer was made or changed, which the old list can't tell.
  useLostAnswer('offers', () => void dispatch(getMyOffers(1, filters, false)));

  const load = (wanted: number | undefined) => {
    if (wanted && !isBusy) void dispatch(getMyOffers(wanted, filters));
  };

  return {
    rows: offers,
    isBusy,
    hasFailed,
    onRefresh: () => load(1),
    onLoadMore: () => load(nextPage(page, lastPage)),
  };
}
