/*
 * Holds the form's draft and runs the requests that its choices call for. The coin leads to the
 * lists, a coin and fiat without courses to the rates, and a country to its methods and places.
 * Lists and rates come back as events for the reducer, while for coins and methods only failure is
 * noted here. A reload raises `attempt`, which runs the requests for coins, lists and methods
 * again.
 */
import { useEffect, useEffectEvent, useReducer, useState } from 'react';

import { useCurrent } from '@/components/hooks/useCurrent';
import { useDebounce } from '@/components/hooks/useDebounce';
import { useLoadOnFocus } from '@/components/hooks/useLoadOnFocus';
import type { Answer } from '@/core/api/answer';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectLang } from '@/store/selectors';
import { checkTradingZizAvailable } from '@/store/settings/actions/restrictions';

import { oppositeSide } from '../../rules/offerSides';
import type { OfferForm, OfferFormType } from '../../state/offerRecords';
import { selectCryptoCurrency } from '../../state/selectors';
import {
  getCourse,
  getCryptoCurrencies,
  getLocations,
  getPaymentMethods,
} from '../../state/tradingOffers/tradingOffersActions';
import { selectOfferCoins } from '../../state/tradingOffers/tradingOffersSelectors';
import { emptyDraft } from './draft';
import { draftReducer } from './draftReducer';
import { draftOfOffer } from './fills';
import { loadLists, type Start, valueOf } from './loadLists';

/**
 * Rounding at each key would change a number that is still being typed.
 */
const ROUNDING_PAUSE_MS = 800;

/** The answer of whatever has taken a cancelled request's place tells for both. */
const noteFailure =
  (setFailed: (hasFailed: boolean) => void) =>
  ({ kind }: Answer): void => {
    if (kind !== 'cancelled') setFailed(kind !== 'success');
  };

/** The draft, with the requests that its choices call for. Their answers reach it as events. */
export function useDraft(type: OfferFormType, offer: OfferForm | undefined, offerId: number | undefined) {
  const dispatch = useAppDispatch();
  const lang = useAppSelector(selectLang);
  const marketCoin = useAppSelector(selectCryptoCurrency);
  // This runs for the first render only, so a later `offer` prop changes nothing. The offer's
  // present figures come with the lists.
  const [draft, change] = useReducer(draftReducer, undefined, () =>
    offer ? draftOfOffer(type, offer) : emptyDraft(type, marketCoin ?? ''),
  );
  const [attempt, setAttempt] = useState(0);
  const [haveCoinsFailed, setCoinsFailed] = useState(false);
  const [hasListFailed, setListFailed] = useState(false);
  const [haveMethodsFailed, setMethodsFailed] = useState(false);
  const { cryptoCurrency: coin, currency: fiat, country, search } = draft;
  const needsCourses = !!coin && !!fiat && !draft.courses;

  useEffect(() => void dispatch(getCryptoCurrencies()).then(noteFailure(setCoinsFailed)), [dispatch, attempt]);

  // As an effect event it reads the latest draft without being a dependency, so the filling of the
  // form does not load the lists again. A filled form asks for neither offer nor template, and a
  // reload then brings the lists alone.
  const wantedStart = useEffectEvent((): Start => {
    if (draft.isFilled) return {};
    return draft.original ? { offerId } : { templateType: oppositeSide(type) };
  });
  useEffect(() => {
    let isCurrent = true;
    void dispatch(loadLists(coin, wantedStart())).then((lists) => {
      if (!isCurrent) return;
      // An offer that could not be read gives undefined, which counts as a failure here and fills
      // nothing.
      setListFailed(lists?.minAmount === undefined || lists.fiats.length === 0 || lists.countries.length === 0);
      if (lists) change({ kind: 'listsArrived', coin, lists });
    });
    return () => void (isCurrent = false);
  }, [dispatch, coin, lang, attempt]);

  // A failed request still sends an empty object. Without it `needsCourses` would stay true and
  // the form would never be settled.
  useEffect(() => {
    if (!needsCourses) return;
    void dispatch(getCourse(coin, fiat)).then((answer) =>
      change({ kind: 'coursesArrived', coin, fiat, courses: valueOf(answer) ?? {} }),
    );
  }, [dispatch, coin, fiat, needsCourses]);

  // The market goes on while the form is covered or the phone sleeps.
  useLoadOnFocus(async () => {
    // A draft without courses is left to the effect above. A failed refresh sends nothing, so the
    // held courses stay; the empty object of a failed first request is truthy and gets another try
    // here.
    const courses = draft.courses && valueOf(await dispatch(getCourse(coin, fiat)));
    if (courses) change({ kind: 'coursesArrived', coin, fiat, courses });
  });

  useCurrent(() => coin === 'ZIZ' && dispatch(checkTradingZizAvailable()), [coin]);
  useEffect(() => {
    if (country) void dispatch(getPaymentMethods(country)).then(noteFailure(setMethodsFailed));
  }, [dispatch, country, lang, attempt]);
  // Apart from the methods, so that a letter typed in the search asks only for places.
  useEffect(() => {
    if (country) void dispatch(getLocations(country, search));
  }, [dispatch, country, search]);

  useDebounce(
    draft.countInCurrency,
    () => change({ kind: 'typingPaused', field: 'countInCurrency' }),
    ROUNDING_PAUSE_MS,
  );
  useDebounce(draft.dayLimit, () => change({ kind: 'typingPaused', field: 'dayLimit' }), ROUNDING_PAUSE_MS);

  // A form once opened stays open while rates are asked for again, as after a clearing; only a
  // draft that is no longer filled closes it.
  const isSettled = draft.isFilled && !needsCourses;
  const [isOpened, setOpened] = useState(false);
  // State is set during the render, so React renders again before anything is shown. The two
  // conditions need opposite values of `isFilled` and cannot set each other off in a loop.
  if (isSettled && !isOpened) setOpened(true);
  // The template of another coin's offer would take the place of what was typed before it came.
  if (isOpened && !draft.isFilled) setOpened(false);

  // An offer that is changed keeps its coin.
  const needsCoins = useAppSelector((state) => !offerId && selectOfferCoins(state).length === 0);
  // Failed coins matter only for a new offer, and only while the store holds none.
  const isListMissing = hasListFailed || haveMethodsFailed || (haveCoinsFailed && needsCoins);
  const reloadLists = isListMissing ? () => setAttempt((count) => count + 1) : undefined;

  return { draft, change, isOpened, isSettled, reloadLists };
}
