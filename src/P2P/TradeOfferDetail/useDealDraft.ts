import { useReducer } from 'react';

import { useDebounce } from '@/components/hooks/useDebounce';
import { useLoadOnFocus } from '@/components/hooks/useLoadOnFocus';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectIsAuthorized, selectLang } from '@/store/selectors';

import { useOfferChannel } from '../components/useOfferChannel';
import { getRequisites } from '../state/deals/getRequisites';
import { getOfferDetail } from '../state/tradingOffers/tradingOffersActions';
import { selectTradingOfferFailure } from '../state/tradingOffers/tradingOffersSelectors';
import { dealDraftReducer, emptyDealDraft } from './form/dealDraft';

const ROUNDING_PAUSE = 500;

/** The draft of a deal on one offer, which it loads and follows. A reload that fails leaves the offer as it was. */
export function useDealDraft(offerId: number) {
  const dispatch = useAppDispatch();
  const isAuthorized = useAppSelector(selectIsAuthorized);
  const lang = useAppSelector(selectLang);
  const [draft, send] = useReducer(dealDraftReducer, emptyDealDraft);
  const failure = useAppSelector((state) => selectTradingOfferFailure(state, offerId));

  const loadOffer = () =>
    void dispatch(getOfferDetail(offerId, (offer) => send({ type: 'offerArrived', offer }), !!draft.offer));

  useLoadOnFocus(() => {
    loadOffer();
    if (isAuthorized) void dispatch(getRequisites());
  }, `${lang} ${isAuthorized}`);
  useOfferChannel(offerId, loadOffer);
  useDebounce(draft.countInCurrency, () => send({ type: 'typingPaused' }), ROUNDING_PAUSE);

  return { draft, send, failure, loadOffer };
}
