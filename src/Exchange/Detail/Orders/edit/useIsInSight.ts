import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import { isInBackground } from '@/platform/appState';

/** The function that it gives also answers after the screen is gone. */
export function useIsInSight() {
  const isFocused = useIsFocused();
  const isShown = useRef(false);
  useEffect(() => {
    isShown.current = isFocused;
    return () => {
      isShown.current = false;
    };
  }, [isFocused]);
  return () => isShown.current && !isInBackground();
}
