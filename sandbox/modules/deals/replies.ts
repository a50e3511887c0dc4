// The forms in which the service tells of a deal, each for the party who asks.
import type { Account } from '../../frame/accounts';
import type { Call } from '../../frame/call';
import { timeText } from '../../frame/clock';
import { asPaymentType } from '../p2pFilters';
import { asTrader, isOnline } from '../traders';
import { chatChannel } from './chat';
import { reviewBy } from './course';
import { type Deal, otherParty, partiesOf, statuses, statusNames, unreadIn } from './record';

/**
 * Instants are kept in milliseconds; the fraction of a second is cut off, so 1999 gives 1.
 */
const unixTime = (instant: number) => Math.floor(instant / 1000);

/**
 * Builds an object keyed by the parties' ids, with the buyer's entry made first.
 */
const byParty = <Entry>(deal: Deal, entryOf: (party: Account) => Entry) =>
  Object.fromEntries(partiesOf(deal).map((party) => [party.id, entryOf(party)]));

/**
 * Depends on who asks: the unread count is that of call.user(). When the buyer is the opener, type
 * is 1 and offer_user_id is the seller's id, since the offer belongs to the one who did not open.
 * Mind the names: sum is in fiat, ccy_sum in coins.
 */
const common = (call: Call, deal: Deal) => ({
  id: deal.id,
  type: deal.opener === 'buyer' ? 1 : 2,
  status: deal.status,
  offer_user_id: otherParty(deal, deal[deal.opener]).id,
  crypto_cur: deal.coin,
  currency: deal.fiat,
  price: deal.price,
  sum: deal.sum,
  ccy_sum: deal.amount,
  payment_method: { type: asPaymentType(call, deal.way) },
  messages: { all: deal.messages.length, unreaded: unreadIn(deal, call.user()) },
});

/**
 * Keeps the order of the deal's own history, newest first.
 */
export const asHistory = ({ history }: Deal) =>
  history.map(({ status, at }) => ({ status, time: unixTime(at), create_time: timeText(at) }));

export const asListItem = (call: Call, deal: Deal) => ({
  ...common(call, deal),
  users: byParty(deal, (party) => ({ name: party.name, online: isOnline(call.sandbox, party) })),
});

/**
 * Only the plain arbitration status 7 counts here; 711 to 722 are disputed too, yet give false.
 */
export const isReleasable = ({ status }: Deal): boolean =>
  status === statuses.awaitingRelease || status === statuses.atArbitration;

/**
 * A status without a name gives an empty text, and bank details not yet given are sent as empty
 * strings.
 */
export const asRecord = (call: Call, deal: Deal) => ({
  order: {
    ...common(call, deal),
    user_id: deal[deal.opener].id,
    status_name: call.say(...(statusNames[deal.status] ?? ['', ''])),
    rules: deal.rules,
    reaction_time: String(deal.reactionSeconds),
    transaction_time: deal.paymentSeconds,
    time: unixTime(call.sandbox.clock.now()),
    bank_account_description: deal.bankDetails?.description ?? '',
    bank_account_number: deal.bankDetails?.number ?? '',
    can_execute: isReleasable(deal),
    private_chat_channel: chatChannel(deal, call.user()),
    buyer_review: reviewBy(deal, deal.buyer)?.id ?? null,
    seller_review: reviewBy(deal, deal.seller)?.id ?? null,
  },
  users: byParty(deal, (party) => asTrader(call.sandbox, party)),
  history: asHistory(deal),
});
