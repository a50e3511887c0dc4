import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { Keyboard } from 'react-native';

import { type OutcomePlace, outcomeReports } from '@/core/api/unknownOutcome';

import { useLatest } from './useLatest';

/**
 * For all that sends what moves money: `disarm` is called when a request of that kind got no answer, whoever sent it, so
 * that the same taps can't send it again.
 */
export function useLostAnswer(place: OutcomePlace, disarm: (thing: string) => void): void {
  const disarmRef = useLatest(disarm);
  useEffect(
    () =>
      outcomeReports.subscribe((report) => {
        if (report.place === place) disarmRef.current(report.thing);
      }),
    [place, disarmRef],
  );
}

/** For a form about `ownThing`, which `empty` empties. */
export function useEmptyAfterLostAnswer(place: OutcomePlace, ownThing: string | undefined, empty: () => void): void {
  const isFocused = useIsFocused();
  useLostAnswer(place, (thing) => {
    if (thing !== ownThing) return;
    // Digits that are typed on into an emptied field would make another amount.
    if (isFocused) Keyboard.dismiss();
    empty();
  });
}
