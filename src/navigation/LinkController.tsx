import { useEffect } from 'react';

import { watchLinks } from '@/platform/links';
import { useAppDispatch } from '@/store/hooks';

import { openFromOutside } from './gate';
import { parseLink } from './parseLink';

/** Draws nothing: hands the launching link and each later one to the gate. */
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

  return null;
}
