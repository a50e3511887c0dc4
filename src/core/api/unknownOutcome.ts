import { EventObserver } from '../helpers/EventObserver';
import type { Translate } from '../localeService';

/** By the place where the user can see whether the request was carried out. */
const texts = {
  transactions: 'added.outcomeUnknown',
  orders: 'added.outcomeUnknownOrders',
  offers: 'added.outcomeUnknownOffers',
  deals: 'added.outcomeUnknownDeals',
  dealStatus: 'added.outcomeUnknownDealStatus',
  subscriptions: 'added.outcomeUnknownSubscription',
} as const;

export type OutcomePlace = keyof typeof texts;

/** A request that moves money got no answer. `thing` is what the user calls it: a coin, a pair ("BTC/USDT"), a deal's number. */
export type UnknownOutcome = { place: OutcomePlace; thing: string };

/** ZOR has two histories, and the wallet opens only one of them. */
export const outcomeText = (t: Translate, { place, thing }: UnknownOutcome): string =>
  t(place === 'transactions' && thing === 'ZOR' ? 'added.outcomeUnknownZor' : texts[place], { thing });

export const isSameOutcome = (a: UnknownOutcome, b: UnknownOutcome): boolean =>
  a.place === b.place && a.thing === b.thing;

/** `markShown` is for a notice in front that says it from now on. */
type OutcomeReport = UnknownOutcome & { markShown: () => void };

/** Every form and window that could send the same again hears them, and so do the notices. */
export const outcomeReports = new EventObserver<OutcomeReport>();

/** The user wants to see what came of it. */
export const outcomeLookUps = new EventObserver<UnknownOutcome>();
