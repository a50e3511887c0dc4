import { digest } from '../secrets/digest';

/** Tells a user how many deals have unread messages, at each new message and whenever some are read. */
export const unreadMessagesChannel = (userId: number): Promise<string> => digest(`unread_messages_${userId}`);
