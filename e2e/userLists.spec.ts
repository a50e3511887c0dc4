import type { Page } from '@playwright/test';

import { button, field, goBack, retry, shown, swipeRows } from './support/controls';
import { holdAnswer } from './support/hold';
import { openSettings } from './support/settingsMenu';
import { signIn } from './support/signIn';
import { accounts, expect, test } from './support/test';

const { anna, boris } = accounts;
const found = (page: Page, hasText?: string) => page.getByTestId('found-user').filter({ hasText });

test.use({ language: 'en' });

test('users are found, blacklisted, moved to the featured ones and removed', async ({ page, sandbox }) => {
  await signIn(page, sandbox, boris);
  await openSettings(page, 'Account settings', 'Black list');
  await expect(shown(page, 'There are no users on your blacklist yet')).toBeVisible();

  await button(page, 'Add').click();
  await field(page, 'and/or username').fill('  ');
  await expect(button(page, 'Find')).toBeDisabled();
  await field(page, 'and/or username').pressSequentially('.* of two words');
  await expect(field(page, 'and/or username')).toHaveValue('.* of two words');
  await button(page, 'Find').click();
  await expect(page.getByRole('dialog', { name: 'Search results' })).toContainText(
    'There is no user with this ID/Name',
  );
  await field(page, 'User ID').fill('1e3');
  await field(page, 'and/or username').fill('');
  await button(page, 'Find').click();
  await expect(shown(page, 'The ID must be a whole number')).toBeVisible();

  await field(page, 'User ID').fill('');
  await field(page, 'and/or username').fill('i');
  await field(page, 'and/or username').press('Enter');
  for (const name of ['Maximiliana', 'Dmitri']) {
    await button(found(page, name), 'Add').dblclick();
    await expect(found(page, name).getByTestId('icon-check')).toBeVisible();
  }
  expect(await sandbox.requests('/v2/mobile/blacklist/add')).toHaveLength(2);
  await button(page, 'Close').click();
  await expect(swipeRows(page)).toContainText(['Dmitri(12, 83% (+10/1/-1)', 'Maximiliana']);

  await button(swipeRows(page, 'Dmitri'), 'Add user to favorites').click();
  await expect(page.getByTestId('toast')).toHaveText('User Dmitri added in featured list');
  await expect(swipeRows(page)).toHaveCount(1);

  await button(swipeRows(page, 'Maximiliana'), 'Delete').press('Enter');
  await button(page.getByRole('dialog', { name: 'Remove from blacklist' }), 'Delete').dblclick();
  await expect(page.getByTestId('toast')).toHaveText('User Maximiliana Wolkenau removed from the black list');
  await expect(swipeRows(page)).toHaveCount(0);
  expect(await sandbox.requests('/v2/mobile/blacklist/delete')).toHaveLength(1);

  await goBack(page);
  await page.getByRole('button', { name: 'Featured Users' }).click();
  await expect(swipeRows(page)).toContainText(['Dmitri', 'Anna']);
  await page.getByRole('button', { name: 'Dmitri' }).click();
  await expect(page.getByRole('tab', { name: 'Reviews' })).toBeVisible();
});

test('failed reads are not taken for empty ones, and a sheet deletes whom it was opened for', async ({
  page,
  sandbox,
}) => {
  await signIn(page, sandbox);
  await sandbox.next({ path: '/v2/mobile/favorite/profile-list', outcome: 'refuse', status: 503 });
  await openSettings(page, 'Account settings', 'Featured Users');
  await retry(page);
  await expect(swipeRows(page)).toHaveCount(11);
  await expect(swipeRows(page, 'Hana')).toContainText('0, 0% (+0/0/-0)');

  const sheet = page.getByRole('dialog', { name: 'Remove from favorites' });
  const release = await holdAnswer(page, '/v2/mobile/favorite/delete');
  await button(swipeRows(page, 'Boris'), 'Delete').press('Enter');
  await button(sheet, 'Delete').click();
  await expect(sheet).toBeHidden();
  await button(swipeRows(page, 'Elena'), 'Delete').press('Enter');
  release();
  await expect(swipeRows(page, 'Boris')).toHaveCount(0);

  await sandbox.next({ path: '/v2/mobile/favorite/delete', outcome: 'lose' });
  await button(sheet, 'Delete').click();
  await expect(swipeRows(page, 'Elena')).toHaveCount(0);
  expect((await sandbox.account(anna.email)).favorites).toEqual([204, 205, 206, 207, 208, 209, 210, 211, 212]);

  const findOlga = async () => {
    await button(page, 'Add').click();
    await field(page, 'and/or username').fill('Olga');
    await button(page, 'Find').click();
  };
  await findOlga();
  await expect(found(page, 'Olga')).toBeVisible();
  await button(page, 'Close').click();
  await expect(page.getByRole('dialog')).toBeHidden();
  await sandbox.next({ path: '/v2/mobile/favorite/search-user', outcome: 'refuse', status: 503 });
  await findOlga();
  await expect(
    page.getByRole('dialog', { name: 'Search results' }).getByRole('button', { name: 'Find' }),
  ).toBeVisible();
  await expect(page.getByRole('dialog')).not.toContainText('There is no user');
});
