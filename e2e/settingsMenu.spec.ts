/*
 * Walks through the settings menu as a guest, as a reviewer and as ordinary users. The number of
 * entries tells what each of them is offered, and the sandbox's record of requests tells what the
 * application asked or sent. Changes of theme, currency and language are followed onto other
 * screens and through a reload. The last test signs in a second user after a refused sign-out, to
 * see that nothing of the first one remains.
 */
import type { Page } from '@playwright/test';

import { button, field, goBack, heading, retry, tapThrice } from './support/controls';
import { startOutage } from './support/hold';
import { openAsGuest } from './support/openAsGuest';
import { enterPin } from './support/pin';
import { openSettings, settingsMenu, signOut } from './support/settingsMenu';
import { authForm, signIn } from './support/signIn';
import { accounts, expect, test } from './support/test';
import { openWalletTab, walletHome } from './support/wallet';

const { anna, boris, review } = accounts;
const CURRENCIES = '/v1/server-public/p2p/currency/currency';
const FEES = '/v1/web-public/params/commission';
const ZOR_LIMIT = '/v1/web/zor/limit-payd-zor';

/**
 * Counts elements by an explicit role attribute; a native button without one would not be
 * included.
 */
const entries = (page: Page) => settingsMenu(page).locator('[role=button], [role=switch]');
/**
 * Restricted to visible frames, so that a hidden one in the document cannot be taken for the page
 * on show.
 */
const shownPage = (page: Page) => page.locator('iframe').filter({ visible: true });

test('a guest has ten entries, and reads the pages, the fees and what the application is', async ({
  page,
  sandbox,
}) => {
  await openAsGuest(page);
  await openSettings(page);
  await expect(entries(page)).toHaveCount(10);

  await button(page, 'FAQ').click();
  await expect(shownPage(page)).toHaveAttribute('src', `${sandbox.url}/site/help/faq`);
  await goBack(page);

  await button(page, 'Information Pages').click();
  await button(page, 'Information about VORDA.pro').click();
  await button(page, 'Cryptocurrencies').click();
  await expect(shownPage(page)).toHaveAttribute('src', `${sandbox.url}/site/help/faq?ccy`);
  await goBack(page);
  await expect(heading(page, 'Information about VORDA.pro')).toBeVisible();
  // Two steps back: from the group to the list of information pages, and from there to the menu.
  await goBack(page);
  await goBack(page);

  // The first request for the fees is refused, so the figures below can only come from the retry.
  await sandbox.next({ path: FEES, outcome: 'refuse', status: 503 });
  await button(page, 'Fee').click();
  await retry(page);
  await expect(page.getByTestId('fees-USDT')).toContainText('Withdrawal commission0.7');
  await expect(page.getByTestId('fees-pzm')).toHaveCount(0);
  await page.getByRole('tab', { name: 'P2P Trading' }).click();
  await expect(page.getByTestId('fees-p2p')).toContainText('USDT2');
  await page.getByRole('tab', { name: 'Exchange' }).first().click();
  await expect(page.getByTestId('fees-ETHBTC')).toHaveText('ETHBTCFee %0.2Minimum transaction amount0.0001');
  await goBack(page);

  await button(page, 'About app').click();
  // The version is compared with the one the application sent in its latest request for the
  // currencies, so no number has to be kept up to date here.
  const version = (await sandbox.requests(CURRENCIES))[0]?.fields.version;
  await expect(page.getByText(`Application version: ${String(version)}`, { exact: true })).toBeVisible();
  await goBack(page);

  await button(page, 'Language').click();
  await page.getByRole('radio', { name: 'Русский' }).click();
  await expect(heading(page, 'Настройки')).toBeVisible();
  // A guest's choice of language stays on the device, and a guest's limit is never asked for.
  expect(await sandbox.requests('/v2/mobile/user/set-language')).toEqual([]);
  expect(await sandbox.requests(ZOR_LIMIT)).toEqual([]);
});

