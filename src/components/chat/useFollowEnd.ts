import { useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';

const NEAR_END = 8;

/** Properties for a scroll view that opens at its end and, unless `isLocked`, goes there whenever its content grows. */
export function useFollowEnd(isLocked: boolean) {
  const ref = useRef<ScrollView>(null);
  const hasOpened = useRef(false);
  const isAtEnd = useRef(true);
  const jumpToEnd = () => ref.current?.scrollToEnd({ animated: false });

  return {
    ref,
    // A busy room drops its oldest messages, and what is being read must not move up for it.
    maintainVisibleContentPosition: isLocked ? { minIndexForVisible: 0 } : undefined,
    scrollEventThrottle: 100,
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      const { contentSize, contentOffset, layoutMeasurement } = nativeEvent;
      isAtEnd.current = contentSize.height - contentOffset.y - layoutMeasurement.height < NEAR_END;
    },
    onContentSizeChange: () => {
      if (!isLocked || !hasOpened.current) jumpToEnd();
      hasOpened.current = true;
    },
    // The keyboard takes room from below, and would hide the message that is being answered.
    onLayout: () => {
      if (isAtEnd.current) jumpToEnd();
    },
  };
}
