/*
 * Tests signing in as a client meets it: stamps, mailed codes, locks, the authenticator, paper
 * codes, PINs, tokens and registration. Devices send the requests, while the sandbox supplies what
 * a user would read elsewhere, such as mailed codes, and moves the clock so that no test has to
 * wait. Many tests first show a refusal and then the nearest case that succeeds, so the order of
 * the calls matters.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import { seedAccounts } from '../frame/seedAccounts';
import { type Answer, Device, finishStamp, sandboxForTests } from '../testing/device';

const sandbox = sandboxForTests();
const { anna, authenticator, banned, guarded, noPin, paper } = seedAccounts;

/**
 * Status, code and params together tell a lock from an ordinary refusal.
 */
const gist = ({ status, code, params }: Answer) => [status, code, params];
/**
 * Field errors are keyed by field, so the keys show which inputs were refused.
 */
const refusedFields = ({ params }: Answer) => Object.keys(params);
const enterPin = (device: Device, email: string, pinCode: string, more = {}) =>
  device.post('user/login-with-pin', { email, pinCode, ...more });

test('a stamp holds only with work in it, for its own sign-in, once and while fresh', async () => {
  const device = new Device(sandbox);
  // Asks for the first stage only, so the answer depends on the stamp and the password and not on
  // any code.
  const statusWith = async (hashcash: string) => (await device.login(anna, { firstStage: '1', hashcash })).status;
  const good = finishStamp(await device.stampPrefix(anna));
  // Made now and left unused, so that at the end only its age can be the reason for refusing it.
  const late = finishStamp(await device.stampPrefix(anna));

  // Three stamps that must fail: one finished without work, one made for another password and one
  // made for another device.
  assert.equal(await statusWith(finishStamp(await device.stampPrefix(anna), false)), 400);
  assert.equal(await statusWith(finishStamp(await device.stampPrefix({ ...anna, password: 'other' }))), 400);
  assert.equal(await statusWith(finishStamp(await new Device(sandbox).stampPrefix(anna))), 400);
  assert.equal(await statusWith(good), 200);
  // The same stamp again, which its first use has spent.
  assert.equal(await statusWith(good), 400);
  await sandbox.act('clock', { seconds: 301 });
  assert.equal(await statusWith(late), 400);
});

test('a mailed code signs in once, and not after ten minutes', async () => {
  const device = await new Device(sandbox).signIn(anna);
  // Goes straight to the second stage with the mailed code.
  const sendMailedCode = async () =>
    refusedFields(await device.login(anna, { codeTwoFactorAuthentication: await sandbox.mailedCode(anna.email) }));
  assert.equal((await sandbox.account(anna.email)).sessions, 1);
  // Signing in has already used this code, so it is refused at its own field.
  assert.deepEqual(await sendMailedCode(), ['codeTwoFactorAuthentication']);

  // The first stage mails a new code, which then grows one second older than ten minutes without
  // being used.
  await device.login(anna, { firstStage: '1' });
  await sandbox.act('clock', { seconds: 601 });
  assert.deepEqual(await sendMailedCode(), ['codeTwoFactorAuthentication']);
});

test('the fifth wrong password locks, with HTTP 200', async () => {
  // Each guess comes from a new device, so the tries must be counted by account.
  const guess = () => new Device(sandbox).login({ ...anna, password: 'wrong' }, { firstStage: '1' });
  for (let count = 0; count < 4; count++) assert.deepEqual(refusedFields(await guess()), ['password']);
  // The fifth try answers with lock code 33 and the 600 seconds left, no longer with a field
  // error.
  assert.deepEqual(gist(await guess()), [200, 33, 600]);
});

test('the authenticator and the login guard both have to agree', async () => {
  const device = new Device(sandbox);
  // This account has no authenticator, so the method itself is refused, before any code is asked
  // for.
  assert.deepEqual(refusedFields(await device.login(anna, { firstStage: '1', method: 'ga' })), ['method']);
  assert.equal((await device.login(authenticator, { firstStage: '1', method: 'ga' })).params.securityCode, true);
  const right = {
    method: 'ga',
    securityCode: await sandbox.mailedCode(authenticator.email),
    codeTwoFactorAuthentication: (await sandbox.account(authenticator.email)).authenticatorCode ?? '',
  };
  // Spoils one code at a time and leaves the other right; the error must name the spoiled one.
  for (const field of ['securityCode', 'codeTwoFactorAuthentication'])
    assert.deepEqual(refusedFields(await device.login(authenticator, { ...right, [field]: 'wrong' })), [field]);
  // The same two codes still work after both failures, which shows that neither was used up by
  // them.
  assert.equal((await device.login(authenticator, right)).params.userId, authenticator.userId);
});

test('a paper code is used up, and the next one is asked for', async () => {
  const device = new Device(sandbox);
  const { paperCode } = await sandbox.account(paper.email);
  const form = { method: 'paperCode', codeTwoFactorAuthentication: paperCode?.code ?? '' };
  // Without `firstStage` this is already the second stage, so the code is checked at once.
  assert.equal((await device.login(paper, form)).status, 200);
  assert.equal((await device.login(paper, form)).status, 400);
  // The first code is spent, so the first stage now asks for number 2.
  assert.equal((await device.login(paper, { method: 'paperCode', firstStage: '1' })).params.number, 2);
});

