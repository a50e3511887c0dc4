/*
 * Lets the parties of a deal list it, read it, move it along and review it. A change passes two
 * gates: mayTake decides by side, status and elapsed time whether this party may take the step,
 * and then the step's own demands are checked, such as a reason, bank details or a PIN. Only after
 * that is the deal handed to the shared steps that move coins and tell listeners, which do not
 * check rights themselves. The same module shows an account's deals to testers and guards the live
 * channels.
 */
import { requirePin } from '../../checks/pin';
import { askedPaperNumber } from '../../checks/secondFactor';
import type { Account } from '../../frame/accounts';
import type { Call } from '../../frame/call';
import { timeText } from '../../frame/clock';
import { type ChannelRule, userChannel } from '../../frame/feed';
import type { SandboxModule } from '../../frame/module';
import { pageOf, refusal, success } from '../../frame/replies';
import { moratoriumReasons } from '../moratorium';
import { paymentFilter } from '../p2pFilters';
import { readBankDetails } from '../requisites';
import { addReview, appeal, moveDeal, reviewBy } from './course';
import {
  awaitedParty,
  type Deal,
  dealsOf,
  dealsOfParty,
  isCompleted,
  isDisputed,
  otherParty,
  partiesOf,
  requireOwnDeal,
  statuses,
  unreadIn,
} from './record';
import { asListItem, asRecord, isReleasable } from './replies';
import { seedDeals } from './seedDeals';

const pageSize = 10;
const longestReview = 1000;
const releaseForbidden = 9;
// A countdown on a screen counts whole seconds, and may end so much earlier.
const graceSeconds = 2;

/** Whether the party whose step is awaited has let its time pass. */
const isOverdue = ({ sandbox }: Call, deal: Deal) => {
  // Before the agreement the reaction time counts, afterwards the time to pay.
  const period = deal.status === statuses.open ? deal.reactionSeconds : deal.paymentSeconds;
  // Compares the start of the present status with a moment one period ago, less the grace: with
  // 3600 s to pay, the deal is overdue from 3598 s on.
  return sandbox.clock.in(graceSeconds - period) >= (deal.history[0]?.at ?? 0);
};

/**
 * Rulings and the further stages of a dispute fall through to the default, so a party cannot award
 * itself the coins.
 */
const mayTake = (call: Call, deal: Deal, party: Account, status: number | undefined): boolean => {
  const isBuyer = party === deal.buyer;
  switch (status) {
    case statuses.awaitingPayment:
      return !isBuyer && deal.status === statuses.open;
    case statuses.awaitingRelease:
      return isBuyer && deal.status === statuses.awaitingPayment;
    case statuses.done:
      return !isBuyer && isReleasable(deal);
    // The label depends on the side, so a buyer who asks for the seller's kind of cancellation
    // matches no case and is refused.
    case isBuyer ? statuses.cancelledByBuyer : statuses.cancelledBySeller:
      // The party whose turn it is may withdraw at any time; the other has to wait until that turn
      // is overdue.
      return deal.status <= statuses.awaitingPayment && (party === awaitedParty(deal) || isOverdue(call, deal));
    case statuses.atArbitration:
      return deal.status === statuses.awaitingRelease;
    default:
      return false;
  }
};

const listFilter = (call: Call) => {
  const { fields } = call;
  const asker = call.user();
  const paysSo = paymentFilter(call);
  // An empty field matches everything. The query is put into capitals, so "btc" finds BTC, and the
  // whole value must match: 5 does not find deal 57.
  const has = (name: string, value: string | number) => ['', String(value)].includes(fields.text(name).toUpperCase());
  // Type 1 means that the asker buys, 2 that they sell. Every stage of a dispute is found under 7,
  // so a deal at 712 is not lost from the list. "attention" keeps deals that wait for the asker or
  // hold unread messages.
  return (deal: Deal) =>
    has('cryptoCurrency', deal.coin) &&
    has('orderId', deal.id) &&
    has('type', deal.buyer === asker ? 1 : 2) &&
    has('status', isDisputed(deal) ? statuses.atArbitration : deal.status) &&
    has('currency', deal.fiat) &&
    paysSo([deal.way]) &&
    otherParty(deal, asker).name.toLowerCase().includes(fields.text('username').trim().toLowerCase()) &&
    (!fields.flag('attention') || awaitedParty(deal) === asker || unreadIn(deal, asker) > 0);
};

