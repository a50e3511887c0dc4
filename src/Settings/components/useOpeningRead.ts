import { useEffect, useState } from 'react';

import { useAppDispatch } from '@/store/hooks';
import type { RequestThunk } from '@/store/types';

/** Reads a record as its screen opens, if it `isWanted` then, and once more for each `reload`. */
export function useOpeningRead(read: () => RequestThunk, isWanted = true) {
  const dispatch = useAppDispatch();
  const [isReading, setIsReading] = useState(isWanted);

  useEffect(() => {
    if (isReading) void dispatch(read()).then(() => setIsReading(false));
  }, [dispatch, read, isReading]);

  return { isReading, reload: () => setIsReading(true) };
}
