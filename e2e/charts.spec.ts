/*
 * Drives the price chart and the depth chart, each inside a frame, as a guest on BTC/USDT. Deals
 * and order books are made in the sandbox, and the legend or the tooltip must then show them. The
 * number of listeners on a live channel tells whether a chart has subscribed and, after a switch
 * or a closing, unsubscribed. The list of chart requests, newest first, tells what was loaded and
 * how much.
 */
import type { Locator, Page } from '@playwright/test';

import type { SandboxClient } from '../sandbox/client';
import { button, retry } from './support/controls';
import { openPair, pairDetail, pairTab } from './support/exchange';
import { startOutage } from './support/hold';
import { openAsGuest } from './support/openAsGuest';
import { expect, test } from './support/test';

const CHART = '/v2/web-public/trading/get-chart';

const chartIn = (place: Locator, title = 'Stock chart') => place.getByTitle(title).contentFrame();
/**
 * The size is that of the candles loaded, not of those drawn: the 30m chart listens on 5M.
 */
const liveChannel = (size: string) => `lastChartUpdateWeb_BTCUSDT_${size}`;

const expectListeners = (sandbox: SandboxClient, size: string, count: number) =>
  expect.poll(() => sandbox.listeners(liveChannel(size))).toBe(count);

async function openCharts(page: Page) {
  await openAsGuest(page);
  await openPair(page, 'BTC/USDT');
  await pairTab(page, 'Graph').click();
}

test('the candles follow the deals: at another resolution, after scrolling back, and on the full screen', async ({
  page,
  sandbox,
}) => {
  const chart = chartIn(pairDetail(page));
  const legend = chart.locator('.legend');
  // With no bids and a single ask, the purchase can only be filled at `price`, which becomes the
  // newest close. The ask of 1 covers the 0.5 bought.
  const dealAt = async (price: string) => {
    await sandbox.act('market', { bids: [], asks: [[price, '1']] });
    await sandbox.act('order', { side: 'buy', price, sum: '0.5' });
  };

  await openCharts(page);
  await expect(legend).toContainText(/BTC\/USDT · 1h · UTC\+3.*C 60,000\.0/);
  await expectListeners(sandbox, '1H', 1);
  await dealAt('63000.5');
  // The deal is above the earlier prices, so it has to raise the high as well as the close.
  await expect(legend).toContainText(/H 63,000\.50.*C 63,000\.50/);

  await chart.getByRole('button', { name: '30m' }).click();
  await expect(legend).toContainText(/30m.*H 63,000\.50/);
  await expectListeners(sandbox, '1H', 0);
  const [newest] = await sandbox.requests(CHART);
  // A 30m candle is put together from six of 5M.
  expect(newest?.fields).toMatchObject({ pair: 'BTCUSDT', size: '5M', limit: '2000' });

  await chart.locator('.plot').hover();
  // The wheel is turned until a third load appears, after the one for 1h and the first for 30m.
  await expect(async () => {
    await page.mouse.wheel(-400, 0);
    expect(await sandbox.requests(CHART)).toHaveLength(3);
  }).toPass({ intervals: [20] });
  const [older] = await sandbox.requests(CHART);
  // 2000 candles of 300 seconds span 1999 × 300 = 599,700 seconds from the first to the last. A
  // greater distance means that the older load ends before the oldest candle already there.
  expect(Number(newest?.fields.until) - Number(older?.fields.until)).toBeGreaterThan(1999 * 300);
  await chart.getByRole('button', { name: 'To the newest candles' }).click();

  await chart.getByRole('button', { name: 'Full screen' }).click();
  const fullScreen = chartIn(page.getByRole('dialog', { name: 'Full screen' }));
  // The full screen is a chart of its own that starts at 1h, while the one beneath stays at 30m.
  await expectListeners(sandbox, '1H', 1);
  await dealAt('62000');
  await expect(fullScreen.locator('.legend')).toContainText(/1h.*C 62,000\.00/);
  await page.keyboard.press('Escape');
  await expectListeners(sandbox, '1H', 0);

  await dealAt('61000');
  await expect(legend).toContainText(/30m.*C 61,000\.00/);
  await pairTab(page, 'Deals').click();
  await expectListeners(sandbox, '5M', 0);

  // Opened again, the chart loads what is new, and no more.
  await dealAt('60500');
  await pairTab(page, 'Graph').click();
  await expect(legend).toContainText(/1h.*C 60,500\.00/);
  // A limit below 4, against 2000 for a whole load, shows that the candles loaded earlier were
  // kept.
  expect(Number((await sandbox.requests(CHART))[0]?.fields.limit)).toBeLessThan(4);
});

