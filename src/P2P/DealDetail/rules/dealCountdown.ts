import { dealStatuses } from '../../rules/dealStatus';
import type { DealRecord } from '../../state/deals/dealRecords';

/**
 * `endsAt` is an instant of the device's clock in milliseconds, which has passed when the time has run out; `period` is
 * the whole time in seconds.
 */
export type DealCountdown = { endsAt: number; period: number };

/**
 * The time left to agree or to pay. It is reckoned between two times of the service and laid on the instant at which
 * the record came, so a device whose clock is wrong counts right.
 */
export function dealCountdown({ order, history }: DealRecord, receivedAt: number): DealCountdown | undefined {
  const isReaction = order.status === dealStatuses.OPEN;
  if (!isReaction && order.status !== dealStatuses.AWAITING_PAYMENT) return undefined;

  const period = Number(isReaction ? order.reaction_time : order.transaction_time);
  const firstShown = (history[0]?.time ?? NaN) + period - order.time - (isReaction ? 1 : 0);
  // The first figure stays for a whole second, like every other.
  return period > 0 && Number.isFinite(firstShown)
    ? { endsAt: receivedAt + firstShown * 1000 + 999, period }
    : undefined;
}
