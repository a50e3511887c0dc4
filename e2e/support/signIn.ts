import { expect, type Page } from '@playwright/test';

import type { SandboxClient } from '../../sandbox/client';
import { seedAccounts } from '../../sandbox/frame/seedAccounts';
import { enterPin } from './pin';

type Credentials = { email: string; password: string };

/** The parts of the sign-in and sign-up forms, in any language. */
export const authForm = (page: Page) => ({
  email: page.getByTestId('auth-email'),
  password: page.getByTestId('auth-password'),
  code: page.getByTestId('auth-code'),
  submit: page.getByTestId('auth-submit'),
});

/** From the sign-in form, or from a page that has loaded nothing yet, to the PIN screen. */
export async function signInWithPassword(page: Page, sandbox: SandboxClient, { email, password }: Credentials) {
  if (page.url() === 'about:blank') await page.goto('/');
  const form = authForm(page);
  await form.email.fill(email);
  await form.password.fill(password);
  await form.submit.click();
  await form.code.waitFor();
  await form.code.fill(await sandbox.mailedCode(email));
  await form.submit.click();
  await form.code.waitFor({ state: 'detached' });
}

/** Password, mailed code and PIN, up to the tabs. An account without a PIN gets the usual one. */
export async function signIn(
  page: Page,
  sandbox: SandboxClient,
  account: Credentials & { pin: string | undefined } = seedAccounts.anna,
) {
  await signInWithPassword(page, sandbox, account);
  const pin = account.pin ?? seedAccounts.anna.pin;
  await enterPin(page, pin);
  if (!account.pin) await enterPin(page, pin);
  await expect(page.getByTestId('tab-bar')).toBeVisible();
}

/** All is read at the first sign-in, and once more when the feed is there. Waits until that can no longer come between. */
export const waitForSecondReading = (sandbox: SandboxClient) =>
  expect
    .poll(async () => (await sandbox.requests('/v2/mobile/user/user-under-moratorium')).length)
    .toBeGreaterThanOrEqual(2);

/** From a page that has loaded nothing yet: the form, the mailed code and a new PIN, up to the tabs. */
export async function signUp(page: Page, sandbox: SandboxClient, account: Credentials & { pin: string }) {
  await page.goto('/');
  await page.getByRole('tab', { name: 'Sign Up' }).click();
  await page.getByRole('link', { name: 'Disclaimer' }).waitFor();
  await signInWithPassword(page, sandbox, account);
  await enterPin(page, account.pin);
  await enterPin(page, account.pin);
  await expect(page.getByTestId('tab-bar')).toBeVisible();
}
