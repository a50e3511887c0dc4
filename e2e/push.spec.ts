import type { Page } from '@playwright/test';

import { expect, test } from './support/test';

const play = (page: Page, push: object) =>
  page.evaluate((message) => new BroadcastChannel('vorda-push').postMessage(message), push);

test('a push shows in the foreground, and a tap on news opens it', async ({ page }) => {
  await page.goto('/');
  // Nobody listens until the application has started.
  await expect(async () => {
    await play(page, { kind: 'foreground', title: 'Deposit', body: 'Coins have arrived' });
    await expect(page.getByText('Coins have arrived')).toBeVisible({ timeout: 500 });
  }).toPass();

  await play(page, { kind: 'tap' });
  await play(page, { kind: 'tap', data: { type: 'NEWS_BROADCAST', title: 'A new pair', fullText: 'It opens today' } });
  await play(page, { kind: 'tap', data: { type: 'CHAT_ADD_MESSAGE', orderId: '../5' } });
  await expect(page.getByText('A new pair')).toBeVisible();
  await expect(page.getByText('It opens today')).toBeVisible();
});
