/*
 * Manages the second factors of an account and the setup of an authenticator. Setup takes several
 * calls: `generate-ga-code` makes a pending key, `ga-picture` draws it as a QR code, and
 * `include-ga` makes it the account's secret once a code from it is right. Until then the key
 * lives in `setupOf`, apart from the active factors in `factorsOf`, so an abandoned setup changes
 * nothing about signing in. `deactivate-ga` removes the secret and starts a moratorium.
 */
import { randomInt, randomUUID } from 'node:crypto';

import { toBuffer as drawQrCode } from 'qrcode';

import { requirePin } from '../checks/pin';
import {
  askedPaperNumber,
  codeMails,
  factorsOf,
  isRightAuthenticatorCode,
  offersMethod,
  redeemConfirmationCode,
} from '../checks/secondFactor';
import { isRightTotp, newTotpSecret, totpCode } from '../checks/totp';
import type { Call } from '../frame/call';
import { hour } from '../frame/clock';
import { accountState, type SandboxModule } from '../frame/module';
import { refusal, success } from '../frame/replies';
import { startMoratorium } from './moratorium';

/**
 * Used both for the endpoint's key and for the address given to the user, so the two cannot drift
 * apart.
 */
const picturePath = '/v2/mobile/profilesecurity/ga-picture';
/**
 * The moratorium that follows removal lasts 72 hours, which is 259,200 seconds.
 */
const authenticatorRemoved = { reasons: [1], seconds: 72 * hour };

/** A key that was shown to the user and is not activated yet. */
const setupOf = accountState((): { key?: { secret: string; pictureToken: string } } => ({}));

const wrongAuthenticatorCode = ({ say }: Call) =>
  refusal(say("The authenticator's code is wrong", 'Неверный код аутентификатора'));

/** The second factors of an account, and the authenticator's way on and off. */
export const authenticator = {
  seed({ accounts }) {
    // Always the same, so that it can be entered into a real authenticator once.
    factorsOf(accounts.seeded('authenticator')).authenticatorSecret = 'SANDBOXSANDBOX23';
    factorsOf(accounts.seeded('authenticator')).hasLoginGuard = true;
    // This account gets the guard without an authenticator, whereas `authenticator` above has
    // both.
    factorsOf(accounts.seeded('guarded')).hasLoginGuard = true;
    // Fifty codes, numbered from 1 to 50. The upper bound of `randomInt` is exclusive, so the
    // codes run from 100000 to 999999 and have six digits without padding.
    factorsOf(accounts.seeded('paper')).paperCodes = Array.from({ length: 50 }, (_, index) => ({
      number: index + 1,
      code: String(randomInt(100_000, 1_000_000)),
    }));
  },

  endpoints: {
    'GET /v2/mobile/order/get-two-factor-method': ({ user }) => {
      const account = user();
      return success({
        email: true,
        ga: offersMethod(account, 'ga'),
        paper_code: offersMethod(account, 'paperCode'),
        login_guard: factorsOf(account).hasLoginGuard,
      });
    },

    'POST /v2/mobile/profilesecurity/generate-two-fa-code': ({ sandbox, fields, user, say }) => {
      const { email } = user();
      // Email is the one method for which a code is sent; any other name is refused before the
      // mailbox is touched.
      if (fields.text('method') !== 'email') throw refusal(say('Unknown method', 'Неизвестный способ'));
      sandbox.mailbox.sendCode(email, codeMails.confirmation);
      return success();
    },

    'POST /v2/mobile/profilesecurity/generate-ga-code': (call) => {
      const account = call.user();
      requirePin(call, account, call.fields.text('pinCode'));
      const key = { secret: newTotpSecret(), pictureToken: randomUUID() };
      // Replaces a key still pending from an earlier call: the picture of that one is no longer
      // found, and its codes no longer activate anything.
      setupOf(account).key = key;
      // The service's addresses of such pictures hold bare bars, which the application has to cope with.
      const qr = `${call.origin}${picturePath}?look=M|2|400&token=${key.pictureToken}`;
      return success({ secret: key.secret, qr, number: askedPaperNumber(account) });
    },

    [`GET ${picturePath}`]: async ({ sandbox, fields }: Call) => {
      // The account is found by the token in the picture's address, not by a signed-in user. An
      // account without a pending key has no token to match.
      const account = sandbox.accounts.all.find((it) => setupOf(it).key?.pictureToken === fields.text('token'));
      if (!account) throw refusal('There is no such picture');
      // The usual form of address for authenticator apps. The email is encoded because it stands
      // in the path, where characters such as "?" would cut it short.
      const text = `otpauth://totp/VORDA.pro:${encodeURIComponent(account.email)}?secret=${setupOf(account).key?.secret}`;
      return { status: 200, contentType: 'image/png', body: await drawQrCode(text, { margin: 2, width: 400 }) };
    },

    'POST /v2/mobile/profilesecurity/include-ga': (call) => {
      const { sandbox, fields, say } = call;
      const account = call.user();
      const setup = setupOf(account);
      // A new key would take the place of the old one without its code, and without the moratorium.
      if (offersMethod(account, 'ga'))
        throw refusal(say('The authenticator is on already', 'Аутентификатор уже подключён'));
      // Without a pending key the answer is the same as for a wrong code. The code is checked
      // against the sandbox's clock, so after that clock is moved far, the codes of a real
      // authenticator do not fit.
      if (!setup.key || !isRightTotp(setup.key.secret, sandbox.clock.now(), fields.text('gaCode')))
        throw wrongAuthenticatorCode(call);
      if (!fields.flag('confirm')) throw refusal(say('Confirm that the key is saved', 'Подтвердите сохранение ключа'));
      // The last of the checks, so a wrong authenticator code or a missing `confirm` is refused
      // before the confirmation code is redeemed.
      if (!redeemConfirmationCode(call, account, fields.text('code')))
        throw refusal(say('The confirmation code is wrong', 'Неверный код подтверждения'));
      factorsOf(account).authenticatorSecret = setup.key.secret;
      // With the key cleared, its picture can no longer be fetched, and the same key cannot be
      // activated a second time.
      setup.key = undefined;
      return success();
    },

    'POST /v2/mobile/profilesecurity/deactivate-ga': (call) => {
      const account = call.user();
      // Turning the authenticator off takes a code from it, so the secret must still be in place
      // at this point.
      if (!isRightAuthenticatorCode(call, account, call.fields.text('code'))) throw wrongAuthenticatorCode(call);
      factorsOf(account).authenticatorSecret = undefined;
      // The login guard goes off together with the authenticator, even on an account that had it
      // on before.
      factorsOf(account).hasLoginGuard = false;
      startMoratorium(call.sandbox, account, authenticatorRemoved.reasons, authenticatorRemoved.seconds);
      return success();
    },
  },

  account(account, { clock }) {
    const { authenticatorSecret, paperCodes } = factorsOf(account);
    // An active secret comes first; otherwise the pending key is used, so a tester can read the
    // code needed to finish a setup. With neither, the code is null.
    const secret = authenticatorSecret ?? setupOf(account).key?.secret;
    return {
      hasAuthenticator: !!authenticatorSecret,
      authenticatorCode: secret ? totpCode(secret, clock.now()) : null,
      paperCode: paperCodes[0] ?? null,
    };
  },
} satisfies SandboxModule;
