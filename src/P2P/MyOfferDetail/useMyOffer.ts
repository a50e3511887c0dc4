import { useState } from 'react';

import { useLoadOnFocus } from '@/components/hooks/useLoadOnFocus';
import { isDenied } from '@/core/api/answer';
import { quietly } from '@/store/ask';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectIsAuthorized, selectLang } from '@/store/selectors';

import { useOfferChannel } from '../components/useOfferChannel';
import { getOfferDetail } from '../state/myOffers/myOffersActions';
import { selectMyOffer, selectMyOfferFailure } from '../state/myOffers/myOffersSelectors';

/** Loads an own offer and follows it. There is none before it has come, and for who is not signed in. */
export function useMyOffer(offerId: number) {
  const dispatch = useAppDispatch();
  const isAuthorized = useAppSelector(selectIsAuthorized);
  const lang = useAppSelector(selectLang);
  const offer = useAppSelector((state) => selectMyOffer(state, offerId));
  const failure = useAppSelector((state) => selectMyOfferFailure(state, offerId));
  const [hasAsked, setHasAsked] = useState(false);

  const load = () => {
    setHasAsked(true);
    void dispatch(getOfferDetail(offerId));
  };

  /** What is shown stays until it has come, unless the service says that there is no such offer any more. */
  const renew = async () => {
    const answer = offer && (await dispatch(quietly(getOfferDetail(offerId))));
    if (!answer || isDenied(answer)) load();
  };

  useOfferChannel(isAuthorized ? offerId : undefined, () => void renew());
  useLoadOnFocus((reason) => isAuthorized && (reason === 'missed' ? void renew() : load()), `${lang} ${isAuthorized}`);

  return {
    offer: isAuthorized ? offer : undefined,
    // The store may hold the failure of an earlier visit.
    pending: { failure: isAuthorized && hasAsked ? failure : undefined, onRetry: load },
  };
}
