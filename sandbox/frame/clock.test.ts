/*
 * Checks that one jump of the clock rings only the alarms due, in order.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import { Clock, day, hour } from './clock';

test('moving the clock rings the alarms on the way in order, each at its own time', () => {
  const clock = new Clock();
  const start = clock.now();
  const hoursRung: number[] = [];
  const ring = () => void hoursRung.push(Math.round((clock.now() - start) / 1000 / hour));

  clock.after(5 * hour, ring);
  // Set at hour 1, the inner alarm rings at 3, ahead of the earlier-made one at 5.
  clock.after(hour, () => clock.after(2 * hour, ring));
  clock.after(40 * day, ring);
  const cancel = clock.after(4 * hour, ring);
  cancel();
  clock.advance(day);

  assert.deepEqual(hoursRung, [3, 5]);
});
