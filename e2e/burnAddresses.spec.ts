/*
 * Follows the ZIZ and ZOR addresses of the settings through reading, changing and first setting.
 * The first test takes an account that has both addresses and disturbs its requests: an outage, a
 * lost answer, a replaced one and a failed one. The second starts from an account without
 * addresses and leaves the application while the PIN is awaited. Both compare the card on the
 * screen with what the sandbox holds.
 */
import type { Page } from '@playwright/test';

import { button, field, goBack, retry } from './support/controls';
import { leaveAndReturn } from './support/foreground';
import { startOutage } from './support/hold';
import { enterPin, keypad } from './support/pin';
import { openSettings } from './support/settingsMenu';
import { signIn } from './support/signIn';
import { accounts, expect, test } from './support/test';

const { anna, reminded } = accounts;
/**
 * 0x and 40 hexadecimal digits.
 */
const address = `0x${'ab'.repeat(20)}`;
const card = (page: Page) => page.getByTestId('burning-address');

test.use({ language: 'en', permissions: ['clipboard-read', 'clipboard-write'] });

test('an address that was not read is not offered for change, and a change shows even without its answer', async ({
  page,
  sandbox,
}) => {
  const { zizAddress, zorAddress } = await sandbox.account(anna.email);
  // The outage begins before the sign-in, so no earlier reading can supply the address.
  const endOutage = await startOutage(page, '**/v1/web/ziz/address*');
  await signIn(page, sandbox);
  await openSettings(page, 'ZIZ address to avoid burning down');
  await expect(button(page, 'To retry')).toBeVisible();
  await expect(button(page, 'Edit').or(page.getByRole('dialog'))).toHaveCount(0);
  endOutage();
  await retry(page);
  await button(page, 'Copy').click();
  await expect(page.getByTestId('toast')).toHaveText('Address copied');
  expect(await page.evaluate('navigator.clipboard.readText()')).toBe(zizAddress);

  await button(page, 'Edit').click();
  // The blanks around the address must not be stored: the service is expected to hold it without
  // them.
  await field(page, 'ZIZ address').fill(` ${address} `);
  await button(page, 'Save').click();
  // Set before the PIN is entered, because only then is the change sent. The service carries it
  // out, and just the answer is lost.
  await sandbox.next({ path: '/v1/web-public/ziz/set-address', outcome: 'lose' });
  await enterPin(page, anna.pin);
  await expect(card(page)).toContainText(address);
  // Changing one address must leave the other as it was.
  expect(await sandbox.account(anna.email)).toMatchObject({ zizAddress: address, zorAddress });

  // The PIN's window has a way back of its own, and is still fading.
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await goBack(page);
  const changedElsewhere = { success: true, data: { address: 'changed elsewhere' } };
  // From here the service's real answer is replaced, so the new text can only come from reading
  // again when the screen is opened.
  await page.route('**/v1/web/ziz/address*', (route) => route.fulfill({ json: changedElsewhere }));
  await page.getByRole('button', { name: 'ZIZ address' }).click();
  await expect(card(page)).toContainText('changed elsewhere');

  await goBack(page);
  // The route added last is asked first, so this one overrides the replaced answer above.
  await page.route('**/v1/web/ziz/address*', (route) => route.abort());
  await page.getByRole('button', { name: 'ZIZ address' }).click();
  await expect(button(page, 'To retry')).toBeVisible();
  // After a failed reading the address known from before must not stand there as if it were
  // current.
  await expect(card(page)).toHaveCount(0);
});

test('without an address the sheet opens by itself, and the PIN sets one', async ({ page, sandbox }) => {
  await signIn(page, sandbox, reminded);
  for (const coin of ['ZIZ', 'ZOR'])
    await page
      .getByRole('dialog', { name: `${coin} address` })
      .getByRole('button', { name: "Don't show anymore" })
      .click();
  await openSettings(page, 'ZOR address to avoid burning down');
  await expect(card(page)).toHaveText('There is no data');

  // The field is filled without pressing Edit, which works only because the sheet has opened by
  // itself.
  await field(page, 'ZOR address').fill(address);
  await button(page, 'Save').click();
  await keypad(page).waitFor();
  // A call comes in. Who finds nothing afterwards takes the address for stored.
  await leaveAndReturn(page);
  await enterPin(page, reminded.pin);
  await expect(page.getByTestId('toast')).toHaveText('ZOR address for storage has been added');
  await expect(card(page)).toContainText(address);
  // The ZIZ address is still empty, so the ZOR form has written to its own coin only.
  expect(await sandbox.account(reminded.email)).toMatchObject({ zizAddress: '', zorAddress: address });
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await goBack(page);
  await expect(page.getByRole('button', { name: 'Account settings' })).toBeVisible();
});
