/*
 * Sends a new or changed offer and decides what becomes of the form. A change is first compared
 * with the offer as the service has it now, and only then goes out. The callbacks of the request
 * close the form, unlock it or show the user's own offers.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';

import { useLatest } from '@/components/hooks/useLatest';
import { navigate } from '@/core/navigationService';
import { logEvent } from '@/core/reports/analytics';
import { reportUnknownOutcome } from '@/store/app/unknownOutcomes';
import { useAppDispatch } from '@/store/hooks';

import { defaultMyOffersFilters } from '../../rules/ownOffer';
import { getMyOffers, readOfferAgain } from '../../state/myOffers/myOffersActions';
import type { MyOffersFilters, NewOffer } from '../../state/offerRecords';
import { changeOffer, createOffer } from '../../state/tradingOffers/tradingOffersActions';
import type { Draft } from './draft';
import { isUpToDate } from './isUpToDate';

type Options = {
  offerId: number | undefined;
  filters: MyOffersFilters | undefined;
  leave: () => void;
  /** Fills the form anew. */
  restart: () => void;
};

/** Sends the offer once, and leads on from its outcome. Only a refusal frees the form for another try. */
export function useSending({ offerId, filters = defaultMyOffersFilters, leave, restart }: Options) {
  const dispatch = useAppDispatch();
  const isFocusedRef = useLatest(useIsFocused());
  // The ref stops a second tap within the frame; the state disables the button.
  const isLockedRef = useRef(false);
  const [isSent, setSent] = useState(false);
  const [hiddenOfferId, setHiddenOfferId] = useState<number>();

  // By the time of the answer the route may hold another offer's editor, which must stay.
  const isOpenRef = useRef(false);
  // The effect sets the ref to true itself, because Strict Mode runs the cleanup once after
  // mounting and would otherwise leave it false.
  useEffect(() => {
    isOpenRef.current = true;
    return () => void (isOpenRef.current = false);
  }, []);
  const close = () => isOpenRef.current && leave();

  const lock = (isLocked: boolean) => {
    isLockedRef.current = isLocked;
    setSent(isLocked);
  };
  const reloadOwnOffers = () => {
    void dispatch(getMyOffers(1, filters));
    if (offerId) void dispatch(readOfferAgain(offerId));
  };

  // The lock stays on here: the offer may have gone through, and another try could make a second
  // one. The user is taken to the list only from a form in front, but the unknown outcome is
  // reported in any case.
  const showOwnOffers = (coin: string) => {
    if (isOpenRef.current && isFocusedRef.current) navigate('P2PDetail', { cryptoCurrency: coin, screen: 'MyOffers' });
    close();
    dispatch(reportUnknownOutcome('offers', coin));
  };

  const send = async (offer: NewOffer, draft: Draft) => {
    if (isLockedRef.current) return;
    lock(true);
    // True goes on, and a new offer needs no check. False means the offer has changed, so the form
    // is filled anew. Undefined means it could not be read: the form is unlocked and keeps what
    // was typed.
    const mayGo = !offerId || (await dispatch(isUpToDate(draft, offerId)));
    if (!mayGo) {
      lock(false);
      if (mayGo === false && isOpenRef.current) restart();
      return;
    }
    const onFailed = (isUnknown: boolean) => (isUnknown ? showOwnOffers(offer.cryptoCurrency) : lock(false));
    // A hidden offer does not close the form but gives out its id, with the lock still on.
    const onCreated = (id: number) => (offer.isHidden ? setHiddenOfferId(id) : close());
    const onChanged = () => {
      close();
      reloadOwnOffers();
    };
    // Logged after the check, so a stopped change leaves no event. A changed ZIZ offer gives
    // change_offer_ziz.
    logEvent(`${offerId ? 'change' : 'create'}_offer_${offer.cryptoCurrency.toLowerCase()}`);
    if (offerId) void dispatch(changeOffer({ ...offer, offerId }, onChanged, onFailed));
    else void dispatch(createOffer(offer, onCreated, onFailed));
  };

  return { send, isSent, hiddenOfferId };
}
