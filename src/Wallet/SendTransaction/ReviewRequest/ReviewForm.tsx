/*
 * Collects the text of a review and sends it for one withdrawal. The length of the text decides
 * both whether the button works and which caption stands below the field. The outcome is handled
 * in two places: success in the `sent` callback that goes along with the action, and any other
 * answer in `send`, after the action has ended.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { useLoadOnFocus } from '@/components/hooks/useLoadOnFocus';
import { InputField } from '@/components/inputs/InputField';
import { Textarea } from '@/components/inputs/Textarea';
import { Colors } from '@/components/theme/Colors';
import { BodyText, Caption } from '@/components/typography/texts';
import { windowStyles } from '@/components/windows/windowStyles';
import { addSeparator, countDigitsForCcy, trimSeparator } from '@/core/appHelpers';
import { height, sp } from '@/core/config';
import { useTranslate } from '@/core/localeService';
import { Toast } from '@/core/toast';
import { getPersonalData, selectOwnName } from '@/Profile/state';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectUserId } from '@/store/selectors';

import type { WithdrawalWithoutReview } from '../../state/transactions/transactionRecords';
import { sendReview } from '../../state/wallet/walletActions';
import { FieldTitle } from '../fields/fieldParts';

const MIN_LENGTH = 5;
const MAX_LENGTH = 5000;

type Props = {
  ticker: string;
  withdrawal: WithdrawalWithoutReview;
  onSent: () => void;
  /** The review may have arrived all the same, and is then refused a second time. */
  onFailed: () => void;
};

export function ReviewForm({ ticker, withdrawal, onSent, onFailed }: Props) {
  const t = useTranslate();
  const dispatch = useAppDispatch();
  const userName = useOwnName();
  const [review, setReview] = useState('');
  const [isSending, setIsSending] = useState(false);
  // Both limits are themselves valid, and nothing is trimmed, so spaces count. With 5 characters
  // the caption reports 4995 remaining; with 4 or 5001 it shows the rule for the length in the
  // error colour, and the button is disabled.
  const hasValidLength = review.length >= MIN_LENGTH && review.length <= MAX_LENGTH;

  // Handed to `sendReview` rather than called in `send`, which therefore has nothing left to do on
  // success.
  const sent = () => {
    onSent();
    Toast.show({ message: t('reviewRequest.reviewSent'), type: 'success' });
  };

  const send = async () => {
    setIsSending(true);
    const answer = await dispatch(sendReview(review, ticker, withdrawal.id, sent));
    // After a success the button stays held, so the same review can't be sent again while the
    // parent takes the form away. Only another answer frees it, with the typed text kept for a new
    // try, and then tells the parent.
    if (answer.kind === 'success') return;
    setIsSending(false);
    onFailed();
  };

  return (
    <View style={[windowStyles.body, styles.form]}>
      <BodyText style={styles.invitation}>
        {t('reviewRequest.youMadeWithdraw', {
          amount: trimSeparator(withdrawal.amount, countDigitsForCcy(ticker)),
          currency: ticker,
        })}
      </BodyText>
      <InputField title={t('reviewRequest.name')} value={userName} disabled />
      <View>
        <FieldTitle title={t('reviewRequest.leaveReview')} />
        <Textarea placeholder={t('reviewRequest.leaveYourReview')} value={review} onChangeText={setReview} />
        <Caption style={[styles.length, !hasValidLength && styles.wrongLength]}>
          {hasValidLength
            ? t('sendTransacrion.countChatactersRemaining', {
                numberCharacters: addSeparator(MAX_LENGTH - review.length),
              })
            : t('reviewRequest.lengthReviewMustBe')}
        </Caption>
      </View>
      <Button
        title={t('reviewRequest.send')}
        disabled={!hasValidLength || isSending}
        isLoading={isSending}
        onPress={send}
      />
    </View>
  );
}

/**
 * Gives the user's own name from the store, and asks for the profile only when the user's id is
 * known and the name is still missing. Until the profile arrives the result is undefined, which
 * doesn't stop the review from being sent.
 */
function useOwnName() {
  const dispatch = useAppDispatch();
  const userId = useAppSelector(selectUserId);
  const name = useAppSelector(selectOwnName);

  // Only with the focus: the store holds one profile, and another user's may be open above this screen.
  useLoadOnFocus(() => userId && name === undefined && dispatch(getPersonalData(userId)));

  return name;
}

const styles = StyleSheet.create({
  form: { gap: height(20) },
  invitation: { lineHeight: sp(20) },
  length: { marginTop: height(5) },
  wrongLength: { color: Colors.ERROR },
});
