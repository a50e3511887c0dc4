/*
 * Plays deals through the sandbox from both sides and checks who may do what and where the coins
 * end up. Acts put a deal into a given status, signed-in devices then call the same endpoints an
 * app would, and the account view shows the outcome. Deal 57 is the usual subject, and the
 * expected balances follow from moving 0.25 BTC of it.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import { seedAccounts } from '../../frame/seedAccounts';
import { Device, sandboxForTests } from '../../testing/device';

const sandbox = sandboxForTests();
const { anna, boris, poor } = seedAccounts;

const signIn = (account: { email: string; password: string }) => new Device(sandbox).signIn(account);
const btc = async (email: string) => (await sandbox.account(email)).balances.BTC;
const statusOf = async (id: number) => (await sandbox.account(anna.email)).deals.find((deal) => deal.id === id)?.status;

/**
 * Gives back the success flag instead of throwing, so refusals can be compared as plain values. A
 * caller's own orderId replaces 57, because "more" is spread last.
 */
const change = async (device: Device, status: number, more: Record<string, string> = {}) =>
  (await device.post('order/change', { orderId: '57', status: String(status), ...more })).success;

/** Anna sells 0.25 of her 1.25 BTC to Boris, who has 0.5. */
const openDeal = (status: number) => sandbox.act('deal', { orderId: 57, currency: 'BTC', amount: '0.25', status });

test("a deal's coins go to the buyer once, and only at the seller's PIN", async () => {
  await sandbox.act('paidDeal');
  const [seller, buyer] = [await signIn(anna), await signIn(boris)];

  // Boris sends his own correct PIN, so the refusal is due to his side and not to the code.
  assert.equal(await change(buyer, 4, { code: boris.pin }), false);
  assert.equal(await change(seller, 4, { code: '000000' }), false);
  assert.equal(await change(seller, 4, { code: anna.pin }), true);
  // The deal is already at 4, so even the right PIN must not pay a second time.
  assert.equal(await change(seller, 4, { code: anna.pin }), false);
  // 1.25 − 0.25 = 1 for Anna and 0.5 + 0.25 = 0.75 for Boris.
  assert.deepEqual([(await btc(anna.email))?.total, (await btc(boris.email))?.total], ['1', '0.75']);
});

test('each party may take only its own steps, and cancel on the other only once that is overdue', async () => {
  const devices = { seller: await signIn(anna), buyer: await signIn(boris) };
  // Carries everything that some step asks for, so that a refusal can come only from the side, the
  // status or the time.
  const fields = { bankAccountNumber: '12345', comment: 'Why', code: anna.pin };
  // For each starting status and wait, the statuses that each side can reach. The waits lie around
  // the usual limits, 1800 s to agree and 3600 s to pay: at 3500 s the seller cannot yet cancel on
  // the buyer, at 3600 s they can.
  const cases = [
    { from: 1, wait: 0, seller: [2, 6], buyer: [] },
    { from: 1, wait: 1800, seller: [2, 6], buyer: [5] },
    { from: 2, wait: 3500, seller: [], buyer: [3, 5] },
    { from: 2, wait: 3600, seller: [6], buyer: [3, 5] },
    { from: 3, wait: 9000, seller: [4, 7], buyer: [7] },
    { from: 7, wait: 0, seller: [4], buyer: [] },
    ...[4, 5, 8, 712].map((from) => ({ from, wait: 0, seller: [], buyer: [] })),
  ];
  let orderId = 100;
  for (const { from, wait, ...expected } of cases) {
    const allowed = { seller: [] as number[], buyer: [] as number[] };
    for (const side of ['seller', 'buyer'] as const) {
      for (let status = 1; status <= 9; status++) {
        // A fresh deal for each attempt, since a step that succeeds would change the start of the
        // next: 2 sides × 9 statuses make 18 deals a row. The small amount keeps the seller's
        // holds low.
        await sandbox.act('deal', { orderId: ++orderId, amount: '0.01', status: from });
        await sandbox.act('clock', { seconds: wait });
        if (await change(devices[side], status, { ...fields, orderId: String(orderId) })) allowed[side].push(status);
      }
    }
    assert.deepEqual(allowed, expected, `from status ${from} after ${wait} s`);
  }
});

test('every end of a deal frees the held coins, to one side and once', async () => {
  for (const [status, sellers, buyers] of [
    [5, '1.25', '0.5'],
    [6, '1.25', '0.5'],
    [8, '1', '0.75'],
    [9, '1.25', '0.5'],
  ] as const) {
    // Brings back the starting balances and frees the id 57, which a second deal could not take.
    await sandbox.reset();
    await openDeal(status);
    // A ruling on a finished deal must be refused, or the same coins would move again.
    await assert.rejects(sandbox.act('arbitrate', { orderId: 57, status: 8 }));
    const [seller, buyer] = [await btc(anna.email), await btc(boris.email)];
    // Nothing may stay deposited, whichever way the deal ended. Only 8, which pays the buyer,
    // shifts the 0.25.
    assert.deepEqual([seller?.available, seller?.deposited, buyer?.available], [sellers, '0', buyers], `${status}`);
  }
});

