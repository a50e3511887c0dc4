import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

import { CodeWordModal } from '@/CodeWord';
import { Button } from '@/components/buttons/Button';
import { useTranslate } from '@/core/localeService';
import { navigate } from '@/core/navigationService';
import { useAppSelector } from '@/store/hooks';
import { selectHasCodeWord } from '@/store/selectors';

import type { WithdrawalForm } from './form/useWithdrawalForm';

type Props = Pick<WithdrawalForm, 'draft' | 'change' | 'destination' | 'keyStatus' | 'withdrawal'>;

/**
 * Leads on to the data check. The destination is checked once more on the way: the form may have lain open for long, and
 * the service turns down a withdrawal whose fees are no longer its own.
 */
export function NextButton({ draft, change, destination, keyStatus, withdrawal }: Props) {
  const t = useTranslate();
  const isFocused = useIsFocused();
  const hasCodeWord = useAppSelector(selectHasCodeWord);
  const [codeWordModal, setCodeWordModal] = useState(false);
  const isWaiting = draft.waitingPress === 'next';
  const hasAnswer = isWaiting && destination.status !== 'checking' && keyStatus !== 'waiting';

  useEffect(() => {
    if (!hasAnswer) return;
    change({ type: 'waitEnded' });
    if (withdrawal && isFocused) navigate('DataChecking', withdrawal);
  }, [hasAnswer, withdrawal, isFocused, change]);

  const goToDataChecking = () => {
    Keyboard.dismiss();
    if (hasCodeWord) change({ type: 'nextPressed' });
    else setCodeWordModal(true);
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
