import { useEffect, useLayoutEffect, useRef } from 'react';

import { socketClient, type SocketMessage } from './socketClient';

/** Listens to a channel while the component is mounted and the name is given. The newest handlers are called. */
export const useChannel = <T = unknown>(
  channel: string | undefined,
  handler: (message: SocketMessage<T>) => void,
  onResubscribed?: () => void,
): void => {
  const newest = useRef({ channel, handler, onResubscribed });
  useLayoutEffect(() => {
    newest.current = { channel, handler, onResubscribed };
  });

  useEffect(() => {
    if (!channel) return undefined;
    // Between a draw and this effect's end, the handlers may already belong to another channel.
    const own = () => (newest.current.channel === channel ? newest.current : undefined);
    return socketClient.subscribe<T>(
      channel,
      (message) => own()?.handler(message),
      () => own()?.onResubscribed?.(),
    ).unsubscribe;
  }, [channel]);
};
