import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing, type LayoutChangeEvent } from 'react-native';

import { window } from '@/core/config';

import { COMING_MS, type Edge, GOING_MS } from './presenceTimes';

/** The view that takes the styles of `usePresence`. */
export const MovingView = Animated.View;

/**
 * Brings something in while `isIn`, and else takes it out again, after which `onOut` is called: by the style `fade`,
 * or by `slide`, which moves it by its own height over an edge of the screen. What slides has `onSlideLayout` too.
 */
export function usePresence(isIn: boolean, edge: Edge, onOut?: () => void) {
  const [presence] = useState(() => new Animated.Value(0));
  // Until it has been measured it waits out of sight. No state: drawn again in the middle of a move, it would flicker.
  const [ownHeight] = useState(() => new Animated.Value(window.height));
  const reportOut = useEffectEvent(() => onOut?.());

  useEffect(() => {
    let isCurrent = true;
    const move = Animated.timing(presence, {
      toValue: isIn ? 1 : 0,
      duration: isIn ? COMING_MS : GOING_MS,
      easing: isIn ? Easing.out(Easing.cubic) : Easing.in(Easing.quad),
      useNativeDriver: true,
    });
    // Also after a move that the system cut short: nothing may stay half closed.
    move.start(() => {
      if (isCurrent && !isIn) reportOut();
    });
    return () => {
      isCurrent = false;
      move.stop();
    };
  }, [isIn, presence]);

  const share = presence.interpolate({ inputRange: [0, 1], outputRange: [edge === 'top' ? -1 : 1, 0] });
  return {
    fade: { opacity: presence },
    slide: { transform: [{ translateY: Animated.multiply(share, ownHeight) }] },
    onSlideLayout: ({ nativeEvent }: LayoutChangeEvent) => ownHeight.setValue(nativeEvent.layout.height),
  };
}
