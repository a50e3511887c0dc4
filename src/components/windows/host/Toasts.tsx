import { type ReactNode, useEffect, useLayoutEffect, useState, useSyncExternalStore } from 'react';
import {
  AccessibilityInfo,
  KeyboardAvoidingView,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
} from 'react-native';

import { fontFamily, size, width } from '@/core/config';
import { RootToast, Toast, type ToastType } from '@/core/toast';

import { TapArea } from '../../buttons/TapArea';
import { Touchable } from '../../buttons/Touchable';
import { AppIcon } from '../../icons/AppIcon';
import { Colors } from '../../theme/Colors';
import { focusedRoots } from '../ToastsRoot';
import { useInsets } from '../useInsets';
import type { Edge } from './presenceTimes';
import { useSignal } from './signal';
import { MovingView, usePresence } from './usePresence';

const topFills: Record<ToastType, string> = { success: '#5CB85C', error: '#D9534F', warning: Colors.YELLOW };
const bottomFills: Record<ToastType, string> = { ...topFills, warning: '#F0AD4E' };

const SMALLEST = 56;

/** A notice raised while no header has the focus, during the start-up for one, is not kept for later. */
function dropUnheardNotice(): void {
  if (Toast.current() && focusedRoots.get().length === 0) Toast.hide();
}

/** `Toast` at the top edge and `RootToast` at the bottom edge, above all screens and windows. */
export function Toasts({ topWindowId }: { topWindowId?: number }) {
  useLayoutEffect(() => Toast.subscribe(dropUnheardNotice), []);

  return (
    <KeyboardAvoidingView behavior="padding" style={styles.layer}>
      <TopNotice topWindowId={topWindowId} />
      <BottomNotice />
    </KeyboardAvoidingView>
  );
}

/** The notice that is up or still on its way out, and the props of the view that moves it. */
function useNotice(toast: typeof Toast, edge: Edge) {
  const current = useSyncExternalStore(toast.subscribe, toast.current);
  const [notice, setNotice] = useState(current);
  if (current && current !== notice) setNotice(current);
  const { slide, onSlideLayout } = usePresence(!!current, edge, () => notice && setNotice(undefined));

  // Phones speak it through this call, browsers because of the role.
  useEffect(() => {
    if (current) AccessibilityInfo.announceForAccessibility(current.message);
  }, [current]);

  return { notice, movement: { style: [styles.passing, slide], onLayout: onSlideLayout } };
}

/** What lies under a notice at the top. A window hides the screen's header, and may have its own. */
function useCoveredHeader(topWindowId?: number) {
  const roots = useSignal(focusedRoots).filter(({ header }) => header);
  const header = roots.filter(({ windowId }) => windowId === topWindowId).at(-1)?.header;
  return { height: Math.max(0, ...roots.map((root) => root.header?.height ?? 0)), header };
}

/** It covers the header, whose buttons stay in sight and in reach: the taps between them are the notice's. */
function TopNotice({ topWindowId }: { topWindowId?: number }) {
  const { top } = useInsets();
  const { notice, movement } = useNotice(Toast, 'top');
  const { height, header } = useCoveredHeader(topWindowId);
  if (!notice) return null;

  const betweenButtons = { marginLeft: header?.left, marginRight: header?.right };
  const bounds = { paddingTop: top, minHeight: Math.max(height, top + SMALLEST) };

  return (
    <>
      <MovingView role="alert" testID="toast" {...movement}>
        <View style={[styles.ground, styles.topGround, { backgroundColor: notice.fill ?? topFills[notice.type] }]} />
        {/* A long text reaches below the header, where there are no buttons. */}
        <TapArea onPress={Toast.hide} style={[styles.belowHeader, { top: height }]} />
        <Touchable adjoins onPress={Toast.hide} style={[styles.content, betweenButtons, bounds]}>
          <Message style={styles.topText}>{notice.message}</Message>
        </Touchable>
      </MovingView>
      <View aria-hidden style={[styles.glyphs, { paddingTop: top, height }]}>
        {header?.glyphs}
      </View>
    </>
  );
}

function BottomNotice() {
  const { bottom } = useInsets();
  const { notice, movement } = useNotice(RootToast, 'bottom');
  if (!notice) return null;

  const backgroundColor = notice.fill ?? bottomFills[notice.type];
  return (
    <MovingView role="alert" testID="root-toast" {...movement} style={[styles.bottomEdge, movement.style]}>
      <Touchable
        adjoins
        onPress={() => {
          RootToast.hide();
          notice.onPress?.();
        }}
        style={[styles.content, { backgroundColor, minHeight: SMALLEST + bottom, paddingBottom: bottom }]}
      >
        <Message style={notice.onPress && styles.link}>{notice.message}</Message>
        {notice.onPress && <AppIcon name="right_short" size={size.s20} style={styles.arrow} />}
      </Touchable>
    </MovingView>
  );
}

const Message = ({ style, children }: { style?: StyleProp<TextStyle>; children: ReactNode }) => (
  <Text numberOfLines={8} style={[styles.text, style]}>
    {children}
  </Text>
);

const styles = StyleSheet.create({
  layer: { position: 'absolute', inset: 0, zIndex: 1000, pointerEvents: 'box-none' },
  passing: { pointerEvents: 'box-none' },
  bottomEdge: { marginTop: 'auto' },
  ground: { position: 'absolute', inset: 0, pointerEvents: 'none' },
  topGround: { borderBottomLeftRadius: width(16), borderBottomRightRadius: width(16) },
  belowHeader: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  glyphs: { position: 'absolute', top: 0, left: 0, right: 0, justifyContent: 'center', pointerEvents: 'none' },
  content: { justifyContent: 'center' },
  link: { marginHorizontal: size.s30 },
  // In the margin, which the text leaves free.
  arrow: { position: 'absolute', right: size.s6, color: Colors.WHITE },
  // In a padding, a browser shows the upper half of the first line that is cut off.
  text: {
    marginHorizontal: size.s16,
    marginVertical: size.s10,
    textAlign: 'center',
    color: Colors.WHITE,
    fontSize: size.s14,
    lineHeight: size.s18,
  },
  topText: { fontFamily: fontFamily.Roboto },
});
