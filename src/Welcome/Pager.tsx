import { type ReactElement, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { type NativeScrollEvent, ScrollView, View } from 'react-native';

import { window } from '@/core/config';

import { welcomeStyles as styles } from './welcomeStyles';

export type PagerRef = { turnForward: () => void };

type Props = {
  ref: Ref<PagerRef>;
  index: number;
  onIndexChanged: (index: number) => void;
  children: ReactElement[];
};

/** How near to its place, in pages, a page counts as turned to. */
const SETTLED = 0.02;

/** Pages side by side, with a dot for each. */
export function Pager({ ref, index, onIndexChanged, children }: Props) {
  const scrollView = useRef<ScrollView>(null);
  const [pageWidth, setPageWidth] = useState(window.width);
  // The page that is turned to, or was reached last: a tap that comes while the pages still move counts from there.
  const goal = useRef({ page: index, isAhead: false });

  const turnForward = () => {
    const page = Math.min(goal.current.page + 1, children.length - 1);
    goal.current = { page, isAhead: true };
    scrollView.current?.scrollTo({ x: page * pageWidth });
  };
  useImperativeHandle(ref, () => ({ turnForward }));

  // A browser does not tell when the scrolling has ended, so the position does.
  const followScroll = ({ contentOffset }: NativeScrollEvent) => {
    const position = contentOffset.x / pageWidth;
    const page = Math.round(position);
    if (Math.abs(position - page) > SETTLED || !children[page]) return;
    if (page === goal.current.page || !goal.current.isAhead) goal.current = { page, isAhead: false };
    onIndexChanged(page);
  };

  return (
    <>
      <ScrollView
        ref={scrollView}
        testID="pager"
        horizontal
        pagingEnabled
        bounces={false}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScrollBeginDrag={() => (goal.current.isAhead = false)}
        onScroll={({ nativeEvent }) => followScroll(nativeEvent)}
        onLayout={({ nativeEvent }) => setPageWidth(nativeEvent.layout.width)}
      >
        {children.map((page, pageIndex) => (
          <View key={page.key} aria-hidden={pageIndex !== index} style={[styles.page, { width: pageWidth }]}>
            {page}
          </View>
        ))}
      </ScrollView>
      <View style={styles.dots}>
        {children.map((page, pageIndex) => (
          <View key={page.key} style={[styles.dot, pageIndex === index && styles.activeDot]} />
        ))}
      </View>
    </>
  );
}
