import { type ReactNode, use, useLayoutEffect } from 'react';

import { ParentWindowContext } from './host/ParentWindowContext';
import { createSignal } from './host/signal';

/** The widths at the two ends of a header that its buttons take, and that a notice leaves free. */
export type ButtonRoom = { left: number; right: number };

type FocusedRoot = ButtonRoom & { windowId?: number };

/** The last one is that of the screen which the user sees. */
export const focusedRoots = createSignal<readonly FocusedRoot[]>([]);

type Props = Partial<ButtonRoom> & { isFocused: boolean; children?: ReactNode };

/** Around a screen's header. `Toast.show` is heard only while one of these has the focus; the host does the drawing. */
export function ToastsRoot({ isFocused, left = 0, right = 0, children }: Props) {
  const windowId = use(ParentWindowContext);

  useLayoutEffect(() => {
    if (!isFocused) return;
    const root = { left, right, windowId };
    focusedRoots.set([...focusedRoots.get(), root]);
    return () => focusedRoots.set(focusedRoots.get().filter((other) => other !== root));
  }, [isFocused, left, right, windowId]);

  return children;
}
