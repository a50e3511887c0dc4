/*
 * Keeps sessions going, ends them, and tells whether an account is locked. The endpoints work on
 * `sandbox.sessions` and on the account's own flags, and the acts bring about the same states on
 * demand, so that a tester need not wait for a token to expire or enter wrong codes. Devices known
 * to an account are part of this state: signing out forgets one, an act forgets them all.
 */
import { lock, lockedCode, lockSeconds } from '../checks/attempts';
import { minute } from '../frame/clock';
import { act, type SandboxModule } from '../frame/module';
import { declined, success, unauthorized } from '../frame/replies';
import { seedAccounts } from '../frame/seedAccounts';

const { email: anna } = seedAccounts.anna;

/** How access goes on and ends: tokens, sign-out, locks and bans. */
export const access = {
  seed({ accounts }) {
    accounts.seeded('banned').isBanned = true;
  },

  endpoints: {
    'POST /v2/mobile/user/update-access': ({ sandbox, fields }) => {
      // `rotate` finds nothing for an unknown or expired refresh token. On success it replaces
      // both tokens, so sending the same refresh token again is refused.
      const session = sandbox.sessions.rotate(fields.text('refreshToken'));
      if (!session) throw unauthorized();
      return success({ accessToken: session.accessToken, refreshToken: session.refreshToken });
    },

    'GET /v2/mobile/user/logout': ({ sandbox, token, userOrGuest }) => {
      const session = userOrGuest() && sandbox.sessions.byAccessToken(token);
      // Signing out without an open session changes nothing and still succeeds.
      if (session) {
        sandbox.sessions.close(session);
        // The device becomes unfamiliar again, as after `forgetDevices`, but for this one device.
        session.account.knownDevices.delete(session.deviceId);
      }
      return success();
    },

    'POST /v2/mobile/user/check-lock-status': ({ sandbox, fields }) => {
      const account = sandbox.accounts.byEmail(fields.text('email'));
      const seconds = account && lockSeconds(sandbox.clock, account);
      // An unknown email gives undefined and an open account gives 0; both are answered with
      // success.
      return seconds ? declined({ code: lockedCode, params: seconds }) : success();
    },
  },

  acts: {
    expireTokens: act({
      about: 'The access tokens run out; the refresh tokens still hold',
      example: { email: anna },
      run({ accounts, sessions }, { email }) {
        // Zero lies before any time of the clock, so the token counts as expired. `refreshEnd`
        // stays as it is, so `rotate` still works and sets a new `accessEnd`.
        for (const session of sessions.of(accounts.require(email))) session.accessEnd = 0;
      },
    }),
    revokeSessions: act({
      about: 'Ends every session, so that a refresh is refused too',
      example: { email: anna },
      run({ accounts, sessions }, { email }) {
        // `of` returns an array of its own, so closing sessions inside the loop skips none of
        // them.
        for (const session of sessions.of(accounts.require(email))) sessions.close(session);
      },
    }),
    lock: act({
      about: 'Locks the account as too many wrong tries do; 0 seconds opens it',
      example: { email: anna, seconds: 2 * minute },
      run: ({ accounts, clock }, { email, seconds }) => lock(clock, accounts.require(email), seconds),
    }),
    ban: act({
      about: 'Bans the account, or lifts the ban',
      example: { email: anna, on: true },
      run({ accounts }, { email, on }) {
        accounts.require(email).isBanned = on;
      },
    }),
    forgetDevices: act({
      about: 'Every device becomes unfamiliar: the next PIN sign-in needs a mailed code',
      example: { email: anna },
      run: ({ accounts }, { email }) => accounts.require(email).knownDevices.clear(),
    }),
  },

  account: (account, { clock }) => ({ lockSeconds: lockSeconds(clock, account), isBanned: account.isBanned }),
} satisfies SandboxModule;
