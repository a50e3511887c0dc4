import { useReducer, useState } from 'react';

import { useDebounce } from '@/components/hooks/useDebounce';
import { useLoadOnFocus } from '@/components/hooks/useLoadOnFocus';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectIsAuthorized, selectLang } from '@/store/selectors';
import { showRejection } from '@/store/showServiceError';
import { loadMissingBalances } from '@/Wallet/state';

import { useOfferChannel } from '../components/useOfferChannel';
import { getRequisites } from '../state/deals/getRequisites';
import type { OfferConditions } from '../state/offerRecords';
import { readOffer } from '../state/readOffer';
import { getOfferDetail } from '../state/tradingOffers/tradingOffersActions';
import { selectTradingOfferFailure } from '../state/tradingOffers/tradingOffersSelectors';
import { dealDraftReducer, emptyDealDraft } from './form/dealDraft';

const ROUNDING_PAUSE = 500;

/** The draft of a deal on one offer, which it loads and follows. A reload that fails leaves the offer as it was. */
export function useDealDraft(offerId: number, readConditions: OfferConditions | undefined) {
  const dispatch = useAppDispatch();
  const isAuthorized = useAppSelector(selectIsAuthorized);
  const lang = useAppSelector(selectLang);
  const [draft, change] = useReducer(dealDraftReducer, { ...emptyDealDraft, readConditions });
  const [runningReads, setRunningReads] = useState(0);
  const failure = useAppSelector((state) => selectTradingOfferFailure(state, offerId));

  const loadOffer = async () => {
    setRunningReads((count) => count + 1);
    const answer = await dispatch(
      getOfferDetail(offerId, (offer) => change({ type: 'offerArrived', offer }), !!draft.offer),
    );
    setRunningReads((count) => count - 1);
    return answer;
  };

  /** Gives the draft as the offer of this very moment makes it. Without one it says why, and nothing may be sent. */
  const checkDraft = async () => {
    const answer = await loadOffer();
    if (answer.kind === 'success')
      return dealDraftReducer(draft, { type: 'offerArrived', offer: readOffer(answer.params) });
    showRejection(answer);
    return undefined;
  };

  useLoadOnFocus(() => {
    void loadOffer();
    if (!isAuthorized) return;
    void dispatch(getRequisites());
    dispatch(loadMissingBalances());
  }, `${lang} ${isAuthorized}`);
  useOfferChannel(offerId, () => void loadOffer());
  useDebounce(draft.countInCurrency, () => change({ type: 'typingPaused' }), ROUNDING_PAUSE);

  return { draft, change, failure, loadOffer, checkDraft, isLoading: runningReads > 0 };
}
