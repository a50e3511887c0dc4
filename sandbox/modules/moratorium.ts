/*
 * Holds at most one moratorium for each account, tells other modules its reasons and reports its
 * changes on the account's channel. Every start and end, whether by an act or by the clock, goes
 * through one function that swaps the state and publishes it.
 */
import type { Account } from '../frame/accounts';
import { hour, timeText } from '../frame/clock';
import { userChannel } from '../frame/feed';
import { accountState, act, type SandboxModule } from '../frame/module';
import { success, successData } from '../frame/replies';
import type { Sandbox } from '../frame/sandbox';
import { seedAccounts } from '../frame/seedAccounts';

/**
 * A null `dateEnd` means no end, and then there is no `cancelEnd` either.
 */
type Moratorium = { reasons: number[]; dateEnd: string | null; cancelEnd?: () => void };

const stateOf = accountState((): { moratorium?: Moratorium } => ({}));

/** The reasons of the account's moratorium; nothing while it is under none. */
export const moratoriumReasons = (account: Account): number[] | undefined => stateOf(account).moratorium?.reasons;

const change = ({ feed }: Sandbox, account: Account, next: Moratorium | undefined) => {
  const state = stateOf(account);
  // The pending end of the old moratorium must be called off first; otherwise its timer would
  // later end the new one early.
  state.moratorium?.cancelEnd?.();
  state.moratorium = next;
  feed.publish(`userChangeMoratoriumStatus_${account.id}`, {
    moratorium: !!next,
    date_moratorium: next?.dateEnd ?? null,
    moratoriumReasons: next?.reasons ?? [],
  });
};

/** Without `seconds` it has no end. */
export const startMoratorium = (sandbox: Sandbox, account: Account, reasons: number[], seconds?: number): void => {
  if (seconds === undefined) return change(sandbox, account, { reasons, dateEnd: null });
  // The timer is set before the state is stored because the moratorium has to carry the function
  // that calls its end off.
  const cancelEnd = sandbox.clock.after(seconds, () => change(sandbox, account, undefined));
  change(sandbox, account, { reasons, dateEnd: timeText(sandbox.clock.in(seconds)), cancelEnd });
};

export const moratorium = {
  endpoints: {
    'GET /v2/mobile/user/user-under-moratorium': ({ sandbox, user }) => {
      const running = stateOf(user()).moratorium;
      if (!running) return successData('USER_IS_NOT_MORATORIUM');
      const dateNow = timeText(sandbox.clock.now());
      return success({ dateEnd: running.dateEnd, dateNow, moratoriumReasons: running.reasons });
    },
  },

  channels: [userChannel(/^userChangeMoratoriumStatus_(\d+)$/)],

  acts: {
    moratorium: act({
      about: 'Starts a moratorium: 0 seconds ends it, -1 makes it perpetual',
      example: { email: seedAccounts.anna.email, seconds: hour, reasons: [1] },
      run(sandbox, { email, seconds, reasons }) {
        const account = sandbox.accounts.require(email);
        // With 3600 it ends in an hour, with any negative number it has no end. 0 publishes the
        // cleared state even if no moratorium was running.
        if (seconds === 0) change(sandbox, account, undefined);
        else startMoratorium(sandbox, account, reasons, seconds > 0 ? seconds : undefined);
      },
    }),
  },

  account: (account) => ({ moratoriumReasons: moratoriumReasons(account) ?? null }),
} satisfies SandboxModule;
