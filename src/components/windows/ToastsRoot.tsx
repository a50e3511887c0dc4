import { type ReactNode, useLayoutEffect } from 'react';

const focusedRoots = new Set<object>();

export const hasFocusedToastsRoot = () => focusedRoots.size > 0;

/** Around a screen's header. `Toast.show` is heard only while one of these has the focus; the host does the drawing. */
export function ToastsRoot({ isFocused, children }: { isFocused: boolean; children?: ReactNode }) {
  useLayoutEffect(() => {
    if (!isFocused) return;
    const root = {};
    focusedRoots.add(root);
    return () => void focusedRoots.delete(root);
  }, [isFocused]);

  return children;
}
