/*
 * Measures the exchange screen of one pair: opening it without any answer from the network,
 * redraws outside the order book, frames under a flood, and typing under a heavier one. The
 * measurements run one after another, each on a new page of the same signed-in device. They share
 * the sandbox's market, so each sets the price to 60,000 again before it starts.
 */
import type { Page } from '@playwright/test';

import { openMarkets, openPair, pairRow } from '../../e2e/support/exchange';
import { formField, levels } from '../../e2e/support/trading';
import { atMost, type Figure, FRAME_LIMIT_MS, holds, median, repeat } from './figures';
import { FLOOD_SECONDS } from './flood';
import { deviceWithPin, onPage, type Rig, settle, slowDown, timeTap, unlock } from './rig';

const pair = 'BTCUSDT';
const NAME = 'BTC/USDT';
const DIGITS = 5;
/**
 * Three times the flood, or 30 seconds, so that a page which has fallen far behind still gets a
 * measured time instead of Infinity.
 */
const PATIENCE_MS = 3 * FLOOD_SECONDS * 1000;

async function openBook({ sandbox }: Rig, page: Page) {
  // A price brings its book of 35 levels a side.
  await sandbox.act('market', { pair, price: '60000' });
  await unlock(page);
  await openPair(page, NAME);
  await levels(page, 'ask').first().waitFor();
  await settle(page);
}

async function longestFrame(rig: Rig, page: Page): Promise<number> {
  await openBook(rig, page);
  await slowDown(page);
  await rig.sandbox.act('marketFlood', { pair, perSecond: 200, seconds: FLOOD_SECONDS });
  return page.evaluate(`probes.longestFrame(${FLOOD_SECONDS * 1000})`);
}

async function timeDigit(page: Page, count: number): Promise<number> {
  await page.waitForTimeout(430);
  // Armed before the key is pressed, so that the event is not missed. `count` is the index of the
  // digit, and the wait ends when the field holds more characters than that.
  await page.evaluate(`probes.watchTap(() => document.activeElement.value.length > ${count}, 'keydown')`);
  await page.keyboard.press('1');
  return (await page.evaluate<{ ms: number }>('probes.tap')).ms;
}

async function underHeavyFlood(rig: Rig, page: Page) {
  await openBook(rig, page);
  await formField(page, 'price').click();
  await slowDown(page);
  // Taken before the flood is asked for. The typing below uses up part of this time, and the waits
  // after it cover what is left.
  const floodEnd = Date.now() + FLOOD_SECONDS * 1000;
  await rig.sandbox.act('marketFlood', { pair, perSecond: 1000, seconds: FLOOD_SECONDS });
  const digitMs = median(await repeat(DIGITS, (count) => timeDigit(page, count)));

  // The last book is one that no message of the flood can have drawn.
  const isLastBook = `() => document.querySelector('[data-testid=ask]').textContent.startsWith('777')`;
  // The probe starts half a second before the end, so that it is already checking frames when the
  // order goes out. Neither wait can be negative, even if the typing outlasted the flood.
  await page.waitForTimeout(Math.max(0, floodEnd - Date.now() - 500));
  const painted = page.evaluate<number>(`probes.paintedAt(${isLastBook}, ${PATIENCE_MS})`);
  await page.waitForTimeout(Math.max(0, floodEnd - Date.now()));
  const sentAt = Date.now();
  // The sum of 777.5 makes the text of the ask side start with 777, which is what the probe looks
  // for. Any backlog of flood messages that the page must work through first adds to the time.
  await rig.sandbox.act('order', { pair, side: 'sale', price: '60000', sum: '777.5' });
  return { digitMs, lastBookMs: (await painted) - sentAt };
}

async function redrawnBesideBook(rig: Rig, page: Page): Promise<number> {
  await openBook(rig, page);
  // The click comes before the counting, and the page settles in between, so that what the click
  // itself redraws is left out.
  await levels(page, 'bid').first().click();
  await settle(page);
  await page.evaluate(`probes.countRedrawn('[data-testid=order-book]')`);
  // One new level on each side. The buy price stays below the sale price, 59,999.99 against
  // 60,000.01, so the two do not meet.
  await rig.sandbox.act('order', { pair, side: 'buy', price: '59999.99', sum: '1' });
  await rig.sandbox.act('order', { pair, side: 'sale', price: '60000.01', sum: '1' });
  await settle(page);
  const { inside, outside } = await page.evaluate<{ inside: number; outside: number }>('probes.redrawn');
  // Without a redraw inside the book, a count of 0 outside it would prove nothing.
  if (inside === 0) throw new Error('A new level was not seen to redraw the book');
  return outside;
}

async function timeOpeningPair({ sandbox }: Rig, page: Page): Promise<number> {
  await sandbox.act('market', { pair, price: '60000' });
  await unlock(page);
  await openMarkets(page);
  await pairRow(page, NAME).scrollIntoViewIfNeeded();
  await settle(page);
  await slowDown(page);
  // From here on no request is answered.
  await page.route(/\/v\d\//, () => undefined);
  const shown = `probes.shownText('[data-testid=exchange-detail]') ?? ''`;
  return (await timeTap(pairRow(page, NAME), `/BTC . USDT.*60,000 USDT/.test(${shown})`)).ms;
}

export async function measureMarket(rig: Rig): Promise<Figure[]> {
  const device = await deviceWithPin(rig);
  // Every call opens a page of its own, so no slowdown, blocked request or counter is carried into
  // the next measurement.
  const measure = <Result>(work: (rig: Rig, page: Page) => Promise<Result>) =>
    onPage(rig, device, (page) => work(rig, page));

  const openingMs = await measure(timeOpeningPair);
  const redrawn = await measure(redrawnBesideBook);
  const frameMs = median(await repeat(3, () => measure(longestFrame)));
  const { digitMs, lastBookMs } = await measure(underHeavyFlood);

  return [
    holds(
      `A pair opens with its name and price before any answer (${Math.round(openingMs)} ms)`,
      Number.isFinite(openingMs),
    ),
    atMost('A book message: components redrawn outside the book', redrawn, 0),
    atMost('200 market messages a second: longest frame', frameMs, FRAME_LIMIT_MS, 'ms'),
    atMost('1,000 market messages a second: a typed digit shows', digitMs, 100, 'ms'),
    atMost('1,000 market messages a second: the last book shows', lastBookMs, 250, 'ms'),
  ];
}
