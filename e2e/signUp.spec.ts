import type { Page } from '@playwright/test';

import { holdAnswer } from './support/hold';
import { enterPin, keypad } from './support/pin';
import { authForm, signIn } from './support/signIn';
import { accounts, expect, test } from './support/test';

const EMAIL = 'New.User@example.com';

async function register(page: Page, email = EMAIL) {
  const form = authForm(page);
  await page.getByRole('tab', { name: 'Sign Up' }).click();
  await page.getByRole('link', { name: 'Disclaimer' }).waitFor();
  await form.email.fill(email);
  await form.password.fill('Zz9?zzzz');
  await page.getByRole('button', { name: 'I have read' }).click();
}

test.use({ permissions: ['clipboard-read', 'clipboard-write'] });

test('a generated password, the mailed code and a new PIN lead to the tabs', async ({ page, sandbox }) => {
  const form = authForm(page);
  await page.goto('/');
  await page.getByRole('tab', { name: 'Sign Up' }).click();
  await page.getByRole('button', { name: 'Generate password' }).click();

  await expect(page.getByTestId('toast')).toHaveText('Password copied to clipboard');
  await expect(form.password).toHaveValue(await page.evaluate(() => navigator.clipboard.readText()));
  await expect(form.password).toHaveValue(/^\S{12}$/);
  await expect(form.password).not.toHaveAttribute('type', 'password');
  await expect(page.getByRole('listitem', { name: /: met$/ })).toHaveCount(5);

  await form.email.fill(EMAIL);
  await form.submit.click();
  await expect(page.getByText(EMAIL)).toBeVisible();
  await expect(form.submit).toBeDisabled();
  await form.code.fill(` ${await sandbox.mailedCode(EMAIL.toLowerCase())} `);
  await form.submit.click();

  await expect(page.getByRole('heading', { name: 'Sign Up' })).toBeVisible();
  await expect(page.getByText('Set a PIN code to enter the application faster')).toBeVisible();
  await expect(form.submit).toHaveCount(0);
  await enterPin(page, '246802');
  await enterPin(page, '246802');
  await expect(page.getByTestId('tab-bar')).toBeVisible();
  await expect(keypad(page)).toHaveCount(0);
  expect((await sandbox.account(EMAIL.toLowerCase())).pin).toBe('246802');
});

test('a password that will not do says why', async ({ page }) => {
  const form = authForm(page);
  await page.goto('/');
  await page.getByRole('tab', { name: 'Sign Up' }).click();
  await page.getByRole('link', { name: 'Disclaimer' }).waitFor();
  await form.email.fill(EMAIL);

  const refusals = [
    ['Aa1!aaaa😀', 'Unacceptable symbols'],
    ['Aa1!пароль'.repeat(30), 'Unacceptable symbols'],
    ['Aa1!'.repeat(65), 'Password must be no more than 256 characters'],
    ['Aa1!!1aA', 'The mirrored password is invalid'],
  ] as const;
  for (const [password, text] of refusals) {
    await form.password.fill(password);
    await expect(page.getByRole('alert')).toHaveText(text);
    await expect(form.submit).toBeDisabled();
  }

  await form.password.fill(' Aa1! aa\u00A0aa ');
  await expect(form.password).toHaveValue('Aa1!aaaa');
  await expect(form.submit).toBeEnabled();
});

test('refusals stand at their fields, and the code can be had again after ten minutes', async ({ page, sandbox }) => {
  const form = authForm(page);
  const getAgain = page.getByRole('button', { name: 'Get the code again' });
  await page.clock.install();
  await page.goto('/');
  await register(page, accounts.anna.email);
  await expect(page.getByRole('alert')).toHaveText('This e-mail is already registered');
  await expect(form.submit).toBeDisabled();

  await register(page);
  await expect(page.getByRole('timer')).toHaveText(/^Re-sending is available in 09 min 5\d sec$/);
  await expect(getAgain).toHaveCount(0);
  await form.code.fill('код');
  await form.submit.click();
  await expect(page.getByRole('alert')).toHaveText('The code is wrong or out of date');
  await expect(form.submit).toBeDisabled();

  await page.clock.fastForward('10:00');
  await expect(page.getByRole('timer')).toHaveCount(0);
  await getAgain.click();
  await expect(page.getByRole('timer')).toHaveText(/09 min 5\d sec/);
  await expect(form.code).toHaveValue('');
  await expect(page.getByRole('alert')).toHaveCount(0);
  expect(await sandbox.mailbox(EMAIL.toLowerCase())).toHaveLength(2);
});

test('a document opens over the form, which stays as it was', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('tab', { name: 'Sign Up' }).click();
  const link = page.getByRole('link', { name: 'Privacy Policy' });
  await link.waitFor();
  await authForm(page).email.fill(EMAIL);
  await link.click();
  await expect(page.locator('iframe')).toHaveAttribute('src', /\/static-page\/documentation\/privacy_policy$/);
  await page.goBack();
  await expect(link).toBeVisible();
  await expect(authForm(page).email).toHaveValue(EMAIL);
});

test('who has signed in while the answer to a sign-up was on its way stays signed in', async ({ page, sandbox }) => {
  await page.goto('/');
  await register(page);
  await authForm(page).code.waitFor();
  await authForm(page).code.fill(await sandbox.mailedCode(EMAIL.toLowerCase()));
  const answer = await holdAnswer(page, '/v2/mobile/user/confirm-register');
  await authForm(page).submit.click();
  await page.getByRole('tab', { name: 'Sign In' }).click();
  await signIn(page, sandbox);

  const confirmed = page.waitForResponse(/confirm-register/);
  answer();
  await confirmed;
  await page.getByTestId('tab-bar').getByRole('tab', { name: 'Wallet' }).click();
  await expect(page.getByText('1.25 BTC').filter({ visible: true }).first()).toBeVisible();
  await page.reload();
  await enterPin(page, accounts.anna.pin);
  await expect(page.getByTestId('tab-bar')).toBeVisible();
});

test('the PIN that another account left on the device is not asked for', async ({ page, sandbox }) => {
  await signIn(page, sandbox);
  const secrets = await page.evaluate(() => Object.entries(localStorage).filter(([key]) => key.includes('pinCode')));
  expect(secrets).toHaveLength(1);
  await page.evaluate(() => localStorage.clear());
  await page.reload();
  await register(page);
  await authForm(page).code.waitFor();
  await page.evaluate((entries) => entries.forEach(([key, value]) => localStorage.setItem(key, value)), secrets);

  await authForm(page).code.fill(await sandbox.mailedCode(EMAIL.toLowerCase()));
  await authForm(page).submit.click();
  await expect(page.getByText('Set a PIN code to enter the application faster')).toBeVisible();
  expect(await page.evaluate(() => Object.keys(localStorage).join())).not.toContain('pinCode');
});
