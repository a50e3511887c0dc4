import { useState } from 'react';

import { useLoadOnFocus } from '@/components/hooks/useLoadOnFocus';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectIsAuthorized, selectLang } from '@/store/selectors';

import { useOfferChannel } from '../components/useOfferChannel';
import { getOfferDetail } from '../state/myOffers/myOffersActions';
import { selectMyOffer, selectMyOfferFailure } from '../state/myOffers/myOffersSelectors';

/** Loads an own offer and follows it. There is none while it loads, and for who is not signed in. */
export function useMyOffer(offerId: number) {
  const dispatch = useAppDispatch();
  const isAuthorized = useAppSelector(selectIsAuthorized);
  const lang = useAppSelector(selectLang);
  const offer = useAppSelector((state) => selectMyOffer(state, offerId));
  const failure = useAppSelector((state) => selectMyOfferFailure(state, offerId));
  // Until this visit has asked, the store may hold the offer as an earlier one saw it.
  const [askedInLang, setAskedInLang] = useState<string>();

  const load = () => {
    setAskedInLang(lang);
    void dispatch(getOfferDetail(offerId));
  };

  useLoadOnFocus((reason) => {
    if (isAuthorized && (!offer || askedInLang !== lang || reason === 'missed')) load();
  }, `${lang} ${isAuthorized}`);
  useOfferChannel(isAuthorized ? offerId : undefined, load);

  const isAsked = isAuthorized && !!askedInLang;
  return { offer: isAsked ? offer : undefined, pending: { failure: isAsked ? failure : undefined, onRetry: load } };
}
