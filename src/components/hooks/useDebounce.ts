import { useEffect } from 'react';

import { useLatest } from './useLatest';

/** Calls the newest `callback` once `value` has stayed the same for `delay` ms, the first value too. */
export function useDebounce(value: unknown, callback: () => void, delay: number): void {
  const callbackRef = useLatest(callback);

  useEffect(() => {
    const timer = setTimeout(() => callbackRef.current(), delay);
    return () => clearTimeout(timer);
  }, [value, delay, callbackRef]);
}
