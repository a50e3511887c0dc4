// What the service keeps of a deal.
import { EventEmitter } from 'node:events';

import type { Account } from '../../frame/accounts';
import type { Call, Words } from '../../frame/call';
import type { Decimal } from '../../frame/decimal';
import { sandboxState } from '../../frame/module';
import { refusal } from '../../frame/replies';
import type { Sandbox } from '../../frame/sandbox';
import type { PaymentWay } from '../p2pFilters';
import type { BankDetails } from '../requisites';
import type { Review } from '../traders';

export const statuses = {
  open: 1,
  awaitingPayment: 2,
  awaitingRelease: 3,
  done: 4,
  cancelledByBuyer: 5,
  cancelledBySeller: 6,
  atArbitration: 7,
  doneByArbitrator: 8,
  cancelledByArbitrator: 9,
} as const;

export const statusNames: Record<number, Words> = {
  1: ['Open', 'Открыта'],
  2: ['Awaiting payment', 'Ожидает оплаты'],
  3: ['Waiting for release', 'Ожидает отпуска средств'],
  4: ['Completed', 'Выполнена'],
  5: ['Canceled by buyer', 'Отменена покупателем'],
  6: ['Canceled by seller', 'Отменена продавцом'],
  7: ['At arbitration', 'На арбитраже'],
  8: ['Executed by the arbitrator', 'Выполнена арбитром'],
  9: ['Canceled by the arbitrator', 'Отменена арбитром'],
  711: ['The buyer was asked for proof', 'У покупателя запрошены доказательства'],
  712: ["The buyer's proof is being checked", 'Доказательства покупателя проверяются'],
  721: ['The seller was asked for proof', 'У продавца запрошены доказательства'],
  722: ["The seller's proof is being checked", 'Доказательства продавца проверяются'],
};

export type Message = {
  author: { id: number; name: string };
  /** 0 is an ordinary text; 1 to 3 are the arbitrator's, with markup. */
  type: number;
  text: Words;
  files?: string[];
  at: number;
};

export type Terms = {
  buyer: Account;
  seller: Account;
  /** The one who took the other's offer. */
  opener: 'buyer' | 'seller';
  offerId?: number;
  coin: string;
  fiat: string;
  price: Decimal;
  /** In the fiat currency. */
  sum: Decimal;
  /** In coins. */
  amount: Decimal;
  way: PaymentWay;
  rules: string;
  reactionSeconds: number;
  paymentSeconds: number;
  /** There from the start when the seller opens the deal, else from the seller's agreement on. */
  bankDetails?: BankDetails;
};

export type Deal = Terms & {
  id: number;
  status: number;
  openedAt: number;
  /** Newest first. */
  history: { status: number; at: number }[];
  /** Oldest first. */
  messages: Message[];
  unread: Map<Account, number>;
  reviews: Review[];
  appellant?: Account;
};

export const dealsOf = sandboxState(() => new Map<number | undefined, Deal>());

/** "change" comes when a deal opens and at every later status, its end included, once the coins have moved. */
export const dealEventsOf = sandboxState(() => new EventEmitter<{ change: [Deal]; message: [Deal, Message] }>());

export const isCompleted = ({ status }: Deal): boolean =>
  status === statuses.done || status === statuses.doneByArbitrator;

export const isCancelled = ({ status }: Deal): boolean =>
  [statuses.cancelledByBuyer, statuses.cancelledBySeller, statuses.cancelledByArbitrator].some((it) => it === status);

export const isOver = (deal: Deal): boolean => isCompleted(deal) || isCancelled(deal);

export const isDisputed = ({ status }: Deal): boolean => status === statuses.atArbitration || status > 700;

export const partiesOf = ({ buyer, seller }: Deal): Account[] => [buyer, seller];

export const otherParty = ({ buyer, seller }: Deal, party: Account): Account => (party === buyer ? seller : buyer);

export const unreadIn = (deal: Deal, party: Account): number => deal.unread.get(party) ?? 0;

/** The party whose step the deal waits for. */
export const awaitedParty = ({ status, buyer, seller }: Deal): Account | undefined => {
  if (status === statuses.awaitingPayment) return buyer;
  return status === statuses.open || status === statuses.awaitingRelease ? seller : undefined;
};

/** Newest first. */
export const dealsOfParty = (sandbox: Sandbox, account: Account): Deal[] =>
  [...dealsOf(sandbox).values()]
    .filter((deal) => partiesOf(deal).includes(account))
    .sort((a, b) => b.openedAt - a.openedAt || b.id - a.id);

/** Other people's deals are refused in the same words as those that don't exist. */
export const requireOwnDeal = ({ sandbox, fields, user, say }: Call, field = 'orderId'): Deal => {
  const asker = user();
  const deal = dealsOf(sandbox).get(fields.integer(field));
  if (!deal || !partiesOf(deal).includes(asker)) throw refusal(say('The deal was not found', 'Сделка не найдена'));
  return deal;
};

/** For the tester's requests. */
export const requireDeal = (sandbox: Sandbox, id: number): Deal => {
  const deal = dealsOf(sandbox).get(id);
  if (!deal) throw refusal(`There is no deal ${id}`);
  return deal;
};
