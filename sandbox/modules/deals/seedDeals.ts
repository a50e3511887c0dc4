/*
 * Fills a sandbox with example deals between Anna and other seeded accounts, in nearly every stage
 * a deal can reach. Each row of the table is turned into a filed deal, which is then walked
 * through its statuses with back-dated history. If the deal still runs at the end of that walk,
 * the seller's coins are held for it. Chats and reviews are added afterwards to a few deals picked
 * by id, because what a chat contains depends on the status reached.
 */
import type { Account } from '../../frame/accounts';
import type { Words } from '../../frame/call';
import { day, hour, minute } from '../../frame/clock';
import type { Sandbox } from '../../frame/sandbox';
import { arbitrator } from './chat';
import { addReview, fileDeal } from './course';
import { bankDetailsOf, type Figures, madeUpTerms, roadTo } from './madeUpDeals';
import { storeReceipt } from './pictures';
import { type Deal, isOver, type Message, otherParty, statuses, type Terms } from './record';

/**
 * The time between two entries of a made-up history.
 */
const stepSeconds = 95;

/**
 * Who opened is independent of Anna's side: in row 1 she buys, but Boris opened. The figures
 * replace single defaults of the made-up terms.
 */
type Seed = [
  id: number,
  other: string,
  annasSide: Terms['opener'],
  opener: Terms['opener'],
  status: number,
  secondsAgo: number,
  figures?: Partial<Figures>,
];

// Anna buys in all that still run, so that none of her own coins are held at the start.
const seeds: Seed[] = [
  [1, 'boris', 'buyer', 'seller', 2, 10 * minute, { amount: '1.5', paymentSeconds: 3 * hour }],
  [2, 'clara', 'buyer', 'buyer', 3, 50 * minute, { price: '82.4137', amount: '0.48535619', paymentType: 21 }],
  [3, 'maximiliana', 'buyer', 'buyer', 1, 4 * minute, { fiat: 'EUR', price: '76.15', paymentType: 32, rules: '' }],
  [4, 'dmitri', 'buyer', 'buyer', 7, day, { fiat: 'RUB', price: '7421.5', amount: '12', paymentType: 91 }],
  [5, 'boris', 'seller', 'buyer', 4, 2 * day],
  [6, 'elena', 'buyer', 'buyer', 4, 3 * day, { amount: '3.25', paymentType: 41 }],
  [7, 'igor', 'seller', 'buyer', 5, 4 * day, { fiat: 'RUB', price: '7390', paymentType: 22 }],
  [8, 'night', 'buyer', 'buyer', 6, 6 * day, { fiat: 'IDR', price: '1318400', amount: '25', paymentType: 51 }],
  [9, 'farid', 'seller', 'seller', 8, 9 * day, { paymentType: 11, reactionSeconds: 0 }],
  [10, 'timur', 'buyer', 'buyer', 9, 12 * day, { fiat: 'KZT', price: '38650.75' }],
  [11, 'kofi', 'buyer', 'buyer', 712, 13 * day],
  [12, 'mei', 'seller', 'seller', 4, 20 * day, { fiat: 'CNY', price: '590.2', reactionSeconds: 0 }],
  [13, 'olga', 'buyer', 'buyer', 4, 30 * day, { currency: 'BTC', price: '63820.55', amount: '0.01234567' }],
  [14, 'putri', 'seller', 'buyer', 4, 31 * day, { currency: 'PZM', price: '0.0523', amount: '2500' }],
  [15, 'jun', 'buyer', 'buyer', 4, 32 * day, { currency: 'SHIB', price: '0.00002', amount: '1500000' }],
];

/**
 * Row 5 makes Boris the buyer and Anna the seller, opened by Boris two days ago and completed.
 */
const seedDeal = (sandbox: Sandbox, anna: Account, [id, other, side, opener, status, ago, figures]: Seed): Deal => {
  const { accounts, clock, ledger } = sandbox;
  const partner = accounts.require(`${other}@example.com`);
  const [buyer, seller] = side === 'buyer' ? [anna, partner] : [partner, anna];
  const deal = fileDeal(sandbox, madeUpTerms({ buyer, seller, opener }, figures), id, clock.in(-ago));
  for (const step of roadTo(deal, status)) {
    // Agreed deals need the details from this step on, as the buyer must know where to pay.
    if (step === statuses.awaitingPayment) deal.bankDetails = bankDetailsOf(deal);
    // The length is read before the entry goes in, so after one entry the next lies 95 seconds
    // past the opening, after two 190. Entries go to the front because the history is newest
    // first.
    deal.history.unshift({ status: step, at: deal.openedAt + deal.history.length * stepSeconds * 1000 });
    deal.status = step;
  }
  // Must follow the loop, which sets the final status. Deals 1, 2, 3, 4 and 11 still run and get a
  // hold; finished ones leave the ledger alone.
  if (!isOver(deal)) ledger.hold(seller, deal.coin, deal.amount);
  return deal;
};

/**
 * The chat grows with the status: deal 1, awaiting payment, gets two messages, deals 2 and 5 get
 * four, and deal 4, at arbitration, gets six.
 */
const seedChat = (sandbox: Sandbox, deal: Deal) => {
  const write = (author: Message['author'], text: Words, more?: Partial<Message>) =>
    deal.messages.push({ author, type: 0, text, at: deal.openedAt + (deal.messages.length + 1) * 60_000, ...more });
  // Spread last, so that a caller can replace the type or the time; otherwise messages follow each
  // other by a minute.
  const { buyer, seller } = deal;
  write(seller, [
    `Hello! The details for deal ${deal.id} are above.`,
    `Здравствуйте! Реквизиты сделки ${deal.id} выше.`,
  ]);
  write(buyer, ['Thank you, I will pay in a few minutes.', 'Спасибо, оплачу через несколько минут.']);
  if (deal.status === statuses.awaitingPayment) return;
  // The text stays empty because the message consists of the receipt alone.
  write(buyer, ['', ''], { files: [storeReceipt(sandbox, deal, buyer)] });
  write(buyer, ['Paid: https://example.com/Receipts/Ab12', 'Оплачено: https://example.com/Receipts/Ab12']);
  if (deal.status !== statuses.atArbitration) return;
  const question: Words = [
    '<b>The deal is at arbitration.</b> The rules: https://example.com/Arbitration/Rules',
    '<b>Сделка на арбитраже.</b> Правила: https://example.com/Arbitration/Rules',
  ];
  write(arbitrator, question, { type: 1 });
  // Dated a minute before now, not minutes after the opening, so the arbitrator's request looks
  // recent although the deal is a day old.
  write(arbitrator, ['Seller, please post a statement.', 'Продавец, пришлите выписку.'], { at: sandbox.clock.in(-60) });
};

export const seedDeals = (sandbox: Sandbox): void => {
  const anna = sandbox.accounts.seeded('anna');
  // Comes before the loop, in which Boris, as the seller of deal 1, has coins held.
  sandbox.ledger.credit(sandbox.accounts.seeded('boris'), 'LTC', '21.5');
  for (const seed of seeds) {
    const deal = seedDeal(sandbox, anna, seed);
    if ([1, 2, 4, 5].includes(deal.id)) seedChat(sandbox, deal);
    if ([6, 12].includes(deal.id)) addReview(sandbox, deal, otherParty(deal, anna), 1, 'Quick and polite, thank you!');
    if (deal.id === 12) addReview(sandbox, deal, anna, 2, '');
  }
};
