/*
 * Offers three acts for trying out how a client copes with the feed: sending one message, losing
 * the connection, and a rapid run of balance changes. The first two go straight to the feed, the
 * third through the ledger.
 */
import { act, type SandboxModule } from '../frame/module';
import { seedAccounts } from '../frame/seedAccounts';

/** Ways to try the application's side of the feed. */
export const feedTools = {
  acts: {
    publish: act({
      about: 'Sends any message on any channel',
      example: { channel: 'TechnicalWork', data: { activate: '1', id: '1' } as unknown },
      run: ({ feed }, { channel, data }) => feed.publish(channel, data),
    }),
    dropFeed: act({
      about: 'Closes every connection to the feed; the clients come back by themselves',
      example: {},
      run: ({ feed }) => feed.dropConnections(),
    }),
    flood: act({
      about: 'A stream of balance messages: each adds the amount to the next of the coins',
      example: { email: seedAccounts.anna.email, perSecond: 200, seconds: 10, currencies: ['BTC'], amount: '0.0001' },
      run({ accounts, clock, ledger }, { email, perSecond, seconds, currencies, amount }) {
        const account = accounts.require(email);
        // The count walks round the list: with BTC and USDT, counts 0, 1, 2 credit BTC, USDT, BTC.
        // An empty list gives no entry and falls back on BTC.
        clock.stream(perSecond, seconds, (count) =>
          ledger.credit(account, currencies[count % currencies.length] ?? 'BTC', amount),
        );
      },
    }),
  },
} satisfies SandboxModule;
