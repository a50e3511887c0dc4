/*
 * Checks over HTTP how the sandbox server behaves as a whole: planned mishaps, the request log,
 * maintenance, the choice of page, and calls from other origins. A `Device` plays the part of the
 * application, while the methods of `sandbox` act for the tester. The tests share one `sandbox`
 * object, and state is read back through it rather than from the server's memory.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import { seedAccounts } from './frame/seedAccounts';
import { Device, sandboxForTests } from './testing/device';

const sandbox = sandboxForTests();
const { anna } = seedAccounts;
const path = '/v1/web/zor/subscribe';

/**
 * Reads the limit afresh on each call, as the evidence of whether a subscription was really
 * carried out.
 */
const zorLimit = async () => (await sandbox.account(anna.email)).zorLimit;

test('a refused request does no work, a lost one does, and each mishap happens once', async () => {
  const device = await new Device(sandbox).signIn(anna);
  // Three mishaps for one path are taken in the order in which they are planned: refuse, lose,
  // close.
  await sandbox.next({ path, outcome: 'refuse', status: 500 });
  await sandbox.next({ path, outcome: 'lose' });
  await sandbox.next({ path, outcome: 'close' });

  assert.equal((await device.post(path, { sum: '0.01' })).status, 500);
  assert.equal(await zorLimit(), '0');
  // Both the lost and the closed request fail for the device, yet the limit goes from 0 to 1 and
  // then to 2, so the work was done before the answer went missing.
  for (const limit of ['1', '2']) {
    await assert.rejects(device.post(path, { sum: '0.01' }));
    assert.equal(await zorLimit(), limit);
  }
  // No mishap is left by now, so the fourth request is answered normally.
  assert.equal((await device.post(path, { sum: '0.01' })).success, true);
});

test('the request log holds no secret', async () => {
  const device = await new Device(sandbox).signIn(anna);
  // `pinCode` and `oldPinCode` match on "pin", the next three on a final "code", and the last two
  // on "codeword" and "token". `amount`, added below, must survive and so proves that the request
  // was logged.
  const secrets = ['pinCode', 'oldPinCode', 'code', 'gaCode', 'securityCode', 'codeWordConfirmation', 'refreshToken'];
  await device.post('/v2/mobile/anything', Object.fromEntries([...secrets, 'amount'].map((name) => [name, '1'])));

  const names = new Set((await sandbox.requests()).flatMap(({ fields }) => Object.keys(fields)));
  // The other four names come from signing in. The comparison is exact, so a new harmless field in
  // the sign-in requests has to be added here too.
  assert.deepEqual([...names].sort(), ['amount', 'deviceId', 'email', 'firstStage', 'method']);
});

test('maintenance answers 503 with code 666, until a reset', async () => {
  const check = () => new Device(sandbox).get('user/technical-work-disabled');
  await sandbox.act('maintenance', { on: true });
  const { status, code } = await check();
  assert.deepEqual([status, code], [503, 666]);
  await sandbox.reset();
  assert.equal((await check()).success, true);
});

test('links open the application, other pages a plain one', async () => {
  const isPlain = async (page: string) => {
    const response = await fetch(sandbox.url + page, { headers: { accept: 'text/html' } });
    assert.equal(response.status, 200, page);
    return (await response.text()).includes('This stands in for');
  };
  // These pages differ little from the plain ones below: `/offer?id=5` opens the application while
  // `/offer` does not, and `/app/tabs/wallets` must not be confused with `/application`.
  for (const page of ['/', '/gallery', '/app/tabs/wallets', '/order/5/false', '/site/myoffer/5', '/offer?id=5'])
    assert.equal(await isPlain(page), false, page);
  for (const page of ['/site', '/offer', '/blockchain?ccy=btc', '/application'])
    assert.equal(await isPlain(page), true, page);
});

test("a foreign page may call the service, but none of the tester's requests", async () => {
  const from = (origin: string, page: string, method = 'GET') =>
    fetch(sandbox.url + page, { method, headers: { origin } });
  const stranger = 'https://stranger.example';

  const service = await from(stranger, '/v2/mobile/user/technical-work-disabled');
  assert.deepEqual([service.status, service.headers.get('access-control-allow-origin')], [200, '*']);

  // `%73` is an encoded "s", so the second path is `/sandbox/mailbox` once decoded, and the
  // encoded spelling must be refused as well.
  for (const [page, method] of [
    ['/sandbox/accounts', 'GET'],
    ['/%73andbox/mailbox', 'GET'],
    ['/sandbox/reset', 'POST'],
  ] as const) {
    const { status, headers } = await from(stranger, page, method);
    assert.deepEqual([status, headers.get('access-control-allow-origin')], [403, null], page);
    // The same request from the sandbox's own origin succeeds, which shows that the origin alone
    // caused the 403.
    assert.equal((await from(sandbox.url, page, method)).status, 200, page);
  }
});
