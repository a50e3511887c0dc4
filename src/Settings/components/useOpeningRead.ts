import { useEffect, useState } from 'react';

import { isRejected } from '@/core/api/answer';
import { useAppDispatch } from '@/store/hooks';
import type { RequestThunk } from '@/store/types';

/** Reads a record as its screen opens, if it `isWanted` then, and once more for each `reload`. */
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

  return { isReading, hasFailed, reload: () => setIsReading(true) };
}
