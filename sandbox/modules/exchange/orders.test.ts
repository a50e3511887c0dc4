/*
 * Checks selling through the device's requests, with acts preparing the market and the account's
 * state as the measure. One group of cases shows that a refused sale names a single field and
 * leaves the account untouched; the last test follows one order through a part fill and its
 * cancellation.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import { seedAccounts } from '../../frame/seedAccounts';
import { Device, sandboxForTests } from '../../testing/device';

const sandbox = sandboxForTests();
const { anna, boris } = seedAccounts;
const { email } = anna;

const limit = { pair: 'BTCUSDT', type: '1', sum: '0.1', price: '61000', hide: '0' };

const refused = [
  { why: 'a price that ends in its point', form: { price: '5.' }, field: 'price' },
  { why: 'an amount of 0', form: { sum: '0' }, field: 'sum' },
  { why: 'more than is available', form: { sum: '1.26' }, field: 'sum' },
  { why: 'more than is available, at the market', form: { type: '2', depo: '1.26' }, field: 'depo' },
  { why: 'no ZOR allowance', form: { pair: 'ZORUSDT' }, field: 'message' },
  { why: 'no ZIZ subscription', form: { pair: 'ZIZUSDT' }, field: 'message' },
  { why: 'a moratorium', form: {}, field: 'message', first: () => sandbox.act('moratorium', { reasons: [11] }) },
  {
    why: 'no bids',
    form: { type: '2', depo: '1' },
    field: 'message',
    // The empty list takes away the house's bids, so the sale finds nobody to deal with and its
    // whole hold must come back.
    first: () => sandbox.act('market', { bids: [] }),
  },
];

for (const { why, form, field, first } of refused)
  test(`a sale is refused for ${why}`, async () => {
    const device = await new Device(sandbox).signIn(anna);
    await first?.();
    // Taken after the preparing act, so that only the sale itself could make a difference.
    const before = await sandbox.account(email);
    const { status, params } = await device.post('trading/sale', { ...limit, ...form } as typeof limit);
    assert.deepEqual([status, Object.keys(params)], [400, [field]]);
    assert.deepEqual(await sandbox.account(email), before);
  });

test('a partly filled order is cancelled once and by its owner only, and the ZOR allowance falls by what was sold', async () => {
  const [owner, stranger] = [await new Device(sandbox).signIn(anna), await new Device(sandbox).signIn(boris)];
  await sandbox.act('zorLimit', { email, limit: '2' });
  await sandbox.act('market', { pair: 'ZORUSDT', price: '0.5', asks: [] });
  const sale = { ...limit, pair: 'ZORUSDT', sum: '1.5', price: '0.6' };
  await owner.post('trading/sale', sale);
  // The balance would allow this one; the allowance does not, as 1.5 in the open order and 0.6
  // more exceed 2.
  assert.equal((await owner.post('trading/sale', { ...sale, sum: '0.6' })).status, 400);
  // With the house's asks gone, the owner's is the best: 0.3 USDT at 0.6 buys 0.5 ZOR, leaving 1
  // open and 1.5 of the allowance.
  await stranger.post('trading/buy', { pair: 'ZORUSDT', type: '2', depo: '0.3' });

  const form = { 'ids[]': String((await sandbox.account(email)).openOrders[0]?.id), type: '2', pair: 'ZORUSDT' };
  const outcomes = [];
  // The stranger tries first, while the order is still open, so that refusal is about ownership
  // and the last one about the order being gone.
  for (const device of [stranger, owner, owner])
    outcomes.push((await device.post('trading/cancel-order', form)).params);
  assert.deepEqual(outcomes, [{ message: 'NOT_FOUND_ORDER' }, undefined, { message: 'NOT_FOUND_ORDER' }]);

  const { zorLimit, balances, finishedOrders } = await sandbox.account(email);
  const [{ status, balance } = {}] = finishedOrders;
  assert.deepEqual([zorLimit, balances.ZOR?.available, status, balance], ['1.5', '2', 3, '1']);
});
