import type { Account } from '../frame/accounts';
import { type Clock, minute } from '../frame/clock';
import { accountState } from '../frame/module';
import { refusal, type Refusal } from '../frame/replies';

const allowedAttempts = 5;
const lockLength = 10 * minute;

export const lockedCode = 33;

type Secret = 'pin' | 'password' | 'secondFactor' | 'securityCode';

const stateOf = accountState(() => ({ wrong: new Map<Secret, number>(), lockEnd: 0 }));

/** The seconds that are left of the account's lock; 0 when it is open. */
export const lockSeconds = (clock: Clock, account: Account): number => clock.secondsUntil(stateOf(account).lockEnd);

export const lock = (clock: Clock, account: Account, seconds: number): void => {
  stateOf(account).lockEnd = clock.in(seconds);
  stateOf(account).wrong.clear();
};

export const lockRefusal = (seconds: number): Refusal => refusal(seconds, { code: lockedCode });

/** Counts a wrong try and gives the number of tries left. The last one locks the account. */
export const countWrong = (clock: Clock, account: Account, secret: Secret): number => {
  const { wrong } = stateOf(account);
  const count = (wrong.get(secret) ?? 0) + 1;
  wrong.set(secret, count);
  if (count === allowedAttempts) lock(clock, account, lockLength);
  return allowedAttempts - count;
};

export const countRight = (account: Account, secret: Secret): void => void stateOf(account).wrong.delete(secret);
