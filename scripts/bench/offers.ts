/*
 * Measures scrolling through 1,000 offers for one coin. The offers are made before the page opens,
 * then every page of the list is loaded at full speed. Only after that is the processor slowed and
 * the list flung three times, so loading does not count.
 */
import type { Page } from '@playwright/test';

import { openP2PCoin } from '../../e2e/support/market';
import { atMost, type Figure, FRAME_LIMIT_MS, median, repeat } from './figures';
import { fling } from './list';
import { deviceWithPin, onPage, type Rig, settle, slowDown, unlock } from './rig';

const LIST = 'offers-buy';

const scrollTo = (page: Page, top: number) =>
  page.evaluate(`document.querySelector('[data-testid="${LIST}"]').scrollTop = ${top}`);

/** Scrolls on until the last page has come. */
async function loadAllPages(page: Page) {
  let isComplete = false;
  // The listener alone ends the loop below: an answer for page 20 of 20 completes the list, and
  // answers from other addresses are passed over.
  page.on('response', async (response) => {
    const { pathname, searchParams } = new URL(response.url());
    if (!pathname.endsWith('/offer-list')) return;
    const { params } = (await response.json()) as { params: { max_page: number } };
    isComplete = Number(searchParams.get('page')) >= params.max_page;
  });
  const scrollToEnd = async () => {
    // Far beyond the end on purpose, since the browser stops at the last possible position.
    await scrollTo(page, 1e7);
    await page.waitForTimeout(30);
    return isComplete;
  };
  while (!(await scrollToEnd()));
}

async function flingOffers(page: Page): Promise<number[]> {
  await unlock(page);
  await openP2PCoin(page, 'ETH');
  await settle(page);
  await page.getByRole('switch', { name: 'Online' }).click();
  await loadAllPages(page);
  await slowDown(page);
  return repeat(3, async () => {
    // All three flings use the same page, so each has to begin at the top again and after a rest.
    await scrollTo(page, 0);
    await page.waitForTimeout(3000);
    return fling(page, LIST);
  });
}

export async function measureOffers(rig: Rig): Promise<Figure[]> {
  await rig.sandbox.act('manyOffers', { currency: 'ETH', type: 2, count: 1000 });
  const frames = await onPage(rig, await deviceWithPin(rig), flingOffers);
  return [atMost('1,000 offers, flung: longest frame', median(frames), FRAME_LIMIT_MS, 'ms')];
}
