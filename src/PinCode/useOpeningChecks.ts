import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { afterPaint } from '@/core/helpers/afterPaint';
import { navigate, showSignIn } from '@/core/navigationService';
import { tokens } from '@/core/secrets/tokens';
import { useAppDispatch } from '@/store/hooks';

import type { PinMode } from './modes/pinMode';
import { hasStoredPin } from './state/hasStoredPin';
import { lockMark } from './state/lockMark';
import { testAccess } from './state/pinCodeActions';
import type { LockSeconds } from './state/pinRefusals';

/** Leads away from a keypad that would be of no use: without a PIN to sign in with, or during a lock-out. */
export function useOpeningChecks({ needsStoredPin }: PinMode, closeWindow?: () => void) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();

  const showLockOut = useEffectEvent((countSeconds: LockSeconds) => {
    // Who has gone elsewhere meanwhile must not be held for as long as the lock lasts.
    if (!isFocused) return;
    closeWindow?.();
    navigate('AppBlocked', { countSeconds });
  });

  const check = useEffectEvent(async (signal: AbortSignal) => {
    // Deciphering takes a moment, and nearly always finds all in order.
    await afterPaint();
    const [canGoOn, wasLocked] = await Promise.all([!needsStoredPin || hasStoredPin(), lockMark.isSet()]);
    if (signal.aborted) return;
    if (!canGoOn) {
      void tokens.abandon();
      showSignIn();
    } else if (wasLocked) {
      const onLock = (countSeconds: LockSeconds) => !signal.aborted && showLockOut(countSeconds);
      await dispatch(testAccess(() => void lockMark.clear(), onLock));
    }
  });

  useEffect(() => {
    const shown = new AbortController();
    void check(shown.signal);
    return () => shown.abort();
  }, []);
}
