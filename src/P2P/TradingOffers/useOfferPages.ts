import { useState } from 'react';
import { shallowEqual } from 'react-redux';

import { useCurrent } from '@/components/hooks/useCurrent';
import { errorsOf, fieldError } from '@/core/api/answer';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectIsMoratorium } from '@/store/selectors';

import { nextPage } from '../rules/nextPage';
import { SALE_OFFER } from '../rules/offerSides';
import type { OfferType, TradingOffersFilters } from '../state/offerRecords';
import { getTradingOffersBuy, getTradingOffersSale } from '../state/tradingOffers/tradingOffersActions';
import { selectOfferList } from '../state/tradingOffers/tradingOffersSelectors';

/** Loads the first page for each new filter, all again after a gap, further ones on demand, and nothing without a filter. */
export function useOfferPages(type: OfferType, filters: TradingOffersFilters | undefined) {
  const dispatch = useAppDispatch();
  const isMoratorium = useAppSelector(selectIsMoratorium);
  const { offers, page, lastPage, isLoading, hasFailed } = useAppSelector(
    (state) => selectOfferList(state, type),
    shallowEqual,
  );
  const isBusy = !filters || isLoading || (page === 0 && !hasFailed);

  // A filter's amount may be refused, and to retry would not help.
  const [failureReason, setFailureReason] = useState<string>();
  const ask = (wanted: number, isAgain: boolean) => {
    if (!filters) return;
    const getOffers = type === SALE_OFFER ? getTradingOffersBuy : getTradingOffersSale;
    void dispatch(getOffers(wanted, type, filters, isAgain)).then((answer) => {
      if (answer.kind !== 'cancelled') setFailureReason(fieldError(errorsOf(answer), 'count'));
    });
  };
  useCurrent((isAgain) => ask(1, isAgain), [type, filters, isMoratorium]);

  const load = (wanted: number | undefined) => {
    if (wanted && !isBusy) ask(wanted, true);
  };

  return {
    // What the store holds before the filter is read was loaded for somebody else.
    rows: filters ? offers : [],
    isBusy,
    hasFailed,
    failureReason,
    onRefresh: () => load(1),
    onLoadMore: () => load(nextPage(page, lastPage)),
  };
}
