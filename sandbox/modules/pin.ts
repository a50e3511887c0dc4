/*
 * Lets users sign in with a PIN, and confirm, set or change it. Signing in is a chain in which
 * each step throws a refusal to stop the rest: there is a PIN, no ban, the PIN is right, the
 * device is known, and then `admit` lets the user in. PINs are checked by `requirePin`, while
 * wrong mailed codes are counted here under a key of their own, 'securityCode'.
 */
import { countRight, countWrong, lockRefusal, lockSeconds } from '../checks/attempts';
import { requirePin } from '../checks/pin';
import { codeMails } from '../checks/secondFactor';
import type { Account } from '../frame/accounts';
import type { Call } from '../frame/call';
import { act, type SandboxModule } from '../frame/module';
import { refusal, success } from '../frame/replies';
import { seedAccounts } from '../frame/seedAccounts';
import { admit } from './signIn';

const refusalCodes = { banned: 3, noPin: 8, wrongSecurityCode: 12, securityCodeSent: 13 };

const requireNotBanned = ({ say }: Call, account: Account) => {
  if (account.isBanned)
    throw refusal(say('Your account is banned', 'Ваш аккаунт заблокирован'), { code: refusalCodes.banned });
};

/** On an unfamiliar device the first right PIN has a code mailed, and the next one must bring it along. */
const requireKnownDevice = ({ sandbox: { mailbox, clock }, fields, say }: Call, account: Account) => {
  const deviceId = fields.text('deviceId');
  const code = fields.text('securityCode');
  if (account.knownDevices.has(deviceId)) return;
  // The refusal is the normal course here: the client repeats the whole request with the code
  // added, so the PIN is checked again as well.
  if (!code) {
    mailbox.sendCode(account.email, codeMails.unfamiliarDevice);
    throw refusal(say('A code was mailed to you', 'Код отправлен на почту'), { code: refusalCodes.securityCodeSent });
  }
  if (!mailbox.redeemCode(account.email, codeMails.unfamiliarDevice, code)) {
    // While `countWrong` returns a text, that text is the refusal. Otherwise the account is
    // locked, and the remaining seconds are read after this wrong try was counted.
    const left = countWrong(clock, account, 'securityCode');
    throw left ? refusal(left, { code: refusalCodes.wrongSecurityCode }) : lockRefusal(lockSeconds(clock, account));
  }
  countRight(account, 'securityCode');
  // From now on the check returns early for this device, and no code is asked for.
  account.knownDevices.add(deviceId);
};

/**
 * Throws before anything is stored, so after a refusal the account keeps the PIN it had. Five or
 * seven digits fail just as letters do.
 */
const newPin = ({ fields, say }: Call): string => {
  const pin = fields.text('pinCode');
  if (!/^\d{6}$/.test(pin)) throw refusal(say('A PIN has six digits', 'PIN-код состоит из шести цифр'));
  if (pin !== fields.text('pinCodeConfirm')) throw refusal(say('The two PINs differ', 'PIN-коды не совпадают'));
  return pin;
};

export const pin = {
  endpoints: {
    'POST /v2/mobile/user/login-with-pin': (call) => {
      const account = call.sandbox.accounts.byEmail(call.fields.text('email'));
      // An unknown e-mail gets the same answer as an account without a PIN.
      if (!account?.pin) {
        const text = call.say('No PIN is set. Sign in with the password', 'PIN-код не задан. Войдите с паролем');
        throw refusal(text, { code: refusalCodes.noPin });
      }
      requireNotBanned(call, account);
      // Must come before the device check, or a code would be mailed to the account of anyone
      // whose e-mail is typed in.
      requirePin(call, account, call.fields.text('pinCode'));
      requireKnownDevice(call, account);
      return success(admit(call, account));
    },

    'POST /v2/mobile/user/validate-pin': (call) => {
      const account = call.user();
      requireNotBanned(call, account);
      requirePin(call, account, call.fields.text('pinCode'));
      return success();
    },

    'POST /v2/mobile/user/set-pin': (call) => {
      const account = call.user();
      // The old PIN is not asked for here, so an existing one can be replaced only through
      // `update-pin`.
      if (account.pin) throw refusal(call.say('A PIN is already set', 'PIN-код уже задан'));
      account.pin = newPin(call);
      return success();
    },

    'POST /v2/mobile/user/update-pin': (call) => {
      const account = call.user();
      requirePin(call, account, call.fields.text('oldPinCode'));
      account.pin = newPin(call);
      return success();
    },
  },

  acts: {
    changePin: act({
      about: 'The PIN is changed on another device',
      example: { email: seedAccounts.anna.email, pin: '654321' },
      run({ accounts }, values) {
        accounts.require(values.email).pin = values.pin;
      },
    }),
  },

  // Null keeps the key in JSON, where undefined would drop it.
  account: (account) => ({ pin: account.pin ?? null }),
} satisfies SandboxModule;
