import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

import { CodeWordModal } from '@/CodeWord';
import { Button } from '@/components/buttons/Button';
import { useTranslate } from '@/core/localeService';
import { navigate } from '@/core/navigationService';
import { useAppSelector } from '@/store/hooks';
import { selectHasCodeWord } from '@/store/selectors';

import { hasAddressFormat } from '../rules/addressFormat';
import type { WithdrawalForm } from './form/useWithdrawalForm';

type Props = Pick<WithdrawalForm, 'draft' | 'change' | 'destination' | 'withdrawal'>;

/** Leads on to the data check. A coin whose addresses only the service can judge is checked once more on the way. */
export function NextButton({ draft, change, destination, withdrawal }: Props) {
  const t = useTranslate();
  const isFocused = useIsFocused();
  const hasCodeWord = useAppSelector(selectHasCodeWord);
  const [codeWordModal, setCodeWordModal] = useState(false);
  const isWaiting = draft.waitingPress === 'next';
  const hasAnswer = isWaiting && destination.status !== 'checking';

  useEffect(() => {
    if (!hasAnswer) return;
    change({ type: 'waitEnded' });
    if (withdrawal && isFocused) navigate('DataChecking', withdrawal);
  }, [hasAnswer, withdrawal, isFocused, change]);

  const goToDataChecking = () => {
    Keyboard.dismiss();
    if (!hasCodeWord) setCodeWordModal(true);
    else if (!hasAddressFormat(draft.walletName)) change({ type: 'nextPressed' });
    else if (withdrawal) navigate('DataChecking', withdrawal);
  };

  return (
    <>
      <Button
        title={t('sendTransacrion.next')}
        disabled={!withdrawal}
        isLoading={isWaiting}
        onPress={goToDataChecking}
      />
      <CodeWordModal codeWordModal={codeWordModal} setCodeWordModal={setCodeWordModal} />
    </>
  );
}
