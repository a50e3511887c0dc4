import type { Account } from '../frame/accounts';
import type { Call } from '../frame/call';
import { accountState } from '../frame/module';
import { isRightTotp } from './totp';

/** The subjects of the mails with a code. A code holds only for the purpose that it was sent for. */
export const codeMails = {
  signIn: 'Your sign-in code',
  signUp: 'Confirm your registration',
  unfamiliarDevice: 'Security code for an unfamiliar device',
  confirmation: 'Your confirmation code',
};

type Factors = {
  authenticatorSecret?: string;
  /** Those not used yet; the first is the one to be asked for. */
  paperCodes: { number: number; code: string }[];
  /** With it a device becomes known only by a mailed security code. */
  hasLoginGuard: boolean;
};

export const factorsOf = accountState((): Factors => ({ paperCodes: [], hasLoginGuard: false }));

export const offersMethod = (account: Account, method: string): boolean => {
  const { authenticatorSecret, paperCodes } = factorsOf(account);
  if (method === 'ga') return !!authenticatorSecret;
  return method === 'paperCode' ? paperCodes.length > 0 : method === 'email';
};

export const askedPaperNumber = (account: Account): number | null => factorsOf(account).paperCodes[0]?.number ?? null;

const redeemPaperCode = (account: Account, code: string): boolean => {
  const { paperCodes } = factorsOf(account);
  if (paperCodes[0]?.code !== code.trim()) return false;
  paperCodes.shift();
  return true;
};

export const isRightAuthenticatorCode = ({ sandbox }: Call, account: Account, code: string): boolean => {
  const secret = factorsOf(account).authenticatorSecret;
  return !!secret && isRightTotp(secret, sandbox.clock.now(), code);
};

/** Tells whether the second factor of a sign-in is right, and if so uses it up. */
export const redeemSignInCode = (call: Call, account: Account, method: string, code: string): boolean => {
  if (method === 'ga') return isRightAuthenticatorCode(call, account, code);
  if (method === 'paperCode') return redeemPaperCode(account, code);
  return call.sandbox.mailbox.redeemCode(account.email, codeMails.signIn, code);
};

/** The same for a change that a signed-in user confirms: by the code mailed on request, or by a paper code. */
export const redeemConfirmationCode = ({ sandbox }: Call, account: Account, code: string): boolean =>
  sandbox.mailbox.redeemCode(account.email, codeMails.confirmation, code) || redeemPaperCode(account, code);
