import type { DealStatus } from '../state/deals/dealRecords';

export const dealStatuses = {
  OPEN: 1,
  AWAITING_PAYMENT: 2,
  AWAITING_RELEASE: 3,
  DONE: 4,
  CANCELED_BY_BUYER: 5,
  CANCELED_BY_SELLER: 6,
  AT_ARBITRATION: 7,
  EXECUTED_BY_ARBITRATOR: 8,
  CANCELED_BY_ARBITRATOR: 9,
} as const;

/** Whose move it is, or how the deal has ended. */
type Stage = 'buyer' | 'seller' | 'arbitration' | 'completed' | 'canceled';

const atArbitration = { text: 'deals.atArbitration', stage: 'arbitration' } as const;

const statuses = {
  1: { text: 'deals.open', stage: 'seller' },
  2: { text: 'deals.awaitingPayment', stage: 'buyer' },
  3: { text: 'deals.awaitingDisconnect', stage: 'seller' },
  4: { text: 'deals.done', stage: 'completed' },
  5: { text: 'deals.canceledBuyer', stage: 'canceled' },
  6: { text: 'deals.canceledSeller', stage: 'canceled' },
  7: atArbitration,
  8: { text: 'deals.executedArbitrator', stage: 'completed' },
  9: { text: 'deals.canceledArbitrator', stage: 'canceled' },
  711: atArbitration,
  712: atArbitration,
  721: atArbitration,
  722: atArbitration,
} as const satisfies Record<DealStatus, { text: string; stage: Stage }>;

// The service may come to know statuses that this version doesn't.
const known: Partial<Record<number, (typeof statuses)[DealStatus]>> = statuses;

export const isDealStatusKnown = (status: number) => known[status] !== undefined;
export const dealStage = (status: number): Stage | undefined => known[status]?.stage;
/** The coins have gone to the buyer. */
export const isDealCompleted = (status: number) => dealStage(status) === 'completed';
export const isDealCanceled = (status: number) => dealStage(status) === 'canceled';
export const isDealFinal = (status: number) => isDealCompleted(status) || isDealCanceled(status);

type TranslateStatus = (key: (typeof statuses)[DealStatus]['text']) => string;

/** The status as the lists word it. */
export function dealStatusText(t: TranslateStatus, status: number): string {
  const key = known[status]?.text;
  return key ? t(key) : '';
}

/** The status as the deal's own screen words it: in the service's words, but for the further states of arbitration. */
export function dealStatusName(t: TranslateStatus, status: number, statusName: string | null | undefined): string {
  const isFurtherArbitration = known[status] === atArbitration && status !== dealStatuses.AT_ARBITRATION;
  return (!isFurtherArbitration && statusName) || dealStatusText(t, status);
}
