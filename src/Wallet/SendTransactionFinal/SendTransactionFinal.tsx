import { useEffect } from 'react';

import { Button } from '@/components/buttons/Button';
import { Card } from '@/components/cards/Card';
import { closeOwnRoute } from '@/components/stack/closeOwnRoute';
import { useBackKey } from '@/components/stack/useBackKey';
import { Figure } from '@/components/typography/figures';
import { useTranslate } from '@/core/localeService';
import { navigate } from '@/core/navigationService';
import { logEvent } from '@/core/reports/analytics';
import type { ScreenProps } from '@/core/routes';
import { useAppDispatch } from '@/store/hooks';

import { StepScreen } from '../components/StepScreen';
import { TotalFigure } from '../components/TotalFigure';
import { reloadTransactions } from '../state/transactions/transactionsActions';
import { LetterHelp, Outcome } from './outcome';
import { RatingPrompt } from './RatingPrompt';

/** What became of a withdrawal that the service has accepted. */
export function SendTransactionFinal({ navigation, route }: ScreenProps<'SendTransactionFinal'>) {
  const t = useTranslate();
  const dispatch = useAppDispatch();
  const { transactionData, showModal: waitsForLink = false } = route.params;
  const { walletName, address, minOutput } = transactionData;

  useEffect(() => {
    logEvent(`send_transaction_${walletName.toLowerCase()}`);
    // The feed brings the new balance, but not the new row of the history.
    void dispatch(reloadTransactions(walletName));
  }, [dispatch, walletName]);

  const goToSendTransaction = () => {
    // A push that was tapped while the coins were being sent has closed the form.
    const hasForm = navigation.getState().routes.some(({ name }) => name === 'SendTransaction');
    if (!hasForm) return closeOwnRoute(navigation, route);
    // Every way back empties the form, which still holds what has just been sent.
    navigate('SendTransaction', {
      transactionData: { walletName, sum: minOutput, address: '', publicMessage: '', publicKey: '' },
    });
  };
  useBackKey(true, goToSendTransaction);

  return (
    <StepScreen
      title={t('sendTransacrion.confirmation')}
      footer={<Button title={t('sendTransacrion.close')} onPress={goToSendTransaction} />}
    >
      <Outcome waitsForLink={waitsForLink} />
      <Card isSpaced testID="sent">
        <TotalFigure label={t('sendTransacrion.sum')} withdrawal={transactionData} />
        <Figure label={t('sendTransacrion.toAddress')} value={address} />
      </Card>
      {waitsForLink && <LetterHelp />}
      <RatingPrompt />
    </StepScreen>
  );
}
