import { useEffect, useState } from 'react';

import { useCurrent } from '@/components/hooks/useCurrent';
import { isRejected } from '@/core/api/answer';
import { quietly } from '@/store/ask';
import { useAppDispatch } from '@/store/hooks';
import type { RequestThunk } from '@/store/types';

/** Reads a record as its screen opens, if it `isWanted` then, for each `reload`, and quietly after each gap in the feed. */
export function useOpeningRead(read: () => RequestThunk, isWanted = true) {
  const dispatch = useAppDispatch();
  const [isReading, setIsReading] = useState(isWanted);
  const [hasFailed, setHasFailed] = useState(false);

  useEffect(() => {
    if (!isReading) return;
    void dispatch(read()).then((answer) => {
      setHasFailed(isRejected(answer));
      setIsReading(false);
    });
  }, [dispatch, read, isReading]);

  useCurrent(async (isAgain) => {
    if (isAgain && !isRejected(await dispatch(quietly(read())))) setHasFailed(false);
  });

  return { isReading, hasFailed, reload: () => setIsReading(true) };
}
