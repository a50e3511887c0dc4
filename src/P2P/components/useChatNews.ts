import { useEffect, useState } from 'react';

import { unreadMessagesChannel } from '@/core/feed/unreadMessagesChannel';
import { useSteadyChannel } from '@/core/feed/useChannel';

/**
 * Calls back at each new message in the chats of the user's deals, and when some are read. To listen to a chat's own channel
 * would count as reading it.
 */
export function useChatNews(userId: number | undefined, onNews: () => void): void {
  const [channel, setChannel] = useState<string>();
  useEffect(() => {
    // Without a network there is no feed either.
    if (userId !== undefined) void unreadMessagesChannel(userId).then(setChannel, () => undefined);
  }, [userId]);
  useSteadyChannel(userId === undefined ? undefined : channel, onNews);
}
