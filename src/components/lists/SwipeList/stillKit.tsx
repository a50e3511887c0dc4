import { View } from 'react-native';

import type { SliderProps, SwipeKit } from './SwipeContext';
import { COVERED_OPACITY, swipeStyles as styles } from './swipeStyles';

function StillSlider({ isOpen, openWidth, keys, children }: SliderProps) {
  return (
    <>
      <View style={[styles.front, isOpen && { transform: [{ translateX: -openWidth }] }]}>{children}</View>
      <View style={[styles.keysLayer, { width: openWidth, opacity: isOpen ? 1 : COVERED_OPACITY }]}>{keys}</View>
    </>
  );
}

/** Rows that can't be dragged yet. */
export const stillKit: SwipeKit = { Root: View, Slider: StillSlider };
