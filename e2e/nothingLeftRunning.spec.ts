import type { Page, WebSocketRoute } from '@playwright/test';

import { button, goBack } from './support/controls';
import { openDeal } from './support/dealScreen';
import { openMarkets, pairDetail, pairRow, pairTab } from './support/exchange';
import { openRoute } from './support/gallery';
import { myOfferCard, openOffer, openP2PCoin, p2pDetail } from './support/market';
import { openTab } from './support/rooms';
import { signIn } from './support/signIn';
import { expect, test } from './support/test';
import { openCoin } from './support/wallet';
import { watchRequests } from './support/watchRequests';

const ROUNDS = 20;
/** The answer to a ping reads the same. */
const PING = '{}';
const PING_SECONDS = 20;
const IDLE_SECONDS = 300;

type Command = Partial<Record<'subscribe' | 'unsubscribe', { channel: string }>>;

/** Stands between the application and the feed, and reads along. */
async function tapFeed(page: Page) {
  const channels = new Set<string>();
  let connection: WebSocketRoute | undefined;
  let pongs = 0;

  await page.routeWebSocket(/./, (socket) => {
    const server = socket.connectToServer();
    connection = socket;
    channels.clear();
    socket.onMessage((frame) => {
      server.send(frame);
      for (const line of String(frame).split('\n')) {
        const { subscribe, unsubscribe } = JSON.parse(line) as Command;
        if (subscribe) channels.add(subscribe.channel);
        if (unsubscribe) channels.delete(unsubscribe.channel);
        if (line === PING) pongs++;
      }
    });
  });

  return {
    held: () => [...channels].toSorted(),
    /** The device's clock moves a ping at a time, since a client that misses one connects anew and reloads. */
    idle: async (seconds: number) => {
      for (let passed = 0; passed < seconds; passed += PING_SECONDS) {
        const pongsBefore = pongs;
        connection?.send(PING);
        await expect.poll(() => pongs, { intervals: [10] }).toBeGreaterThan(pongsBefore);
        await page.clock.fastForward(PING_SECONDS * 1000);
      }
    },
  };
}

type Round = {
  /** Leads from the market's coin list to where a round begins and ends. */
  approach?: (page: Page) => Promise<unknown>;
  /** `hears` waits until the open screen has joined a channel whose name begins so. */
  walk: (page: Page, hears: (channel: string) => Promise<void>) => Promise<void>;
};

async function passTheTabs(page: Page) {
  await openMarkets(page);
  await pairRow(page, 'BTC/USDT').waitFor();
  await openCoin(page, 'BTC');
  await page.getByTestId('available-balance').waitFor();
  await goBack(page);
  await openTab(page, 'P2P');
}

const rounds: Record<string, Round> = {
  // A tab stays after its first visit.
  "the tabs' lists and a coin of the wallet": { approach: passTheTabs, walk: passTheTabs },
  'a coin with its statistics and own deals': {
    async walk(page, hears) {
      await openP2PCoin(page, 'LTC', 'My deals');
      await hears('Update_order_');
      await p2pDetail(page).getByTestId('coin-card').click();
      await page.getByRole('dialog').waitFor();
      await page.keyboard.press('Escape');
      await goBack(page);
    },
  },
  'an offer': {
    approach: (page) => openP2PCoin(page, 'LTC'),
    async walk(page, hears) {
      await openOffer(page, 20);
      await hears('Update_offer20');
      await goBack(page);
    },
  },
  'an own offer': {
    approach: (page) => openP2PCoin(page, 'LTC', 'My offers'),
    async walk(page, hears) {
      await myOfferCard(page, 1).getByText('80 USD/LTC').click();
      await hears('Update_offer1');
      await goBack(page);
    },
  },
  'a deal and its chat': {
    async walk(page, hears) {
      await openDeal(page, 2);
      await hears('order_status_2');
      await page.getByRole('button', { name: 'Chat Orders' }).click();
      await page.getByTestId('chat-message').first().waitFor();
      await goBack(page);
      await goBack(page);
    },
  },
  'a pair with all its tabs': {
    approach: openMarkets,
    async walk(page, hears) {
      await pairRow(page, 'BTC/USDT').click();
      await hears('listBuyOrder_BTCUSDT');
      for (const name of ['Orders', 'Deals', 'Graph']) await pairTab(page, name).click();
      await hears('lastChartUpdateWeb_BTCUSDT');
      await goBack(page);
      await pairDetail(page).waitFor({ state: 'detached' });
    },
  },
  "the exchange's chat": {
    async approach(page) {
      await openRoute(page, 'ExchangeChat');
      await goBack(page);
    },
    async walk(page, hears) {
      await button(page, 'Open').click();
      await hears('chat_en');
      await goBack(page);
    },
  },
};

for (const [name, { approach, walk }] of Object.entries(rounds)) {
  test(`no channel and no request is left after ${ROUNDS} visits to ${name}`, async ({ page, sandbox }) => {
    test.slow();
    const { held, idle } = await tapFeed(page);
    const hears = (start: string) =>
      expect.poll(() => held().some((channel) => channel.startsWith(start)), { intervals: [20] }).toBe(true);
    const requests = watchRequests(page);
    await page.clock.install();
    await signIn(page, sandbox);
    await hears('mobile_course_socket_');
    await approach?.(page);
    await hears('changeUserBalance');
    await idle(PING_SECONDS);
    await requests.settled();
    const before = held();

    for (let round = 0; round < ROUNDS; round++) await walk(page, hears);
    await expect.poll(held).toEqual(before);

    await requests.settled();
    const sent = requests.sent.length;
    await idle(IDLE_SECONDS);
    await requests.settled();
    expect(requests.sent.slice(sent)).toEqual([]);
    expect(held()).toEqual(before);
  });
}
