/*
 * Feeds texts into the scanner in place of a camera and checks what reaches the withdrawal form.
 * An invoice is an address followed by further parts, separated by colons. What can't be used must
 * not leave values of an earlier scan behind, and a foreign address must leave the form as it was.
 * Each test starts signed in.
 */
import { makeAddress, publicKeyOf } from '../sandbox/modules/wallet/addressForms';
import { openScanner, scanner, scanText } from './support/scanner';
import { signIn } from './support/signIn';
import { expect, test } from './support/test';
import { openWithdrawal } from './support/withdrawal';

test.beforeEach(({ page, sandbox }) => signIn(page, sandbox));

test('an invoice fills the form, but only with an amount that could be typed', async ({ page }) => {
  const form = await openWithdrawal(page, 'BTC');
  const address = makeAddress('BTC', 'shop');

  // Just the first two colons separate, so the comment keeps its own: 'Order: 12'.
  await scanText(page, `${address}:0.001:Order: 12`);
  await expect(form.address).toHaveValue(address);
  await expect(form.amount).toHaveValue('0.001');
  await expect(form.comment).toHaveValue('Order: 12');
  await expect(form.next).toBeEnabled();

  // Equal to 0.001 as a number, but not a form that can be typed. The amount stays empty, and the
  // comment of the scan before goes too.
  await scanText(page, `${address}:1e-3`);
  await expect(form.amount).toHaveValue('');
  await expect(form.comment).toHaveValue('');
  await expect(form.next).toBeDisabled();
});

test('a PZM invoice brings its public key', async ({ page }) => {
  const form = await openWithdrawal(page, 'PZM');
  const address = makeAddress('PZM', 'shop');

  // For this coin the public key stands between address and amount.
  await scanText(page, `${address}:${publicKeyOf(address)}:2.509:Tea`);
  await expect(form.publicKey).toHaveValue(publicKeyOf(address));
  // Surplus decimals are cut off. Rounding to two places would have given 2.51.
  await expect(form.amount).toHaveValue('2.5');
  await expect(form.next).toBeEnabled();
});

test('the address of another coin is named as such and changes nothing', async ({ page }) => {
  const form = await openWithdrawal(page, 'ZOR');
  const address = makeAddress('ZOR', 'shop');
  const notice = page.getByText('The address being read is not ZOR');

  await scanText(page, address);
  await expect(form.address).toHaveValue(address);
  await expect(notice).toBeHidden();

  await scanText(page, makeAddress('BTC', 'shop'));
  await expect(notice).toBeVisible();
  // The earlier address is still there, which proves that the refused scan has not even emptied
  // the field.
  await expect(form.address).toHaveValue(address);
});

test('the back key closes the scanner and leaves the form open', async ({ page }) => {
  const form = await openWithdrawal(page, 'BTC');
  await openScanner(page);
  // Text that was typed but not confirmed must not reach the form when the scanner is closed.
  await scanner(page).getByRole('textbox').fill('half a code');
  await page.goBack();
  await expect(scanner(page)).toBeHidden();
  await expect(form.address).toHaveValue('');
});
