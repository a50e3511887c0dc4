import { type ReactNode, use, useLayoutEffect } from 'react';

import { ParentWindowContext } from './host/ParentWindowContext';
import { createSignal } from './host/signal';

/** What a notice must know of the header that it covers. */
type CoveredHeader = {
  /** What the buttons take at the two ends: there a tap passes the notice. */
  left: number;
  right: number;
  /** The buttons' glyphs in their row, which the notice draws again. */
  glyphs: ReactNode;
  height: number;
};

type FocusedRoot = { header?: CoveredHeader; windowId?: number };

export const focusedRoots = createSignal<readonly FocusedRoot[]>([]);

type Props = { isFocused: boolean; header?: CoveredHeader; children?: ReactNode };

/** Around a screen's header. `Toast.show` is heard only while one of these has the focus; the host does the drawing. */
export function ToastsRoot({ isFocused, header, children }: Props) {
  const windowId = use(ParentWindowContext);

  useLayoutEffect(() => {
    if (!isFocused) return;
    const root = { header, windowId };
    focusedRoots.set([...focusedRoots.get(), root]);
    return () => focusedRoots.set(focusedRoots.get().filter((other) => other !== root));
  }, [isFocused, header, windowId]);

  return children;
}
