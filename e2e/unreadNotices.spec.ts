import type { Page } from '@playwright/test';

import { button, retry } from './support/controls';
import { leaveAndReturn } from './support/foreground';
import { startOutage } from './support/hold';
import { signIn } from './support/signIn';
import { accounts, expect, test } from './support/test';

const READ = '/v2/mobile/notification/notification-read';
const LIST = '/v2/mobile/notification/notification-list';

const sheetOf = (page: Page) => page.getByRole('dialog', { name: 'Notifications' });

async function openTwoNotices(page: Page) {
  await page.goto('/gallery');
  await page.getByRole('tab', { name: 'Notices' }).click();
  await page.getByRole('button', { name: 'Add an unread notice' }).click({ clickCount: 2, delay: 20 });
  await page.getByRole('button', { name: 'Notifications, 9+' }).click();
}

test('a notice goes only when the service has marked it as read', async ({ page, sandbox }) => {
  await openTwoNotices(page);
  const rows = sheetOf(page).getByTestId('swipe-row');
  const deleteFirst = () => rows.first().getByRole('button', { name: 'Delete' }).press('Enter');

  await sandbox.next({ path: READ, outcome: 'refuse', status: 500, body: {} });
  await deleteFirst();
  await expect.poll(() => sandbox.requests(READ)).toMatchObject([{ status: 500 }]);
  await expect(rows).toHaveCount(2);

  await sandbox.next({ path: READ, outcome: 'refuse', status: 200, body: { success: true } });
  await deleteFirst();
  await expect(rows).toHaveCount(1);
});

test('marking all as read leaves only the way to the archive, which closes the sheet', async ({ page }) => {
  await openTwoNotices(page);
  const sheet = sheetOf(page);

  await sheet.getByRole('button', { name: 'Mark all as read' }).click();
  await expect(sheet.getByText('No unread notifications')).toBeVisible();
  await expect(sheet.getByText(/Mark all as read|Slide the block/)).toHaveCount(0);

  await sheet.getByRole('button', { name: 'Notification Archive' }).click();
  await expect(sheet).toBeHidden();
  await expect(page.getByRole('tab', { name: 'Notices' })).toBeHidden();
});

test('notices that could not be read do not count as none', async ({ page, sandbox }) => {
  const endOutage = await startOutage(page, `**${LIST}*`);
  await signIn(page, sandbox);
  await page.getByTestId('open-tab').getByRole('button', { name: 'Notifications' }).click();
  await expect(button(sheetOf(page), 'To retry')).toBeVisible();
  await expect(sheetOf(page)).not.toContainText('No unread notifications');

  endOutage();
  await retry(sheetOf(page));
  await expect(sheetOf(page).getByTestId('swipe-row')).toHaveCount(5);
});

test('an open list keeps its place when it is read again, and reads on from there', async ({ page, sandbox }) => {
  const { email } = accounts.anna;
  for (let number = 1; number <= 30; number++) await sandbox.act('notice', { email, body: `Word ${number}` });
  await signIn(page, sandbox);
  await page
    .getByTestId('open-tab')
    .getByRole('button', { name: /^Notifications/ })
    .click();
  const rows = sheetOf(page).getByTestId('swipe-row');
  const pages = async () => (await sandbox.requests(LIST)).map(({ fields }) => fields.page);
  const readOn = () =>
    expect(async () => {
      await rows.last().hover();
      await page.mouse.wheel(0, 2000);
      expect((await pages())[0]).toBe('4');
    }).toPass();

  await readOn();
  await expect(rows.filter({ hasText: 'You have received' })).toHaveCount(1);
  const before = (await pages()).length;
  await leaveAndReturn(page);
  await expect.poll(async () => (await pages()).slice(0, -before)).toEqual(['4', '3', '2', '1']);
  await expect(rows.filter({ hasText: 'You have received' })).toHaveCount(1);
});
