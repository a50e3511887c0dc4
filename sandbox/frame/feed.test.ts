/*
 * Drives the live feed over real WebSocket connections, to see who may listen, what arrives and
 * when a connection ends. The tests share one sandbox and its seeded accounts; each client signs
 * in through a device, connects with that token and is disconnected after its test. Acts then
 * change the sandbox from outside while the clients listen.
 */
import assert from 'node:assert/strict';
import { createHash } from 'node:crypto';
import { once } from 'node:events';
import { test, type TestContext } from 'node:test';

import { Centrifuge } from 'centrifuge';
import { WebSocket } from 'ws';

import { Device, sandboxForTests } from '../testing/device';
import { seedAccounts } from './seedAccounts';

const sandbox = sandboxForTests();
const { anna, boris } = seedAccounts;
const feedUrl = () => `${sandbox.url.replace('http', 'ws')}/connection/websocket`;

const connect = (context: TestContext, token: string) => {
  const client = new Centrifuge(feedUrl(), { websocket: WebSocket, token });
  client.connect();
  context.after(() => client.disconnect());
  return client;
};

/**
 * Settles either way: a refusal with code 103 is final for the client, which reports it as
 * "unsubscribed" instead of trying again.
 */
const maySubscribe = (client: Centrifuge, channel: string) =>
  new Promise<boolean>((resolve) => {
    const subscription = client.newSubscription(channel);
    subscription.on('subscribed', () => resolve(true)).on('unsubscribed', () => resolve(false));
    subscription.subscribe();
  });

test("a user's channels are open to that user only, also with an expired token", async (context) => {
  const own = await new Device(sandbox).signIn(anna);
  const stranger = await new Device(sandbox).signIn(boris);
  await sandbox.act('expireTokens', { email: anna.email });
  const clients = [own.accessToken, stranger.accessToken, 'unknown', ''].map((token) => connect(context, token));
  // Answers come in the order of the clients: Anna, Boris, then the two that count as guests.
  const whoMay = (channel: string) => Promise.all(clients.map((client) => maySubscribe(client, channel)));

  for (const channel of [
    `changeUserBalance${anna.userId}`,
    `userChangeMoratoriumStatus_${anna.userId}`,
    `userOrder_${anna.userId}`,
    `user_active_order_${anna.userId}_BTCUSDT_1`,
    `user_complete_order_${anna.userId}_BTCUSDT_2`,
    `biddingUser_BTCUSDT_${anna.userId}`,
    `mobile_user_notification_${own.deviceId}`,
    `Update_order_${anna.userId}`,
    // Deal 2 is hers and not Boris's; in deal 1, which is also his, he has a chat channel of his own.
    'order_status_2',
    createHash('sha256').update(`chat_socket-1-sandbox-10-${anna.userId}`).digest('hex'),
    createHash('sha256').update(`unread_messages_${anna.userId}`).digest('hex'),
  ])
    assert.deepEqual(await whoMay(channel), [true, false, false, false], channel);
  // No rule claims this channel, so even guests may hear it.
  assert.deepEqual(await whoMay('TechnicalWork'), [true, true, true, true]);
});

test('balances arrive until the sign-out', async (context) => {
  const device = await new Device(sandbox).signIn(anna);
  const client = connect(context, device.accessToken);
  const channel = `changeUserBalance${anna.userId}`;
  // The feed publishes only to connections already on the channel, so a deposit made before this
  // settles would go unheard.
  await maySubscribe(client, channel);
  const message = new Promise((resolve) =>
    client.getSubscription(channel)?.on('publication', ({ data }) => resolve(data)),
  );

  await sandbox.act('deposit', { email: anna.email, currency: 'BTC', amount: '0.1' });
  // Anna's purse starts with 1.25 BTC, and 0.1 more makes 1.35.
  const amounts = { available: '1.35', deposited: '0', pending: '0', waiting: '0', total: '1.35' };
  assert.deepEqual(await message, { currency: 'BTC', ...amounts });

  await device.get('user/logout');
  // The client has not unsubscribed; the feed checks the session anew each time it gathers
  // listeners, so an ended one no longer counts.
  assert.equal(await sandbox.listeners(channel), 0);
});

test('a frame that is no JSON closes its connection, not the sandbox', async () => {
  const socket = new WebSocket(feedUrl());
  await once(socket, 'open');
  socket.send('{"id":1,"conn');
  assert.equal((await once(socket, 'close'))[0], 3501);
});