test('a failed load can be repeated; late answers, strangers and a broken feed leave no wrong candle', async ({
  page,
  sandbox,
}) => {
  const chart = chartIn(pairDetail(page));
  const legend = chart.locator('.legend');
  await sandbox.next({ path: CHART, outcome: 'refuse' });
  await openCharts(page);
  await retry(pairDetail(page));
  // The legend tells of the candle under the pointer.
  await page.mouse.move(0, 0);
  await expect(legend).toContainText('C 60,000.0');

  await sandbox.next({ path: CHART, outcome: 'delay', seconds: 1 });
  const lateAnswer = page.waitForResponse(/size=5M/);
  await chart.getByRole('button', { name: '5m', exact: true }).click();
  // The refused load, its repetition and the delayed one for 5m. Only when the last has reached
  // the service may the price change.
  await expect.poll(() => sandbox.requests(CHART)).toHaveLength(3);
  await sandbox.act('market', { price: '50000' });
  await chart.getByRole('button', { name: '1d' }).click();
  // The late 5m answer must have arrived in full before the check; otherwise the test would pass
  // without having met it.
  await (await lateAnswer).finished();
  // The page posts this message to itself, so it does not come from the chart's frame and must
  // open no dialog.
  await page.evaluate(`postMessage('{"type":"modal"}', '*')`);
  await expectListeners(sandbox, '1D', 1);
  await expect(legend).toContainText(/1d.*C 50,000\.0/);

  // A new past comes without a message: only a new load can show it.
  await sandbox.act('market', { price: '40000' });
  await sandbox.act('dropFeed');
  await expect(legend).toContainText('C 40,000.0');
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('the depth waits for the book, and tells what it offers up to a price', async ({ page, sandbox }) => {
  const asks = '**/trading/order-book?*type=sale*';
  // Only the sale side of the book fails, and half a book must lead to the retry button, not to a
  // chart.
  const endOutage = await startOutage(page, asks);
  await page.route('**/trading/stat-data?*', (route) => route.abort());
  await openAsGuest(page);
  // What loads before the feed is there loads again with it.
  await expect.poll(() => sandbox.listeners('TechnicalWork')).toBe(1);
  await openPair(page, 'BTC/USDT');
  await pairTab(page, 'Graph').click();
  await pairTab(page, 'Market depth').click();
  await button(pairDetail(page), 'To retry').waitFor();
  endOutage();
  await retry(pairDetail(page));

  const depth = chartIn(pairDetail(page), 'Market depth');
  // Hovering is repeated until the text fits, since the chart may still be drawing.
  const expectAt = (x: number, text: string) =>
    expect(async () => {
      await depth.locator('.plot').hover({ position: { x, y: 100 } });
      expect(await depth.locator('.tooltip').innerText()).toBe(text);
    }).toPass();
  // The sum in USDT is the coins times the price pointed at: 3.5 × 59,800 = 209,300.
  await expectAt(10, '59,800\nSum (BTC): 3.5\nSum (USDT): 209,300');
  await expectAt(275, '60,200\nSum (BTC): 1.4\nSum (USDT): 84,280');

  // A level far below the others stands there alone.
  await pairTab(page, 'Stock chart').click();
  await sandbox.act('market', {
    bids: [
      ['60000', '0.5'],
      ['55000', '1'],
    ],
  });
  await pairTab(page, 'Market depth').click();
  // 0.5 + 1 = 1.5 BTC, valued at the price pointed at: 1.5 × 55,000 = 82,500. Valuing each level
  // at its own price would give 85,000.
  await expectAt(120, '55,000\nSum (BTC): 1.5\nSum (USDT): 82,500');
});
