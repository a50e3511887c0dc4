import { useEffect, useState } from 'react';

/** Holds for `ms` after each change: a tap that was meant for the former value must not count for the new one. */
export function useHasJustChanged(value: string, ms: number): boolean {
  const [settledValue, setSettledValue] = useState(value);
  useEffect(() => {
    const timer = setTimeout(() => setSettledValue(value), ms);
    return () => clearTimeout(timer);
  }, [value, ms]);
  return value !== settledValue;
}
