import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { PickerField } from '@/components/inputs/PickerField';
import type { TextInputRef } from '@/components/inputs/TextInput';
import { useBackKey } from '@/components/stack/useBackKey';
import { prepareHashCash } from '@/core/appHelpers';
import { type Translate, useTranslate } from '@/core/localeService';
import { replace } from '@/core/navigationService';

import { AuthField } from '../form/AuthField';
import { EmailField } from '../form/EmailField';
import { FormCard } from '../form/FormCard';
import { PasswordField } from '../form/PasswordField';
import { useFormState } from '../form/useFormState';
import type { login, SignInResult, TwoFactorMethod } from '../state/signIn/signInActions';
import * as rules from './signInForm';

type Props = {
  /** Counts the taps on the form's tab, which may be the open one. */
  tabTaps: number;
  isLoading: boolean;
  login: (...args: Parameters<typeof login>) => void;
};

const methods = (t: Translate): { value: TwoFactorMethod; label: string }[] => [
  { value: 'email', label: t('signIn.requestbyEmail') },
  { value: 'ga', label: 'Google Authenticator' },
  { value: 'paperCode', label: t('signIn.paperCode') },
];

const codeTitle = (t: Translate, { selected2FA, number }: rules.SignInForm) => {
  if (selected2FA === 'ga') return t('signIn.codeGoogleAuthenticator');
  return number === null ? t('signIn.enterReceivedCode') : t('signIn.enterCode', { number });
};

/** The PIN screen finishes the sign-in, and leaves no way back to the form. */
const loginConfirmSuccess = ({ isHasPinCode }: SignInResult) => {
  const mode = isHasPinCode ? { noPIN: false, fromSignIn: true } : { noPIN: true };
  replace('App', { screen: 'PinCode', params: { ...mode, isSettings: false, signIn: true } });
};

export function SignIn({ tabTaps, isLoading, login }: Props) {
  const t = useTranslate();
  const [form, apply] = useFormState(rules.emptySignInForm);
  const [isShowPassword, setShowPassword] = useState(false);
  const passwordInput = useRef<TextInputRef>(null);
  const { is2FA, email, password, selected2FA, code, security, fieldErrors } = form;
  const isDisabled = rules.checkDisable(form, isLoading);
  const isPaperCode = selected2FA === 'paperCode';

  const hasBegun = email !== '';
  useEffect(() => {
    if (hasBegun) prepareHashCash();
  }, [hasBegun]);

  const goBack = () => apply(rules.backToStageOne)(undefined);
  const canGoBack = form.isCodeSent && !isLoading;
  useBackKey(canGoBack, goBack);
  const followTap = useEffectEvent(() => canGoBack && goBack());
  useEffect(() => void followTap(), [tabTaps]);

  const onLogin = () => {
    if (isDisabled) return;
    const payload = { is2FA, email, password, selected2FA, code, security };
    apply(rules.onSend)(undefined);
    if (is2FA) login(payload, loginConfirmSuccess, apply(rules.loginConfirmError), goBack);
    else login(payload, apply(rules.loginSuccess), apply(rules.loginError));
  };

  return (
    <FormCard
      buttonTitle={t(is2FA ? 'signIn.login' : 'signIn.requestCode')}
      disabled={isDisabled}
      isLoading={isLoading}
      onSubmit={onLogin}
    >
      <EmailField
        value={email}
        error={fieldErrors.email}
        disabled={is2FA || isLoading}
        onChangeText={apply(rules.onChangeEmail)}
        onSubmitEditing={() => passwordInput.current?.focus()}
      />
      {!is2FA && (
        <PasswordField
          ref={passwordInput}
          title={t('auth.password')}
          autoComplete="current-password"
          value={password}
          error={fieldErrors.password}
          disabled={isLoading}
          isShowPassword={isShowPassword}
          onShowPassword={() => setShowPassword(!isShowPassword)}
          onChangeText={apply(rules.onChangePassword)}
          onSubmitEditing={onLogin}
        />
      )}
      <PickerField
        title={t('signIn.twoFactorAuthorizationMethod')}
        placeholder={t('signIn.twoFactorAuthorizationMethod')}
        list={methods(t)}
        selectedValue={selected2FA}
        error={fieldErrors.selected2FA}
        editable={!is2FA && !isLoading}
        onChange={apply(rules.onChangeTwoFactorAuth)}
      />
      {is2FA && (
        <AuthField
          testID="auth-code"
          title={codeTitle(t, form)}
          autoFocus
          autoComplete="one-time-code"
          keyboardType={isPaperCode ? 'default' : 'number-pad'}
          inputAccessoryViewID={isPaperCode ? undefined : '2fa'}
          value={code}
          error={fieldErrors.code}
          disabled={isLoading}
          onChangeText={apply(rules.onChangeCode)}
          onSubmitEditing={onLogin}
        />
      )}
      {is2FA && form.isSecurityAsked && (
        <AuthField
          testID="auth-security-code"
          title={t('signIn.codeSentToYouByEmail')}
          autoComplete="one-time-code"
          keyboardType="number-pad"
          inputAccessoryViewID="loginGuard"
          value={security}
          error={fieldErrors.security}
          onChangeText={apply(rules.onChangeSecurity)}
          onSubmitEditing={onLogin}
        />
      )}
    </FormCard>
  );
}
