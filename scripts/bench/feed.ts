/*
 * Measures how the list of coins bears a stream of rates. A flood on pages of its own gives frame
 * times, load and the final values. One more page on the same device then counts redraws caused by
 * messages that change nothing visible, and notices lost among rates. The count of redraws comes
 * first, before the second flood and the slowdown.
 */
import type { Page } from '@playwright/test';

import { seedAccounts } from '../../sandbox/frame/seedAccounts';
import { atMost, type Figure, FRAME_LIMIT_MS, holds, repeat } from './figures';
import { FLOOD_SECONDS, watchFlood } from './flood';
import { deviceWithPin, onPage, type Rig, settle, slowDown, unlock } from './rig';

const { email } = seedAccounts.anna;
const NOTICES = 200;

async function redrawsBy(page: Page, send: () => Promise<unknown>): Promise<number> {
  // Reset just before sending, and read only after settling, so that late redraws are counted as
  // well.
  await page.evaluate('probes.redraws = 0');
  await send();
  await settle(page);
  return page.evaluate('probes.redraws');
}

async function needlessRedraws({ sandbox }: Rig, page: Page): Promise<number> {
  const setRate = (currency: string) => sandbox.act('rate', { currency, price: '123' });
  // This does two jobs: it proves that a redraw can be seen, and it leaves BTC at 123, so that
  // sending 123 again below changes nothing.
  if ((await redrawsBy(page, () => setRate('BTC'))) === 0) throw new Error('A new rate was not seen to redraw');
  // The same rate again, the rate of a coin that is not listed, and a balance, which the list does not show.
  return redrawsBy(page, () => Promise.all([setRate('BTC'), setRate('PZM'), sandbox.act('flood', { seconds: 0.1 })]));
}

/** A rate hides the loss of the one before it. Notices add up, so each one that is lost shows. */
async function lostNotices({ sandbox }: Rig, page: Page): Promise<number> {
  const unread = () => page.evaluate<number>('probes.state().notificationsUnreaded.unreadNotifications.length');
  const before = await unread();
  await slowDown(page);
  await sandbox.act('rateFlood', { perSecond: 200, seconds: 1 });
  // With at least 5 ms after each, the 200 notices take a second or more, about as long as the
  // flood of rates they are mixed with.
  await repeat(NOTICES, () => sandbox.act('notice', { email }).then(() => page.waitForTimeout(5)));
  await settle(page);
  // With 3 unread before and 201 after, 3 + 200 - 201 gives 2 lost. The absolute value makes
  // surplus notices miss the goal too.
  return Math.abs(before + NOTICES - (await unread()));
}

export async function measureFeed(rig: Rig): Promise<Figure[]> {
  const device = await deviceWithPin(rig);
  const flood = () => rig.sandbox.act('rateFlood', { perSecond: 200, seconds: FLOOD_SECONDS });
  const { longestFrame, busyPercent, showsLastValues } = await watchFlood(rig, { device, open: unlock, flood });

  return onPage(rig, device, async (page) => {
    await unlock(page);
    return [
      atMost('200 rates a second: longest frame', longestFrame, FRAME_LIMIT_MS, 'ms'),
      atMost('200 rates a second: main thread busy', busyPercent, 20, '%'),
      holds('200 rates a second: the last ones are shown', showsLastValues),
      atMost('Messages that change nothing visible: redraws', await needlessRedraws(rig, page), 0),
      atMost(`${NOTICES} notices among the rates: dropped`, await lostNotices(rig, page), 0),
    ];
  });
}
