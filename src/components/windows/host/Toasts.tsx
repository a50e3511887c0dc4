import { useEffect, useLayoutEffect, useSyncExternalStore } from 'react';
import {
  AccessibilityInfo,
  KeyboardAvoidingView,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

import { fontFamily, size } from '@/core/config';
import { type Notice, RootToast, Toast, type ToastType } from '@/core/toast';

import { Touchable } from '../../buttons/Touchable';
import { AppIcon } from '../../icons/AppIcon';
import { Colors } from '../../theme/Colors';
import { focusedRoots } from '../ToastsRoot';
import { useInsets } from '../useInsets';
import { useSignal } from './signal';
import { FadingView, useFade } from './useFade';

const topFills: Record<ToastType, string> = { success: '#5CB85C', error: '#D9534F', warning: Colors.YELLOW };
const bottomFills: Record<ToastType, string> = { ...topFills, warning: '#F0AD4E' };

/** A notice raised while no header has the focus, during the start-up for one, is not kept for later. */
function dropUnheardNotice(): void {
  if (Toast.current() && focusedRoots.get().length === 0) Toast.hide();
}

/** `Toast` at the top edge and `RootToast` at the bottom edge, above all screens and windows. */
export function Toasts({ topWindowId }: { topWindowId?: number }) {
  const insets = useInsets();
  useLayoutEffect(() => Toast.subscribe(dropUnheardNotice), []);
  const top = useSyncExternalStore(Toast.subscribe, Toast.current);
  const bottom = useSyncExternalStore(RootToast.subscribe, RootToast.current);

  return (
    <KeyboardAvoidingView behavior="padding" style={styles.layer}>
      <View style={styles.topEdge}>{top && <TopBanner notice={top} topWindowId={topWindowId} />}</View>
      {bottom && (
        <Banner
          testID="root-toast"
          notice={bottom}
          onPress={() => {
            RootToast.hide();
            bottom.onPress?.();
          }}
          style={{ backgroundColor: bottom.fill ?? bottomFills[bottom.type], paddingBottom: insets.bottom }}
        />
      )}
    </KeyboardAvoidingView>
  );
}

/** Leaves the buttons of the header in sight free. A window hides the screen's header, and may have its own. */
function TopBanner({ notice, topWindowId }: { notice: Notice; topWindowId?: number }) {
  const insets = useInsets();
  const headers = useSignal(focusedRoots).filter(({ windowId }) => windowId === topWindowId);
  const place = {
    marginLeft: Math.max(0, ...headers.map(({ left }) => left)),
    marginRight: Math.max(0, ...headers.map(({ right }) => right)),
  };

  return (
    <Banner
      testID="toast"
      notice={notice}
      onPress={Toast.hide}
      place={place}
      style={[styles.top, { backgroundColor: notice.fill ?? topFills[notice.type], paddingTop: insets.top }]}
      textStyle={styles.topText}
    />
  );
}

type BannerProps = {
  testID: string;
  notice: Notice;
  onPress: () => void;
  place?: ViewStyle;
  style: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

function Banner({ testID, notice, onPress, place, style, textStyle }: BannerProps) {
  const { fade } = useFade(true);
  // Phones speak it through this call, browsers because of the role.
  useEffect(() => AccessibilityInfo.announceForAccessibility(notice.message), [notice]);

  return (
    <FadingView role="alert" testID={testID} style={[place, fade]}>
      <Touchable adjoins onPress={onPress} style={style}>
        <View style={[styles.content, notice.onPress && styles.link]}>
          <Text numberOfLines={8} style={[styles.text, textStyle]}>
            {notice.message}
          </Text>
          {notice.onPress && <AppIcon name="right_short" size={size.s20} style={styles.arrow} />}
        </View>
      </Touchable>
    </FadingView>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', inset: 0, zIndex: 1000, justifyContent: 'space-between', pointerEvents: 'box-none' },
  topEdge: { pointerEvents: 'box-none' },
  top: { borderBottomLeftRadius: size.s10, borderBottomRightRadius: size.s10 },
  content: { justifyContent: 'center', minHeight: 56, paddingHorizontal: size.s16, paddingVertical: size.s10 },
  link: { paddingHorizontal: size.s30 },
  // In the margin, which the text leaves free.
  arrow: { position: 'absolute', right: size.s6, color: Colors.WHITE },
  text: { textAlign: 'center', color: Colors.WHITE, fontSize: size.s14, lineHeight: size.s18 },
  topText: { fontFamily: fontFamily.Roboto },
});
