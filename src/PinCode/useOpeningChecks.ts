import { useEffect, useEffectEvent } from 'react';

import { showSignIn } from '@/core/navigationService';
import { secureStorage } from '@/core/secureStorage';
import { useAppDispatch } from '@/store/hooks';

import type { PinMode } from './modes/pinMode';
import { lockMark } from './state/lockMark';
import { testAccess } from './state/pinCodeActions';

/** Leads away from a keypad that would be of no use: without a PIN to sign in with, or during a lock-out. */
export function useOpeningChecks({ needsStoredPin, closeWindow }: PinMode) {
  const dispatch = useAppDispatch();

  const check = useEffectEvent(async (signal: AbortSignal) => {
    const [pin, wasLocked] = await Promise.all([
      needsStoredPin ? secureStorage.readSecret('pinCode') : undefined,
      lockMark.isSet(),
    ]);
    if (signal.aborted) return;
    if (pin?.kind === 'absent' || pin?.kind === 'undecryptable') showSignIn();
    else if (wasLocked) await dispatch(testAccess(() => void lockMark.clear(), closeWindow));
  });

  useEffect(() => {
    const shown = new AbortController();
    void check(shown.signal);
    return () => shown.abort();
  }, []);
}
