/*
 * Shows a text bubble beside a control, in two measured steps. Once the caller sets `visible`, the
 * view around the control is measured in the application's frame, and the first result mounts the
 * modal. The bubble inside is then laid out unseen, and its size, the anchor and the free area go
 * to `placeBubble`, which settles the side, the position and the arrow. The caller keeps the open
 * state, and closing is only reported to it.
 */
import { useLayoutEffect, useRef, useState, type ReactNode } from 'react';
import {
  Keyboard,
  StyleSheet,
  Text,
  useWindowDimensions,
  View,
  type LayoutRectangle,
  type StyleProp,
  type TextStyle,
} from 'react-native';

import { size, width } from '@/core/config';

import { Colors } from '../theme/Colors';
import { darkModeStyles } from '../theme/darkModeStyles';
import { Font } from '../theme/theme';
import { useDarkLook } from '../theme/useDarkLook';
import { Modal } from '../windows/Modal';
import { useInsets } from '../windows/useInsets';
import { measureInFrame } from './measureInFrame';
import { placeBubble, type Placement } from './placeBubble';

export type BubbleProps = {
  text?: string;
  placement?: Placement;
  isDarkMode?: boolean;
  /** For the text. */
  style?: StyleProp<TextStyle>;
};

type Props = BubbleProps & {
  visible: boolean;
  /** A tap anywhere, Escape or the back key. */
  onClose: () => void;
  /** The control that the bubble points at. */
  children: ReactNode;
};

/**
 * The least distance between the bubble and the screen's edges or insets.
 */
const EDGE = 8;
/**
 * The side of the square that, turned by 45 degrees, forms the arrow.
 */
const ARROW = 10;

/** An explanation at any control, opened by its caller. */
export function TooltipBubble({ visible, onClose, children, ...bubble }: Props) {
  const anchorRef = useRef<View>(null);
  // Undefined until the first measurement, which keeps the modal unmounted. It is not cleared on
  // closing, so from then on the modal stays mounted and follows `visible`.
  const [anchor, setAnchor] = useState<LayoutRectangle>();

  useLayoutEffect(() => {
    if (!visible) return;
    // The ref is read at each call, since a frame requested after the keyboard's hiding can still
    // come when the view is gone and the ref is null.
    const measure = () => anchorRef.current && measureInFrame(anchorRef.current, setAnchor);
    measure();
    // The bubble puts the keyboard away, and what stood above that moves down a moment later.
    const hidden = Keyboard.addListener('keyboardDidHide', () => requestAnimationFrame(measure));
    return () => hidden.remove();
  }, [visible]);

  return (
    <View ref={anchorRef} collapsable={false}>
      {children}
      {anchor && (
        <Modal
          fades
          visible={visible}
          closeModal={onClose}
          label={bubble.text}
          styleModal={styles.layer}
          styleBody={styles.body}
        >
          <Bubble anchor={anchor} {...bubble} />
        </Modal>
      )}
    </View>
  );
}

function Bubble({ anchor, text, placement = 'top', isDarkMode, style }: BubbleProps & { anchor: LayoutRectangle }) {
  const isDark = useDarkLook(isDarkMode);
  const frame = useWindowDimensions();
  const insets = useInsets();
  const [layout, setLayout] = useState<LayoutRectangle>();

  // With a frame of 360 by 800 and insets of 40 above and 20 below, the area runs from 8 to 352
  // across and from 48 to 772 down.
  const area = {
    x: EDGE,
    y: insets.top + EDGE,
    width: frame.width - 2 * EDGE,
    height: frame.height - insets.top - insets.bottom - 2 * EDGE,
  };
  // Undefined in the first render, before `onLayout` has reported a size; the bubble is
  // transparent until then.
  const place = layout && placeBubble(anchor, layout, area, placement);
  // Shared by the bubble and its arrow, so that ground and border run on from one to the other.
  const skin = [styles.skin, isDark && [darkModeStyles.tipsBackgroundColor, darkModeStyles.blueGrayBorderColor]];

  return (
    <View
      role="tooltip"
      onLayout={(event) => setLayout(event.nativeEvent.layout)}
      // Moved by a transform, so that its place has no bearing on how the text wraps.
      style={[
        styles.bubble,
        skin,
        place ? { transform: [{ translateX: place.left }, { translateY: place.top }] } : styles.unplaced,
      ]}
    >
      {place && <View style={[styles.arrow, skin, styles[place.side], { left: place.arrowLeft - ARROW / 2 - 1 }]} />}
      <Text style={[styles.text, isDark && darkModeStyles.secondaryTextColor, style]}>{text}</Text>
    </View>
  );
}

/**
 * `top` and `bottom` are looked up by the side that `placeBubble` returns, so their names must
 * match Placement. Each drops the two borders that face into the bubble once the square is turned.
 * The extra 1 in the offsets makes up for the bubble's border, as absolute children are placed
 * from inside it: an `arrowLeft` of 100 gives a left of 94, and the arrow's centre falls 100 from
 * the outer edge.
 */
const styles = StyleSheet.create({
  layer: { backgroundColor: Colors.TRANSPARENT },
  body: { position: 'absolute', inset: 0, pointerEvents: 'none' },
  bubble: {
    alignSelf: 'flex-start',
    maxWidth: width(320),
    padding: width(10),
    borderRadius: width(6),
    boxShadow: '0 4px 16px rgba(16, 42, 67, 0.25)',
  },
  skin: { borderWidth: 1, borderColor: Colors.INPUT_BORDER_COLOR, backgroundColor: Colors.WHITE },
  unplaced: { opacity: 0 },
  arrow: { position: 'absolute', width: ARROW, height: ARROW, transform: [{ rotate: '45deg' }] },
  top: { bottom: -ARROW / 2 - 1, borderTopWidth: 0, borderLeftWidth: 0 },
  bottom: { top: -ARROW / 2 - 1, borderBottomWidth: 0, borderRightWidth: 0 },
  text: { ...Font.fieldFont, fontSize: size.s12, textAlignVertical: 'top' },
});