const partiesOnly: ChannelRule = (channel, session, sandbox) => {
  // The id is taken from the channel's name: "order_status_57" gives 57. A name of another shape,
  // or an id without a deal, is not let in.
  const id = /^order_status_(\d+)$/.exec(channel)?.[1];
  const deal = id ? dealsOf(sandbox).get(Number(id)) : undefined;
  return deal && partiesOf(deal).some((party) => party === session?.account);
};

export const deals = {
  seed: seedDeals,

  endpoints: {
    'GET /v2/mobile/order/my-order-list': (call) => {
      // Filtered before it is cut into pages, so max_page counts only the deals that match.
      const wanted = dealsOfParty(call.sandbox, call.user()).filter(listFilter(call));
      const { list, lastPage } = pageOf(wanted, call.fields.integer('page'), pageSize);
      return success({
        list: list.map((deal) => ({ ...asListItem(call, deal), create_time: timeText(deal.openedAt) })),
        max_page: lastPage,
      });
    },

    'GET /v2/mobile/order/order': (call) => success(asRecord(call, requireOwnDeal(call, 'id'))),

    'POST /v2/mobile/order/change': (call) => {
      const { sandbox, fields, say } = call;
      const deal = requireOwnDeal(call);
      const party = call.user();
      // A missing status becomes 0, which mayTake refuses.
      const status = fields.integer('status') ?? 0;
      if (!mayTake(call, deal, party, status))
        throw refusal(say('The deal cannot take this status now', 'Сейчас сделку нельзя перевести в этот статус'));

      // An appeal makes its own move and so returns here; going on to moveDeal below would move
      // the deal twice.
      if (status === statuses.atArbitration) {
        const reason = fields.text('comment').trim();
        if (!reason) throw refusal(say('Name the reason for the dispute', 'Укажите причину спора'));
        appeal(sandbox, deal, party, reason);
        return success();
      }
      // Stored before the move, so whoever hears of the new status finds the details in place.
      if (status === statuses.awaitingPayment) deal.bankDetails = readBankDetails(call);
      if (status === statuses.done) {
        // Asked before the PIN, so an account barred from releasing is refused whatever code it
        // sends.
        if (moratoriumReasons(party)?.includes(releaseForbidden))
          throw refusal(say('The account is under a moratorium', 'На аккаунт наложен мораторий'));
        requirePin(call, party, fields.text('code'));
      }
      moveDeal(sandbox, deal, status);
      return success();
    },

    'GET /v2/mobile/order/order-review-list': (call) =>
      success(
        requireOwnDeal(call).reviews.map(({ id, author, rate, text }) => ({
          id,
          user_id: author.id,
          rate,
          review: text,
        })),
      ),

    'POST /v2/mobile/order/add-order-review': (call) => {
      const { sandbox, fields, say } = call;
      const deal = requireOwnDeal(call);
      const rate = fields.integer('rate');
      const text = fields.text('review').trim();
      // These checks have to stand here, because addReview stores whatever it is given.
      if (!isCompleted(deal)) throw refusal({ order_id: [say('The deal is not completed', 'Сделка не завершена')] });
      if (reviewBy(deal, call.user()))
        throw refusal({ user_id: [say('You have reviewed this deal already', 'Вы уже оставили отзыв')] });
      // Also refuses a missing rate, and narrows the number to the three rates that addReview
      // takes.
      if (rate !== 1 && rate !== 2 && rate !== 3) throw refusal({ rate: [say('Choose a rating', 'Выберите оценку')] });
      if (text.length > longestReview)
        throw refusal({ review: [say('The review is too long', 'Отзыв слишком длинный')] });
      addReview(sandbox, deal, call.user(), rate, text);
      return success();
    },

    'POST /v2/mobile/order/generate-two-factor-code': (call) => {
      const account = call.user();
      requirePin(call, account, call.fields.text('pinCode'));
      // No code is made here: the paper method learns which number is asked for, any other just
      // gets true.
      return success(call.fields.text('method') === 'paperCode' ? askedPaperNumber(account) : true);
    },
  },

  channels: [userChannel(/^Update_order_(\d+)$/), partiesOnly],

  // Decimals are written out as text, so the view holds plain values, and messages are given only
  // as a count.
  account: (account, sandbox) => ({
    /** Newest first. */
    deals: dealsOfParty(sandbox, account).map(({ id, status, coin, amount, sum, bankDetails, messages }) => ({
      id,
      status,
      coin,
      amount: amount.toFixed(),
      sum: sum.toFixed(),
      bankDetails,
      messages: messages.length,
    })),
  }),
} satisfies SandboxModule;
