import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing, Platform } from 'react-native';

/** A value that runs to 1 while `isIn`, and else back to 0, where it calls `onOut`. */
export function useFade(isIn: boolean, onOut?: () => void): Animated.Value {
  const [presence] = useState(() => new Animated.Value(0));
  const reportOut = useEffectEvent(() => onOut?.());

  useEffect(() => {
    let isCurrent = true;
    const fade = Animated.timing(presence, {
      toValue: isIn ? 1 : 0,
      duration: isIn ? 220 : 150,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: Platform.OS !== 'web',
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

  return presence;
}
