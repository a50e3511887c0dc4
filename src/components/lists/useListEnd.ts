import { useRef } from 'react';
import type { FlatListProps } from 'react-native';

type Handlers = Pick<FlatListProps<unknown>, 'onLayout' | 'onContentSizeChange'>;

/**
 * The handlers that tell when a list's end is in sight. The platform's list can be relied on for that only while
 * it is scrolled, so rows that do not fill the screen are reported from here, once for each number of rows.
 */
export function useListEnd(rowCount: number, onEnd: () => void, callers: Handlers) {
  const heights = useRef({ frame: 0, content: 0 });
  const reportedAtCount = useRef(0);

  const fitsOnScreen = () => heights.current.content > 0 && heights.current.content <= heights.current.frame;

  const measure = (measured: Partial<typeof heights.current>) => {
    heights.current = { ...heights.current, ...measured };
    if (!fitsOnScreen() || reportedAtCount.current === rowCount) return;
    reportedAtCount.current = rowCount;
    onEnd();
  };

  return {
    onLayout: (event) => {
      callers.onLayout?.(event);
      measure({ frame: event.nativeEvent.layout.height });
    },
    onContentSizeChange: (width, height) => {
      callers.onContentSizeChange?.(width, height);
      measure({ content: height });
    },
    onEndReached: () => {
      if (!fitsOnScreen()) onEnd();
    },
  } satisfies Partial<FlatListProps<unknown>>;
}
