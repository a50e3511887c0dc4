import type { Account } from '../frame/accounts';
import { type Clock, minute } from '../frame/clock';
import { accountState } from '../frame/module';
import { refusal, type Refusal } from '../frame/replies';

const allowedAttempts = 5;
const lockLength = 10 * minute;

export const lockedCode = 33;

export type Secret = 'pin' | 'password' | 'secondFactor' | 'securityCode';

const stateOf = accountState(() => ({ wrong: new Map<Secret, number>(), lockEnd: 0, isPinLock: false }));

/** The seconds that are left of the account's lock; 0 when it is open. */
export const lockSeconds = (clock: Clock, account: Account): number => clock.secondsUntil(stateOf(account).lockEnd);

/** A lock after wrong PINs leaves the password open, which is the way to reset a forgotten PIN. */
export const isPinLock = (account: Account): boolean => stateOf(account).isPinLock;

export const lock = (clock: Clock, account: Account, seconds: number, cause?: Secret): void => {
  const state = stateOf(account);
  state.lockEnd = clock.in(seconds);
  state.isPinLock = cause === 'pin';
  state.wrong.clear();
};

export const lockRefusal = (seconds: number): Refusal => refusal(seconds, { code: lockedCode });

/** Counts a wrong try and gives the number of tries left. The last one locks the account. */
export const countWrong = (clock: Clock, account: Account, secret: Secret): number => {
  const { wrong } = stateOf(account);
  const count = (wrong.get(secret) ?? 0) + 1;
  wrong.set(secret, count);
  if (count === allowedAttempts) lock(clock, account, lockLength, secret);
  return allowedAttempts - count;
};

export const countRight = (account: Account, secret: Secret): void => void stateOf(account).wrong.delete(secret);
