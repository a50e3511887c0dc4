/*
 * Measures the first screen on two kinds of device: PIN keys where a user has signed in before,
 * and the stamp of the sign-in on a fresh one. The page is settled and slowed before either
 * measurement.
 */
import type { Page } from '@playwright/test';

import { keypad } from '../../e2e/support/pin';
import { atMost, type Figure, median, repeat } from './figures';
import { deviceWithPin, onPage, type Rig, settle, slowDown, timeTap } from './rig';
import { timeStamps } from './timeStamps';

const onFirstScreen =
  <Result>(work: (page: Page) => Promise<Result>) =>
  async (page: Page) => {
    await page.goto('/');
    await settle(page);
    await slowDown(page);
    return work(page);
  };

const typeFiveDigits = (page: Page) =>
  repeat(5, (typed) =>
    timeTap(
      keypad(page).getByRole('button', { name: '1' }),
      `document.querySelector('[data-testid=pin-dots]').ariaValueNow === '${typed + 1}'`,
    ),
  );

export async function measureEntrance(rig: Rig): Promise<Figure[]> {
  const taps = await onPage(rig, await deviceWithPin(rig), onFirstScreen(typeFiveDigits));
  const stamps = await onPage(
    rig,
    undefined,
    onFirstScreen((page) => timeStamps(page, 9)),
  );
  const tapMs = Math.round(median(taps.map(({ ms }) => ms)));

  // The goal is held by the slowest key, not the median, so a single tap that takes two frames
  // misses it.
  return [
    atMost(`PIN key: frames until its dot (${tapMs} ms)`, Math.max(...taps.map(({ frames }) => frames)), 1),
    atMost("The sign-in's stamp", median(stamps), 50, 'ms'),
  ];
}
