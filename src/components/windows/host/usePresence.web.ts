// The browser runs these by itself. `Animated` would redraw in every frame, and weighs on the start.
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import { COMING_MS, type Edge, GOING_MS } from './presenceTimes';

export const MovingView = View;

export function usePresence(isIn: boolean, edge: Edge, onOut?: () => void) {
  const reportOut = useEffectEvent(() => onOut?.());

  useEffect(() => {
    if (isIn) return;
    const timer = setTimeout(() => reportOut(), GOING_MS);
    return () => clearTimeout(timer);
  }, [isIn]);

  const moves = isIn ? coming : going;
  return { fade: moves.fade, slide: moves[edge], onSlideLayout: undefined };
}

const animation = (keyframes: object, ms: number, easing: string) =>
  ({
    animationKeyframes: [keyframes],
    animationDuration: `${ms}ms`,
    animationTimingFunction: easing,
    animationFillMode: 'forwards',
  }) as ViewStyle;

const clear = { opacity: 0 };
const above = { transform: 'translateY(-100%)' };
const below = { transform: 'translateY(100%)' };

const comeFrom = (place: object) => animation({ from: place }, COMING_MS, 'cubic-bezier(0.33, 1, 0.68, 1)');
const goTo = (place: object) => animation({ to: place }, GOING_MS, 'cubic-bezier(0.11, 0, 0.5, 0)');

const coming = StyleSheet.create({ fade: comeFrom(clear), top: comeFrom(above), bottom: comeFrom(below) });
const going = StyleSheet.create({ fade: goTo(clear), top: goTo(above), bottom: goTo(below) });
