import { useLayoutEffect, useRef } from 'react';

/** The value of the newest render, for code that runs later than the render that started it. */
export function useLatest<T>(value: T) {
  const latestRef = useRef(value);
  useLayoutEffect(() => {
    latestRef.current = value;
  });
  return latestRef;
}
