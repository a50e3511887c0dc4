import { Colors } from '@/components/theme/Colors';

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
/** The coins have gone to the buyer. */
export const isDealCompleted = (status: number) => known[status]?.stage === 'completed';
export const isDealCanceled = (status: number) => known[status]?.stage === 'canceled';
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

export const dealStatusColors = {
  counterpartsMove: '#2489E5',
  ownMove: '#FF6B1C',
  completed: '#47BC35',
  canceled: '#C3CDD9',
  arbitration: '#E73B30',
} as const;

export function dealStatusColor(status: number, iBuyer: boolean): string {
  const stage = known[status]?.stage ?? 'canceled';
  if (stage !== 'buyer' && stage !== 'seller') return dealStatusColors[stage];
  return (stage === 'buyer') === iBuyer ? dealStatusColors.ownMove : dealStatusColors.counterpartsMove;
}

/** The grey of a cancelled deal can hardly be read on white, and nobody must overlook that a deal is off. */
export const dealStatusTextColor = (status: number, iBuyer: boolean, isDark: boolean): string =>
  isDark || !isDealCanceled(status) ? dealStatusColor(status, iBuyer) : Colors.SECONDARY_TEXT_COLOR;
