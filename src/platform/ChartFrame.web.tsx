import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';

import type { ChartFrameProps } from './chartFrameTypes';

export function ChartFrame({ ref, html, title, onMessage }: ChartFrameProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  // The page has no origin that could be named.
  useImperativeHandle(ref, () => ({ send: (message) => frame.current?.contentWindow?.postMessage(message, '*') }));

  const hear = useEffectEvent(({ source, data }: MessageEvent) => {
    if (source && source === frame.current?.contentWindow && typeof data === 'string') onMessage(data);
  });
  useEffect(() => {
    const listener = (event: MessageEvent) => hear(event);
    addEventListener('message', listener);
    return () => removeEventListener('message', listener);
  }, []);

  return (
    <iframe
      ref={frame}
      title={title}
      srcDoc={html}
      sandbox="allow-scripts"
      style={{ flex: 1, width: '100%', minHeight: 0, border: 0 }}
    />
  );
}
