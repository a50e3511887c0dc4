/*
 * Tries to release a deal's coins four times, as the buyer, with a wrong PIN, properly, and once
 * more, then compares both balances. The attempts share one deal, so their order matters.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import { seedAccounts } from './frame/seedAccounts';
import { Device, sandboxForTests } from './testing/device';

const sandbox = sandboxForTests();
const { anna, boris } = seedAccounts;

const totalBtc = async (email: string) => (await sandbox.account(email)).balances.BTC?.total;

test("a deal's coins go to the buyer once, and only at the seller's PIN", async () => {
  await sandbox.act('paidDeal', {
    orderId: 57,
    seller: anna.email,
    buyer: boris.email,
    currency: 'BTC',
    amount: '0.25',
  });
  const seller = await new Device(sandbox).signIn(anna);
  const buyer = await new Device(sandbox).signIn(boris);
  const release = async (device: Device, code: string) =>
    (await device.post('order/change', { orderId: '57', status: '4', code })).success;

  assert.equal(await release(buyer, boris.pin), false);
  assert.equal(await release(seller, '000000'), false);
  assert.equal(await release(seller, anna.pin), true);
  assert.equal(await release(seller, anna.pin), false);
  // The 0.25 moved once: the seller went from 1.25 to 1 and the buyer from 0.5 to 0.75. A second
  // release would have shown here.
  assert.deepEqual([await totalBtc(anna.email), await totalBtc(boris.email)], ['1', '0.75']);
});
