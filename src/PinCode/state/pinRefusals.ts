// What the service's refusals of a PIN mean. Nothing here has an effect.
import {
  errorText,
  type Failure,
  failureOf,
  fieldError,
  LOCKED_OUT_CODE,
  pinErrorText,
  type Rejection,
} from '@/core/api/answer';
import { isNumeric } from '@/core/decimal';

/** The length of a lock-out as the service sent it: a number or a text of digits. */
export type LockSeconds = number | string;

export const refusalCodes = {
  banned: 3,
  wrongSecurityCode: 12,
  securityCodeSent: 13,
  invalid: 400,
} as const;

export const asSeconds = (value: unknown): LockSeconds | undefined =>
  (typeof value === 'number' || typeof value === 'string') && isNumeric(value) ? value : undefined;

export const lockSecondsOf = ({ kind, code, params }: Rejection): LockSeconds | undefined => {
  if (code === LOCKED_OUT_CODE) return asSeconds(params) ?? 0;
  return kind === 'failure' && code === refusalCodes.invalid ? asSeconds(params) : undefined;
};

type Refusal = { textError?: string | number; errors?: Failure; isSecurityCode?: boolean; isBan?: boolean };

/** The members of the failure action of a sign-in that was not locked out. Without a text a notice tells of it. */
export function signInRefusal(rejection: Rejection): Refusal {
  if (rejection.kind === 'refusal')
    return typeof rejection.params === 'string' ? { textError: errorText(rejection) } : {};
  switch (rejection.code) {
    case refusalCodes.banned:
      return { textError: pinErrorText(rejection), isBan: true };
    case refusalCodes.wrongSecurityCode:
      return { textError: pinErrorText(rejection), isSecurityCode: true };
    case refusalCodes.securityCodeSent:
      return { isSecurityCode: true };
    case refusalCodes.invalid:
      return fieldError(rejection, 'securityCode') ? { isSecurityCode: true } : { textError: pinErrorText(rejection) };
    default:
      return { errors: failureOf(rejection) };
  }
}

/** The members of the failure action of a PIN test that was not locked out. */
export function validationRefusal(rejection: Rejection): Refusal {
  if (rejection.kind === 'refusal' || rejection.code === refusalCodes.invalid)
    return { textError: pinErrorText(rejection) };
  return rejection.code === refusalCodes.banned
    ? { textError: 'Пользователь забанен' }
    : { errors: failureOf(rejection) };
}
