/*
 * Keeps the rooms of a public chat in the sandbox's memory and serves them over HTTP and the feed.
 * A room is an array in order of time: reading takes its end, and writing appends to it and then
 * publishes the new message on the room's channel. Users and the tester's act write through the
 * same function, so both reach the listeners alike. Reports of spam are kept with the account that
 * made them and leave the message as it is.
 */
import type { Account } from '../../frame/accounts';
import { day, hour, minute, timeText } from '../../frame/clock';
import { accountState, act, type SandboxModule, sandboxState } from '../../frame/module';
import { refusal, success } from '../../frame/replies';
import type { Sandbox } from '../../frame/sandbox';
import { seedAccounts } from '../../frame/seedAccounts';
import { houseOf } from './house';

type Message = { id: number; author: Account; text: string; at: number };

const onlineChannel = 'general_online';
/**
 * Limits what one request returns, not what a room keeps.
 */
const listedMessages = 100;

/**
 * A set, so reporting a message twice leaves one entry.
 */
const reportsOf = accountState(() => new Set<number>());

/**
 * One counter numbers the messages of all the rooms: the English ones get 1 to 12, the Russian
 * ones 13 to 16. A report names a message by id alone, so ids must not repeat between rooms.
 */
const roomsOf = sandboxState((sandbox) => {
  const { maker, taker, support } = houseOf(sandbox);
  const [anna, boris] = [sandbox.accounts.seeded('anna'), sandbox.accounts.seeded('boris')];
  let id = 0;
  // The age is in seconds. Nothing sorts a room later, so its messages must be listed from the
  // oldest to the newest.
  const said = (ago: number, author: Account, text: string) => ({ id: ++id, author, text, at: sandbox.clock.in(-ago) });
  return new Map<string, Message[]>(
    Object.entries({
      en: [
        said(day + 2 * hour, support, 'Welcome! Our staff never asks for your password, PIN or code word.'),
        said(day + hour, maker, 'Quiet day. Is anybody trading ZAZ?'),
        said(day + 50 * minute, taker, 'Marek, a little. The spread is too wide for more'),
        said(day + 20 * minute, boris, 'How long does a BTC deposit take?'),
        said(day + 18 * minute, support, 'Boris, two confirmations. See https://example.com/Help/Deposits for more'),
        said(55 * minute, anna, 'Good morning, everybody'),
        said(52 * minute, boris, 'Anna, good morning! Did your order fill?'),
        said(50 * minute, anna, 'Boris, half of it. The rest is still waiting in the book'),
        said(
          31 * minute,
          taker,
          'Somebody has just taken three levels at once. Either they know something, or they pressed "Market" by mistake',
        ),
        said(30 * minute, maker, '60000 holds 👍'),
        said(12 * minute, boris, 'Is the fee taken from what I get or from what I pay?'),
        said(10 * minute, support, 'Boris, from what you get.'),
      ],
      ru: [
        said(day + hour, support, 'Добро пожаловать! Сотрудники никогда не спрашивают пароль, PIN и кодовое слово.'),
        said(40 * minute, boris, 'Подскажите, скрытый ордер исполняется так же, как обычный?'),
        said(38 * minute, support, 'Boris, да. Его только не видно в стакане.'),
        said(5 * minute, anna, 'Спасибо, тоже хотела спросить'),
      ],
      zh: [said(3 * hour, taker, '大家好，今天行情怎么样？')],
      es: [said(2 * hour, maker, '¡Hola! ¿Alguien opera con ETH hoy?')],
      id: [],
    }),
  );
});

/**
 * A room without messages, such as "id", is still found, as an empty array is truthy; only an
 * unknown code is refused.
 */
const requireRoom = (sandbox: Sandbox, code: string) => {
  const room = roomsOf(sandbox).get(code);
  if (!room) throw refusal(`There is no room "${code}"`);
  return room;
};

/**
 * Whether the author is online is worked out when the record is made, so the same message may show
 * another value later. Support counts as online even when it listens to nothing.
 */
const recordOf = (sandbox: Sandbox, { id, author, text, at }: Message) => {
  const support = author === houseOf(sandbox).support;
  const online = support || sandbox.feed.listeners(onlineChannel).includes(author);
  return { id, user_id: author.id, user_name: author.name, message: text, create_time: timeText(at), support, online };
};

/**
 * An unknown room throws before anything is stored or published.
 */
const write = (sandbox: Sandbox, code: string, author: Account, text: string) => {
  const message = { id: sandbox.nextId(), author, text, at: sandbox.clock.now() };
  requireRoom(sandbox, code).push(message);
  sandbox.feed.publish(`chat_${code}`, recordOf(sandbox, message));
};

/** The exchange's public chat, a room for each language. Whoever listens to the count is online. */
export const exchangeChat = {
  seed({ feed }) {
    feed.onListenersChange((channel) => {
      // Without this check, the count would be published on whatever channel had gained or lost a
      // listener.
      if (channel === onlineChannel) feed.publish(channel, { allNow: feed.listeners(channel).length });
    });
  },

  endpoints: {
    'GET /v2/mobile/trading/chat': ({ sandbox, fields }) => {
      // The latest messages, still oldest first: of 250, the 151st to the 250th.
      const latest = requireRoom(sandbox, fields.text('lang')).slice(-listedMessages);
      return success({ messages: latest.map((message) => recordOf(sandbox, message)) });
    },

    'GET /v2/mobile/trading/chat-language': ({ sandbox }) => success([...roomsOf(sandbox).keys()]),

    'GET /v2/mobile/trading/count-online': ({ sandbox }) => success(sandbox.feed.listeners(onlineChannel).length),

    'POST /v2/mobile/trading/send-chat-message': ({ sandbox, fields, user, say }) => {
      const author = user();
      const text = fields.text('message');
      // Trimming serves the test only; the text is stored with its spaces as sent.
      if (!text.trim())
        throw refusal(say('The <strong>message</strong> is empty', '<strong>Сообщение</strong> пустое'));
      write(sandbox, fields.text('lang'), author, text);
      return success();
    },

    'POST /v2/mobile/trading/spam-message': ({ sandbox, fields, user, say }) => {
      const reports = reportsOf(user());
      // The request doesn't say which room the message is in, so all are searched.
      const message = [...roomsOf(sandbox).values()].flat().find(({ id }) => id === fields.integer('messageId'));
      if (!message) throw refusal(say('The message was not found', 'Сообщение не найдено'));
      reports.add(message.id);
      return success(say('The message has been <strong>reported</strong>', 'Жалоба <strong>отправлена</strong>'));
    },
  },

  acts: {
    exchangeChat: act({
      about: "Somebody writes in a room of the exchange's chat; without an e-mail, the support does",
      example: { room: 'en', email: seedAccounts.boris.email, message: 'Anna, are you there?' },
      run(sandbox, { room, email, message }) {
        // An empty e-mail counts as none and lets the support speak.
        write(sandbox, room, email ? sandbox.accounts.require(email) : houseOf(sandbox).support, message);
      },
    }),
  },

  // Spread into an array because a Set turns into an empty object in JSON.
  account: (account) => ({ reportedChatMessages: [...reportsOf(account)] }),
} satisfies SandboxModule;
