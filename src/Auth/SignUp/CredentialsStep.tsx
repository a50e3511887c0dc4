import { useRef, useState } from 'react';

import type { TextInputRef } from '@/components/inputs/TextInput';
import { Colors } from '@/components/theme/Colors';
import { translate, useTranslate } from '@/core/localeService';
import { Toast } from '@/core/toast';
import { copyText } from '@/platform/clipboard';

import { EmailField } from '../form/EmailField';
import { PasswordField } from '../form/PasswordField';
import { $PasswordGenerator } from '../password/PasswordGenerator';
import { generateCryptoValue } from '../password/randomNumbers';
import { Documents } from './Documents';
import { FormLink } from './FormLink';
import { PasswordChecklist } from './PasswordChecklist';
import type { SignUpForm } from './signUpForm';

type Props = {
  form: SignUpForm;
  isLoading: boolean;
  onChangeEmail: (text: string) => void;
  onChangePassword: (text: string) => void;
};

async function copyPassword(password: string) {
  if (await copyText(password))
    Toast.show({ message: translate('signUp.passwordCopiedToClipboard'), type: 'success', fill: Colors.GREEN });
}

export function CredentialsStep({ form, isLoading, onChangeEmail, onChangePassword }: Props) {
  const t = useTranslate();
  const [isShowPassword, setShowPassword] = useState(false);
  const passwordInput = useRef<TextInputRef>(null);

  const onGeneratePassword = () => {
    const password = new $PasswordGenerator().generatePassword(generateCryptoValue);
    onChangePassword(password);
    setShowPassword(true);
    void copyPassword(password);
  };

  return (
    <>
      <EmailField
        value={form.email}
        error={form.fieldErrors.email}
        disabled={isLoading}
        onChangeText={onChangeEmail}
        onSubmitEditing={() => passwordInput.current?.focus()}
      />
      <PasswordField
        ref={passwordInput}
        title={t('signUp.password')}
        titleLink={<FormLink role="button" title={t('signUp.generatePassword')} onPress={onGeneratePassword} />}
        autoComplete="new-password"
        value={form.password}
        error={form.fieldErrors.password}
        disabled={isLoading}
        isShowPassword={isShowPassword}
        onShowPassword={() => setShowPassword(!isShowPassword)}
        onChangeText={onChangePassword}
      >
        <PasswordChecklist password={form.password} />
      </PasswordField>
      <Documents />
    </>
  );
}
