import { useState } from 'react';

import { useCurrent } from '@/components/hooks/useCurrent';
import { useAppDispatch } from '@/store/hooks';

import { getEnableOutput } from '../state/wallet/walletActions';
import type { TransactionData } from '../state/withdrawalRecords';
import { ReviewModal } from './ReviewRequest/ReviewModal';
import { useReviewQueue } from './ReviewRequest/useReviewQueue';
import { TechnicalWorkOnServerModal } from './TechnicalWorkOnServerModal';

type Props = {
  ticker: string;
  /** The record that the form was last filled from. A new one may mean one more finished withdrawal. */
  refill: Partial<TransactionData> | undefined;
  onLeave: () => void;
};

/** The windows that the service may put between the user and the withdrawal form. */
export function WithdrawalPrompts({ ticker, refill, onLeave }: Props) {
  const dispatch = useAppDispatch();
  const [disabledTicker, setDisabledTicker] = useState<string>();
  const isOutputDisabled = disabledTicker === ticker;

  useCurrent(() => dispatch(getEnableOutput(ticker.toLowerCase(), () => setDisabledTicker(ticker))), [ticker]);

  const reviews = useReviewQueue(ticker, refill);

  const leave = () => {
    setDisabledTicker(undefined);
    onLeave();
  };

  return (
    <>
      <TechnicalWorkOnServerModal visible={isOutputDisabled} onLeave={leave} />
      {/* Nobody is made to write reviews for a form that is closed anyway. */}
      <ReviewModal
        walletName={ticker}
        currentReview={isOutputDisabled ? undefined : reviews.next}
        onReviewed={reviews.remove}
        onFailed={reviews.reload}
        onLeave={onLeave}
      />
    </>
  );
}
