import { useState } from 'react';

import { useLostAnswer } from '@/components/hooks/useLostAnswer';
import { useTabVisit } from '@/components/tabs/useTabVisit';
import { logEvent } from '@/core/reports/analytics';
import { useAppSelector } from '@/store/hooks';
import { selectAccountId } from '@/store/selectors';

import type { MyDealsFilters } from '../state/deals/dealRecords';
import { selectCryptoCurrency } from '../state/selectors';
import { Deals } from './Deals';
import { Filter } from './Filter';
import { clearedFilters } from './filterRules';
import { useDealPages } from './useDealPages';

const allDeals: MyDealsFilters = { ...clearedFilters, attention: false };

export function DealsContainer() {
  const coin = useAppSelector(selectCryptoCurrency);
  const userId = useAppSelector(selectAccountId);
  return coin && userId !== null ? <DealsInCoin key={`${coin}-${userId}`} coin={coin} userId={userId} /> : null;
}

function DealsInCoin({ coin, userId }: { coin: string; userId: number }) {
  const [filters, setFilters] = useState(allDeals);
  const [isFilterOpen, setFilterOpen] = useState(false);
  const pages = useDealPages(userId, filters);
  // Who finds nothing under a filter would open the deal again.
  useLostAnswer('deals', () => setFilters(allDeals));
  const listName = `deals_${coin.toLowerCase()}`;
  useTabVisit(listName);

  const toggleAttention = () => {
    if (!pages.isBusy) setFilters({ ...filters, attention: !filters.attention });
  };

  const applyFilters = (chosen: MyDealsFilters) => {
    setFilters({ ...chosen, search: chosen.search.trim() });
    logEvent(`filter_${listName}`);
  };

  return (
    <>
      <Deals
        userId={userId}
        pages={pages}
        filters={filters}
        onToggleAttention={toggleAttention}
        onOpenFilter={() => setFilterOpen(true)}
      />
      <Filter isOpen={isFilterOpen} closeModal={() => setFilterOpen(false)} filters={filters} onApply={applyFilters} />
    </>
  );
}
