import { useEffect, useRef, useState } from 'react';
import type { ViewToken } from 'react-native';

import { useLatest } from '../hooks/useLatest';

/**
 * The props with which a list asks for its next page. The platform reports the end only at a scroll or a change of
 * size, and so misses it when a short page arrives or a reload ends: the sight of the last row makes up for that.
 */
export function useLoadMore(rows: readonly unknown[], isBusy: boolean, onLoadMore: (() => void) | undefined) {
  const latestRef = useLatest({ rows, isBusy, onLoadMore });
  const lastInSight = useRef(-1);
  // A page that failed leaves the same rows, and is asked for again only after the user has scrolled away and back.
  const askedAfter = useRef<readonly unknown[]>(undefined);

  // Made once, since the platform's list refuses another `onViewableItemsChanged`.
  const [{ askIfAtEnd, ...handlers }] = useState(() => {
    const isAtEnd = () => lastInSight.current === latestRef.current.rows.length - 1;
    const ask = () => {
      const now = latestRef.current;
      if (now.isBusy || now.rows.length === 0 || askedAfter.current === now.rows) return;
      askedAfter.current = now.rows;
      now.onLoadMore?.();
    };
    return {
      askIfAtEnd: () => isAtEnd() && ask(),
      onEndReached: ask,
      onViewableItemsChanged: ({ viewableItems }: { viewableItems: ViewToken[] }) => {
        const wasAtEnd = isAtEnd();
        lastInSight.current = viewableItems.at(-1)?.index ?? -1;
        if (isAtEnd()) ask();
        else if (wasAtEnd) askedAfter.current = undefined;
      },
    };
  });

  useEffect(() => void askIfAtEnd(), [askIfAtEnd, rows, isBusy]);

  return handlers;
}
