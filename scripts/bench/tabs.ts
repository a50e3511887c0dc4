/*
 * Times how long a change of tab takes and turns that into two figures, one for first visits and
 * one for later ones. In each round the page is unlocked and slowed down, and then toured twice,
 * so that the second tour meets tabs that the first has already opened.
 */
import type { Page } from '@playwright/test';

import { atMost, type Figure, median, repeat } from './figures';
import { deviceWithPin, onPage, type Rig, settle, slowDown, timeTap, unlock } from './rig';

const ROUNDS = 3;
const LIMIT_MS = 100;
const OPEN_TAB = 'document.querySelector("[data-testid=open-tab]")';

/** Goes once through all tabs and back to the first. A tab counts as drawn when it shows words. */
async function tour(page: Page): Promise<Record<string, number>> {
  const [first, ...others] = await page.getByTestId('tab-bar').getByRole('tab').all();
  const times: Record<string, number> = {};
  // The first tab comes last, since a tap on the tab that is already open changes nothing: A, B, C
  // are tapped as B, C, A.
  for (const tab of [...others, first!]) {
    await page.evaluate(`void (window.formerTab = ${OPEN_TAB})`);
    // Words of the former tab must not end the timing, so another element has to match as well.
    const { ms } = await timeTap(tab, `${OPEN_TAB} !== formerTab && ${OPEN_TAB}.textContent`);
    times[(await tab.innerText()).replace(/[^\w ]/g, '')] = ms;
    await settle(page);
  }
  return times;
}

function slowest(name: string, tours: Record<string, number>[]): Figure {
  // Rounds of 80, 300 and 90 ms give a tab 90, so one stray round does not decide.
  const medians = Object.keys(tours[0]!).map((tab) => ({ tab, ms: median(tours.map((times) => times[tab]!)) }));
  const { tab, ms } = medians.reduce((worst, next) => (next.ms > worst.ms ? next : worst));
  return atMost(`${name} (the slowest: ${tab})`, ms, LIMIT_MS, 'ms');
}

export async function measureTabs(rig: Rig): Promise<Figure[]> {
  const device = await deviceWithPin(rig);
  const rounds = await repeat(ROUNDS, () =>
    onPage(rig, device, async (page) => {
      await unlock(page);
      await slowDown(page);
      return { first: await tour(page), later: await tour(page) };
    }),
  );
  return [
    slowest(
      'Change of tab, first visit',
      rounds.map(({ first }) => first),
    ),
    slowest(
      'Change of tab, later',
      rounds.map(({ later }) => later),
    ),
  ];
}
