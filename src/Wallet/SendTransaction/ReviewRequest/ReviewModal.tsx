/*
 * Wraps the review form in a window that is open as long as there is a withdrawal to review. Going
 * back and the close button both call `onLeave`, so neither counts as a review. The form is keyed
 * by the withdrawal's id: when the next one takes its place, it starts with an empty text and a
 * button that isn't held by the last sending.
 */
import { Platform, ScrollView } from 'react-native';

import { Modal } from '@/components/windows/Modal';
import { WindowPanel } from '@/components/windows/WindowPanel';
import { windowStyles } from '@/components/windows/windowStyles';
import { keyboardShouldPersistTaps } from '@/core/config';
import { useTranslate } from '@/core/localeService';

import type { WithdrawalWithoutReview } from '../../state/transactions/transactionRecords';
import { ReviewForm } from './ReviewForm';

type Props = {
  walletName: string;
  /** The prompt is open while there is one. */
  currentReview: WithdrawalWithoutReview | undefined;
  onReviewed: (withdrawal: WithdrawalWithoutReview) => void;
  onFailed: () => void;
  onLeave: () => void;
};

/**
 * Decides whether the header needs a close button: iOS gets one, and the other platforms leave
 * through `onBack`.
 */
const hasBackKey = Platform.OS !== 'ios';

/** Asks for feedback on a finished withdrawal. It can't be put off, but the user may leave the form with it. */
export function ReviewModal({ walletName, currentReview, onReviewed, onFailed, onLeave }: Props) {
  const title = useTranslate()('dealDetail.leaveFeedback');

  return (
    <Modal visible={!!currentReview} onBack={onLeave} label={title} styleBody={windowStyles.bounds}>
      <WindowPanel title={title} closeModal={hasBackKey ? undefined : onLeave}>
        <ScrollView keyboardShouldPersistTaps={keyboardShouldPersistTaps}>
          {currentReview && (
            <ReviewForm
              key={currentReview.id}
              ticker={walletName}
              withdrawal={currentReview}
              onSent={() => onReviewed(currentReview)}
              onFailed={onFailed}
            />
          )}
        </ScrollView>
      </WindowPanel>
    </Modal>
  );
}
