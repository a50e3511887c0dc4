/*
 * Stores notices for each account, newest first, and pushes new ones to the user's devices. A
 * notice is kept with both its texts, and the language is chosen only when it is sent: from the
 * account for a push, from the request for the list. Reading changes a flag on the stored notice,
 * which the unread filter and the account summary then pick up.
 */
import type { Account } from '../frame/accounts';
import { hour, timeText } from '../frame/clock';
import type { ChannelRule } from '../frame/feed';
import { accountState, act, type SandboxModule } from '../frame/module';
import { pageOf, refusal, success } from '../frame/replies';
import type { Sandbox } from '../frame/sandbox';
import { seedAccounts } from '../frame/seedAccounts';

const pageSize = 10;
const channelPrefix = 'mobile_user_notification_';

/** `data` says what the notice links to; the service writes an empty list for nothing. */
type Content = { type: number; body: string; russianBody?: string; data?: object };
/**
 * `isRead` is the only part changed after a notice is stored.
 */
type Notice = Content & { id: number; date: string; isRead: boolean };

/** Newest first. */
const noticesOf = accountState((): Notice[] => []);

const unreadOf = (account: Account) => noticesOf(account).filter((notice) => !notice.isRead);

/**
 * Without a Russian text the plain body serves every language, and missing data turns into an
 * empty list. An empty object counts as given and is sent as it is.
 */
const asSent = ({ id, date, type, body, russianBody = body, data = [] }: Notice, language: string) => ({
  id,
  date,
  type,
  body: language === 'ru' ? russianBody : body,
  data,
});

/** Stores a notice and sends it to every device on which the user is signed in. */
export const notify = (sandbox: Sandbox, account: Account, content: Content): void => {
  // The content is spread first, so the new id, date and unread mark win over anything of the same
  // name in it.
  const notice = { ...content, id: sandbox.nextId(), date: timeText(sandbox.clock.now()), isRead: false };
  noticesOf(account).unshift(notice);
  // Channels are named by device, so each session gets its own message. With no session nothing is
  // sent, but the notice is already stored and appears in the list.
  for (const { deviceId } of sandbox.sessions.of(account))
    sandbox.feed.publish(channelPrefix + deviceId, { lastMessage: asSent(notice, account.language) });
};

/**
 * Gives true for the session's own device, false for another device or no session, and undefined
 * for channels that do not have this prefix.
 */
const ownDeviceOnly: ChannelRule = (channel, session) =>
  channel.startsWith(channelPrefix) ? channel.slice(channelPrefix.length) === session?.deviceId : undefined;

const { boris } = seedAccounts;

const unreadSeeds: Content[] = [
  { type: 20, body: 'Boris has opened a deal with you', russianBody: 'Boris открыл с вами сделку', data: { order: 1 } },
  {
    type: 500,
    body: 'Boris, one of your featured users, has a new offer',
    russianBody: 'У Boris из вашего избранного новое объявление',
    data: { offer: 2, name: boris.name },
  },
  { type: 30, body: 'Your offer ends soon', russianBody: 'Срок вашего объявления истекает', data: { offer_id: 1 } },
  {
    type: 40,
    body: 'Boris has added you to his featured users',
    russianBody: 'Boris добавил вас в избранное',
    data: { sender: { id: boris.userId } },
  },
  { type: 80, body: 'You have received 0.25 BTC', russianBody: 'Вам зачислено 0.25 BTC' },
];

/**
 * The amounts run from 25 to 550 USDT in steps of 25.
 */
const readSeeds = Array.from({ length: 22 }, (_, index): Content => {
  const amount = `${(index + 1) * 25} USDT`;
  return { type: 80, body: `You have received ${amount}`, russianBody: `Вам зачислено ${amount}` };
});

export const notices = {
  seed({ accounts, clock }) {
    // The 5 unread and 22 read seeds get ids from 27 down to 1, each 5.3 hours older than the one
    // before. The unread come first, so the list is newest first as it stands and push keeps it
    // so.
    const seeds = [...unreadSeeds, ...readSeeds].map((content, index, all) => ({
      ...content,
      id: all.length - index,
      date: timeText(clock.in(-(index + 1) * 5.3 * hour)),
      isRead: index >= unreadSeeds.length,
    }));
    noticesOf(accounts.seeded('anna')).push(...seeds);
  },

  endpoints: {
    'GET /v2/mobile/notification/notification-list': ({ fields, user }) => {
      // `count` below is the length of this whole choice, not of the page: with the seeds it is 5
      // for unread only and 27 otherwise.
      const wanted = fields.flag('notReadOnly') ? unreadOf(user()) : noticesOf(user());
      const { list } = pageOf(wanted, fields.integer('page'), pageSize);
      return success({ list: list.map((notice) => asSent(notice, fields.text('lang'))), count: wanted.length });
    },

    'POST /v2/mobile/notification/notification-read': ({ fields, user, say }) => {
      // Only the user's own notices are searched, so another account's id is refused as unknown.
      // Marking a read notice again does no harm.
      const notice = noticesOf(user()).find(({ id }) => id === fields.integer('id'));
      if (!notice) throw refusal(say('There is no such notification', 'Такого уведомления нет'));
      notice.isRead = true;
      return success();
    },

    'POST /v2/mobile/notification/notification-read-all': ({ user }) => {
      for (const notice of noticesOf(user())) notice.isRead = true;
      return success();
    },
  },

  channels: [ownDeviceOnly],

  acts: {
    notice: act({
      about: 'Sends a notice; data such as {"order": 1}, {"offer": 1} or {"sender": {"id": 102}} gives it a link',
      example: { email: seedAccounts.anna.email, type: 10, body: 'Hello from the sandbox', data: {} as object },
      run: (sandbox, { email, ...content }) => notify(sandbox, sandbox.accounts.require(email), content),
    }),
  },

  account: (account) => ({ unreadNotices: unreadOf(account).length }),
} satisfies SandboxModule;
