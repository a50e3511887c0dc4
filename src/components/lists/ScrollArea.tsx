import { use, useEffect, useRef, useState, type Ref } from 'react';
import { Keyboard, Platform, ScrollView, StyleSheet, View, type ScrollViewProps } from 'react-native';

import { keyboardShouldPersistTaps } from '@/core/config';

import { useDarkLook } from '../theme/useDarkLook';
import { ParentWindowContext } from '../windows/host/ParentWindowContext';
import { useRefresh } from './useRefresh';

type Props = Omit<ScrollViewProps, 'refreshControl'> & {
  ref?: Ref<ScrollView>;
  onRefresh?: () => void;
  isRefreshing?: boolean;
};

/** The scrolling body of a screen that is no list. It reloads like a list and keeps the focused input above the keyboard. */
export function ScrollArea({
  onRefresh,
  isRefreshing = false,
  style,
  contentContainerStyle,
  children,
  ...props
}: Props) {
  const isDark = useDarkLook();
  const { refreshControl, reloadButton } = useRefresh({ onRefresh, isRefreshing, isDark });
  // A window rises above the keyboard as a whole.
  const avoidsKeyboard = use(ParentWindowContext) === undefined;
  const { frame, covered } = useKeyboardOverlap(avoidsKeyboard);

  return (
    <View ref={frame} collapsable={false} style={[styles.frame, style]}>
      <ScrollView
        automaticallyAdjustKeyboardInsets={avoidsKeyboard}
        keyboardShouldPersistTaps={keyboardShouldPersistTaps}
        {...props}
        refreshControl={refreshControl}
        style={{ marginBottom: covered }}
        contentContainerStyle={[styles.content, contentContainerStyle]}
      >
        {reloadButton}
        {children}
      </ScrollView>
    </View>
  );
}

/** How much of a view Android's keyboard covers. A scroll view that shrinks by it brings its focused input into sight. */
function useKeyboardOverlap(isWanted: boolean) {
  const frame = useRef<View>(null);
  const [covered, setCovered] = useState(0);

  useEffect(() => {
    if (Platform.OS !== 'android' || !isWanted) return;
    const shown = Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) =>
      frame.current?.measure((_x, _y, _width, height, _pageX, pageY) =>
        setCovered(Math.max(0, pageY + height - endCoordinates.screenY)),
      ),
    );
    const hidden = Keyboard.addListener('keyboardDidHide', () => setCovered(0));
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, [isWanted]);

  return { frame, covered };
}

const styles = StyleSheet.create({
  frame: { flexGrow: 1, flexShrink: 1 },
  content: { flexGrow: 1 },
});
