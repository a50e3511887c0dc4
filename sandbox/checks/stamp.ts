/*
 * Checks the proof of work sent with a sign-in and remembers its digest, so that the same stamp
 * fails the second time. A digest is stored only after every check has passed, so a refused stamp
 * is not spent.
 */
import { createHash } from 'node:crypto';

import type { Call } from '../frame/call';
import { minute } from '../frame/clock';
import { sandboxState } from '../frame/module';
import { refusal } from '../frame/replies';

const freshSeconds = 5 * minute;
const stampForm = /^1:2:(?<time>\d+):(?<payload>.*):[A-Za-z0-9+/=]+:[A-Za-z0-9+/=]+$/s;

const spentDigestsOf = sandboxState(() => new Set<string>());

/** The proof of work of a sign-in holds once, while it is fresh, for this very device, e-mail and password. */
export const requireStamp = ({ sandbox, fields }: Call): void => {
  const stamp = fields.text('hashcash');
  // A stamp of another form leaves `payload` undefined, which the first check refuses.
  const { time, payload } = stampForm.exec(stamp)?.groups ?? {};
  // Compared as JSON text, so the order of these keys matters.
  const expected = {
    deviceId: fields.text('deviceId'),
    email: fields.text('email'),
    password: fields.text('password'),
  };
  const age = sandbox.clock.now() / 1000 - Number(time);
  const digest = createHash('sha1').update(stamp).digest('hex');
  const spent = spentDigestsOf(sandbox);

  if (payload !== JSON.stringify(expected)) throw refusal('The stamp was not made for this sign-in');
  if (age < 0 || age > freshSeconds) throw refusal('The stamp is out of date');
  if (!digest.startsWith('00')) throw refusal('The stamp proves no work');
  if (spent.has(digest)) throw refusal('The stamp was used before');
  spent.add(digest);
};
