// A deal's messages: who hears them, and who has read them.
import { createHash } from 'node:crypto';

import type { Account } from '../../frame/accounts';
import type { Words } from '../../frame/call';
import { timeText } from '../../frame/clock';
import { sandboxState } from '../../frame/module';
import type { Sandbox } from '../../frame/sandbox';
import { type Deal, dealEventsOf, dealsOfParty, type Message, partiesOf, unreadIn } from './record';

/**
 * Part of every chat channel's name, so the application must be built with the same value to
 * listen on the right channel.
 */
const chatSalt = process.env.EXPO_PUBLIC_CHAT_SALT || 'sandbox-10';

/**
 * The id is none of the seeded ones, 101 to 110, so a message from here counts as unread for both
 * parties.
 */
export const arbitrator = { id: 7, name: 'Arbitrator' };

const digest = (text: string) => createHash('sha256').update(text).digest('hex');

/**
 * The party's id is part of the name, so the two sides of one deal have separate channels. That
 * lets each get messages in its own language and be checked for listening separately.
 */
export const chatChannel = (deal: Deal, party: Account): string =>
  digest(`chat_socket-${deal.id}-${chatSalt}-${party.id}`);

export const unreadChannel = (account: Account): string => digest(`unread_messages_${account.id}`);

/** Who may hear a chat's channel, by its name. */
export const chatListenersOf = sandboxState(() => new Map<string, Account>());

/** What a user typed reads the same in every language. */
export const typed = (text: string): Words => [text, text];

/**
 * Any language but "ru" gets the English text. The replacement turns the date at the front around,
 * "1-2-3" into "3.2.1", and leaves the time after it alone.
 */
export const asMessage = ({ author, type, text: [english, russian], files, at }: Message, language: string) => ({
  chat_user_id: author.id,
  user: { name: author.name },
  message_type: type,
  chat_create_time: timeText(at).replace(/^(\d+)-(\d+)-(\d+)/, '$3.$2.$1'),
  chat_message: language === 'ru' ? russian : english,
  chat_list_files: files ?? null,
});

export const unreadDealsOf = (sandbox: Sandbox, account: Account): Deal[] =>
  dealsOfParty(sandbox, account).filter((deal) => unreadIn(deal, account) > 0);

/**
 * Sends the number of deals with unread messages, not of messages: five unread in one deal and one
 * in another give 2.
 */
const publishUnreadCount = (sandbox: Sandbox, account: Account) =>
  sandbox.feed.publish(unreadChannel(account), unreadDealsOf(sandbox, account).length);

/**
 * The count goes out once, after all the deals are cleared, so no intermediate numbers are
 * published.
 */
export const markRead = (sandbox: Sandbox, reader: Account, deals: Deal[]): void => {
  for (const deal of deals) deal.unread.delete(reader);
  publishUnreadCount(sandbox, reader);
};

/** A party who listens to the chat has read the message at once. */
export const postMessage = (sandbox: Sandbox, deal: Deal, draft: Omit<Message, 'at'>): void => {
  const { feed, clock } = sandbox;
  // The time comes from the sandbox's clock, which is why the draft's type leaves out `at`.
  const message = { ...draft, at: clock.now() };
  deal.messages.push(message);
  for (const party of partiesOf(deal)) {
    const channel = chatChannel(deal, party);
    // The author and a party with an open chat channel are skipped. Otherwise the party's count
    // goes up by one, from 0 to 1 on the first message.
    if (party.id !== message.author.id && feed.listeners(channel).length === 0)
      deal.unread.set(party, unreadIn(deal, party) + 1);
    feed.publish(channel, asMessage(message, party.language));
    // Must follow the change to `unread`, or the published count would miss this message.
    publishUnreadCount(sandbox, party);
  }
  // Emitted after the loop, so handlers find the message stored and both parties' unread counts up
  // to date.
  dealEventsOf(sandbox).emit('message', deal, message);
};
