/*
 * Checks through a signed-in device that users cannot change or read what belongs to another, and
 * that the blacklist keeps its rules. Both tests share one sandbox, so what the first changes is
 * still there for the second.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import { seedAccounts } from '../frame/seedAccounts';
import { Device, sandboxForTests } from '../testing/device';

const sandbox = sandboxForTests();
const { anna, boris } = seedAccounts;

test("another user's profile and requisites can't be changed, nor their e-mail read", async () => {
  const device = await new Device(sandbox).signIn(boris);
  const form = { name: 'Mallory', timezone: '0', number: '12345' };
  // Taken before the attempts, so that a change is noticed even if the reply reports a refusal.
  const before = await sandbox.account(anna.email);

  assert.equal((await device.post('profile/change-profile', { ...form, id: String(anna.userId) })).success, false);
  for (const path of ['edit', 'delete'])
    assert.equal((await device.post(`requisites/${path}`, { ...form, id: '1' })).success, false, path);
  assert.deepEqual(await sandbox.account(anna.email), before);
  assert.doesNotMatch(JSON.stringify(await device.get('profile/profile', { id: String(anna.userId) })), /@/);

  // The same form passes with the user's own id, which shows that the first refusal was due to the
  // id and not to the other fields.
  await device.post('profile/change-profile', { ...form, id: String(boris.userId) });
  assert.equal((await sandbox.account(boris.email)).profile.name, 'Mallory');
});

test('a user stands in one list only, and there once', async () => {
  const device = await new Device(sandbox).signIn(boris);
  // Includes a repeated id and the user's own; neither may add an entry.
  for (const userId of [anna.userId, 201, anna.userId, boris.userId])
    await device.post('blacklist/add', { userId: String(userId) });
  const { favorites, blacklist } = await sandbox.account(boris.email);
  assert.deepEqual({ favorites, blacklist }, { favorites: [], blacklist: [anna.userId, 201] });
});
