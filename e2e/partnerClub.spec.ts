import type { Page } from '@playwright/test';

import { makeStructureAddress } from '../sandbox/modules/wallet/addressForms';
import { button, field, retry, shown } from './support/controls';
import { openRoute } from './support/gallery';
import { signIn } from './support/signIn';
import { accounts, expect, test } from './support/test';

const LIST = '/v2/mobile/kelm/zor-address-list';
const LINK = '/v2/mobile/kelm/main-address';

const { email } = accounts.anna;
const link = (page: Page) => page.getByTestId('club-link');
const picker = (page: Page) => page.getByRole('button', { name: 'Choose an address' });

test.use({ language: 'en' });
test.beforeEach(({ page, sandbox }) => signIn(page, sandbox));

test('the club is linked by an own address and by an outside wallet, and unlinked', async ({ page, sandbox }) => {
  await openRoute(page, 'IntegrationKelmClubChooseWay');
  await expect(link(page)).toContainText(String((await sandbox.account(email)).clubLink));

  await button(page, 'Vorda wallet address').click();
  await picker(page).click();
  await expect(page.getByRole('radio', { checked: true })).toContainText('Referrals: 12');
  await expect(page.getByRole('radio', { name: 'you do not have an account' })).toBeDisabled();
  await button(page, 'Delete').first().click();
  await expect(page.getByRole('radio', { name: 'Referrals: 1480' })).toBeHidden();
  await expect(page.getByRole('radio', { checked: true })).toHaveText('No integration');
  await page.getByRole('radio', { name: 'Trusted' }).click();
  await button(page, 'Save').dblclick();
  await expect(link(page)).toContainText('trusted-101');
  expect(await sandbox.requests(LINK)).toHaveLength(1);

  const outside = makeStructureAddress('outside');
  await button(page, 'Mnemonic wallet ZOR').click();
  const phrase = await page.getByTestId('phrase').innerText();
  expect(phrase).toMatch(/^[A-Za-z\d]{13}$/);
  await field(page, 'Wallet address').fill(` ${outside} `);
  await field(page, 'Signature').fill('  ');
  await expect(button(page, 'Save')).toBeDisabled();
  await field(page, 'Signature').fill('short');
  await button(page, 'Save').click();
  await expect(page.getByTestId('toast')).toHaveText('The signature is not valid');
  await field(page, 'Signature').fill('5'.repeat(64));
  await sandbox.next({ path: '/v2/mobile/kelm/new-address-zor', outcome: 'lose' });
  const registration = page.waitForRequest('**/new-address-zor*');
  await button(page, 'Save').click();
  expect((await registration).postData()).toContain(phrase);
  await button(page, 'Vorda wallet address').click();
  await picker(page).click();
  await page.getByRole('radio').filter({ hasText: outside }).click();
  await button(page, 'Save').click();
  await expect(link(page)).toContainText(outside);

  await sandbox.next({ path: LINK, outcome: 'lose' });
  await button(page, 'Cancel integration').click();
  await expect(shown(page, 'Choose a wallet with which you are registered in the Club')).toBeVisible();
  expect((await sandbox.account(email)).clubLink).toBe('');
});

test('a link that could not be read cannot be replaced, nor any during a moratorium', async ({ page, sandbox }) => {
  const failList = () => sandbox.next({ path: LIST, outcome: 'refuse', status: 503 });
  await failList();
  await openRoute(page, 'IntegrationKelmClubChooseWay');
  await retry(page);
  await expect(link(page)).toBeVisible();

  await failList();
  await button(page, 'Vorda wallet address').click();
  await expect(button(page, 'To retry')).toBeVisible();
  await expect(button(page, 'Save')).toBeDisabled();
  await retry(page);
  await button(page, 'Save').click();
  await expect(page.getByTestId('toast')).toHaveText('This choice is saved already');

  await sandbox.act('moratorium', { email, seconds: 600 });
  await expect(button(page, 'Save')).toBeDisabled();
});
