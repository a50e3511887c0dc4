/*
 * Measures a list of 1,000 rows in the gallery: how smoothly it scrolls, and whether changing one
 * record redraws one row. Each run gets a fresh device and a slowed page. The scrolling probe also
 * serves other lists, by their test id.
 */
import type { Page } from '@playwright/test';

import { atMost, type Figure, FRAME_LIMIT_MS, holds, median, repeat } from './figures';
import { onPage, type Rig, settle, slowDown } from './rig';

const POINTS_PER_MS = 3;
const FLING_MS = 6000;

const onLongList = <Result>(rig: Rig, work: (page: Page) => Promise<Result>) =>
  onPage(rig, undefined, async (page) => {
    await page.goto('/gallery');
    await page.getByRole('tab', { name: '1,000 rows' }).click();
    await settle(page);
    await slowDown(page);
    return work(page);
  });

/**
 * The position follows the clock, not the frames, so a slow page has to jump further: 3 points a
 * millisecond make 18,000 in 6 seconds. The value of the last expression, a promise of the longest
 * frame, is what the script gives back.
 */
export const fling = (page: Page, testId = 'long-list') =>
  page.evaluate<number>(`{
    const list = document.querySelector('[data-testid=${testId}]');
    probes.longestFrame(${FLING_MS}, (ms) => (list.scrollTop = ms * ${POINTS_PER_MS}));
  }`);

async function redrawsOnlyTappedRow(page: Page): Promise<boolean> {
  await page.evaluate('drawnRows.length = 0');
  await page.getByText('Row 3', { exact: true }).click();
  // A second row would give "3,4", a double draw "3,3" and no redraw an empty text, and all of
  // these fail.
  await settle(page);
  return (await page.evaluate('drawnRows.join()')) === '3';
}

export const measureList = async (rig: Rig): Promise<Figure[]> => [
  atMost(
    '1,000 rows, flung: longest frame',
    median(await repeat(3, () => onLongList(rig, fling))),
    FRAME_LIMIT_MS,
    'ms',
  ),
  holds('1,000 rows: a changed record redraws only its row', await onLongList(rig, redrawsOnlyTappedRow)),
];
