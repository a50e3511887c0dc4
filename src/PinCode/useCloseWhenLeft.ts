import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { useAppSelector } from '@/store/hooks';
import { selectIsPinStepRunning } from '@/store/selectors';

/**
 * For a PIN that moves coins: `close` is called once the user has gone elsewhere, but not while the PIN is on its way. Found
 * again later, the bare keypad would not say what it confirms.
 */
export function useCloseWhenLeft(close: () => void): void {
  const isFocused = useIsFocused();
  const isRunning = useAppSelector(selectIsPinStepRunning);
  const isLeft = !isFocused && !isRunning;
  const leave = useEffectEvent(close);

  useEffect(() => {
    if (isLeft) leave();
  }, [isLeft]);
}
