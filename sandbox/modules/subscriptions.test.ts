/*
 * Buys ZIZ subscriptions and ZOR selling rights through a signed-in device and then reads the
 * account to see what was paid and granted. The first tests come from a table of purchases; the
 * last one moves the sandbox clock.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import { seedAccounts } from '../frame/seedAccounts';
import { Device, sandboxForTests } from '../testing/device';

const sandbox = sandboxForTests();
const { anna, boris, poor } = seedAccounts;

/**
 * Each row counts from a fresh balance, not from the row before: anna's 1.25 BTC less 0.0005 is
 * 1.2495, and 0.0005 BTC times 100 gives a zorLimit of 0.05.
 */
const purchases = [
  { who: anna, path: 'ziz', form: { type: 'seller_ziz_p2p' }, btc: '1.2499' },
  { who: anna, path: 'ziz', form: { type: 'trader_ziz_btc' }, btc: '1.249' },
  { who: boris, path: 'ziz', form: { type: 'trader_ziz_btc' }, btc: '0.5', code: 421 },
  { who: poor, path: 'ziz', form: { type: 'seller_ziz_p2p' }, btc: '0.00005', code: 423 },
  { who: anna, path: 'zor', form: { sum: '0.0005' }, btc: '1.2495', zorLimit: '0.05' },
  { who: poor, path: 'zor', form: { sum: '0.0005' }, btc: '0.00005', code: 423 },
  { who: anna, path: 'zor', form: { sum: '-1' }, btc: '1.25', code: 400 },
  { who: anna, path: 'zor', form: { sum: '5e-7' }, btc: '1.25', code: 400 },
] as const;

for (const { who, path, form, ...expected } of purchases)
  test(`${who.name} pays for ${path} with ${JSON.stringify(form)}`, async () => {
    const device = await new Device(sandbox).signIn(who);
    const { status, code } = await device.post(`/v1/web/${path}/subscribe`, form);
    const { balances, zorLimit } = await sandbox.account(who.email);
    // A row names just what differs from a plain success, because its fields are spread over these
    // defaults. A declined purchase still has status 200.
    assert.deepEqual(
      { status, code, zorLimit, btc: balances.BTC?.total },
      { status: 200, code: undefined, zorLimit: '0', ...expected },
    );
  });

test('a subscription runs out after a month', async () => {
  const device = await new Device(sandbox).signIn(anna);
  // The days add up over the calls: 29 and then 1 reach the 30 that were paid for, when the
  // subscription has ended.
  const isPaidAfter = async (days: number) => {
    await sandbox.act('clock', { seconds: days * 86_400 });
    return (await sandbox.account(anna.email)).subscriptions.seller_ziz_btc?.status;
  };
  await device.post('/v1/web/ziz/subscribe', { type: 'seller_ziz_btc' });
  assert.deepEqual([await isPaidAfter(29), await isPaidAfter(1)], [true, false]);
});
