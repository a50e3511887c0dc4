import { useTranslate } from '@/core/localeService';

import { AuthField, type AuthFieldProps } from './AuthField';

export function EmailField(props: Omit<AuthFieldProps, 'title'>) {
  const t = useTranslate();

  return (
    <AuthField
      testID="auth-email"
      title={t('auth.email')}
      keyboardType="email-address"
      autoComplete="email"
      returnKeyType="next"
      {...props}
    />
  );
}
