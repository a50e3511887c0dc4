/*
 * Measures the wallet of a seeded account that has been given many coins: how soon a coin opens
 * with its amount, and how smooth the page stays while balances and rates pour in. The balances
 * are read after the coins are added, because they supply both the amount to wait for and the
 * currencies to flood.
 */
import type { Page } from '@playwright/test';

import { openWalletTab, walletHome } from '../../e2e/support/wallet';
import { seedAccounts } from '../../sandbox/frame/seedAccounts';
import { atMost, type Figure, FRAME_LIMIT_MS, holds } from './figures';
import { FLOOD_SECONDS, watchFlood } from './flood';
import { deviceWithPin, onPage, type Rig, settle, slowDown, timeTap, unlock } from './rig';

const { email } = seedAccounts.anna;

async function open(page: Page) {
  await unlock(page);
  await openWalletTab(page);
  await settle(page);
}

async function timeOpeningCoin(page: Page, available: number): Promise<number> {
  await open(page);
  // Slowed after the wallet has settled, so that unlocking and loading run at full speed.
  await slowDown(page);
  // From here on no request is answered.
  await page.route(/\/v\d\//, () => undefined);
  // Compared as numbers: "1,234.50" becomes 1234.5. While nothing is shown this is NaN, which
  // equals nothing, so the wait goes on.
  const shown = `parseFloat(probes.shownText('[data-testid=available-balance]')?.replaceAll(',', ''))`;
  return (await timeTap(walletHome(page).getByTestId('coin-BTC'), `${shown} === ${available}`)).ms;
}

export async function measureWallet(rig: Rig): Promise<Figure[]> {
  const { sandbox } = rig;
  await sandbox.act('coins', { email, count: 60 });
  const device = await deviceWithPin(rig);
  const { balances } = await sandbox.account(email);
  const openingMs = await onPage(rig, device, (page) => timeOpeningCoin(page, Number(balances.BTC?.available)));

  // Sent to both floods, which together make the 200 a second in the figure's name.
  const half = { perSecond: 100, seconds: FLOOD_SECONDS };
  const flood = () =>
    Promise.all([
      sandbox.act('flood', { ...half, email, currencies: Object.keys(balances) }),
      sandbox.act('rateFlood', half),
    ]);
  const { longestFrame, showsLastValues } = await watchFlood(rig, { device, open, flood });

  return [
    atMost('60 coins, 200 balances and rates a second: longest frame', longestFrame, FRAME_LIMIT_MS, 'ms'),
    holds('60 coins: the last values are shown', showsLastValues),
    holds(`A coin opens with its amount before any answer (${Math.round(openingMs)} ms)`, Number.isFinite(openingMs)),
  ];
}
