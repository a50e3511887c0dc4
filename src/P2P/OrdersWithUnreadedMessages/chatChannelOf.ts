import { chatSalt } from '@/core/config';
import { digest } from '@/core/secrets/digest';

import type { DealListItem } from '../state/deals/dealRecords';

/** The channel on which this user hears a deal's chat. Where the entry doesn't name it, it is derived as the service does. */
export const chatChannelOf = async (deal: DealListItem, userId: number): Promise<string> =>
  deal.private_chat_channel || digest(`chat_socket-${deal.id}-${chatSalt}-${userId}`);
