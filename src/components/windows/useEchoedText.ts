import { use, useLayoutEffect, useState } from 'react';

import { ParentWindowContext } from './host/ParentWindowContext';

/**
 * The children of a window reach the host one commit after their owner has rendered. In that commit a phone would
 * put the old text back into a controlled input and move its caret, so the input shows what was typed until then.
 * Gives the text to show, and the function to call with every typed text.
 */
export function useEchoedText<Value>(value: Value): [Value | string, (typed: string) => void] {
  const isInWindow = use(ParentWindowContext) !== undefined;
  const [echo, setEcho] = useState<string>();

  useLayoutEffect(() => {
    // oxlint-disable-next-line react/set-state-in-effect -- the second render, together with the host's, is the point
    if (echo !== undefined) setEcho(undefined);
  }, [echo]);

  return [echo ?? value, (typed) => isInWindow && setEcho(typed)];
}
