import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import { translate } from '@/core/localeService';
import { RootToast } from '@/core/toast';
import { onBackground, onForeground } from '@/platform/appState';
import { useAppSelector } from '@/store/hooks';
import { selectIsPinStepRunning } from '@/store/selectors';

import { isBehindPrompt } from './biometrics/askBiometrics';
import { selectAttemptsCountText } from './state/selectors';

/**
 * For a PIN that moves coins: `close` is called once the user has gone elsewhere; while the PIN is on its way, after its
 * answer. Found again later, the bare keypad would not say what it confirms, and look like the way into the application.
 */
export function useCloseWhenLeft(close: (() => void) | undefined): void {
  const isFocused = useIsFocused();
  const isRunning = useAppSelector(selectIsPinStepRunning);
  const refusal = useAppSelector(selectAttemptsCountText);
  const hasLeftRunning = useRef(false);
  const hasLeftPrompt = useRef(false);
  const leave = useEffectEvent(() => {
    if (!isRunning) close?.();
  });
  const leaveForAnother = useEffectEvent(() => {
    hasLeftPrompt.current = isBehindPrompt();
    if (isRunning) hasLeftRunning.current = true;
    else if (!hasLeftPrompt.current) close?.();
  });
  const comeBack = useEffectEvent(() => {
    if (hasLeftPrompt.current && !isRunning && !isBehindPrompt()) close?.();
    hasLeftPrompt.current = false;
  });
  const endStep = useEffectEvent(() => {
    if (!close || (isFocused && !hasLeftRunning.current)) return;
    // Else who has gone elsewhere would take the coins for sent.
    if (refusal) RootToast.show({ message: `${translate('pinCode.invalidPinCode')}\n${refusal}`, type: 'error' });
    close();
  });

  useEffect(() => {
    if (!isFocused) leave();
  }, [isFocused]);
  useEffect(() => {
    if (!isRunning) endStep();
  }, [isRunning]);
  useEffect(() => onBackground(() => leaveForAnother()), []);
  useEffect(() => onForeground(() => comeBack()), []);
}
