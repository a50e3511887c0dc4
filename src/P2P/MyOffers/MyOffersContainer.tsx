import { useState } from 'react';

import { useLostAnswer } from '@/components/hooks/useLostAnswer';
import { useTabVisit } from '@/components/tabs/useTabVisit';
import { logEvent } from '@/core/reports/analytics';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectIsMoratorium } from '@/store/selectors';

import { defaultMyOffersFilters } from '../rules/ownOffer';
import { allOfferStart, allOfferStop } from '../state/myOffers/myOffersActions';
import { selectIsMyOffersBusy } from '../state/myOffers/myOffersSelectors';
import type { MyOffersFilters } from '../state/offerRecords';
import { selectCryptoCurrency } from '../state/selectors';
import { Filter } from './Filter';
import { MyOffers } from './MyOffers';
import { useMyOfferPages } from './useMyOfferPages';

export function MyOffersContainer() {
  const dispatch = useAppDispatch();
  const coin = useAppSelector(selectCryptoCurrency) ?? '';
  const isMoratorium = useAppSelector(selectIsMoratorium);
  const isBusy = useAppSelector(selectIsMyOffersBusy);
  const [filters, setFilters] = useState(defaultMyOffersFilters);
  const [isFilterOpen, setFilterOpen] = useState(false);
  const pages = useMyOfferPages(filters);
  // Who finds nothing under a filter would make the offer again.
  useLostAnswer('offers', () => setFilters(defaultMyOffersFilters));
  const listName = `my_offers_${coin.toLowerCase()}`;
  useTabVisit(listName);

  // Starting and stopping all does not mind the filter, so it stays on offer when one finds nothing.
  const [hasOffers, setHasOffers] = useState(false);
  if (!hasOffers && pages.rows.length > 0) setHasOffers(true);

  const applyFilters = (chosen: MyOffersFilters) => {
    // A new record, so that an unchanged filter loads the list too.
    setFilters({ ...chosen });
    logEvent(`filter_${listName}`);
  };

  return (
    <>
      <MyOffers
        pages={pages}
        filters={filters}
        isMoratorium={isMoratorium}
        canSwitchAll={hasOffers && !isMoratorium}
        isBusy={isBusy}
        onStartAll={() => void dispatch(allOfferStart())}
        onStopAll={() => void dispatch(allOfferStop())}
        onOpenFilterModal={() => setFilterOpen(true)}
      />
      <Filter isOpen={isFilterOpen} closeModal={() => setFilterOpen(false)} filters={filters} onApply={applyFilters} />
    </>
  );
}
