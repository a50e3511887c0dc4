/*
 * Checks what becomes of the tokens when a sign-in is broken off, a sign-out is slow, or two tabs
 * share one browser's storage. The tests look at a session from three sides: the stored token, the
 * headers of a request after a reload, and the `isAuthorized` flag of the running application.
 * Signing out goes through the forgotten PIN in `forgetPin`. Where timing matters, `holdRequest`
 * stops a request halfway, so that the other side can act in between.
 */
import type { Page } from '@playwright/test';

import { button } from './support/controls';
import { leaveAndReturn } from './support/foreground';
import { holdRequest } from './support/hold';
import { enterPin, keypad } from './support/pin';
import { authForm, signIn, signInWithPassword } from './support/signIn';
import { accounts, expect, test } from './support/test';

const { anna, boris, noPin } = accounts;
const REFRESH = '/v2/mobile/user/update-access';

const tabBar = (page: Page) => page.getByTestId('tab-bar');
const storedToken = (page: Page) => page.evaluate(() => localStorage.getItem('secure.token'));

/** Those of the first request for prices. */
async function headersAfterReload(page: Page) {
  // Returning at 'commit', before the page has loaded, leaves time to start listening before the
  // request for prices goes out.
  await page.reload({ waitUntil: 'commit' });
  return (await page.waitForRequest(/cryptocurrency-list/)).headers();
}

const isSignedIn = (page: Page) => page.evaluate<boolean>('store.getState().settings.isAuthorized');

async function forgetPin(page: Page) {
  await button(page, 'Forgot your PIN code?').click();
  await page.getByRole('dialog', { name: 'Reset PIN' }).getByRole('button', { name: 'Change' }).click();
}

test('a sign-in that was left before its PIN leaves no token', async ({ page, sandbox }) => {
  await signInWithPassword(page, sandbox, anna);
  // The keypad shows that the password was accepted, so the reload falls exactly between password
  // and PIN.
  await keypad(page).waitFor();
  expect(await headersAfterReload(page)).not.toHaveProperty('token');
  expect(await storedToken(page)).toBeNull();
});

test('nor does a PIN that no longer decrypts', async ({ page, sandbox }) => {
  await signIn(page, sandbox);
  await page.evaluate(() => localStorage.setItem('secure.pinCode', 'damaged'));
  await page.reload();
  await authForm(page).email.waitFor();
  // Polled, because the form may be on the screen before the token is removed.
  await expect.poll(() => storedToken(page)).toBeNull();
});

test('a slow sign-out covers the application until it ends', async ({ page, sandbox }) => {
  await signIn(page, sandbox);
  await page.goto('/gallery');
  await enterPin(page, anna.pin);
  await page.getByRole('tab', { name: 'PIN' }).click();
  await button(page, 'Save a ZOR address').click();
  // Not awaited here: the hold must be in place before `forgetPin` sends the request, and the
  // promise yields that request later.
  const signOut = holdRequest(page, '/v2/mobile/user/logout');
  await forgetPin(page);

  const cover = page.getByRole('dialog', { name: 'Loading' });
  await expect(cover).toBeVisible();
  // Escape must not close the cover while the sign-out is still running.
  await page.keyboard.press('Escape');
  await expect(cover.getByRole('progressbar')).toBeVisible();
  await (await signOut).continue();
  await expect(cover).toBeHidden();
  await expect(authForm(page).email).toBeVisible();
});

test.describe('two tabs', () => {
  test('the first starts anew at a sign-out in the second', async ({ page, context, sandbox }) => {
    await signIn(page, sandbox);
    const second = await context.newPage();
    await second.goto('/');
    // The wait for the first tab's reload starts together with the sign-out; started afterwards,
    // it could miss the event.
    await Promise.all([page.waitForEvent('load'), forgetPin(second)]);
    await signIn(second, sandbox, boris);
    expect(await isSignedIn(page)).toBe(false);
  });

  test('the first neither uses nor spoils the sign-in of another account', async ({ page, context, sandbox }) => {
    const second = await context.newPage();
    await second.goto('/');
    await authForm(second).email.waitFor();
    await signIn(page, sandbox);
    await tabBar(second).getByTestId('icon-wallet').click();

    await Promise.all([page.waitForEvent('load'), signInWithPassword(second, sandbox, noPin)]);
    await keypad(second).waitFor();
    expect(await headersAfterReload(page)).not.toHaveProperty('token');

    // A first PIN is set with the tokens of the password.
    await enterPin(second, anna.pin.repeat(2));
    await expect(tabBar(second)).toBeVisible();
    expect(await isSignedIn(page)).toBe(false);
  });

  test('renew an expired token once between them', async ({ page, context, sandbox }) => {
    await signIn(page, sandbox);
    const second = await context.newPage();
    await second.goto('/');
    await enterPin(second, anna.pin);
    await tabBar(second).waitFor();
    // Lets the second tab's opening requests end, so that their answers are not taken for those
    // awaited below.
    await second.waitForLoadState('networkidle');

    await sandbox.act('expireTokens', { email: anna.email });
    const refresh = holdRequest(page, REFRESH);
    await leaveAndReturn(page);
    // From here the first tab's renewal is under way but unanswered, and the second tab meets its
    // 401 in that state.
    const held = await refresh;
    const isWallets = (url: string) => url.includes('/new-wallet');
    const refused = second.waitForResponse((reply) => isWallets(reply.url()) && reply.status() === 401);
    // Both listeners are set before the renewal goes on, as the wallets may be read again right
    // after it.
    const reloaded = [page, second].map((tab) => tab.waitForResponse((reply) => isWallets(reply.url()) && reply.ok()));
    await leaveAndReturn(second);
    await refused;
    await held.continue();

    await Promise.all(reloaded);
    // The list must match in length too, so a second renewal by either tab would fail here.
    expect(await sandbox.requests(REFRESH)).toMatchObject([{ status: 200 }]);
  });
});
