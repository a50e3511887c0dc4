import { useEffect, useRef, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';

import { TAPPING_MS } from '@/core/helpers/pause';

import { createSignal, useSignal } from './signal';

/** How far above and below its last tap an impatient finger may land. */
const REACH = 44;

const tapped = createSignal<{ y: number } | undefined>(undefined);

/**
 * Lies over the row of a window that was tapped last, from when the window lets go of the screen until the tapping has
 * ended: the next tap was meant for the window's button, and must not hit what stands behind it.
 */
export function TapCover() {
  const place = useSignal(tapped);
  useEffect(() => {
    if (!place) return;
    const timer = setTimeout(() => tapped.set(undefined), TAPPING_MS);
    return () => clearTimeout(timer);
  }, [place]);

  return place && <View testID="tap-cover" collapsable={false} style={[styles.row, { top: place.y - REACH }]} />;
}

let lastTapY: number | undefined;

/** The prop by which the host notes each tap, wherever it lands. */
export const tapWatch = {
  onStartShouldSetResponderCapture: ({ nativeEvent }: GestureResponderEvent) => {
    lastTapY = nativeEvent.pageY;
    return false;
  },
};

/**
 * Lies between a window's backdrop and its body, over the row of the control that opened it, until the tapping has ended:
 * the further taps must not close what the first one has opened.
 */
export function OpenerCover() {
  const [y, setY] = useState(lastTapY);
  useEffect(() => {
    const timer = setTimeout(() => setY(undefined), TAPPING_MS);
    return () => clearTimeout(timer);
  }, []);

  return y !== undefined && <View collapsable={false} style={[styles.row, { top: y - REACH }]} />;
}

/** The prop by which a window's body notes where it is tapped, and has that covered once the window is not open. */
export function useTapCover(isOpen: boolean) {
  const lastTap = useRef<number>(undefined);

  useEffect(() => {
    if (!isOpen) return;
    return () => {
      if (lastTap.current !== undefined) tapped.set({ y: lastTap.current });
      lastTap.current = undefined;
    };
  }, [isOpen]);

  // Asked of each touch, also of one on a button that is at rest.
  const onStartShouldSetResponderCapture = ({ nativeEvent }: GestureResponderEvent) => {
    lastTap.current = nativeEvent.pageY;
    return false;
  };
  return { onStartShouldSetResponderCapture };
}

const styles = StyleSheet.create({
  row: { position: 'absolute', left: 0, right: 0, height: 2 * REACH },
});
