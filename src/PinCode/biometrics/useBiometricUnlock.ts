import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useLatest } from '@/components/hooks/useLatest';
import { deviceStorage } from '@/core/deviceStorage';
import { useAppSelector } from '@/store/hooks';

import type { BiometricKey } from '../Keyboard';
import { selectIsSupportFaceId, selectIsSupportTouchId } from '../state/selectors';
import { storedPin } from '../state/storedPin';
import { askBiometrics } from './askBiometrics';

const noneSwitchedOn = { storedTouchId: false, storedFaceId: false };

async function readSwitches() {
  const [touchId, faceId] = await Promise.all([deviceStorage.getItem('isTouchId'), deviceStorage.getItem('isFaceId')]);
  const hasPinToRelease = (touchId || faceId) && (await storedPin.digits());
  return hasPinToRelease ? { storedTouchId: Boolean(touchId), storedFaceId: Boolean(faceId) } : noneSwitchedOn;
}

/**
 * Releases the stored PIN to a finger or a face: by itself when the screen opens, and again by the key that it returns.
 * `isAllowed` counts as it was at the opening.
 */
export function useBiometricUnlock(
  isAllowed: boolean,
  onReleased: (pin: string) => Promise<void>,
): BiometricKey | undefined {
  const isSupportTouchId = useAppSelector(selectIsSupportTouchId);
  const isSupportFaceId = useAppSelector(selectIsSupportFaceId);
  const [{ storedTouchId, storedFaceId }, setSwitches] = useState(noneSwitchedOn);
  const releaseRef = useLatest(onReleased);
  const shown = useRef<AbortSignal>(undefined);
  const isAsking = useRef(false);

  const onBiometricAuth = async () => {
    if (isAsking.current) return;
    isAsking.current = true;
    const pin = (await askBiometrics('unlock')) ? await storedPin.digits() : undefined;
    isAsking.current = false;
    if (!pin || shown.current?.aborted) return;
    await releaseRef.current(pin);
    // One that the service has refused is released no more.
    setSwitches(await readSwitches());
  };

  const startBiometricUnlock = useEffectEvent((signal: AbortSignal) => {
    if (!isAllowed) return;
    void readSwitches().then(async (switches) => {
      if (signal.aborted) return;
      setSwitches(switches);
      if (switches.storedTouchId || switches.storedFaceId) await onBiometricAuth();
    });
  });

  useEffect(() => {
    const opening = new AbortController();
    shown.current = opening.signal;
    startBiometricUnlock(opening.signal);
    return () => opening.abort();
  }, []);

  const onPress = () => void onBiometricAuth();
  if (isSupportTouchId && storedTouchId) return { glyph: 'finger', onPress };
  return isSupportFaceId && storedFaceId ? { glyph: 'face', onPress } : undefined;
}
