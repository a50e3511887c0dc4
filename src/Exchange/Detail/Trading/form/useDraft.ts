import { useState } from 'react';
import { useStore } from 'react-redux';

import { useEmptyAfterLostAnswer } from '@/components/hooks/useLostAnswer';
import { useAppSelector } from '@/store/hooks';
import type { RootState } from '@/store/types';

import { selectOpenPair, selectTabName, selectTabRequests } from '../../../state/selectors';
import { type Draft, type DraftEvent, emptyDraft, nextDraft } from './draft';
import { selectMarket } from './selectors';
import { havePricesMoved } from './units';

export type Change = (event: DraftEvent) => void;
export type DraftProps = { draft: Draft; change: Change };

export function useDraft(secondCcy: string): DraftProps {
  const store = useStore<RootState>();
  const tabName = useAppSelector(selectTabName);
  const tabRequests = useAppSelector(selectTabRequests);
  const [draft, setDraft] = useState(() => emptyDraft(tabName, secondCcy));
  const [followedRequests, setFollowedRequests] = useState(tabRequests);

  // The rates are read at the event, so this function stays the same and the book is not drawn again for it.
  const change: Change = (event) => {
    const market = selectMarket(store.getState());
    setDraft((held) => nextDraft(held, event, market));
  };

  if (followedRequests !== tabRequests) {
    setFollowedRequests(tabRequests);
    change({ type: 'sideRequested', side: tabName });
  }

  const [pricedAt, setPricedAt] = useState(() => selectMarket(store.getState()));
  if (useAppSelector((state) => havePricesMoved(pricedAt, selectMarket(state)))) {
    setPricedAt(selectMarket(store.getState()));
    change({ type: 'pricesMoved' });
  }

  const { main, last } = useAppSelector(selectOpenPair);
  useEmptyAfterLostAnswer('orders', `${main}/${last}`, () => change({ type: 'answerLost' }));

  return { draft, change };
}
