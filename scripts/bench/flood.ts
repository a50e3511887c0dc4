/*
 * Watches a list of coins through two equal floods on one page, the first for the load on the main
 * thread and the second for the longest frame. Afterwards a newly opened page tells what the list
 * should show. Three rounds are reduced to medians, while the final values must be right in every
 * round.
 */
import { isDeepStrictEqual } from 'node:util';

import type { Page } from '@playwright/test';

import { median, repeat } from './figures';
import { type Device, onPage, type Rig, settle, slowDown } from './rig';

/**
 * The flood that a scene sends has to last this long, since the waits and the percentage below are
 * reckoned with it.
 */
export const FLOOD_SECONDS = 10;
const ROUNDS = 3;
const ROWS_IN_SIGHT = 8;

type Scene = { device: Device; open: (page: Page) => Promise<void>; flood: () => Promise<unknown> };

const coinRows = async (page: Page) =>
  (
    await page
      .getByRole('button')
      .and(page.getByTestId(/^coin-/))
      .allTextContents()
  ).slice(0, ROWS_IN_SIGHT);

async function watchRound(rig: Rig, { device, open, flood }: Scene) {
  const watched = await onPage(rig, device, async (page) => {
    await open(page);
    const before = await coinRows(page);
    const session = await slowDown(page);
    // Without this the session reports no metrics. A missing metric becomes NaN, and so misses its
    // goal.
    await session.send('Performance.enable');
    const busySeconds = async () =>
      (await session.send('Performance.getMetrics')).metrics.find(({ name }) => name === 'TaskDuration')?.value ?? NaN;

    const busyBefore = await busySeconds();
    await flood();
    await page.waitForTimeout(FLOOD_SECONDS * 1000);
    // The metric is a running total in seconds, hence the difference: 1.5 busy seconds out of 10
    // give 15 percent.
    const busyPercent = (100 * ((await busySeconds()) - busyBefore)) / FLOOD_SECONDS;

    // In a flood of its own, since watching every frame keeps the thread busy too.
    await flood();
    const longestFrame = await page.evaluate<number>(`probes.longestFrame(${FLOOD_SECONDS * 1000})`);
    await settle(page);
    return { longestFrame, busyPercent, before, after: await coinRows(page) };
  });

  // A fresh start shows what the service holds.
  const held = await onPage(rig, device, (page) => open(page).then(() => coinRows(page)));
  // The second half guards against an empty proof: if the flood had changed none of these rows, a
  // list that ignored it would match as well.
  const endsRight = isDeepStrictEqual(watched.after, held) && !isDeepStrictEqual(watched.before, held);
  return { ...watched, endsRight };
}

/** Watches a list of coins while messages pour in. */
export async function watchFlood(rig: Rig, scene: Scene) {
  const rounds = await repeat(ROUNDS, () => watchRound(rig, scene));
  return {
    longestFrame: median(rounds.map(({ longestFrame }) => longestFrame)),
    busyPercent: median(rounds.map(({ busyPercent }) => busyPercent)),
    showsLastValues: rounds.every(({ endsRight }) => endsRight),
  };
}
