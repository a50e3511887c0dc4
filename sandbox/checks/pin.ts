import type { Account } from '../frame/accounts';
import type { Call } from '../frame/call';
import { refusal } from '../frame/replies';
import { countRight, countWrong, lockRefusal, lockSeconds } from './attempts';

type PinVerdict = { kind: 'right' } | { kind: 'wrong'; text: string } | { kind: 'locked'; seconds: number };

/** Checks a PIN and counts the try. While the account is locked, the right one does not pass either. */
export const checkPin = ({ sandbox: { clock }, say }: Call, account: Account, pin: string): PinVerdict => {
  if (!lockSeconds(clock, account)) {
    if (pin === account.pin) {
      countRight(account, 'pin');
      return { kind: 'right' };
    }
    const left = countWrong(clock, account, 'pin');
    // Never a bare number, which the application would read as the seconds of a lock.
    if (left) return { kind: 'wrong', text: say(`Attempts left: ${left}`, `Осталось попыток: ${left}`) };
  }
  return { kind: 'locked', seconds: lockSeconds(clock, account) };
};

/** `checkPin` with the usual refusals: a text for a wrong PIN, code 33 with the seconds for a lock. */
export const requirePin = (call: Call, account: Account, pin: string): void => {
  const verdict = checkPin(call, account, pin);
  if (verdict.kind === 'wrong') throw refusal(verdict.text);
  if (verdict.kind === 'locked') throw lockRefusal(verdict.seconds);
};
