/*
 * Serves the chat between the two parties of a deal, along with its pictures. A picture is
 * uploaded first, on its own; a later message names its address, and only then is it shown to the
 * parties of that deal. Loading a chat marks it read for the caller, and finished deals can be
 * marked all at once. The channel rule lets an account follow live only the chats recorded for it.
 */
import type { ChannelRule } from '../../frame/feed';
import { act, type SandboxModule } from '../../frame/module';
import { refusal, success } from '../../frame/replies';
import { asMessage, chatListenersOf, markRead, postMessage, typed } from './chat';
import { pictureAt, picturesOf, pictureType, showToParties, storePicture } from './pictures';
import { dealsOfParty, isCancelled, isOver, requireDeal, requireOwnDeal } from './record';

/**
 * 2,097,152 bytes; a file of exactly this size still passes.
 */
const largestPicture = 2 * 1024 * 1024;
const secondsBetweenMessages = 600;

const ownChatOnly: ChannelRule = (channel, session, sandbox) => {
  const listener = chatListenersOf(sandbox).get(channel);
  // The listener is tested first, because an unknown channel and a missing session would both be
  // undefined and compare as equal.
  return listener && listener === session?.account;
};

export const dealChats = {
  endpoints: {
    'GET /v2/mobile/chat/list': (call) => {
      const deal = requireOwnDeal(call);
      markRead(call.sandbox, call.user(), [deal]);
      // Messages are stored oldest first and sent newest first. The reversal works on the mapped
      // copy, so the stored order stays.
      return success(deal.messages.map((message) => asMessage(message, call.fields.text('lang'))).reverse());
    },

    'POST /v2/mobile/chat/add-message': (call) => {
      const { sandbox, fields, say } = call;
      const deal = requireOwnDeal(call);
      const author = call.user();
      const text = fields.text('text');
      const files = fields.list('listFiles');
      const pictures = files.map((address) => pictureAt(sandbox, address));
      if (isCancelled(deal)) throw refusal(say('The chat of this deal is closed', 'Чат этой сделки закрыт'));
      if (!text.trim() && files.length === 0) throw refusal({ text: [say('Enter a message', 'Введите сообщение')] });
      // An unknown address gives undefined and is refused like somebody else's picture. All are
      // checked before the first is shown, so one bad address exposes none of the others.
      if (pictures.some((picture) => picture?.uploader !== author))
        throw refusal(say('The file was not found', 'Файл не найден'));
      for (const picture of pictures) showToParties(picture, deal);
      postMessage(sandbox, deal, { author, type: 0, text: typed(text), files: files.length > 0 ? files : undefined });
      return success();
    },

    'POST /v2/mobile/chat/upload-file': ({ sandbox, fields, user, say }) => {
      const uploader = user();
      const content = fields.file('file')?.content ?? Buffer.alloc(0);
      // Judged by the bytes, not by the type the sender declares.
      const contentType = pictureType(content);
      if (content.length > largestPicture)
        throw refusal({ resource: [say('The file is larger than 2 MB', 'Файл больше 2 МБ')] });
      if (!contentType)
        throw refusal({ resource: [say('The file is not a picture', 'Файл не является изображением')] });
      return success(storePicture(sandbox, uploader, contentType, content));
    },

    'GET /v2/mobile/chat/file': ({ sandbox, fields, user, say }) => {
      const viewer = user();
      const picture = picturesOf(sandbox).get(fields.text('name'));
      // A picture that does not exist and one the viewer may not see get the same answer.
      if (!picture?.viewers.has(viewer)) throw refusal(say('The file was not found', 'Файл не найден'));
      return { status: 200, contentType: picture.contentType, body: picture.content };
    },

    'POST /v2/mobile/chat/read-finished-chats': ({ sandbox, user }) => {
      markRead(sandbox, user(), dealsOfParty(sandbox, user()).filter(isOver));
      return success();
    },
  },

  channels: [ownChatOnly],

  acts: {
    longChat: act({
      about: "Puts so many read messages before those of a deal's chat",
      example: { orderId: 1, count: 500 },
      run(sandbox, { orderId, count }) {
        const deal = requireDeal(sandbox, orderId);
        // The made-up messages end 10 minutes before the first real one: with a count of 3 they
        // lie 30, 20 and 10 minutes before it.
        const end = deal.messages[0]?.at ?? sandbox.clock.now();
        const earlier = Array.from({ length: count }, (_, index) => ({
          author: index % 3 ? deal.buyer : deal.seller,
          type: 0,
          text: typed(`Message ${index + 1}${', and a few words more'.repeat(index % 5)}`),
          at: end - (count - index) * secondsBetweenMessages * 1000,
        }));
        // Written straight into the deal, past postMessage, so they do not count as unread.
        deal.messages = [...earlier, ...deal.messages];
      },
    }),
  },
} satisfies SandboxModule;
