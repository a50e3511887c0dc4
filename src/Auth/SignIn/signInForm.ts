// The rules of the sign-in form: each function gives the form as it stands after a change.
import { translate } from '@/core/localeService';

import { isSignInEmail } from '../form/emailRules';
import type { SignInFieldErrors, SignInPayload, SignInResult, TwoFactorMethod } from '../state/signIn/signInActions';

export type SignInForm = SignInPayload & {
  /** Of the paper code that the service asks for. */
  number: number | null;
  isSecurityAsked: boolean;
  /** A code has been sent, and may be used up or have run out by now: only stage one brings a new one. */
  isCodeSent: boolean;
  fieldErrors: SignInFieldErrors;
};

const MIN_PASSWORD_LENGTH = 8;
const MIN_CODE_LENGTH = 6;

export const emptySignInForm: SignInForm = {
  is2FA: false,
  email: '',
  password: '',
  selected2FA: 'email',
  code: '',
  security: '',
  number: null,
  isSecurityAsked: false,
  isCodeSent: false,
  fieldErrors: { email: null, password: null, selected2FA: null, code: null, security: null },
};

export const withErrors = (form: SignInForm, errors: Partial<SignInFieldErrors>): SignInForm => ({
  ...form,
  fieldErrors: { ...form.fieldErrors, ...errors },
});

const emailError = (email: string) => (email && !isSignInEmail(email) ? translate('signIn.invalidEmail') : null);

// The service may blame either of e-mail and password for a wrong pair, so a change of one clears what it said of both.
export const onChangeEmail = (form: SignInForm, text: string) => {
  const email = text.trim();
  return withErrors({ ...form, email }, { email: emailError(email), password: null });
};

export const onChangePassword = (form: SignInForm, text: string) => {
  const password = text.trim();
  const error = password && password.length < MIN_PASSWORD_LENGTH ? translate('signIn.invalidPassword') : null;
  return withErrors({ ...form, password }, { email: emailError(form.email), password: error });
};

export const onChangeTwoFactorAuth = (form: SignInForm, selected2FA: TwoFactorMethod) =>
  withErrors({ ...form, selected2FA, is2FA: false, code: '' }, { selected2FA: null });

export const onChangeCode = (form: SignInForm, code: string) => withErrors({ ...form, code }, { code: null });

export const onChangeSecurity = (form: SignInForm, security: string) =>
  withErrors({ ...form, security }, { security: null });

export const onSend = (form: SignInForm) => withErrors({ ...form, isCodeSent: form.is2FA }, { selected2FA: null });

export const loginSuccess = (form: SignInForm, { paperCodeNum, isSecurity }: SignInResult): SignInForm => ({
  ...form,
  is2FA: true,
  number: paperCodeNum,
  isSecurityAsked: isSecurity,
});

export const loginError = (form: SignInForm, errors: SignInFieldErrors) =>
  withErrors(form, {
    email: errors.email ?? form.fieldErrors.email,
    password: errors.password ?? form.fieldErrors.password,
    selected2FA: errors.selected2FA ?? form.fieldErrors.selected2FA,
  });

/** Back to where a new code is asked for. */
export const backToStageOne = (form: SignInForm): SignInForm => ({
  ...form,
  is2FA: false,
  code: '',
  security: '',
  isCodeSent: false,
  fieldErrors: emptySignInForm.fieldErrors,
});

/** What was accepted in stage one may have changed since, and only there it can be put right. */
export const loginConfirmError = (form: SignInForm, errors: SignInFieldErrors) => {
  const belongsToStageOne = errors.email || errors.password || errors.selected2FA;
  return withErrors(belongsToStageOne ? backToStageOne(form) : form, errors);
};

const isCode = (text: string) => text.trim().length >= MIN_CODE_LENGTH;

export const checkDisable = (form: SignInForm, isLoading: boolean): boolean => {
  if (isLoading) return true;
  if (form.is2FA) return !isCode(form.code) || (form.isSecurityAsked && !isCode(form.security));
  return !isSignInEmail(form.email) || !form.password || !!form.fieldErrors.email || !!form.fieldErrors.password;
};
