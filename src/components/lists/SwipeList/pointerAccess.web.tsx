import { useEffect, useRef, useState, type FocusEvent, type PointerEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppIcon } from '../../icons/AppIcon';
import type { PointerAccess, RowControl } from './pointerAccessTypes';

/** The Tab key scrolls a row into sight, which must not shut it. */
export const isKeyFocused = (): boolean => document.querySelector('[data-swipe-keys] :focus-visible') !== null;

/**
 * Opens a row while the keyboard is on its keys, or the mouse has touched the grip at its right edge. Opening
 * on any hover would pull the row's own controls from under the pointer.
 */
export function usePointerAccess({ isOpen, open, close }: RowControl): PointerAccess {
  const rowRef = useRef<HTMLElement>(null);
  const wasDragged = useRef(false);
  const wasOpenedByGrip = useRef(false);
  const [isHovered, setHovered] = useState(false);

  // A drag with the mouse ends in a click on whatever it began on.
  useEffect(() => {
    const row = rowRef.current;
    const forgetDrag = () => (wasDragged.current = false);
    const swallowClick = (event: MouseEvent) => {
      if (wasDragged.current && event.detail > 0) event.stopPropagation();
    };
    row?.addEventListener('pointerdown', forgetDrag, true);
    row?.addEventListener('click', swallowClick, true);
    return () => {
      row?.removeEventListener('pointerdown', forgetDrag, true);
      row?.removeEventListener('click', swallowClick, true);
    };
  }, []);

  const touchGrip = () => {
    wasOpenedByGrip.current = true;
    open();
  };
  const leave = () => {
    setHovered(false);
    if (wasOpenedByGrip.current) close();
    wasOpenedByGrip.current = false;
  };

  return {
    rowProps: {
      ref: rowRef,
      onPointerEnter: (event: PointerEvent) => setHovered(event.pointerType === 'mouse'),
      onPointerLeave: leave,
    },
    keysProps: {
      dataSet: { swipeKeys: '' },
      onFocus: (event: FocusEvent) => event.target.matches(':focus-visible') && open(),
      onBlur: (event: FocusEvent) => !event.currentTarget.contains(event.relatedTarget) && close(),
    },
    grip: isHovered && !isOpen && (
      <View testID="swipe-grip" onPointerEnter={touchGrip} style={styles.grip}>
        <AppIcon name="left_short" size={14} />
      </View>
    ),
    onDrag: () => (wasDragged.current = true),
  };
}

const styles = StyleSheet.create({
  grip: {
    position: 'absolute',
    zIndex: 2,
    top: 0,
    right: 0,
    bottom: 0,
    width: 16,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
