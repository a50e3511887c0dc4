// What the service keeps of an offer. An offer holds no coins: each of its deals holds its own.
import type { Account } from '../../frame/accounts';
import { hour } from '../../frame/clock';
import type { Ticker } from '../../frame/coins';
import type { Decimal } from '../../frame/decimal';
import { sandboxState } from '../../frame/module';
import { refusal } from '../../frame/replies';
import type { Sandbox } from '../../frame/sandbox';
import type { Deal } from '../deals/record';
import type { PaymentWay } from '../p2pFilters';

export const lifeSeconds = 72 * hour;

/** What the author does. */
export const offerTypes = { purchase: 1, sale: 2 } as const;

export const statuses = { cancelled: 0, active: 1, stopped: 2, autoStopped: 3, executed: 4, blocked: 21 } as const;

/** All that the editor sets. Sums are in the fiat currency. */
export type OfferTerms = {
  type: number;
  coin: Ticker;
  fiat: string;
  country: number;
  price: Decimal;
  /** In coins, those of its deals included; absent for an unlimited offer. */
  total?: Decimal;
  minSum: Decimal;
  maxSum?: Decimal;
  daySum?: Decimal;
  ways: PaymentWay[];
  rules: string;
  reactionSeconds: number;
  paymentSeconds: number;
  isHidden: boolean;
  notifiesFavorites: boolean;
};

export type Offer = OfferTerms & {
  id: number;
  author: Account;
  /** The one that was last set. Whether an active offer has run out or is used up, `statusOf` tells. */
  status: number;
  /** When its life ends; absent for the residents, who always prolong in time. */
  end?: number;
  cancelAlarm?: () => void;
  deals: Set<Deal>;
};

export const offersOf = sandboxState(() => new Map<number | undefined, Offer>());

export const isSale = ({ type }: Pick<OfferTerms, 'type'>): boolean => type === offerTypes.sale;

export const publishOffer = ({ feed }: Sandbox, { id }: Offer): void => feed.publish(`Update_offer${id}`, { id });

export const setLife = (sandbox: Sandbox, offer: Offer, seconds = lifeSeconds): void => {
  offer.cancelAlarm?.();
  offer.end = sandbox.clock.in(seconds);
  offer.cancelAlarm = sandbox.clock.after(seconds, () => publishOffer(sandbox, offer));
};

export const hasRunOut = ({ clock }: Sandbox, { end }: Offer): boolean => end !== undefined && end <= clock.now();

/** An offer that is started after its life has run out gets a new one. */
export const setStatus = (sandbox: Sandbox, offer: Offer, status: number): void => {
  offer.status = status;
  if (status === statuses.active && hasRunOut(sandbox, offer)) setLife(sandbox, offer);
  publishOffer(sandbox, offer);
};

export const addOffer = (sandbox: Sandbox, author: Account, terms: OfferTerms, id = sandbox.nextId()): Offer => {
  if (offersOf(sandbox).has(id)) throw refusal(`There is an offer ${id} already`);
  const offer: Offer = { ...terms, id, author, status: statuses.active, deals: new Set() };
  offersOf(sandbox).set(id, offer);
  return offer;
};

/** Newest first. */
export const offersBy = (sandbox: Sandbox, author: Account): Offer[] =>
  [...offersOf(sandbox).values()].filter((offer) => offer.author === author).reverse();

/** For the tester's requests. */
export const requireOffer = (sandbox: Sandbox, id: number): Offer => {
  const offer = offersOf(sandbox).get(id);
  if (!offer) throw refusal(`There is no offer ${id}`);
  return offer;
};
