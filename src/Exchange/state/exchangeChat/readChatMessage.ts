import { isRecord } from '@/core/api/answer';
import { toFlag } from '@/core/helpers/toFlag';
import { toId } from '@/core/helpers/toId';
import { toText } from '@/core/helpers/toText';

import type { ExchangeChatMessage } from '../records';

/** A message of an answer or of the feed, whose ids and flags may come as texts. Undefined for what is none. */
export function readChatMessage(sent: unknown): ExchangeChatMessage | undefined {
  if (!isRecord(sent)) return undefined;
  const id = toId(sent.id);
  if (id === undefined) return undefined;
  return {
    id,
    user_id: toId(sent.user_id),
    user_name: toText(sent.user_name),
    message: toText(sent.message),
    create_time: toText(sent.create_time),
    support: toFlag(sent.support),
    online: toFlag(sent.online),
  };
}
