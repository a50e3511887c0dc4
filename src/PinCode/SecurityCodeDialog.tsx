import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { useForgetting } from '@/components/hooks/useForgetting';
import { InputField } from '@/components/inputs/InputField';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { BottomSheetModal } from '@/components/windows/BottomSheetModal';
import { windowStyles } from '@/components/windows/windowStyles';
import { height, sp } from '@/core/config';
import { useTranslate } from '@/core/localeService';
import { useAppSelector, useIsDarkMode } from '@/store/hooks';

import { selectAttemptsCountText } from './state/selectors';

const CODE_LENGTH = 6;

type Props = { visible: boolean; onLogin: (securityCode: string) => void; closeModal: () => void };

/** Asks for the code that the service mails when it does not know the device. */
export function SecurityCodeDialog({ visible, onLogin, closeModal }: Props) {
  const t = useTranslate();
  const isDark = useIsDarkMode();
  const attemptsLeft = useAppSelector(selectAttemptsCountText);
  const [securityCode, setSecurityCode] = useState('');
  const isComplete = securityCode.trim().length >= CODE_LENGTH;

  const login = () => {
    if (isComplete) onLogin(securityCode);
  };

  // The PIN has to be typed again then, for which a new code is mailed.
  const giveUp = () => {
    setSecurityCode('');
    closeModal();
  };
  useForgetting(visible, giveUp, { fetchesCode: true });

  return (
    <BottomSheetModal noHeader isOpen={visible} title={t('pinCode.yourSecurityCode')} closeModal={giveUp}>
      <Text style={[windowStyles.text, styles.explanation, isDark && darkModeStyles.textWhiteColor]}>
        {t('pinCode.youLoggingInFromUnfamiliarDevice')}
      </Text>
      <InputField
        title={t('signIn.codeSentToYouByEmail')}
        value={securityCode}
        error={attemptsLeft && t('pinCode.numberRemainingAttempts', { number: attemptsLeft })}
        isInvalid={attemptsLeft !== ''}
        keyboardType="number-pad"
        inputAccessoryViewID="loginGuard"
        autoComplete="one-time-code"
        onChange={setSecurityCode}
        onSubmitEditing={login}
      />
      <Button title={t('pinCode.login')} disabled={!isComplete} onPress={login} style={styles.button} />
    </BottomSheetModal>
  );
}

const styles = StyleSheet.create({
  explanation: { marginBottom: height(20), textAlign: 'left', lineHeight: sp(20) },
  button: { marginTop: height(24) },
});