test("a seller agrees with their own requisite, never with another's", async () => {
  await openDeal(1);
  const seller = await signIn(anna);
  // Requisite 4 is not Anna's, while 2 below is, so only the owner differs between the two calls.
  assert.equal(await change(seller, 2, { bankAccountId: '4' }), false);
  assert.equal(await change(seller, 2, { bankAccountDescription: ' ab ' }), false);
  assert.equal(await change(seller, 2, { bankAccountId: '2' }), true);
  const { order } = (await (await signIn(boris)).get('order/order', { id: '57' })).params;
  assert.equal((order as Record<string, unknown>).bank_account_number, '0040817810099910004');
});

test('nobody else reads a deal, its chat or its picture, or takes the picture into a deal of their own', async () => {
  await openDeal(3);
  // Gives the stranger a deal of their own, so that posting the picture there can fail only
  // because somebody else uploaded it.
  await sandbox.act('deal', { orderId: 58, buyer: poor.email, status: 2 });
  const [seller, buyer, stranger] = [await signIn(anna), await signIn(boris), await signIn(poor)];
  const send = ({ accessToken }: Device, path: string, request?: RequestInit) =>
    fetch(sandbox.url + path, { ...request, headers: { Token: `Bearer ${accessToken}` } });
  const upload = async (content: Buffer<ArrayBuffer>) => {
    const body = new FormData();
    body.append('file', new Blob([content], { type: 'image/png' }), 'receipt.png');
    const response = await send(buyer, '/v2/mobile/chat/upload-file', { method: 'POST', body });
    return response.ok ? ((await response.json()) as { params: string }).params : '';
  };
  // Repeats the first four bytes of a PNG up to the wanted size. In latin1 "\x89" stays one byte;
  // UTF-8 would make it two.
  const png = (size: number) => Buffer.alloc(size, '\x89PNG', 'latin1');

  // The page is declared as image/png and still refused by its content; the second file is one
  // byte over the limit.
  assert.deepEqual([await upload(Buffer.from('<html>')), await upload(png(2 * 1024 * 1024 + 1))], ['', '']);
  const path = await upload(png(64));
  const post = async (device: Device, orderId: string) =>
    (await device.post('chat/add-message', { orderId, 'listFiles[]': sandbox.url + path })).success;
  // The buyer's successful post also shows the picture to the seller, which the reads below depend
  // on.
  assert.deepEqual(
    [await post(buyer, '57'), await post(stranger, '57'), await post(stranger, '58')],
    [true, false, false],
  );

  const reads = ['order/order?id', 'order/order-review-list?orderId', 'chat/list?orderId'];
  for (const address of [path, ...reads.map((read) => `/v2/mobile/${read}=57`)]) {
    const answers = [(await send(seller, address)).status, (await send(stranger, address)).status];
    assert.deepEqual(answers, [200, 400], address);
  }
});

test('a message is unread until its chat is loaded, and marking finished deals spares the running ones', async () => {
  const device = await signIn(anna);
  const unread = async () => (await sandbox.account(anna.email)).unreadDeals;
  assert.deepEqual(await unread(), []);
  // Three chats, each to be treated differently: 2 is loaded, 5 is finished and gets marked, 1 is
  // still running and must stay unread. Anna's own message in deal 4 must not count for her.
  for (const orderId of [1, 2, 5]) await sandbox.act('counterpart', { orderId, do: 'message' });
  await device.post('chat/add-message', { orderId: '4', text: 'My own' });
  assert.deepEqual(await unread(), [1, 2, 5]);
  await device.get('chat/list', { orderId: '2' });
  await device.post('chat/read-finished-chats');
  assert.deepEqual(await unread(), [1]);
});

test("a party reviews once, and the review stands first in the other's profile", async () => {
  await openDeal(4);
  const buyer = await signIn(boris);
  const review = async () =>
    (await buyer.post('order/add-order-review', { orderId: '57', rate: '3', review: 'Slow' })).success;
  assert.deepEqual([await review(), await review()], [true, false]);
  const { estimates, count } = (await buyer.get('profile/reviews', { user_id: '101', filter: '3' })).params;
  // Anna already has one review with this rating, so a count of 2 also shows that the refused
  // second attempt left nothing behind.
  assert.deepEqual([count, (estimates as { review: string }[])[0]?.review], [2, 'Slow']);
});

test('a resident plays its side only when the sandbox is told to', async () => {
  const open = (orderId: number) => sandbox.act('deal', { orderId, seller: 'clara@example.com', buyer: anna.email });
  const wait = () => sandbox.act('clock', { seconds: 60 });
  // Opened while autoplay is off, so no move is planned for it, and switching on later does not
  // make up for that.
  await open(56);
  await wait();
  await sandbox.act('autoplay');
  await open(57);
  await wait();
  assert.deepEqual([await statusOf(56), await statusOf(57)], [1, 2]);
  await change(await signIn(anna), 3);
  // The resident releases after 4 pauses of 5 s, so 60 s are more than enough.
  await wait();
  assert.equal(await statusOf(57), 4);
});
