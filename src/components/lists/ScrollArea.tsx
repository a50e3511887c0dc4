import { type Ref, type RefObject, use, useImperativeHandle, useRef } from 'react';
import {
  type LayoutChangeEvent,
  Platform,
  ScrollView,
  type ScrollViewProps,
  StyleSheet,
  TextInput,
  View,
} from 'react-native';

import { keyboardShouldPersistTaps } from '@/core/config';

import { AboveKeyboardContext } from '../keyboard/AboveKeyboardContext';
import { useKeyboardOverlap } from '../keyboard/useKeyboardOverlap';
import { useDarkLook } from '../theme/useDarkLook';
import { ParentWindowContext } from '../windows/host/ParentWindowContext';
import { useRefresh } from './useRefresh';

type Props = Omit<ScrollViewProps, 'refreshControl'> & {
  ref?: Ref<ScrollView>;
  onRefresh?: () => void;
  isRefreshing?: boolean;
};

const ROOM_UNDER_INPUT = 16;

/** The scrolling body of a screen that is no list. It reloads like a list and keeps the focused input above the keyboard. */
export function ScrollArea({
  ref,
  onRefresh,
  isRefreshing = false,
  onLayout,
  style,
  contentContainerStyle,
  children,
  ...props
}: Props) {
  const isDark = useDarkLook();
  const refreshControl = useRefresh({ onRefresh, isRefreshing, isDark });
  const scrollRef = useRef<ScrollView>(null);
  const contentRef = useRef<View>(null);
  useImperativeHandle(ref, () => scrollRef.current as ScrollView, []);

  // A window rises above the keyboard as a whole, and so does a body with a foot.
  const hasFoot = use(AboveKeyboardContext);
  const avoidsKeyboard = use(ParentWindowContext) === undefined && !hasFoot;
  const { covered, frameProps } = useKeyboardOverlap(avoidsKeyboard && Platform.OS === 'android');

  const layOut = (event: LayoutChangeEvent) => {
    onLayout?.(event);
    // Android's scroll view brings its focused input into sight by itself when it shrinks.
    if (!hasFoot || Platform.OS !== 'ios') return;
    showFocusedInput(scrollRef.current, contentRef.current, event.nativeEvent.layout.height);
  };

  return (
    <View {...frameProps} style={[styles.frame, style]}>
      <ScrollView
        automaticallyAdjustKeyboardInsets={avoidsKeyboard}
        keyboardShouldPersistTaps={keyboardShouldPersistTaps}
        {...props}
        ref={scrollRef}
        innerViewRef={contentRef as RefObject<View>}
        onLayout={layOut}
        refreshControl={refreshControl}
        style={{ marginBottom: covered }}
        contentContainerStyle={[styles.content, contentContainerStyle]}
      >
        {children}
      </ScrollView>
    </View>
  );
}

function showFocusedInput(scrollView: ScrollView | null, content: View | null, visibleHeight: number) {
  if (!content) return;
  TextInput.State.currentlyFocusedInput()?.measureLayout(
    content,
    (_x, y, _width, height) => scrollView?.scrollTo({ y: Math.max(0, y + height + ROOM_UNDER_INPUT - visibleHeight) }),
    // The input stands in the foot.
    () => {},
  );
}

const styles = StyleSheet.create({
  frame: { flexGrow: 1, flexShrink: 1 },
  content: { flexGrow: 1 },
});
