/*
 * Lets a seller release the coins of a deal that the buyer has paid. The act `paidDeal` holds the
 * coins and stores the deal as awaiting release; `order/change` then checks the seller, the
 * status, the moratorium and the PIN before it pays the buyer. Both ends call `publish`, so
 * listeners hear of the opening and of the release.
 */
import { requirePin } from '../checks/pin';
import type { Account } from '../frame/accounts';
import { userChannel } from '../frame/feed';
import { act, type SandboxModule, sandboxState } from '../frame/module';
import { refusal, success } from '../frame/replies';
import type { Sandbox } from '../frame/sandbox';
import { seedAccounts } from '../frame/seedAccounts';
import { moratoriumReasons } from './moratorium';

const awaitingRelease = 3;
const done = 4;
const releaseForbidden = 9;

type Deal = { id: number; status: number; seller: Account; buyer: Account; currency: string; amount: string };

/**
 * The key type admits undefined so that a missing `orderId` can be looked up directly; no deal is
 * stored under it.
 */
const dealsOf = sandboxState(() => new Map<number | undefined, Deal>());

/**
 * The status goes to the deal's own channel, and each party's channel gets just the deal's id.
 */
const publish = ({ feed }: Sandbox, { id, status, seller, buyer }: Deal) => {
  feed.publish(`order_status_${id}`, { status });
  for (const party of [seller, buyer]) feed.publish(`Update_order_${party.id}`, { id });
};

export const deals = {
  endpoints: {
    'POST /v2/mobile/order/change': (call) => {
      const { sandbox, fields, say } = call;
      const account = call.user();
      const deal = dealsOf(sandbox).get(fields.integer('orderId'));
      // Also covers an unknown deal, so the buyer and a stranger get the same answer as for an id
      // that does not exist.
      if (deal?.seller !== account) throw refusal(say('The deal was not found', 'Сделка не найдена'));
      // The one change allowed is from 3 to 4. A second release finds status 4 and is refused, so
      // the buyer is not paid twice.
      if (fields.integer('status') !== done || deal.status !== awaitingRelease) {
        throw refusal(say('The deal cannot take this status now', 'Сейчас сделку нельзя перевести в этот статус'));
      }
      if (moratoriumReasons(account)?.includes(releaseForbidden)) {
        throw refusal(say('The account is under a moratorium', 'На аккаунт наложен мораторий'));
      }
      // Asked after the other checks and before the first change, so a refusal here leaves the
      // deal and the coins as they were.
      requirePin(call, account, fields.text('code'));
      deal.status = done;
      sandbox.ledger.pay(deal.seller, deal.buyer, deal.currency, deal.amount);
      publish(sandbox, deal);
      return success();
    },
  },

  channels: [userChannel(/^Update_order_(\d+)$/)],

  acts: {
    paidDeal: act({
      about: "Opens a deal that the buyer has paid: the seller's coins are held until they are released",
      example: {
        orderId: 57,
        seller: seedAccounts.anna.email,
        buyer: seedAccounts.boris.email,
        currency: 'BTC',
        amount: '0.25',
      },
      // `parties` collects the two emails, which leaves the names `seller` and `buyer` free for
      // the accounts.
      run(sandbox, { orderId: id, currency, amount, ...parties }) {
        if (dealsOf(sandbox).has(id)) throw refusal(`There is a deal ${id} already`);
        const seller = sandbox.accounts.require(parties.seller);
        const buyer = sandbox.accounts.require(parties.buyer);
        const deal = { id, status: awaitingRelease, seller, buyer, currency, amount };
        // Stands before the deal is stored, so if holding the coins throws, no deal is left
        // behind.
        sandbox.ledger.hold(seller, currency, amount);
        dealsOf(sandbox).set(id, deal);
        publish(sandbox, deal);
      },
    }),
  },
} satisfies SandboxModule;
