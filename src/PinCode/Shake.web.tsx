// Without `Animated`, which would weigh on the start.
import { type ReactNode, useEffect, useRef } from 'react';

import { SHAKE_OFFSETS, SHAKE_STEP_MS } from './shakeSteps';

const keyframes = { transform: [0, ...SHAKE_OFFSETS].map((offset) => `translateX(${offset}px)`) };

export function Shake({ isOn, children }: { isOn: boolean; children: ReactNode }) {
  const box = useRef<HTMLDivElement>(null);

  useEffect(() => {
    if (isOn) box.current?.animate(keyframes, SHAKE_OFFSETS.length * SHAKE_STEP_MS);
  }, [isOn]);

  return <div ref={box}>{children}</div>;
}
