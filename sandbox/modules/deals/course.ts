// The steps of a deal, and the only place where its coins move. Who may take a step is the callers' business.
import type { Account } from '../../frame/accounts';
import type { Words } from '../../frame/call';
import { refusal } from '../../frame/replies';
import type { Sandbox } from '../../frame/sandbox';
import { type Rate, standingOf } from '../traders';
import { arbitrator, chatChannel, chatListenersOf, postMessage } from './chat';
import {
  type Deal,
  dealEventsOf,
  dealsOf,
  isCancelled,
  isCompleted,
  isOver,
  otherParty,
  partiesOf,
  statuses,
  type Terms,
} from './record';

const rulesLink = 'https://example.com/Arbitration/Rules?From=Chat';

/**
 * Tells the screens that listen to the deal and to each party's list. It does not wake the
 * sandbox's own listeners; announce does both.
 */
const publish = ({ feed }: Sandbox, deal: Deal) => {
  feed.publish(`order_status_${deal.id}`, { status: deal.status });
  for (const party of partiesOf(deal)) feed.publish(`Update_order_${party.id}`, { id: deal.id });
};

const announce = (sandbox: Sandbox, deal: Deal) => {
  publish(sandbox, deal);
  dealEventsOf(sandbox).emit('change', deal);
};

/** Only writes a deal down: no coins are held, and nobody is told. */
export const fileDeal = (sandbox: Sandbox, terms: Terms, id: number, at: number): Deal => {
  // A deal opened by the buyer still waits for the seller's consent and starts at 1; one opened by
  // the seller starts at 2.
  const status = terms.opener === 'buyer' ? statuses.open : statuses.awaitingPayment;
  const history = [{ status, at }];
  const deal: Deal = { ...terms, id, status, openedAt: at, history, messages: [], unread: new Map(), reviews: [] };
  dealsOf(sandbox).set(id, deal);
  // The chat's channel rule admits a listener by looking it up here, so a deal left out of this
  // table would have a chat that nobody can follow live.
  for (const party of partiesOf(deal)) chatListenersOf(sandbox).set(chatChannel(deal, party), party);
  return deal;
};

/** Holds the seller's coins until the deal ends. A seller who opens a deal has agreed to it. */
export const openDeal = (sandbox: Sandbox, terms: Terms, id = sandbox.nextId()): Deal => {
  // Both refusals come before the hold, so a refused deal leaves no coins held.
  if (dealsOf(sandbox).has(id)) throw refusal(`There is a deal ${id} already`);
  if (terms.buyer === terms.seller) throw refusal('A deal needs two parties');
  sandbox.ledger.hold(terms.seller, terms.coin, terms.amount);
  const deal = fileDeal(sandbox, terms, id, sandbox.clock.now());
  announce(sandbox, deal);
  return deal;
};

/**
 * Does not check whether the step makes sense from the present status, only that the deal is not
 * over. That one check keeps the held coins from being released or paid a second time.
 */
export const moveDeal = (sandbox: Sandbox, deal: Deal, status: number): void => {
  if (isOver(deal)) throw refusal(`Deal ${deal.id} is over`);
  const { buyer, seller, coin, amount } = deal;
  // Has to look at the old status before it is overwritten: a buyer's cancellation counts against
  // them only once the seller has agreed.
  if (deal.status === statuses.awaitingPayment && status === statuses.cancelledByBuyer) standingOf(buyer).cancelled++;
  deal.status = status;
  // Newest first, so history[0] tells when the present status began; deadlines and the deal's
  // length are reckoned from it.
  deal.history.unshift({ status, at: sandbox.clock.now() });
  if (isCancelled(deal)) sandbox.ledger.release(seller, coin, amount);
  if (isCompleted(deal)) {
    sandbox.ledger.pay(seller, buyer, coin, amount);
    standingOf(buyer).bought++;
    standingOf(seller).sold++;
  }
  // Comes last, so that listeners find the coins and the counts already settled.
  announce(sandbox, deal);
};

export const appeal = (sandbox: Sandbox, deal: Deal, appellant: Account, reason: string): void => {
  // Set before the move, because the listeners that the move wakes read it to choose a ruling.
  deal.appellant = appellant;
  moveDeal(sandbox, deal, statuses.atArbitration);
  const text: Words = [
    `<b>${appellant.name} has appealed:</b> ${reason}. Please post your proof here. The rules: ${rulesLink}`,
    `<b>${appellant.name} обращается в арбитраж:</b> ${reason}. Пришлите сюда доказательства. Правила: ${rulesLink}`,
  ];
  postMessage(sandbox, deal, { author: arbitrator, type: 1, text });
};

/** The arbitrator completes the deal, cancels it, or takes it to a further stage of the dispute. */
export const arbitrate = (sandbox: Sandbox, deal: Deal, status: number): void => {
  moveDeal(sandbox, deal, status);
  // A further stage of the dispute moves no coins and gets no message.
  if (!isOver(deal)) return;
  const text: Words = isCompleted(deal)
    ? ['<b>The ruling:</b> the coins go to the buyer.', '<b>Решение:</b> монеты получает покупатель.']
    : ['<b>The ruling:</b> the coins go back to the seller.', '<b>Решение:</b> монеты возвращаются продавцу.'];
  postMessage(sandbox, deal, { author: arbitrator, type: isCompleted(deal) ? 2 : 3, text });
};

export const reviewBy = (deal: Deal, author: Account) => deal.reviews.find((review) => review.author === author);

/**
 * Checks nothing: callers first make sure that the deal is completed and that reviewBy finds no
 * review by this author.
 */
export const addReview = (sandbox: Sandbox, deal: Deal, author: Account, rate: Rate, text: string): void => {
  // The latest entry of the history is the deal's end, so dealSeconds spans opening to completion:
  // 90,500 ms becomes 91.
  const review = {
    id: sandbox.nextId(),
    author,
    side: author === deal.buyer ? ('buyer' as const) : ('seller' as const),
    rate,
    text,
    at: sandbox.clock.now(),
    coin: deal.coin,
    amount: deal.amount.toFixed(),
    dealSeconds: Math.round(((deal.history[0]?.at ?? deal.openedAt) - deal.openedAt) / 1000),
  };
  deal.reviews.push(review);
  // The same object goes to the reviewed party's standing, newest first there, while the deal
  // keeps its reviews in the order written.
  standingOf(otherParty(deal, author)).reviews.unshift(review);
  publish(sandbox, deal);
};
