/*
 * Tests the code checks and the security settings. The first two tests hold the helpers for
 * time-based codes and sealed envelopes against fixed values; the others use those helpers as a
 * client would, through a signed-in device. The authenticator test is one long sequence in which
 * each step relies on the state left by the step before.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import { openEnvelope, sealEnvelope } from '../checks/envelope';
import { totpCode } from '../checks/totp';
import { seedAccounts } from '../frame/seedAccounts';
import { Device, sandboxForTests } from '../testing/device';

const sandbox = sandboxForTests();
const { anna, poor } = seedAccounts;

test('time-based codes are those of RFC 6238', () => {
  const secret = 'GEZDGNBVGY3TQOJQGEZDGNBVGY3TQOJQ';
  assert.equal(totpCode(secret, 59_000), '287082');
  // The leading zeros have to survive, so the code is compared as text.
  assert.equal(totpCode(secret, 1_234_567_890_000), '005924');
});

test("an envelope in OpenSSL's form opens with its pass phrase only", () => {
  // A fixed envelope, not one from `sealEnvelope`, so a mistake shared by sealing and opening
  // would still show.
  const envelope = '{"ct":"+4YVUEkZg9ynep3B5YbfSg==","iv":"872d0647f66b50538d6fca336e04c40b","s":"0102030405060708"}';
  assert.equal(openEnvelope(envelope, 'river'), 'river');
  // A wrong pass phrase gives undefined rather than an exception.
  assert.equal(openEnvelope(envelope, 'ocean'), undefined);
});

test('the periodic check passes only the word that was set, sealed with the key', async () => {
  const device = await new Device(sandbox).signIn(poor);
  const set = async (codeWord: string) =>
    (await device.post('user/set-code-word', { codeWord, codeWordConfirmation: codeWord })).success;
  // Seals with the key that the check expects, unless a test passes another.
  const check = async (word: string, key = 'sandbox-code-word-key') =>
    (await device.post('profilesecurity/periodic-code-word-check', { codeWord: sealEnvelope(word, key) })).success;

  // The word is refused in plain form and accepted when sealed with itself as the pass phrase.
  assert.deepEqual([await set('река'), await set(sealEnvelope('река', 'река'))], [false, true]);
  // In turn: a wrong word under the right key, the right word under a wrong key, and both right.
  assert.deepEqual([await check('море'), await check('река', 'река'), await check('река')], [false, false, true]);
});

test('the authenticator goes on with PIN and two codes, and off into a moratorium of 72 hours', async () => {
  const device = await new Device(sandbox).signIn(anna);
  assert.equal((await device.post('profilesecurity/generate-ga-code', { pinCode: '000000' })).status, 400);
  const { params } = await device.post('profilesecurity/generate-ga-code', { pinCode: anna.pin });
  assert.equal((await fetch(params.qr as string)).headers.get('content-type'), 'image/png');

  // Read before the next code is mailed, to show below that this earlier code does not turn the
  // authenticator on.
  const signInCode = await sandbox.mailedCode(anna.email);
  await device.post('profilesecurity/generate-two-fa-code', { method: 'email' });
  const gaCode = totpCode(params.secret as string, Date.now());
  const right = { gaCode, code: await sandbox.mailedCode(anna.email), confirm: '1' };
  // Starts from a form that is right throughout and replaces only what the case is about.
  const include = async (form: object) =>
    (await device.post('profilesecurity/include-ga', { ...right, ...form })).success;
  // The successful call has to come last, since it changes the account for the steps that follow.
  assert.deepEqual(
    [await include({ gaCode: '' }), await include({ code: signInCode }), await include({})],
    [false, false, true],
  );

  // Key and mailed code are both new and right here, so the refusal can only come from the
  // authenticator already being on.
  const secondKey = await device.post('profilesecurity/generate-ga-code', { pinCode: anna.pin });
  await device.post('profilesecurity/generate-two-fa-code', { method: 'email' });
  const replacement = {
    gaCode: totpCode(secondKey.params.secret as string, Date.now()),
    code: await sandbox.mailedCode(anna.email),
  };
  assert.equal(await include(replacement), false, 'a new key must not replace the one in use');

  assert.equal((await device.post('profilesecurity/deactivate-ga', { code: 'wrong' })).status, 400);
  await device.post('profilesecurity/deactivate-ga', { code: gaCode });
  // One hour before the end the moratorium still holds; the further hour below completes the 72.
  await sandbox.act('clock', { seconds: 71 * 3600 });
  assert.deepEqual((await sandbox.account(anna.email)).moratoriumReasons, [1]);
  await sandbox.act('clock', { seconds: 3600 });
  assert.equal((await device.get('user/user-under-moratorium')).data, 'USER_IS_NOT_MORATORIUM');
});
