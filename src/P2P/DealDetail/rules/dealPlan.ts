// What each status tells and offers to each side of a deal. The service decides; this is only what may be asked of it.
import type { PlainKey } from '@/i18n/textKeys';

import { dealStatuses, isDealCompleted, isDealFinal } from '../../rules/dealStatus';
import type { DealOrder } from '../../state/deals/dealRecords';

export type DealStep = 'agree' | 'reportPayment' | 'release' | 'cancel' | 'appeal';

type Side = {
  /** Who has to do what. */
  hint?: PlainKey;
  /** Stands in place of the chat, which opens with the seller's agreement. */
  beforeChat?: PlainKey;
  /** What follows when the time runs out. */
  atTimeout?: PlainKey;
  steps?: readonly DealStep[];
  /** Offered once the other side has let its time run out. */
  overdueSteps?: readonly DealStep[];
  /** Takes the hint's place for who has let the time run out. */
  overdueWarning?: PlainKey;
};

const disputed: Side = { hint: 'dealDetail.expectArbitratorChatResponse' };
const withArbitrator = { buyer: disputed, seller: disputed };

// A deal that has ended, or whose status this version doesn't know, asks nothing of anybody.
const sides: Partial<Record<number, { buyer: Side; seller: Side }>> = {
  [dealStatuses.OPEN]: {
    buyer: {
      hint: 'dealDetail.expectSellerAgreementDeal',
      beforeChat: 'dealDetail.doNotTransferPaymentSellerUntilHeAgrees',
      atTimeout: 'dealDetail.ifSellerNotRespondYouCanCancel',
      overdueSteps: ['cancel'],
    },
    seller: {
      hint: 'dealDetail.youWereOfferedDealBuyer',
      beforeChat: 'dealDetail.chatWithBuyerAppearAfterAgreeTransaction',
      atTimeout: 'added.answerInTime',
      steps: ['agree', 'cancel'],
    },
  },
  [dealStatuses.AWAITING_PAYMENT]: {
    buyer: {
      hint: 'dealDetail.payForTransactionAndReport',
      steps: ['reportPayment', 'cancel'],
      overdueWarning: 'added.timeToPayIsOver',
    },
    seller: {
      hint: 'dealDetail.expectReceiptPayment',
      atTimeout: 'dealDetail.ifBuyerDoesNotPayTransactionYouCanCancel',
      overdueSteps: ['cancel'],
    },
  },
  [dealStatuses.AWAITING_RELEASE]: {
    buyer: { hint: 'dealDetail.sellerConfirmsThatHeReceivedPayment', steps: ['appeal'] },
    seller: { hint: 'dealDetail.checkReceiptPaymentForTransactionAndConfirmReceipt', steps: ['release', 'appeal'] },
  },
  [dealStatuses.AT_ARBITRATION]: { buyer: disputed, seller: { ...disputed, steps: ['release'] } },
  // Further states of the arbitration.
  711: withArbitrator,
  712: withArbitrator,
  721: withArbitrator,
  722: withArbitrator,
};

type Standing = Pick<DealOrder, 'status' | 'can_execute'>;

/** The time of the side whose move it is. Undefined where the record doesn't tell it. */
export type MoveTime = 'running' | 'over' | undefined;

export function dealPlan({ status, can_execute }: Standing, iBuyer: boolean, time: MoveTime) {
  const side: Side = sides[status]?.[iBuyer ? 'buyer' : 'seller'] ?? {};
  const { steps = [], overdueSteps = [] } = side;
  const offered = [...steps, ...(time === 'running' ? [] : overdueSteps)].filter(
    (step) => step !== 'release' || can_execute,
  );
  const overdueWarning = time === 'over' ? side.overdueWarning : undefined;
  return {
    hint: overdueWarning ? undefined : side.hint,
    beforeChat: side.beforeChat,
    atTimeout: side.atTimeout,
    warning: offered.includes('release') ? 'dealDetail.doNotConfirmReceiptPaymentUntilCheckReceipt' : overdueWarning,
    steps: offered,
    hasReviews: isDealCompleted(status),
    canChange: !isDealFinal(status),
  } as const;
}
