// The browser runs these by itself. `Animated` would redraw in every frame, and weighs on the start.
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import { FADE_IN_MS, FADE_OUT_MS, RISE } from './fadeTimes';

export const FadingView = View;

export function useFade(isIn: boolean, onOut?: () => void) {
  const reportOut = useEffectEvent(() => onOut?.());

  useEffect(() => {
    if (isIn) return;
    const timer = setTimeout(() => reportOut(), FADE_OUT_MS);
    return () => clearTimeout(timer);
  }, [isIn]);

  return isIn ? entering : leaving;
}

const animation = (keyframes: object, ms: number) =>
  ({
    animationKeyframes: [keyframes],
    animationDuration: `${ms}ms`,
    animationTimingFunction: 'cubic-bezier(0.33, 1, 0.68, 1)',
    animationFillMode: 'forwards',
  }) as ViewStyle;

const clear = { opacity: 0 };
const low = { transform: `translateY(${RISE}px)` };

const entering = StyleSheet.create({
  fade: animation({ from: clear }, FADE_IN_MS),
  rise: animation({ from: low }, FADE_IN_MS),
});
const leaving = StyleSheet.create({
  fade: animation({ to: clear }, FADE_OUT_MS),
  rise: animation({ to: low }, FADE_OUT_MS),
});
