/*
 * Sells two rights for BTC: ZIZ subscriptions, which end at a stored time, and an allowance of ZOR
 * to sell, which grows with the sum paid. Purchases validate the request, ask the ledger whether
 * the account can spend the price, record the right and then debit it. The kinds on offer and the
 * trading switch belong to the sandbox, the rights to the account. Statuses are worked out from
 * the clock at each read, so no step is needed to expire a subscription.
 */
import type { Account } from '../frame/accounts';
import { type Clock, day, timeText } from '../frame/clock';
import { Decimal, isPlainDecimal } from '../frame/decimal';
import { accountState, act, type SandboxModule, sandboxState } from '../frame/module';
import { declined, refusal, successData } from '../frame/replies';
import type { Sandbox } from '../frame/sandbox';
import { seedAccounts } from '../frame/seedAccounts';

const paidSeconds = 30 * day;
const zorPerBtc = 100;
const badRequest = declined({ code: 400 });
const notATrader = declined({ code: 421 });
const notEnoughBtc = declined({ code: 423 });

const isTraderKind = (kind: string) => kind.startsWith('trader_');
const priceOf = (kind: string) => (isTraderKind(kind) ? '0.001' : '0.0001');

/**
 * The two roles and three places combine to six kinds, from "seller_ziz_btc" to "trader_ziz_p2p".
 * The list is also the check for what can be bought.
 */
const marketOf = sandboxState(() => ({
  isZizTradingOn: true,
  kinds: ['seller', 'trader'].flatMap((role) => ['btc', 'usdt', 'p2p'].map((place) => `${role}_ziz_${place}`)),
}));

/** The end of each ZIZ subscription by its kind, and how much ZOR the user may still sell. */
export const paidRightsOf = accountState(() => ({ ends: new Map<string, number>(), zorLimit: new Decimal(0) }));

export const isZizTradingOn = (sandbox: Sandbox): boolean => marketOf(sandbox).isZizTradingOn;

/** Whether a subscription such as "trader_ziz_btc" runs. */
export const isSubscribed = ({ clock }: Sandbox, account: Account, kind: string): boolean =>
  (paidRightsOf(account).ends.get(kind) ?? 0) > clock.now();

/**
 * Gives an entry for each kind passed in, bought or not. A kind without an end counts as 0, hence
 * as not running, and its date is null.
 */
const statuses = (clock: Clock, account: Account, kinds: string[]) =>
  Object.fromEntries(
    kinds.map((kind) => {
      const end = paidRightsOf(account).ends.get(kind) ?? 0;
      // The comparison is strict: at the very millisecond of its end a subscription is over.
      const status = end > clock.now();
      return [kind, { status, date: status ? timeText(end) : null }];
    }),
  );

/** Rights that are paid for in BTC. A purchase that can't be made is HTTP 200 with a code; so is a guest's read. */
export const subscriptions = {
  seed({ accounts }) {
    accounts.seeded('anna').isTrader = true;
  },

  endpoints: {
    'GET /v1/web/ziz/subscribe-types': ({ sandbox }) =>
      successData(Object.fromEntries(marketOf(sandbox).kinds.map((kind) => [kind, priceOf(kind)]))),

    'GET /v1/web/ziz/check-create-order': ({ sandbox }) => successData(isZizTradingOn(sandbox)),

    'GET /v1/web/ziz/check-subscribe': ({ sandbox, userOrGuest }) => {
      const account = userOrGuest();
      return account ? successData(statuses(sandbox.clock, account, marketOf(sandbox).kinds)) : declined();
    },

    'POST /v1/web/ziz/subscribe': ({ sandbox, fields, user }) => {
      const account = user();
      const kind = fields.text('type');
      // The order of the checks decides the code: an unknown kind gives 400, a trader kind for
      // someone who is no trader 421, and only then does the balance matter.
      if (!marketOf(sandbox).kinds.includes(kind)) return badRequest;
      if (isTraderKind(kind) && !account.isTrader) return notATrader;
      if (!sandbox.ledger.canSpend(account, 'BTC', priceOf(kind))) return notEnoughBtc;
      // A month that is bought early follows the running one.
      const { ends } = paidRightsOf(account);
      // Ends are in milliseconds, paidSeconds in seconds. With 10 days left, a purchase moves the
      // end to 40 days from now; after a lapse the 30 days start now, because the later of the two
      // times is the base.
      ends.set(kind, Math.max(ends.get(kind) ?? 0, sandbox.clock.now()) + paidSeconds * 1000);
      sandbox.ledger.debit(account, 'BTC', priceOf(kind));
      return successData();
    },

    'GET /v1/web/zor/limit-payd-zor': ({ userOrGuest }) => {
      const account = userOrGuest();
      return account ? successData({ limit: paidRightsOf(account).zorLimit }) : declined();
    },

    'POST /v1/web/zor/subscribe': ({ sandbox, fields, user }) => {
      const account = user();
      const sum = fields.amount('sum');
      // A missing amount makes the optional call undefined, so it is declined together with zero
      // and negative sums.
      if (!sum?.gt(0)) return badRequest;
      if (!sandbox.ledger.canSpend(account, 'BTC', sum)) return notEnoughBtc;
      const rights = paidRightsOf(account);
      // Adds to what is left: 0.0005 BTC raises the limit by 0.05 ZOR.
      rights.zorLimit = rights.zorLimit.plus(sum.times(zorPerBtc));
      sandbox.ledger.debit(account, 'BTC', sum);
      return successData();
    },
  },

  acts: {
    zizTrading: act({
      about: 'Allows or stops the creation of ZIZ orders',
      example: { on: false },
      run(sandbox, { on }) {
        marketOf(sandbox).isZizTradingOn = on;
      },
    }),
    zorLimit: act({
      about: 'Sets how much ZOR a user may still sell',
      example: { email: seedAccounts.anna.email, limit: '1500' },
      // Replaces the limit, unlike a purchase, which adds to it.
      run({ accounts }, { email, limit }) {
        if (!isPlainDecimal(limit)) throw refusal(`"${limit}" is no amount`);
        paidRightsOf(accounts.require(email)).zorLimit = new Decimal(limit);
      },
    }),
    subscriptionKind: act({
      about: 'Offers one more kind of subscription, which the application does not know',
      example: { kind: 'seller_ziz_eth' },
      // The price follows from the prefix, so "seller_ziz_eth" costs 0.0001 BTC at once, and the
      // kind appears in the statuses of each account.
      run: (sandbox, { kind }) => void marketOf(sandbox).kinds.push(kind),
    }),
  },

  account: (account, sandbox) => ({
    subscriptions: statuses(sandbox.clock, account, marketOf(sandbox).kinds),
    zorLimit: paidRightsOf(account).zorLimit.toFixed(),
  }),
} satisfies SandboxModule;
