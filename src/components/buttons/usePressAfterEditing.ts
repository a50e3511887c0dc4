import { useEffect, useRef } from 'react';

import { useLatest } from '../hooks/useLatest';
import { endEditing } from './endEditing';

/**
 * On iOS a tap leaves the field in focus, so an amount would not be cut yet when a button acts on it. The handler
 * that this gives ends the editing first, and then calls the `onPress` of the newest render, if there still is one.
 */
export function usePressAfterEditing(onPress: (() => unknown) | undefined) {
  const onPressRef = useLatest(onPress);
  const timerRef = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timerRef.current), []);

  return () => {
    if (timerRef.current !== undefined) return;
    const settlingTime = endEditing();
    if (settlingTime === null) {
      onPressRef.current?.();
      return;
    }
    timerRef.current = setTimeout(() => {
      timerRef.current = undefined;
      onPressRef.current?.();
    }, settlingTime);
  };
}
