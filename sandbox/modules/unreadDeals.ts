/*
 * Serves the deals in which a user has unread messages, as a number and as pages, and decides who
 * may listen to the channel that belongs to them. What is unread comes from the deal chat on each
 * request; this module stores nothing itself. An act produces such deals with market residents as
 * sellers.
 */
import type { ChannelRule } from '../frame/feed';
import { act, type SandboxModule } from '../frame/module';
import { pageOf, success } from '../frame/replies';
import { seedAccounts } from '../frame/seedAccounts';
import { markRead, postMessage, typed, unreadChannel, unreadDealsOf } from './deals/chat';
import { moveDeal } from './deals/course';
import { madeUpTerms, openDealAt } from './deals/madeUpDeals';
import { statuses } from './deals/record';
import { asHistory, asListItem } from './deals/replies';
import { residentAt } from './traders';

const pageSize = 10;

/**
 * A name that is not 64 small hexadecimal digits, or that belongs to no account, yields undefined;
 * otherwise the answer is whether the session's account is the owner.
 */
const ownerOnly: ChannelRule = (channel, session, { accounts }) => {
  if (!/^[\da-f]{64}$/.test(channel)) return undefined;
  // The owner is found by computing each account's channel name and comparing.
  const owner = accounts.all.find((account) => unreadChannel(account) === channel);
  return owner && owner === session?.account;
};

/** A user's deals with unread messages, whose number the header shows. */
export const unreadDeals = {
  endpoints: {
    'GET /v2/mobile/order/orders-with-unread-messages-count': ({ sandbox, user }) =>
      success(unreadDealsOf(sandbox, user()).length),

    'GET /v2/mobile/order/orders-with-unread-messages': (call) => {
      const { list, lastPage } = pageOf(
        unreadDealsOf(call.sandbox, call.user()),
        call.fields.integer('page'),
        pageSize,
      );
      return success({
        list: list.map((deal) => ({ ...asListItem(call, deal), history: asHistory(deal) })),
        maxPage: lastPage,
      });
    },
  },

  channels: [ownerOnly],

  acts: {
    unreadDeals: act({
      about: 'Marks all as read, then opens so many deals with an unread message; every second one is cancelled',
      example: { email: seedAccounts.anna.email, count: 3 },
      run(sandbox, { email, count }) {
        const buyer = sandbox.accounts.require(email);
        // Done first, so that earlier unread deals don't add to the number asked for.
        markRead(sandbox, buyer, unreadDealsOf(sandbox, buyer));
        // Sellers follow the order of the residents and repeat once the named ones run out. A
        // count of 3 cancels just the second deal, the one with index 1.
        for (let index = 0; index < count; index++) {
          const seller = residentAt(sandbox, index);
          const deal = openDealAt(sandbox, madeUpTerms({ buyer, seller, opener: 'buyer' }), statuses.awaitingPayment);
          postMessage(sandbox, deal, { author: seller, type: 0, text: typed(`Are you there? Deal ${deal.id} waits.`) });
          // Not completed, which would change the user's balance.
          if (index % 2) moveDeal(sandbox, deal, statuses.cancelledBySeller);
        }
      },
    }),
  },

  account: (account, sandbox) => ({ unreadDeals: unreadDealsOf(sandbox, account).map(({ id }) => id) }),
} satisfies SandboxModule;
