import { type ReactNode, use, useLayoutEffect } from 'react';

import { ParentWindowContext } from './host/ParentWindowContext';
import { createSignal } from './host/signal';

/** `left` and `right` are what the header's buttons take at its two ends, and what a notice leaves free. */
type FocusedRoot = { left: number; right: number; windowId?: number };

export const focusedRoots = createSignal<readonly FocusedRoot[]>([]);

type Props = { isFocused: boolean; left?: number; right?: number; children?: ReactNode };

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
