import { useState } from 'react';
import { View } from 'react-native';

import { TextButton } from '@/components/buttons/TextButton';
import { InputField } from '@/components/inputs/InputField';
import { Caption } from '@/components/texts';
import { useCountdown } from '@/components/useCountdown';
import { splitSeconds, twoDigits } from '@/core/dates';
import { useTranslate } from '@/core/localeService';
import { generateTwoFa } from '@/store/app/appActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectIsRequestingCode } from '@/store/selectors';

import { confirmationCodeStyles as styles } from './confirmationCodeStyles';

const RESEND_WAIT_MS = 600_000;

type Props = { code: string; error?: string; onChange: (code: string) => void };

/** The field for the code that every change of the list needs, over the link that has it mailed. */
export function ConfirmationCode({ code, error, onChange }: Props) {
  const t = useTranslate();

  return (
    <View>
      <InputField
        title={t('trustedAddresses.confirmationCode')}
        keyboardType="number-pad"
        autoComplete="one-time-code"
        inputAccessoryViewID="code"
        value={code}
        error={error}
        onChange={onChange}
      />
      <CodeLink />
    </View>
  );
}

function CodeLink() {
  const t = useTranslate();
  const dispatch = useAppDispatch();
  const isRequesting = useAppSelector(selectIsRequestingCode);
  const [resendAt, setResendAt] = useState<number>();
  const { secondsLeft, isRunning } = useCountdown(resendAt);
  const { minutes, seconds } = splitSeconds(secondsLeft);

  const requestCode = () => void dispatch(generateTwoFa('email', () => setResendAt(Date.now() + RESEND_WAIT_MS)));

  return (
    <>
      <TextButton
        title={t(resendAt ? 'trustedAddresses.sendCodeAgain' : 'trustedAddresses.requestCodeByEmail')}
        disabled={isRequesting || isRunning}
        onPress={requestCode}
        style={styles.link}
      />
      <View style={styles.countdownPlace}>
        {isRunning && (
          <Caption role="timer" style={styles.countdown}>
            {t('signUp.resendingIsAvailableIn', { min: twoDigits(minutes), sec: twoDigits(seconds) })}
          </Caption>
        )}
      </View>
    </>
  );
}
