// The rules of the sign-up form: each function gives the form as it stands after a change.
import { translate } from '@/core/localeService';

import { isSignUpEmail } from '../form/emailRules';
import { deleteSpaces } from '../password/passwordRules';
import { PasswordValidator } from '../password/PasswordValidator';

type FieldErrors = Record<'email' | 'password' | 'code', string | null>;

export type SignUpForm = {
  isCodeStep: boolean;
  email: string;
  password: string;
  code: string;
  /** From when the code may be sent again, in milliseconds. */
  resendDeadline: number | null;
  fieldErrors: FieldErrors;
};

const RESEND_PAUSE = 10 * 60_000;

export const emptySignUpForm: SignUpForm = {
  isCodeStep: false,
  email: '',
  password: '',
  code: '',
  resendDeadline: null,
  fieldErrors: { email: null, password: null, code: null },
};

/** Which of the rules the password meets. */
export function passwordRulesOf(password: string) {
  const { validation } = new PasswordValidator().getValidationFields(password);
  return {
    minLength: validation.lengthValidation.result.min,
    maxLength: validation.lengthValidation.result.max,
    latinUppercase: !!validation.upperLettersValidation?.result,
    latinLowercase: !!validation.lowerLettersValidation?.result,
    specialCharacters: !!validation.specialCharactersValidation?.result,
    digits: !!validation.digitsValidation?.result,
    mirror: !!validation.mirrorValidation?.result,
    forbiddenSymbols: !!validation.forbiddenSymbolsValidation?.result,
  };
}

export type PasswordRules = ReturnType<typeof passwordRulesOf>;

const withErrors = (form: SignUpForm, errors: Partial<FieldErrors>): SignUpForm => ({
  ...form,
  fieldErrors: { ...form.fieldErrors, ...errors },
});

export const onChangeEmail = (form: SignUpForm, text: string) => {
  const email = text.trim();
  const error = email && !isSignUpEmail(email) ? translate('signUp.invalidEmail') : null;
  return withErrors({ ...form, email }, { email: error });
};

export const onChangePassword = (form: SignUpForm, text: string) =>
  withErrors({ ...form, password: deleteSpaces(text) }, { password: null });

export const onChangeCode = (form: SignUpForm, text: string) =>
  withErrors({ ...form, code: text.trim() }, { code: null });

/** `password` is the one that was sent, which a new code must be asked for with. The last code is void now. */
export const onCodeSent = (form: SignUpForm, { password, at }: { password: string; at: number }): SignUpForm =>
  withErrors({ ...form, password, code: '', isCodeStep: true, resendDeadline: at + RESEND_PAUSE }, { code: null });

/** The errors that the service does not name stay as they are. */
export const onRefused = (form: SignUpForm, errors: Partial<FieldErrors>) =>
  withErrors(form, Object.fromEntries(Object.entries(errors).filter(([, text]) => text)));

export const checkDisable = ({ isCodeStep, email, password, code, fieldErrors }: SignUpForm, isLoading: boolean) => {
  if (isLoading) return true;
  if (isCodeStep) return !code || !!fieldErrors.code;
  const meetsRules = Object.values(passwordRulesOf(password)).every(Boolean);
  return !email || !meetsRules || !!fieldErrors.email || !!fieldErrors.password;
};
