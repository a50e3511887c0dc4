/*
 * Tests withdrawals from the outside: a signed-in device posts the forms, `fetch` follows the
 * mailed links, and the balances are read back from the account's state. The expected figures
 * follow from `btcSend`, which costs 0.25 + 0.000007 + 0.000003 = 0.25001 BTC. The tests share one
 * sandbox, yet each counts on the seed balances at its start, such as 1.25 BTC for Anna. Time
 * passes through the `clock` act, so nobody waits for a real hour.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import { seedAccounts } from '../../frame/seedAccounts';
import { Device, sandboxForTests } from '../../testing/device';
import { makeAddress, publicKeyOf } from './addressForms';

const sandbox = sandboxForTests();
const { anna, boris } = seedAccounts;

const btcSend = {
  currency: 'BTC',
  amount: '0.25',
  address: makeAddress('BTC', 'a stranger'),
  code: anna.pin,
  commission_onchain: '0.000007',
  commission_profit: '0.000003',
};

const asAnna = () => new Device(sandbox).signIn(anna);
/**
 * Gives available, waiting and total in that order. For a coin that the account lacks, all three
 * are undefined.
 */
const holdings = async (currency = 'BTC', email = anna.email) => {
  const { available, waiting, total } = (await sandbox.account(email)).balances[currency] ?? {};
  return [available, waiting, total];
};
/**
 * The mailbox lists the newest mail first. Without a mail or a link the result is an empty text.
 */
const newestLink = async () => (await sandbox.mailbox(anna.email))[0]?.link ?? '';
const untouched = ['1.25', '0', '1.25'];
/**
 * What remains after one `btcSend`: 1.25 - 0.25001.
 */
const sentOnce = ['0.99999', '0', '0.99999'];

/**
 * Each row has the fault for the test's title, the fields that replace those of `btcSend`, and the
 * field that must be complained about. In the row on fees, 1.24999001 + 0.00001 makes 1.25000001,
 * just above the 1.25 available.
 */
const refusals = [
  ['a wrong PIN', { code: '000000' }, 'code'],
  ["another coin's address", { address: makeAddress('ETH', 'a stranger') }, 'address'],
  ['less than the minimum', { amount: '0.00006' }, 'amount'],
  ['a balance that covers the amount but not the fees', { amount: '1.24999001' }, 'amount'],
  ['an exponent', { amount: '1e-1' }, 'amount'],
  ['a stale network fee', { commission_onchain: '0.000006' }, 'commission_onchain'],
  ['no site fee', { commission_profit: '' }, 'commission_profit'],
] as const;

for (const [fault, change, field] of refusals)
  test(`a withdrawal with ${fault} moves nothing`, async () => {
    const { status, params } = await (await asAnna()).post('transactions/send', { ...btcSend, ...change });
    // Comparing the keys of `params` also proves that no other field is complained about.
    assert.deepEqual([status, Object.keys(params), await holdings()], [400, [field], untouched]);
  });

test('the coins wait for the mailed link, which sends them once', async () => {
  const { params } = await (await asAnna()).post('transactions/send', btcSend);
  // Before the link is followed, 0.25001 has moved from available to waiting, and the total is
  // still 1.25.
  assert.deepEqual([params.showModal, await holdings()], [true, ['0.99999', '0.25001', '1.25']]);
  await fetch(await newestLink());
  // No mail came in between, so this is the same link again, and it must not charge a second time.
  await fetch(await newestLink());
  // Passes the moment at which an unused link expires. Had following the link left the expiry
  // running, the coins would come back here.
  await sandbox.act('clock', { seconds: 3600 });
  assert.deepEqual(await holdings(), sentOnce);
});

test('the trade address may send to itself, a structure address may not', async () => {
  const device = await asAnna();
  const { userId, structureAddresses } = await sandbox.account(anna.email);
  const toItself = async (address = '') =>
    (await device.post('address/address-check', { currency: 'ZOR', address, fromAddress: address })).success;
  assert.equal(await toItself(makeAddress('ZOR', `${userId} 0`)), true);
  assert.equal(await toItself(structureAddresses[0]?.address), false);
});

