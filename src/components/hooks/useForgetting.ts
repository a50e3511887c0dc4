import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { onBackground } from '@/platform/appState';

const MINUTE = 60_000;

type Options = {
  /** The next step wants a code from another application, such as the mail. */
  fetchesCode?: boolean;
};

/**
 * For what a step hands to the next one, or a secret that is half typed: whoever finds the screen later must begin anew.
 * Calls `forget` when the screen loses the focus, when the application goes to the background, and when `held` has stood
 * unchanged for long. Nothing is held while `held` is falsy.
 */
export function useForgetting(held: unknown, forget: () => void, { fetchesCode = false }: Options = {}): void {
  const isFocused = useIsFocused();
  const drop = useEffectEvent(forget);

  useEffect(() => {
    if (!held) return undefined;
    if (!isFocused) {
      drop();
      return undefined;
    }
    const endsAt = Date.now() + (fetchesCode ? 15 : 5) * MINUTE;
    // By the clock, since timers rest while the device sleeps.
    const timer = setInterval(() => Date.now() >= endsAt && drop(), 1000);
    const stopListening = fetchesCode ? undefined : onBackground(() => drop());
    return () => {
      clearInterval(timer);
      stopListening?.();
    };
  }, [held, isFocused, fetchesCode]);
}
