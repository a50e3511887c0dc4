// What the author can do with an offer, and how long it lives.
import { parseUtcDate } from '@/core/dates';
import { serviceClock } from '@/core/serviceClock';

import type { P2POffer } from '../state/offerRecords';
import { offerStatuses } from './offerStatus';

const { ACTIVE, STOPPED, STOPPED_BY_SERVICE } = offerStatuses;
const HOUR = 3_600_000;

/** Neither cancelled nor executed. */
export const isManageable = ({ status }: Pick<P2POffer, 'status'>): boolean =>
  [ACTIVE, STOPPED, STOPPED_BY_SERVICE, 21].includes(status);

/** Active, or stopped only by the service: its life is counted, and its author can stop it. */
export const isSwitchedOn = ({ status }: Pick<P2POffer, 'status'>): boolean =>
  status === ACTIVE || status === STOPPED_BY_SERVICE;

/** An offer of ZOR keeps its rate and its terms. */
export const isEditable = (offer: Pick<P2POffer, 'status' | 'crypto_cur'>): boolean =>
  isManageable(offer) && offer.crypto_cur !== 'ZOR';

/** Undefined when the life is over. */
export function lifeOf({ update_time }: Pick<P2POffer, 'update_time'>, now = serviceClock.now()) {
  const endsAt = parseUtcDate(update_time)?.valueOf() ?? 0;
  return endsAt > now ? { endsAt: serviceClock.onDevice(endsAt), isLastHour: endsAt - now < HOUR } : undefined;
}
