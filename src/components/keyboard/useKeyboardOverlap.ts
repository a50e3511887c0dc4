import { useEffect, useRef, useState } from 'react';
import { Keyboard, type KeyboardEvent, type View } from 'react-native';

// A view that has left the screen reports no numbers.
const measureBottom = (view: View | null, done: (bottom: number) => void) =>
  view?.measure((_x, _y, _width, height, _pageX, pageY) => done(pageY + height || 0));

/**
 * How much of a view the keyboard covers. The view takes `frameProps`, and must keep its own size when it makes room.
 * It is measured at each change of its layout too: Android's tab bar hides only after the keyboard has come.
 */
export function useKeyboardOverlap(isWanted: boolean) {
  const frameRef = useRef<View>(null);
  const [keyboardTop, setKeyboardTop] = useState(() => (isWanted ? Keyboard.metrics()?.screenY : undefined));
  const [frameBottom, setFrameBottom] = useState(0);

  useEffect(() => {
    if (!isWanted) return undefined;
    const show = ({ endCoordinates }: KeyboardEvent) => {
      setKeyboardTop(endCoordinates.screenY);
      measureBottom(frameRef.current, setFrameBottom);
    };
    const hide = () => setKeyboardTop(undefined);
    // Only iOS tells of the keyboard before it moves, and a screen may open between the two events.
    const listeners = [
      Keyboard.addListener('keyboardWillShow', show),
      Keyboard.addListener('keyboardDidShow', show),
      Keyboard.addListener('keyboardWillHide', hide),
      Keyboard.addListener('keyboardDidHide', hide),
    ];
    return () => listeners.forEach((listener) => listener.remove());
  }, [isWanted]);

  const onLayout = isWanted ? () => measureBottom(frameRef.current, setFrameBottom) : undefined;
  // With "Prefer Cross-Fade Transitions" iOS reports a top of 0, which would leave no room at all.
  const covered = keyboardTop ? Math.max(0, frameBottom - keyboardTop) : 0;

  return { covered, frameProps: { ref: frameRef, collapsable: false, onLayout } };
}
