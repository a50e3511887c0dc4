import { useLayoutEffect, useRef } from 'react';

/**
 * The value of the newest render, for code that runs later than the render that started it. Give the result a name that
 * ends in `Ref`: by that the compiler knows it as a ref, and keeps a function that reads it from one render to the next.
 */
export function useLatest<T>(value: T) {
  const latestRef = useRef(value);
  useLayoutEffect(() => {
    latestRef.current = value;
  });
  return latestRef;
}
