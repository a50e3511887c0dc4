// Reached only through `import()`: these libraries must stay out of the start.
import { type ReactElement, useEffect, useState } from 'react';
import { Gesture, GestureDetector, GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated, { clamp, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import Sortable from 'react-native-sortables';
import { scheduleOnRN } from 'react-native-worklets';

import type { SliderProps, SwipeKit } from './SwipeContext';
import { COVERED_OPACITY, swipeStyles as styles } from './swipeStyles';

const SLIDE = { duration: 180 };
/** A move of this many points decides between a swipe and a scroll. */
const SLOP = 10;
/** A fling counts as if it went on for this many seconds. */
const COASTING = 0.1;

function DraggedSlider({ isOpen, openWidth, onDrag, onSettle, keys, children }: SliderProps) {
  const uncovered = useSharedValue(isOpen ? openWidth : 0);

  useEffect(() => {
    const target = isOpen ? openWidth : 0;
    if (uncovered.get() !== target) uncovered.set(withTiming(target, SLIDE));
  }, [isOpen, openWidth, uncovered]);

  const drag = Gesture.Pan()
    .activeOffsetX(isOpen ? [-SLOP, SLOP] : -SLOP)
    .failOffsetY([-SLOP, SLOP])
    .onStart(() => {
      'worklet';
      scheduleOnRN(onDrag);
    })
    .onChange(({ changeX }) => {
      'worklet';
      uncovered.set(clamp(uncovered.get() - changeX, 0, openWidth));
    })
    .onEnd(({ velocityX }) => {
      'worklet';
      const opens = uncovered.get() - velocityX * COASTING > openWidth / 2;
      uncovered.set(withTiming(opens ? openWidth : 0, SLIDE));
      scheduleOnRN(onSettle, opens);
    });

  const front = useAnimatedStyle(() => ({ transform: [{ translateX: -uncovered.get() }] }));
  const behind = useAnimatedStyle(() => ({ opacity: Math.max(COVERED_OPACITY, uncovered.get() / openWidth) }));

  return (
    <>
      <GestureDetector gesture={drag} touchAction="pan-y">
        <Animated.View style={[styles.front, front]}>{children}</Animated.View>
      </GestureDetector>
      <Animated.View style={[styles.keysLayer, { width: openWidth }, behind]}>{keys}</Animated.View>
    </>
  );
}

export const gestureKit: SwipeKit = { Root: GestureHandlerRootView, Slider: DraggedSlider };

// Without a style of its own the root would stretch.
const asTallAsItsRows = {};

type SortableRowsProps = {
  keys: string[];
  gap: number;
  renderRow: (key: string, isDragged: boolean) => ReactElement;
  onReorder: (keys: string[]) => void;
};

/** Rows that a long press picks up. */
export function SortableRows({ keys, gap, renderRow, onReorder }: SortableRowsProps) {
  const [draggedKey, setDraggedKey] = useState<string>();

  return (
    <GestureHandlerRootView style={asTallAsItsRows}>
      <Sortable.Grid
        data={keys}
        keyExtractor={(key) => key}
        renderItem={({ item }) => renderRow(item, item === draggedKey)}
        rowGap={gap}
        overDrag="vertical"
        activeItemScale={1.02}
        inactiveItemOpacity={0.7}
        enableActiveItemSnap={false}
        onDragStart={({ key }) => setDraggedKey(key)}
        onDragEnd={({ data }) => {
          setDraggedKey(undefined);
          onReorder(data);
        }}
      />
    </GestureHandlerRootView>
  );
}
