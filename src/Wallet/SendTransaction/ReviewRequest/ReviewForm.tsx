import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { fieldStyles } from '@/components/inputs/fieldStyles';
import { InputField } from '@/components/inputs/InputField';
import { Textarea } from '@/components/inputs/Textarea';
import { Colors } from '@/components/theme/Colors';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { Font } from '@/components/theme/theme';
import { windowStyles } from '@/components/windows/windowStyles';
import { addSeparator, countDigitsForCcy, trimSeparator } from '@/core/appHelpers';
import { height, sp } from '@/core/config';
import { useTranslate } from '@/core/localeService';
import { Toast } from '@/core/toast';
import { getPersonalData, selectOwnName } from '@/Profile/state';
import { useAppDispatch, useAppSelector, useIsDarkMode } from '@/store/hooks';
import { selectUserId } from '@/store/selectors';

import type { WithdrawalWithoutReview } from '../../state/transactionRecords';
import { sendReview } from '../../state/walletActions';

const MIN_LENGTH = 5;
const MAX_LENGTH = 5000;

type Props = { ticker: string; withdrawal: WithdrawalWithoutReview; onSent: () => void };

export function ReviewForm({ ticker, withdrawal, onSent }: Props) {
  const t = useTranslate();
  const dispatch = useAppDispatch();
  const isDark = useIsDarkMode();
  const userName = useOwnName();
  const [review, setReview] = useState('');
  const [isSending, setIsSending] = useState(false);
  const hasValidLength = review.length >= MIN_LENGTH && review.length <= MAX_LENGTH;
  const secondaryText = isDark && darkModeStyles.secondaryTextColor;

  const sent = () => {
    onSent();
    Toast.show({ message: t('reviewRequest.reviewSent'), type: 'success' });
  };

  const send = async () => {
    setIsSending(true);
    const answer = await dispatch(sendReview(review, ticker, withdrawal.id, sent));
    if (answer.kind !== 'success') setIsSending(false);
  };

  return (
    <View style={[windowStyles.body, styles.form]}>
      <Text style={[styles.invitation, isDark && darkModeStyles.textWhiteColor]}>
        {t('reviewRequest.youMadeWithdraw', {
          amount: trimSeparator(withdrawal.amount, countDigitsForCcy(ticker)),
          currency: ticker,
        })}
      </Text>
      <InputField title={t('reviewRequest.name')} value={userName} disabled />
      <View>
        <Text style={[fieldStyles.title, secondaryText]}>{t('reviewRequest.leaveReview')}</Text>
        <Textarea placeholder={t('reviewRequest.leaveYourReview')} value={review} onChangeText={setReview} />
        <Text style={[styles.length, hasValidLength ? secondaryText : styles.wrongLength]}>
          {hasValidLength
            ? t('sendTransacrion.countChatactersRemaining', {
                numberCharacters: addSeparator(MAX_LENGTH - review.length),
              })
            : t('reviewRequest.lengthReviewMustBe')}
        </Text>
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

function useOwnName() {
  const dispatch = useAppDispatch();
  const userId = useAppSelector(selectUserId);
  const name = useAppSelector(selectOwnName);
  const isKnown = name !== undefined;

  useEffect(() => {
    if (userId && !isKnown) void dispatch(getPersonalData(userId));
  }, [dispatch, userId, isKnown]);

  return name;
}

const styles = StyleSheet.create({
  form: { gap: height(20) },
  invitation: { ...Font.font, lineHeight: sp(20) },
  length: { ...Font.fieldFont, marginTop: height(5) },
  wrongLength: { color: Colors.ERROR },
});
