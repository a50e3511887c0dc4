import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';

/** For what a tab's first screen loads once: it is drawn before it is opened, and perhaps never is. */
export function useHasBeenFocused(): boolean {
  const isFocused = useIsFocused();
  const [hasBeenFocused, setHasBeenFocused] = useState(isFocused);
  if (isFocused && !hasBeenFocused) setHasBeenFocused(true);
  return hasBeenFocused;
}
