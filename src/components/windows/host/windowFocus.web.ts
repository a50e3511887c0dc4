import type { View, ViewProps } from 'react-native';

import { addBackHandler } from '@/platform/backKey';

/** Props that take what lies under a window away from screen readers, the pointer and the Tab key. */
export const outOfReach = (isOut: boolean) => ({ inert: isOut }) as ViewProps;

/** Gives the function that brings the focus back to the control that has it now, unless something else took it. */
export function rememberFocus(): () => void {
  // A field would bring the keyboard of a phone up again.
  const opener = document.querySelector<HTMLElement>(':focus:not(input, textarea)');
  return () => {
    if (document.activeElement === document.body) opener?.focus({ preventScroll: true });
  };
}

/** Moves the focus into a window that has just come up, unless a field in it has taken it already. */
export function enterWindow(body: View): void {
  const element = body as unknown as HTMLElement;
  if (!element.contains(document.activeElement)) element.focus({ preventScroll: true });
}

/** Calls `dismiss` for the keys that close a window, which then do nothing else. Gives the function that stops it. */
export function onDismissKey(dismiss: () => void): () => void {
  const onKeyDown = (event: KeyboardEvent) => {
    if (event.key === 'Escape' && !event.repeat && !event.isComposing) dismiss();
  };
  // On the way down, since text inputs keep their keys from bubbling.
  document.addEventListener('keydown', onKeyDown, true);
  const stopBackKey = addBackHandler(() => {
    dismiss();
    return true;
  });
  return () => {
    document.removeEventListener('keydown', onKeyDown, true);
    stopBackKey();
  };
}
