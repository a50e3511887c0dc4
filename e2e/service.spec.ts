/*
 * Checks that the session survives bad answers and that a sign-out really ends it. Each test
 * starts signed in. The first lets a token refresh finish at the service, holds its answer until
 * the user has signed out, and then releases it. The others replace the answers to reads with
 * broken bodies, then restore them and reload to see that the user is still signed in.
 */
import { enterPin } from './support/pin';
import { authForm, signIn } from './support/signIn';
import { accounts, expect, test } from './support/test';

const { anna } = accounts;
const REFRESH = '/v2/mobile/user/update-access';

test.beforeEach(({ page, sandbox }) => signIn(page, sandbox));

test('a sign-out during a refresh leaves no token on the device and no session at the service', async ({
  page,
  sandbox,
}) => {
  // The service has renewed the tokens, and its answer waits until the sign-out is over.
  let letThrough = () => {};
  const signedOut = new Promise<void>((resolve) => (letThrough = resolve));
  await page.route(`**${REFRESH}?*`, async (route) => {
    const response = await route.fetch();
    await signedOut;
    await route.fulfill({ response });
  });
  await expect(page.getByTestId('coin-BTC')).toBeVisible();
  // Leaving the page stops its requests, so the planned 401 is met by the fresh start, which then
  // has to refresh its tokens.
  await page.goto('about:blank');
  await sandbox.next({ path: '/v2/mobile/p2p/cryptocurrency-list', outcome: 'refuse', status: 401 });
  await page.goto('/');
  // The service has finished the refresh while the page still waits for it. Signing out earlier
  // would not test the overlap.
  await expect.poll(() => sandbox.requests(REFRESH)).toMatchObject([{ status: 200 }]);

  await page.getByRole('button', { name: 'Forgot your PIN code?' }).click();
  await page.getByRole('dialog', { name: 'Reset PIN' }).getByRole('button', { name: 'Change' }).click();
  await expect(authForm(page).email).toBeVisible();
  letThrough();

  // The late answer carries renewed tokens, so the page must neither store them nor leave their
  // session open. Polling gives it time to end that session.
  await expect.poll(async () => (await sandbox.account(anna.email)).sessions).toBe(0);
  expect(await page.evaluate(() => Object.keys(localStorage).filter((key) => key.startsWith('secure.')))).toEqual([]);
});

// The first two bodies cannot be parsed. The third is valid JSON with wrong types inside, which
// gets past parsing and reaches the code that uses the data.
for (const [trouble, body] of Object.entries({
  'no JSON': '<html>Bad gateway</html>',
  'cut off': '{"success":true,"par',
  'of another shape': '{"success":true,"params":{"list":[null,1]},"data":"text"}',
})) {
  test(`answers that are ${trouble} stop nothing and sign nobody out`, async ({ page }) => {
    const reads = /\/v[12]\//;
    // Only GET requests get the broken body; other methods still reach the service.
    await page.route(reads, (route) =>
      route.request().method() === 'GET' ? route.fulfill({ body, contentType: 'application/json' }) : route.continue(),
    );
    await page.reload();
    await enterPin(page, anna.pin);
    await page.getByTestId('tab-bar').getByRole('tab', { name: 'Wallet' }).click();
    await expect(page.getByRole('heading', { name: 'Wallet, coin selection' })).toBeVisible();

    await page.unroute(reads);
    // The PIN is accepted once more and real data appears, so the bad answers did not cost the
    // user the session.
    await page.reload();
    await enterPin(page, anna.pin);
    await expect(page.getByTestId('coin-BTC')).toBeVisible();
  });
}
