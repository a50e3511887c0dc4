import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { InputField } from '@/components/inputs/InputField';
import { Colors } from '@/components/theme/Colors';
import { BodyText } from '@/components/typography/texts';
import { BottomSheetModal } from '@/components/windows/BottomSheetModal';
import { errorText, isOutcomeUnknown, isRejected } from '@/core/api/answer';
import { fontFamily, height, sp } from '@/core/config';
import { translate, useTranslate } from '@/core/localeService';
import { Toast } from '@/core/toast';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectUserLoginGuard } from '@/store/selectors';
import { deactivateGA } from '@/store/settings/actions/authenticator';
import { changeGA } from '@/store/settings/actions/secondFactors';

import { AUTHENTICATOR_NAME, isAuthenticatorCode } from '../GoogleAuthenticator/authenticatorRules';
import { hasSwitchedUnheard } from '../GoogleAuthenticator/hasSwitchedUnheard';

/** Turns the authenticator off, after saying what that brings about. */
export function DisableModal({ isOpen, onClose }: { isOpen: boolean; onClose: () => void }) {
  const t = useTranslate();

  return (
    <BottomSheetModal isOpen={isOpen} closeModal={onClose} title={`${t('ga.disconnection')} ${AUTHENTICATOR_NAME}`}>
      <DisableModalContainer onClose={onClose} />
    </BottomSheetModal>
  );
}

function DisableModalContainer({ onClose }: { onClose: () => void }) {
  const t = useTranslate();
  const dispatch = useAppDispatch();
  const loading = useAppSelector((state) => state.settings.loadingDeactivateGA);
  const userLoginGuard = useAppSelector(selectUserLoginGuard);
  const [code, setCode] = useState('');
  const [error, setError] = useState<string>();

  const type = (text: string) => {
    setCode(text);
    setError(undefined);
  };

  const finish = () => {
    onClose();
    dispatch(changeGA(false));
  };

  const disable = async () => {
    const answer = await dispatch(deactivateGA(code.trim(), finish));
    if (isRejected(answer) && !isOutcomeUnknown(answer)) setError(errorText(answer) ?? t('added.somethingWentWrong'));
    if (!(await dispatch(hasSwitchedUnheard(answer, false)))) return;
    onClose();
    Toast.show({ message: translate('ga.successfullyDisabledGA'), type: 'success' });
  };

  return (
    <>
      <BodyText style={styles.warning}>
        {t('ga.2FAMoratorium')} <Text style={styles.moratorium}>{t('ga.72HourMoratorium')}</Text>
        {`, ${t('ga.2FAMoratoriumEarlyWithdrawal')}`}
      </BodyText>
      {userLoginGuard ? (
        <BodyText style={styles.warning}>
          {t('ga.alsoIfYouDisableGoogleAuthenticatorYouDisableUnauthorizedLoginProtection')}
        </BodyText>
      ) : null}
      <InputField
        title={t('ga.codeGA')}
        keyboardType="number-pad"
        autoComplete="one-time-code"
        inputAccessoryViewID="codeGADeactivate"
        value={code}
        error={error}
        onChange={type}
      />
      <Button
        title={t('ga.disable')}
        disabled={!isAuthenticatorCode(code) || loading}
        isLoading={loading}
        onPress={disable}
        style={styles.button}
      />
    </>
  );
}

const styles = StyleSheet.create({
  warning: { marginBottom: height(16), textAlign: 'center', lineHeight: sp(20) },
  moratorium: { fontFamily: fontFamily.Roboto700, color: Colors.ERROR },
  button: { marginTop: height(24) },
});
