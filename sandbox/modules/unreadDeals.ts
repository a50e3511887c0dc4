import { createHash } from 'node:crypto';

import type { Account } from '../frame/accounts';
import type { ChannelRule } from '../frame/feed';
import { accountState, act, type SandboxModule } from '../frame/module';
import { success } from '../frame/replies';
import type { Sandbox } from '../frame/sandbox';
import { seedAccounts } from '../frame/seedAccounts';

const stateOf = accountState(({ id }) => ({
  count: 0,
  channel: createHash('sha256').update(`unread_messages_${id}`).digest('hex'),
}));

export const setUnreadDeals = ({ feed }: Sandbox, account: Account, count: number): void => {
  stateOf(account).count = count;
  feed.publish(stateOf(account).channel, count);
};

const ownerOnly: ChannelRule = (channel, session, { accounts }) => {
  const owner = accounts.all.find((account) => stateOf(account).channel === channel);
  return owner && owner === session?.account;
};

/** The number of a user's deals with unread messages, which the header shows. */
export const unreadDeals = {
  endpoints: {
    'GET /v2/mobile/order/orders-with-unread-messages-count': ({ user }) => success(stateOf(user()).count),
  },

  channels: [ownerOnly],

  acts: {
    unreadDeals: act({
      about: 'Sets the number of deals with unread messages',
      example: { email: seedAccounts.anna.email, count: 3 },
      run: (sandbox, { email, count }) => setUnreadDeals(sandbox, sandbox.accounts.require(email), count),
    }),
  },
} satisfies SandboxModule;