test("the stores' reviewer has no burn addresses, and learns that deleting only signs out", async ({
  page,
  sandbox,
}) => {
  await signIn(page, sandbox, review);
  await openSettings(page);
  await expect(entries(page)).toHaveCount(15);
  await expect(settingsMenu(page)).not.toContainText('burning');

  await button(page, 'Delete account permanently').click();
  const sheet = page.getByRole('dialog');
  await expect(sheet).toContainText('This only signs you out.');
  await sheet.getByRole('link', { name: 'Technical support' }).click();
  await expect(shownPage(page)).toHaveAttribute('src', `${sandbox.url}/site/support`);
  // The sheet must still be open after the support page is closed, since its button is pressed
  // next.
  await goBack(page);
  await sheet.getByRole('button', { name: 'Delete account permanently' }).click();
  await expect(authForm(page).email).toBeVisible();
  // The account can still be looked up and only its sessions are gone, just as the sheet says.
  expect((await sandbox.account(review.email)).sessions).toBe(0);
});

test('theme, currency and language change the open screens at once, and outlive a restart', async ({
  page,
  sandbox,
}) => {
  const coinSearch = walletHome(page).locator('input');
  const total = page.getByTestId('wallet-total');
  await signIn(page, sandbox);
  await openWalletTab(page);
  await expect(total).toContainText('USD');
  // Not white yet, so that the white expected later can only come from the change of theme.
  await expect(coinSearch).not.toHaveCSS('color', 'rgb(255, 255, 255)');

  await openSettings(page);
  await page.getByRole('switch', { name: 'Dark theme' }).click();
  await expect(button(page, 'Fee')).toHaveCSS('background-color', 'rgb(22, 57, 91)');

  await button(page, 'Account settings').click();
  await button(page, 'Currency selection USD').click();
  await expect(page.getByRole('radio', { checked: true })).toContainText('USD (US dollar)');
  // Each row holds what is typed, what the field keeps, and how many currencies remain. "U$D"
  // loses its sign and becomes "UD", which matches nothing. "123" and "(.*" lose everything, and
  // an empty search shows all seven. A leading space is removed; a trailing one stays in the field
  // but does not spoil the match, so "us dollar " finds one.
  for (const [typed, kept, rows] of [
    ['U$D', 'UD', 0],
    ['123', '', 7],
    ['(.*', '', 7],
    ['us dollar ', 'us dollar ', 1],
    [' eur', 'eur', 1],
  ] as const) {
    await field(page, 'Search').fill(typed);
    await expect(field(page, 'Search')).toHaveValue(kept);
    await expect(page.getByRole('radio')).toHaveCount(rows);
  }
  await page.getByRole('radio', { name: 'EUR (Euro)' }).click();
  await expect(button(page, 'Currency selection EUR')).toBeVisible();
  await goBack(page);

  const flag = page.getByTestId('language-flag').locator('img');
  await expect(flag).toHaveAttribute('src', /flags\/en/);
  await button(page, 'Language').click();
  await page.getByRole('radio', { name: 'Español' }).click();
  await expect(flag).toHaveAttribute('src', /flags\/es/);
  await expect.poll(async () => (await sandbox.account(anna.email)).language).toBe('es');
  // The latest request for each of these must already carry the new language, which shows that
  // open data is loaded again and not only the labels changed.
  for (const path of ['/v2/mobile/notification/notification-list', CURRENCIES])
    await expect.poll(async () => (await sandbox.requests(path))[0]?.fields.lang).toBe('es');

  // Run before and after the reload, so the same three expectations cover both the immediate
  // change and what was stored.
  const expectAllThree = async () => {
    await openWalletTab(page);
    await expect(total).toContainText('EUR');
    await expect(coinSearch).toHaveCSS('color', 'rgb(255, 255, 255)');
    await expect(walletHome(page).getByRole('heading')).toHaveText(/Billetera|Cartera|Monedero/);
  };
  await expectAllThree();
  await page.reload();
  await enterPin(page, anna.pin);
  await expectAllThree();
});

