import type { Failure } from '@/core/answer';

import type { ChatMessage } from '../deals/dealRecords';
import type { ChatAction } from './chatActionTypes';

export type ChatState = {
  /** Oldest first. */
  messages: ChatMessage[];
  loading: boolean;
  errors: Failure | null;
};

export const initialChatState: ChatState = {
  messages: [],
  loading: false,
  errors: null,
};

export function ChatReducers(state = initialChatState, _action: ChatAction): ChatState {
  return state;
}
