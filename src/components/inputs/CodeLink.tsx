import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { height, sp } from '@/core/config';
import { splitSeconds, twoDigits } from '@/core/dates';
import { useTranslate } from '@/core/localeService';
import { generateTwoFa } from '@/store/app/appActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectIsRequestingCode } from '@/store/selectors';

import { TextButton } from '../buttons/TextButton';
import { useCountdown } from '../hooks/useCountdown';
import { Caption } from '../typography/texts';

const RESEND_WAIT_MS = 600_000;
const COUNTDOWN_LINE = sp(16);

type Props = {
  /** The code before is void now, and the field above may still hold it. */
  onSent: () => void;
};

/** Has a confirmation code mailed, and then counts down the ten minutes until the next one. */
export function CodeLink({ onSent }: Props) {
  const t = useTranslate();
  const dispatch = useAppDispatch();
  const isRequesting = useAppSelector(selectIsRequestingCode);
  const [resendAt, setResendAt] = useState<number>();
  const { secondsLeft, isRunning } = useCountdown(resendAt);
  const { minutes, seconds } = splitSeconds(secondsLeft);

  const onDone = () => {
    setResendAt(Date.now() + RESEND_WAIT_MS);
    onSent();
  };
  const requestCode = () => void dispatch(generateTwoFa('email', onDone));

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

const styles = StyleSheet.create({
  link: { alignSelf: 'center', marginTop: height(14) },
  countdownPlace: { minHeight: COUNTDOWN_LINE, marginTop: height(4), pointerEvents: 'none' },
  countdown: { lineHeight: COUNTDOWN_LINE, textAlign: 'center', fontVariant: ['tabular-nums'] },
});
