import { AccessibilityInfo, Keyboard, type View, type ViewProps } from 'react-native';

import { addBackHandler } from '@/platform/backKey';

/** Props that take what lies under a window away from screen readers. */
export const outOfReach = (isOut: boolean): ViewProps => ({
  accessibilityElementsHidden: isOut,
  importantForAccessibility: isOut ? 'no-hide-descendants' : 'auto',
});

/** Gives the function that brings the focus back to where it is now. On phones the screen reader sees to that. */
export const rememberFocus = () => () => {};

/** Ends the editing under a window that has just come up, and leads the screen reader into the window. */
export function enterWindow(body: View): void {
  Keyboard.dismiss();
  AccessibilityInfo.sendAccessibilityEvent(body, 'focus');
}

/** Calls `dismiss` for the keys that close a window, which then do nothing else. Gives the function that stops it. */
export const onDismissKey = (dismiss: () => void): (() => void) =>
  addBackHandler(() => {
    dismiss();
    return true;
  });