test('after an hour the coins return and the link is dead', async () => {
  await (await asAnna()).post('transactions/send', btcSend);
  await sandbox.act('clock', { seconds: 3600 });
  // The link is followed after its hour, so this visit must change nothing.
  await fetch(await newestLink());
  const { transactions } = await sandbox.account(anna.email);
  assert.deepEqual([transactions[0]?.status, await holdings()], ['cancelled', untouched]);
});

test('a new link comes after ten minutes at the earliest, and replaces the old one', async () => {
  const device = await asAnna();
  await device.post('transactions/send', btcSend);
  const oldLink = await newestLink();
  const form = { currency: 'BTC', id: String((await sandbox.account(anna.email)).transactions[0]?.id) };
  // No time has passed since the first mail, so the pause still holds.
  assert.equal((await device.post('transactions/resend-email', form)).status, 400);
  // Exactly the ten minutes of the pause, the earliest moment at which a new link is granted.
  await sandbox.act('clock', { seconds: 600 });
  await device.post('transactions/resend-email', form);
  await fetch(oldLink);
  // The replaced link has sent nothing: the coins are still waiting.
  assert.equal((await holdings())[1], '0.25001');
  await fetch(await newestLink());
  assert.deepEqual(await holdings(), sentOnce);
});

test('a secure trusted address needs no link', async () => {
  const address = (await sandbox.account(anna.email)).trustedAddresses[0]?.address ?? '';
  const { params } = await (await asAnna()).post('transactions/send', { ...btcSend, address });
  // `showModal` is false as no mail has to be confirmed, and the coins have left within the same
  // request.
  assert.deepEqual([params.showModal, await holdings()], [false, sentOnce]);
});

test('a transfer inside the service arrives at once, for the off-chain fee alone', async () => {
  const address = (await sandbox.account(boris.email)).addresses.BTC?.[0] ?? '';
  // The on-chain fees from `btcSend` are still in the form but are not charged: 1.25 - 0.25 -
  // 0.000001 = 0.999999.
  await (await asAnna()).post('transactions/send', { ...btcSend, address, commission_offchain: '0.000001' });
  assert.deepEqual(await holdings(), ['0.999999', '0', '0.999999']);
  assert.deepEqual(await holdings('BTC', boris.email), ['0.75', '0', '0.75']);
});

// Both fees in the form are 0, yet the charge is higher than the amount: by 0.05, 0.5 and 10 PZM.
// The fee is thus not one fixed share of the amount.
for (const [amount, charged] of Object.entries({ '5': '5.05', '100.99': '101.49', '5000': '5010' }))
  test(`${amount} PZM cost ${charged}`, async () => {
    const address = makeAddress('PZM', 'a stranger');
    const pzm = {
      currency: 'PZM',
      amount,
      address,
      public: publicKeyOf(address),
      commission_onchain: '0',
      commission_profit: '0',
    };
    await (await asAnna()).post('transactions/send', { ...btcSend, ...pzm });
    // The address is a stranger's, so the whole charge can be read from the waiting part.
    assert.equal((await holdings('PZM'))[1], charged);
  });

test('under the mildest moratorium ZOR leaves a structure for the own trade balance, and nothing else moves', async () => {
  const device = await asAnna();
  const { addresses, structureAddresses } = await sandbox.account(anna.email);
  const zor = {
    currency: 'ZOR',
    amount: '2',
    code: anna.pin,
    commission_onchain: '0',
    kelmAddress: structureAddresses[0]?.address ?? '',
  };
  await sandbox.act('moratorium', { reasons: [7] });

  // One attempt leaves the trade balance and the other leaves a structure for a stranger. Both
  // must be turned down before the permitted transfer is tried.
  const refused = [
    await device.post('transactions/send', btcSend),
    await device.post('transactions/send-kelm', { ...zor, address: makeAddress('ZOR', 'a stranger') }),
  ];
  await device.post('transactions/send-kelm', { ...zor, address: addresses.ZOR?.[0] ?? '' });

  assert.deepEqual(
    refused.map(({ data }) => data),
    ['USER_IS_ON_MORATORIUM', 'USER_IS_ON_MORATORIUM'],
  );
  assert.equal((await sandbox.account(anna.email)).structureAddresses[0]?.balance, '10.5');
  assert.deepEqual(await holdings('ZOR'), ['4.5', '0', '4.5']);
});
