import { useState } from 'react';
import type { LayoutChangeEvent, PressableProps } from 'react-native';

const smallestTarget = 44;

const slopFor = (side: number) => Math.max(0, Math.ceil((smallestTarget - side) / 2));

/** The props that let a small control be hit on 44 points each way, without changing what is drawn. */
export function useTouchRoom({ adjoins, hitSlop, onLayout }: PressableProps & { adjoins?: boolean }): PressableProps {
  const [across, setAcross] = useState(0);
  const [down, setDown] = useState(0);
  if (adjoins || hitSlop !== undefined) return {};

  return {
    hitSlop: { left: across, right: across, top: down, bottom: down },
    onLayout: (event: LayoutChangeEvent) => {
      setAcross(slopFor(event.nativeEvent.layout.width));
      setDown(slopFor(event.nativeEvent.layout.height));
      onLayout?.(event);
    },
  };
}
