import { useEffect } from 'react';

import { outcomeLookUps } from '@/core/api/unknownOutcome';
import { watchLinks } from '@/platform/links';
import { useAppDispatch } from '@/store/hooks';

import { destinationOfOutcome } from './destinations';
import { openFromOutside } from './gate';
import { parseLink } from './parseLink';

/** Draws nothing: hands the launching link and each later one to the gate, and each tapped notice of a lost answer. */
export function LinkController() {
  const dispatch = useAppDispatch();

  useEffect(
    () =>
      watchLinks((url) => {
        const destination = parseLink(url);
        if (destination) void dispatch(openFromOutside(destination));
      }),
    [dispatch],
  );

  useEffect(
    () => outcomeLookUps.subscribe((outcome) => void dispatch(openFromOutside(destinationOfOutcome(outcome)))),
    [dispatch],
  );

  return null;
}
