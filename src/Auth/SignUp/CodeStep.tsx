import { Text, View } from 'react-native';

import { useCountdown } from '@/components/hooks/useCountdown';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { webSite } from '@/core/config';
import { splitSeconds, twoDigits } from '@/core/dates';
import { useTranslate } from '@/core/localeService';
import { navigate } from '@/core/navigationService';
import { useIsDarkMode } from '@/store/hooks';

import { AuthField } from '../form/AuthField';
import { FormLink } from './FormLink';
import type { SignUpForm } from './signUpForm';
import { signUpStyles as styles } from './signUpStyles';

type Props = {
  form: SignUpForm;
  isLoading: boolean;
  onChangeCode: (text: string) => void;
  onRegenerateCode: () => void;
  onSubmit: () => void;
};

const goToSupport = () => navigate('WebViewer', { url: `${webSite}/support` });

export function CodeStep({ form, isLoading, onChangeCode, onRegenerateCode, onSubmit }: Props) {
  const t = useTranslate();
  const notice = [styles.notice, useIsDarkMode() && darkModeStyles.textWhiteColor];

  return (
    <>
      <Text style={notice}>{t('signUp.yourMail')}</Text>
      <Text style={[notice, styles.email]}>{form.email}</Text>
      <Text style={notice}>{t('signUp.emailSentFollowLinkInLetter')}</Text>
      <AuthField
        testID="auth-code"
        title={t('signUp.enterReceivedCode')}
        autoComplete="one-time-code"
        keyboardType="number-pad"
        inputAccessoryViewID="code"
        value={form.code}
        error={form.fieldErrors.code}
        onChangeText={onChangeCode}
        onSubmitEditing={onSubmit}
      />
      <Resend deadline={form.resendDeadline} isLoading={isLoading} onRegenerateCode={onRegenerateCode} />
    </>
  );
}

type ResendProps = Pick<Props, 'isLoading' | 'onRegenerateCode'> & { deadline: number | null };

function Resend({ deadline, isLoading, onRegenerateCode }: ResendProps) {
  const t = useTranslate();
  const isDark = useIsDarkMode();
  const { secondsLeft, isRunning } = useCountdown(deadline);
  const { minutes, seconds } = splitSeconds(secondsLeft);

  return (
    <>
      {isRunning && (
        <Text role="timer" style={[styles.countdown, isDark && darkModeStyles.secondaryTextColor]}>
          {t('signUp.resendingIsAvailableIn', { min: twoDigits(minutes), sec: twoDigits(seconds) })}
        </Text>
      )}
      <View style={styles.links}>
        {!isRunning && (
          <FormLink role="button" title={t('signUp.getCodeAgain')} disabled={isLoading} onPress={onRegenerateCode} />
        )}
        <FormLink title={t('signUp.techSupport')} onPress={goToSupport} style={styles.support} />
      </View>
    </>
  );
}