test('wrong PINs count down to a lock that ends by the clock', async () => {
  const device = await new Device(sandbox).signIn(anna);
  // Each wrong PIN tells how many tries are left, and the fifth locks. Unlike the password lock,
  // this one comes with HTTP 400.
  for (const left of [4, 3, 2, 1])
    assert.deepEqual(gist(await enterPin(device, anna.email, '000000')), [400, 400, `Attempts left: ${left}`]);
  assert.deepEqual(gist(await enterPin(device, anna.email, '000000')), [400, 33, 600]);

  await sandbox.act('clock', { seconds: 500 });
  // The right PIN does not help while 100 seconds of the lock remain.
  assert.equal((await enterPin(device, anna.email, anna.pin)).code, 33);
  // The address is written with capitals to show that its case does not matter.
  const { params: secondsLeft } = await device.post('user/check-lock-status', { email: 'Anna@Example.com' });
  // A range, because real time also passes between the requests.
  assert.ok(Number(secondsLeft) > 90 && Number(secondsLeft) <= 100);

  await sandbox.act('clock', { seconds: 100 });
  assert.equal((await enterPin(device, anna.email, anna.pin)).success, true);
});

test('the password resets a PIN that is locked', async () => {
  const device = new Device(sandbox);
  for (let count = 0; count < 5; count++) await enterPin(device, anna.email, '000000');
  // A locked PIN does not stop the password, but signing in with it does not lift the lock either.
  await device.signIn(anna);
  assert.equal((await enterPin(device, anna.email, anna.pin)).code, 33);
  // Only the flag for a forgotten PIN removes both the PIN and its lock.
  await device.signIn(anna, { forgetPinCode: '1' });
  const { pin, lockSeconds } = await sandbox.account(anna.email);
  assert.deepEqual([pin, lockSeconds], [null, 0]);
});

test('the PIN alone does not sign in on an unfamiliar device, nor a banned user', async () => {
  const device = await new Device(sandbox).signIn(guarded);
  // Signing in with an e-mailed code has not made this device familiar, so the right PIN gets code
  // 13 in answer.
  assert.equal((await enterPin(device, guarded.email, guarded.pin)).code, 13);
  assert.deepEqual(gist(await enterPin(device, guarded.email, guarded.pin, { securityCode: '000000' })), [400, 12, 4]);
  const securityCode = await sandbox.mailedCode(guarded.email);
  assert.equal((await enterPin(device, guarded.email, guarded.pin, { securityCode })).success, true);
  // The security code made the device known, so now the PIN is enough.
  assert.equal((await enterPin(device, guarded.email, guarded.pin)).success, true);
  assert.equal((await enterPin(device, banned.email, banned.pin)).code, 3);
});

test('a PIN is set only by a signed-in user who has none or has forgotten it', async () => {
  const setPin = async (device: Device) =>
    (await device.post('user/set-pin', { pinCode: '111111', pinCodeConfirm: '111111' })).status;
  // In turn: nobody signed in, a user who has a PIN, one who has none, and one who has just
  // declared it forgotten.
  assert.equal(await setPin(new Device(sandbox)), 400);
  assert.equal(await setPin(await new Device(sandbox).signIn(anna)), 400);
  assert.equal(await setPin(await new Device(sandbox).signIn(noPin)), 200);
  assert.equal(await setPin(await new Device(sandbox).signIn(anna, { forgetPinCode: '1' })), 200);
});

test('a refresh token works once, and not after the sign-out', async () => {
  const device = await new Device(sandbox).signIn(anna);
  // Any request that needs a valid access token would do; this one changes nothing.
  const read = async () => (await device.get('user/user-under-moratorium')).status;
  const refresh = async (refreshToken: string) => (await device.post('user/update-access', { refreshToken })).status;
  const first = device.refreshToken;

  await sandbox.act('expireTokens', { email: anna.email });
  // The calls run in order: the expired token fails, the refresh succeeds, reading works with the
  // new token, and the spent refresh token is refused.
  assert.deepEqual([await read(), await refresh(first), await read(), await refresh(first)], [401, 200, 200, 401]);

  await device.get('user/logout');
  // This is the newest refresh token and still unused, so it is the sign-out that ends it.
  assert.equal(await refresh(device.refreshToken), 401);
});

test('a new user is admitted by the mailed code only', async () => {
  const device = new Device(sandbox);
  const email = 'new@example.com';
  // Both mistakes have to be reported in one answer.
  const taken = await device.post('user/register', { email: anna.email, password: 'weakweak' });
  assert.deepEqual(refusedFields(taken), ['email', 'password']);

  await device.post('user/register', { email, password: anna.password });
  assert.equal((await device.post('user/confirm-register', { email, code: '000000' })).code, 4);
  await device.post('user/confirm-register', { email, code: await sandbox.mailedCode(email) });
  // Confirming the address also signs the user in, without a separate login.
  assert.equal((await sandbox.account(email)).sessions, 1);
});
