import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { onBackground } from '@/platform/appState';
import { useAppSelector } from '@/store/hooks';
import { selectIsPinStepRunning } from '@/store/selectors';

import { isAskingBiometrics } from './biometrics/askBiometrics';

/**
 * For a PIN that moves coins: `close` is called once the user has gone elsewhere, but not while the PIN is on its way. Found
 * again later, the bare keypad would not say what it confirms, and look like the way into the application.
 */
export function useCloseWhenLeft(close: () => void): void {
  const isFocused = useIsFocused();
  const isRunning = useAppSelector(selectIsPinStepRunning);
  const isLeft = !isFocused && !isRunning;
  const leave = useEffectEvent(close);
  const leaveForAnother = useEffectEvent(() => {
    // Some phones count their own prompt as another application.
    if (!isRunning && !isAskingBiometrics()) close();
  });

  useEffect(() => {
    if (isLeft) leave();
  }, [isLeft]);
  useEffect(() => onBackground(() => leaveForAnother()), []);
}