test('the push switch follows the service, and currencies that failed to load can be asked again', async ({
  page,
  sandbox,
}) => {
  const path = '/v2/mobile/user/enable-push';
  const push = page.getByRole('switch', { name: 'PUSH notifications' });
  // Only the currencies fail, and from before the sign-in, so none are loaded by the time their
  // screen opens.
  const endOutage = await startOutage(page, ({ pathname }) => pathname === CURRENCIES);
  await signIn(page, sandbox);
  await openSettings(page, 'Account settings');

  // A refused change must leave the switch as it was, here on.
  await sandbox.next({ path, outcome: 'refuse' });
  await push.click();
  await expect(page.getByTestId('toast')).toHaveText('Refused');
  await expect(push).toBeChecked();
  await tapThrice(push);
  await expect(push).not.toBeChecked();
  // One request is the refused press. The three quick taps add only one more, and both ask to turn
  // it off. Had each tap counted, there would be four.
  expect(await sandbox.requests(path)).toMatchObject([{ fields: { enable: '0' } }, { fields: { enable: '0' } }]);

  await button(page, 'Currency selection USD').click();
  await expect(page.getByText('Server error')).toBeVisible();
  // The outage has to end before the retry, or the retry would fail as well.
  endOutage();
  await retry(page);
  await expect(page.getByRole('radio')).toHaveCount(7);
});

test('a sign-out that the service refuses still ends it, and leaves the next user nothing', async ({
  page,
  sandbox,
}) => {
  // The limit is set before the sign-in, so the menu finds it when it first asks.
  await sandbox.act('zorLimit', { email: anna.email, limit: '0.5' });
  await signIn(page, sandbox);
  await openSettings(page, 'Security settings', 'Login history');
  await expect(page.getByTestId('login-history')).toContainText('Portugal');
  await goBack(page);
  await goBack(page);
  await expect(entries(page)).toHaveCount(17);
  // The label and the counter are separate on the screen, but the text of an element is read as
  // one string, hence no space between them.
  await expect(entries(page).nth(0)).toHaveText('ZIZ Subscriptions0/6');
  await expect(entries(page).nth(1)).toHaveText('Subscription active, limit0.5 ZOR');

  await button(page, 'Exit').click();
  await expect(page.getByRole('dialog')).toContainText('Do you really want to leave?');
  // A point near the corner is used because the middle of the backdrop may lie under the sheet.
  await page.getByTestId('backdrop').click({ position: { x: 20, y: 20 } });
  await expect(page.getByRole('dialog')).toBeHidden();
  // Closing the sheet is not an answer to its question, so nothing may have been sent.
  expect(await sandbox.requests('/v2/mobile/user/logout')).toEqual([]);

  await sandbox.next({ path: '/v2/mobile/user/logout', outcome: 'refuse' });
  await signOut(page);
  await expect(authForm(page).email).toBeVisible();
  // The refusal must not keep the device signed in: no key that contains "pinCode" or ends in
  // "token", in any case, may remain.
  expect(await page.evaluate(() => Object.keys(localStorage).filter((key) => /pinCode|token$/i.test(key)))).toEqual([]);

  // With these reads aborted, boris has no values of his own. Anything left from anna would show
  // as "0/6", the 0.5 limit or her sign-ins, where a dash, a plain label and an error are
  // expected.
  await page.route(/limit-payd-zor|check-subscribe|auth-login-history/, (route) => route.abort());
  await signIn(page, sandbox, boris);
  await openSettings(page);
  await expect(entries(page).nth(0)).toHaveText('ZIZ Subscriptions—');
  await expect(entries(page).nth(1)).toHaveText('ZOR Subscription');
  await button(page, 'Security settings').click();
  await button(page, 'Login history').click();
  await expect(page.getByTestId('login-history')).toContainText('Server error');
  await expect(page.getByTestId('sign-in')).toHaveCount(0);
});
