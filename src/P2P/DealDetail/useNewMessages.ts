import { useEffect, useState } from 'react';

import { useChannel } from '@/core/feed/useChannel';
import { digest } from '@/core/secrets/digest';
import { useAppSelector } from '@/store/hooks';
import { selectAccountId } from '@/store/selectors';

/** Calls back at each message in any of the user's chats. To listen to a chat itself would mark it as read. */
export function useNewMessages(onMessage: () => void): void {
  const userId = useAppSelector(selectAccountId);
  const [channel, setChannel] = useState<string>();
  useEffect(() => {
    if (userId === null) return;
    // It fails only where the network has not brought the code, and then there is no feed either.
    digest(`unread_messages_${userId}`).then(setChannel, () => undefined);
  }, [userId]);
  useChannel(channel, onMessage);
}
