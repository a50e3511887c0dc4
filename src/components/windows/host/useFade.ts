import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing } from 'react-native';

import { FADE_IN_MS, FADE_OUT_MS, RISE } from './fadeTimes';

/** The view that takes the styles of `useFade`. */
export const FadingView = Animated.View;

/** Styles that fade a view in and raise it while `isIn`, and else take it out again, after which `onOut` is called. */
export function useFade(isIn: boolean, onOut?: () => void) {
  const [presence] = useState(() => new Animated.Value(0));
  const reportOut = useEffectEvent(() => onOut?.());

  useEffect(() => {
    let isCurrent = true;
    const fade = Animated.timing(presence, {
      toValue: isIn ? 1 : 0,
      duration: isIn ? FADE_IN_MS : FADE_OUT_MS,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: true,
    });
    // Also after a fade that the system cut short: nothing may stay half closed.
    fade.start(() => {
      if (isCurrent && !isIn) reportOut();
    });
    return () => {
      isCurrent = false;
      fade.stop();
    };
  }, [isIn, presence]);

  const translateY = presence.interpolate({ inputRange: [0, 1], outputRange: [RISE, 0] });
  return { fade: { opacity: presence }, rise: { transform: [{ translateY }] } };
}
