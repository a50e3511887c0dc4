export const AUTHENTICATOR_NAME = 'Google Authenticator';

/** Only the length is known here; the service judges the rest. */
export const isAuthenticatorCode = (typed: string): boolean => typed.trim().length === 6;

type ActivationDraft = {
  codeGA: string;
  /** The mailed code or the paper code, whichever is asked for. */
  code: string;
  isKeySaved: boolean;
};

export type ActivationCodes = { code: string; codeGA: string };

/** What is sent for a draft; undefined while something is missing. */
export const activationCodes = ({ code, codeGA, isKeySaved }: ActivationDraft): ActivationCodes | undefined =>
  isKeySaved && isAuthenticatorCode(codeGA) && code.trim() ? { code: code.trim(), codeGA: codeGA.trim() } : undefined;
