/*
 * Checks that a market screen left open behind the settings goes quiet. The same flood of market
 * messages is watched twice, first with the pair in front and then with the settings over it. The
 * first watch is the control: it proves that messages and redraws can be seen here. The second
 * must count none of either.
 */
import type { Page } from '@playwright/test';

import { openPair, pairTab } from '../../e2e/support/exchange';
import { levels } from '../../e2e/support/trading';
import { atMost, type Figure } from './figures';
import { deviceWithPin, onPage, type Rig, settle, unlock } from './rig';

const pair = 'BTCUSDT';
const SECONDS = 5;

/** Counts the messages that come, and the redraws, while the market lives. */
async function watch({ sandbox }: Rig, page: Page, heard: { messages: number }) {
  await settle(page);
  // Both counters start again after the page has settled, so that loading and switching tabs are
  // not counted.
  heard.messages = 0;
  await page.evaluate('probes.redraws = 0');
  await sandbox.act('marketFlood', { pair, perSecond: 50, seconds: SECONDS });
  // One second more than the flood lasts, for the messages and redraws that trail behind it.
  await page.waitForTimeout((SECONDS + 1) * 1000);
  return { messages: heard.messages, redraws: await page.evaluate<number>('probes.redraws') };
}

/** All tabs have been visited, and a pair is left open behind the settings. */
export async function measureCovered(rig: Rig): Promise<Figure[]> {
  return onPage(rig, await deviceWithPin(rig), async (page) => {
    const heard = { messages: 0 };
    // Listens before the page is opened, since sockets opened earlier would not be reported. A
    // frame may carry several messages: two occurrences of the marker split it into three parts,
    // which counts as 2.
    page.on('websocket', (socket) =>
      socket.on('framereceived', ({ payload }) => (heard.messages += String(payload).split('"pub":').length - 1)),
    );
    await unlock(page);
    for (const tab of await page.getByTestId('tab-bar').getByRole('tab').all()) {
      await tab.click();
      await settle(page);
    }
    await openPair(page, 'BTC/USDT');
    for (const tab of ['Deals', 'Graph', 'Orders', 'Trading']) await pairTab(page, tab).click();
    await levels(page, 'ask').first().waitFor();
    const inFront = await watch(rig, page, heard);
    if (!inFront.messages || !inFront.redraws) throw new Error('The market was not seen to live');

    await page.getByTestId('tab-bar').getByRole('tab', { name: 'Settings' }).click();
    const covered = await watch(rig, page, heard);
    return [
      atMost('A living market behind the settings: messages received', covered.messages, 0),
      atMost('A living market behind the settings: redraws', covered.redraws, 0),
    ];
  });
}
