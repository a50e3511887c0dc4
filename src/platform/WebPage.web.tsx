import { useEffect, useEffectEvent, useImperativeHandle, useState } from 'react';

import { addSpareEntry } from './backKey.web';
import type { WebPageProps } from './webPageTypes';

export const isFramed: boolean = true;

const PERMISSIONS = 'allow-scripts allow-forms allow-popups allow-popups-to-escape-sandbox';

/** Other sites need their own storage to work. A page of our host would reach the application's by the same right. */
const permissionsOf = (url: string) =>
  URL.canParse(url) && new URL(url).origin !== location.origin ? `${PERMISSIONS} allow-same-origin` : PERMISSIONS;

export function WebPage({ ref, url, title, onLoadStart, onProgress, onError }: WebPageProps) {
  const [attempt, setAttempt] = useState(0);
  useImperativeHandle(ref, () => ({
    goBack: () => undefined,
    goForward: () => undefined,
    reload: () => setAttempt(attempt + 1),
  }));

  const start = useEffectEvent(() => {
    onLoadStart();
    onProgress(0.2);
  });
  const fail = useEffectEvent(onError);

  // A frame never reports a failed load, so the host is asked beside it.
  useEffect(() => {
    const probe = new AbortController();
    start();
    fetch(url, { method: 'HEAD', mode: 'no-cors', credentials: 'omit', signal: probe.signal }).catch(
      () => probe.signal.aborted || fail(),
    );
    return () => {
      probe.abort();
      addSpareEntry();
    };
  }, [url, attempt]);

  return (
    <iframe
      key={`${attempt} ${url}`}
      title={title}
      src={url}
      sandbox={permissionsOf(url)}
      referrerPolicy="no-referrer"
      onLoad={() => onProgress(1)}
      style={{ flex: 1, width: '100%', border: 0, background: 'white' }}
    />
  );
}
