import { useIsFocused } from '@react-navigation/native';
import { useRef, useState } from 'react';

import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectIsPinStepRunning } from '@/store/selectors';

import type { PinMode, PinStep } from './modes/pinMode';
import { pinCodeActionTypes } from './state/pinCodeActionTypes';

/**
 * Runs the screen's steps one at a time: a step may send money, and a finger and a typed PIN can come together. The way in
 * waits for no other screen's step, whose answer may take a minute.
 */
export function usePinSteps({ isSignIn }: PinMode) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isRequestRunning = useAppSelector(selectIsPinStepRunning) && !isSignIn;
  const [phase, setPhase] = useState<'fresh' | 'running' | 'ended'>('fresh');
  const isTaken = useRef(false);
  // Who comes back from a lock-out or another tab begins anew.
  if (phase === 'ended' && !isFocused) setPhase('fresh');

  const run = async (step: PinStep) => {
    if (isTaken.current || isRequestRunning) return;
    isTaken.current = true;
    setPhase('running');
    // What was said of an earlier PIN does not hold for this one.
    dispatch({ type: pinCodeActionTypes.FORGOT_PIN });
    await dispatch(step).finally(() => {
      isTaken.current = false;
      setPhase('ended');
    });
  };

  return { run, isRunning: phase === 'running' || isRequestRunning, hasRun: phase === 'ended' };
}
