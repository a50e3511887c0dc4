import { EventObserver } from '../helpers/EventObserver';
import { translate } from '../localeService';
import { RootToast } from '../toast';

/** By the place where the user can see whether the request was carried out. */
export const unknownOutcomeTexts = {
  transactions: 'added.outcomeUnknown',
  orders: 'added.outcomeUnknownOrders',
  offers: 'added.outcomeUnknownOffers',
  deals: 'added.outcomeUnknownDeals',
  dealStatus: 'added.outcomeUnknownDealStatus',
} as const;

export type OutcomePlace = keyof typeof unknownOutcomeTexts;

type Report = { place: OutcomePlace; id?: number | string; markShown: () => void };

const reports = new EventObserver<Report>();

export const onUnknownOutcome = reports.subscribe;

/**
 * Tells the user that a request which moves money got no answer. The `UnknownOutcomeNotice` of that place and id says
 * it; a toast does when its screen is not in front, or when it says so already.
 */
export function reportUnknownOutcome(place: OutcomePlace, id?: number | string): void {
  let isShown = false;
  reports.broadcast({ place, id, markShown: () => (isShown = true) });
  if (!isShown) RootToast.show({ message: translate(unknownOutcomeTexts[place]), type: 'error' });
}
