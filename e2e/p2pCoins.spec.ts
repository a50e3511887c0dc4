import type { Page } from '@playwright/test';

import { retry, tabInSight } from './support/controls';
import { startOutage } from './support/hold';
import { openAsGuest } from './support/openAsGuest';
import { signIn } from './support/signIn';
import { expect, test } from './support/test';

const rows = (page: Page) => tabInSight(page).getByTestId(/^coin-[A-Z]+$/);
const search = (page: Page) => tabInSight(page).getByPlaceholder('Search');
const row = (page: Page, ticker: string) => tabInSight(page).getByTestId(`coin-${ticker}`);
const tickersOf = (page: Page) =>
  rows(page).evaluateAll((shown) => shown.map((one) => one.getAttribute('data-testid')?.replace('coin-', '')));

test('a guest sees the traded coins by priority, searches them and opens one', async ({ page, sandbox }) => {
  await openAsGuest(page);
  await expect(row(page, 'BTC')).toHaveText(/64,000 USD\s*5,760,000 RUB/);
  const first = ['ZOR', 'ZAZ', 'ZIZ', 'BTC', 'USDT', 'UGIN', 'BNB', 'ETH', 'LTC'];
  await expect.poll(async () => (await tickersOf(page)).slice(0, first.length)).toEqual(first);
  await expect(row(page, 'TON')).toBeVisible();
  // One has a price only, the other not even that.
  for (const ticker of ['PZM', 'WBTC']) await expect(row(page, ticker)).toHaveCount(0);
  expect(await sandbox.requests('/v1/web/ziz/check-subscribe')).toEqual([]);

  await search(page).fill('us dt');
  await expect(tabInSight(page).getByText('List is empty')).toBeVisible();
  await search(page).clear();
  await search(page).pressSequentially('u$s1d');
  await expect(search(page)).toHaveValue('usd');
  await expect.poll(() => tickersOf(page)).toEqual(['USDT', 'USDTON']);

  await row(page, 'USDT').click();
  await expect(search(page)).toBeHidden();
});

test('rates are live, those of coins that the list does not show included', async ({ page, sandbox }) => {
  await openAsGuest(page);
  for (const channel of ['BitcoinAverage_BTC', 'club_ZOR', 'cmc_PZM']) {
    await expect.poll(() => sandbox.listeners(`mobile_course_socket_${channel}`)).toBe(1);
  }
  await sandbox.act('publish', { channel: 'mobile_course_socket_cmc_ETH', data: 'no prices' });
  await sandbox.act('rate', { currency: 'BTC', price: '65432.109' });
  await sandbox.act('rate', { currency: 'ZOR', price: '0.00000005' });
  await expect(row(page, 'BTC')).toContainText('65,432.1 USD');
  await expect(row(page, 'ZOR')).toContainText('0.00000005 USD');
  await expect(row(page, 'ETH')).toContainText('3,200 USD');
});

test('a failed first load ends in an error panel, whose button brings the coins', async ({ page }) => {
  const endOutage = await startOutage(page, /cryptocurrency-list/);
  await openAsGuest(page);
  await expect(tabInSight(page).getByText('Try again later')).toBeVisible();
  await expect(search(page)).not.toBeEditable();

  endOutage();
  await retry(tabInSight(page));
  await expect(row(page, 'BTC')).toBeVisible();
});

test('a signed-in user sees the display currency, and the rights to trade are read', async ({ page, sandbox }) => {
  await page.addInitScript(`localStorage.setItem('currency', 'EUR')`);
  await signIn(page, sandbox);
  await expect(row(page, 'BTC')).toHaveText(/64,000 USD\s*58,880 EUR/);
  for (const path of ['ziz/check-subscribe', 'ziz/subscribe-types', 'zor/limit-payd-zor']) {
    await expect.poll(() => sandbox.requests(`/v1/web/${path}`)).not.toEqual([]);
  }
});
