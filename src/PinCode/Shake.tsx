import { type ReactNode, useEffect, useState } from 'react';
import { Animated } from 'react-native';

import { SHAKE_OFFSETS, SHAKE_STEP_MS } from './shakeSteps';

/** Shakes its children once each time `isOn` turns true. */
export function Shake({ isOn, children }: { isOn: boolean; children: ReactNode }) {
  const [offset] = useState(() => new Animated.Value(0));

  useEffect(() => {
    if (!isOn) return;
    const stepTo = (toValue: number) =>
      Animated.timing(offset, { toValue, duration: SHAKE_STEP_MS, useNativeDriver: true });
    Animated.sequence(SHAKE_OFFSETS.map(stepTo)).start();
  }, [isOn, offset]);

  return <Animated.View style={{ transform: [{ translateX: offset }] }}>{children}</Animated.View>;
}
