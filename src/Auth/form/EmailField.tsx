import { useTranslate } from '@/core/localeService';

import { AuthField, type AuthFieldProps } from './AuthField';
import { emailKeyboard } from './emailKeyboard';

export function EmailField(props: Omit<AuthFieldProps, 'title'>) {
  const t = useTranslate();

  return (
    <AuthField
      testID="auth-email"
      title={t('auth.email')}
      {...emailKeyboard}
      autoComplete="email"
      returnKeyType="next"
      {...props}
    />
  );
}
