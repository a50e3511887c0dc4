import type { ChatMessage } from './chatRecords';

/** A message has no id: it is known by its author, its time and what it says. */
export const isSameMessage = (a: ChatMessage, b: ChatMessage) =>
  a.chat_user_id === b.chat_user_id &&
  a.chat_create_time === b.chat_create_time &&
  a.chat_message === b.chat_message &&
  a.chat_list_files?.[0] === b.chat_list_files?.[0];
