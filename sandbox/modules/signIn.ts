/*
 * Signs a user in by password in two stages. The first checks the password and the chosen method
 * and mails or names the codes needed; the second checks those codes and opens the session. The
 * client sends the stamp, e-mail and password in both stages, since no state of a half-finished
 * sign-in is kept here. Wrong passwords and codes are counted on the account, and the try that
 * reaches the limit is answered with the lock instead of a field error.
 */
import { countRight, countWrong, isPinLock, lock, lockedCode, lockSeconds, type Secret } from '../checks/attempts';
import { askedPaperNumber, codeMails, factorsOf, offersMethod, redeemSignInCode } from '../checks/secondFactor';
import { requireStamp } from '../checks/stamp';
import type { Account } from '../frame/accounts';
import type { Call } from '../frame/call';
import type { SandboxModule } from '../frame/module';
import { declined, Refusal, refusal, success } from '../frame/replies';
import { hasCodeWord } from './codeWord';
import { recordSignIn } from './loginHistory';
import { pushSettingsOf } from './preferences';

/** Opens a session on the caller's device, and gives what every kind of sign-in answers with. */
export const admit = (call: Call, account: Account) => {
  // The session and the push token both belong to this device, so the answer tells whether this
  // very device has a token.
  const deviceId = call.fields.text('deviceId');
  const { accessToken, refreshToken } = call.sandbox.sessions.open(account, deviceId);
  const push = pushSettingsOf(account);
  recordSignIn(call, account);
  return {
    accessToken,
    refreshToken,
    userId: account.id,
    enablePush: push.isEnabled,
    deviceLanguage: account.language,
    isUserHasPushToken: push.tokenByDevice.get(deviceId) ?? '',
    isUserHasCodeWord: hasCodeWord(account),
    isUserHasPin: !!account.pin,
  };
};

// Only here a lock comes with HTTP 200.
const requireUnlocked = ({ sandbox }: Call, account: Account) => {
  const seconds = lockSeconds(sandbox.clock, account);
  // A lock on the PIN is let through, because the password is the way to reset a forgotten PIN.
  if (seconds && !isPinLock(account)) throw new Refusal(declined({ code: lockedCode, params: seconds }));
};

/** Counts a wrong try, and refuses it at its field or, when it was the last one, with the lock. */
const wrongTry = (call: Call, account: Account, secret: Secret, params: object) => {
  // Counting comes first, so the lock check below already sees the lock that this try may have
  // caused. It then throws, and the caller's own `throw` is not reached.
  countWrong(call.sandbox.clock, account, secret);
  requireUnlocked(call, account);
  return refusal(params);
};

const identify = (call: Call): Account => {
  const { sandbox, fields, say } = call;
  const account = sandbox.accounts.byEmail(fields.text('email'));
  if (!account) throw refusal({ email: [say('There is no such user', 'Такого пользователя нет')] });
  // Comes before the password check, so even the right password is refused during a lock.
  requireUnlocked(call, account);
  if (fields.text('password') !== account.password)
    throw wrongTry(call, account, 'password', { password: [say('The password is wrong', 'Неверный пароль')] });
  countRight(account, 'password');
  // Checked after the password, so a caller who does not know it is not told which methods are set
  // up.
  if (!offersMethod(account, fields.text('method')))
    throw refusal({ method: [say('This method is not set up', 'Этот способ не подключён')] });
  return account;
};

// With the e-mail as second factor the guard asks later, at the PIN.
const needsSecurityCode = ({ fields }: Call, account: Account) =>
  factorsOf(account).hasLoginGuard &&
  fields.text('method') !== 'email' &&
  !account.knownDevices.has(fields.text('deviceId'));

const askForCodes = (call: Call, account: Account) => {
  const { mailbox } = call.sandbox;
  const method = call.fields.text('method');
  const securityCode = needsSecurityCode(call, account);
  // At most one of the two mails goes out, since the e-mail method rules out the security code.
  if (method === 'email') mailbox.sendCode(account.email, codeMails.signIn);
  if (securityCode) mailbox.sendCode(account.email, codeMails.unfamiliarDevice);
  const number = method === 'paperCode' ? askedPaperNumber(account) : null;
  return success({ securityCode, number, isUserHasPin: !!account.pin });
};

const checkCodes = (call: Call, account: Account) => {
  const { sandbox, fields, say } = call;
  const wrongCode = [say('The code is wrong or out of date', 'Код неверен или устарел')];
  // Taken once, because adding the device to the known ones further down would change the answer.
  const isGuarded = needsSecurityCode(call, account);
  const securityCode = [account.email, codeMails.unfamiliarDevice, fields.text('securityCode')] as const;

  // Neither code is used up while the other is wrong.
  if (isGuarded && !sandbox.mailbox.isRightCode(...securityCode))
    throw wrongTry(call, account, 'securityCode', { securityCode: wrongCode });
  // This uses up the second factor when it is right, so it has to follow the check of the security
  // code, which only looks. The security code is redeemed once both have passed.
  if (!redeemSignInCode(call, account, fields.text('method'), fields.text('codeTwoFactorAuthentication')))
    throw wrongTry(call, account, 'secondFactor', { codeTwoFactorAuthentication: wrongCode });
  if (isGuarded) sandbox.mailbox.redeemCode(...securityCode);
  countRight(account, 'securityCode');
  countRight(account, 'secondFactor');

  // A device becomes known after its security code, or at once for a user without the guard. With
  // the guard on and the e-mail method it stays unknown, so the PIN will still ask for a code.
  if (isGuarded || !factorsOf(account).hasLoginGuard) account.knownDevices.add(fields.text('deviceId'));
  if (fields.flag('forgetPinCode')) {
    account.pin = undefined;
    // A lock of zero seconds ends the one in force; otherwise it would outlive the PIN it was for.
    lock(sandbox.clock, account, 0);
  }
  // Runs after the PIN is cleared, so `isUserHasPin` in the answer is already false and the client
  // can ask for a new one.
  return success(admit(call, account));
};

/** The sign-in by password, in its two stages. */
export const signIn = {
  endpoints: {
    'POST /v2/mobile/user/login': (call) => {
      // Comes first, so without a valid stamp no account is looked up and no try is counted.
      requireStamp(call);
      const account = identify(call);
      return call.fields.flag('firstStage') ? askForCodes(call, account) : checkCodes(call, account);
    },
  },
} satisfies SandboxModule;
