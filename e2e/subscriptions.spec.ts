import type { Page } from '@playwright/test';

import { subtract } from '../src/core/decimal';
import { button, field, goBack, retry, shown, tapThrice, unknownOutcome } from './support/controls';
import { pauseRequest, startOutage } from './support/hold';
import { openAsGuest } from './support/openAsGuest';
import { openSettings } from './support/settingsMenu';
import { authForm, signIn } from './support/signIn';
import { accounts, expect, test } from './support/test';

const { anna, boris } = accounts;
const dialog = (page: Page, name?: string) => page.getByRole('dialog', { name });
const row = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

test.use({ language: 'en' });

test('a ZOR limit is bought once, for the exact amount', async ({ page, sandbox }) => {
  const btc = async () => (await sandbox.account(anna.email)).balances.BTC?.available;
  const before = await btc();
  await signIn(page, sandbox);
  await openSettings(page, 'ZOR Subscription');
  const [price, limit] = [field(page, 'Subscription for'), field(page, 'Can sell')];

  await limit.fill('0.009');
  await expect(shown(page, 'The BTC value must be at least 0.0001')).toBeVisible();
  await expect(button(page, 'Buy')).toBeDisabled();
  await limit.fill('9'.repeat(30));
  await price.fill('1e3');
  await expect(price).toHaveValue(`${'9'.repeat(28)}.99`);
  await button(page, 'Buy').click();
  await button(page, 'YES').click();
  await expect(button(page, 'TO WALLET')).toBeVisible();
  await button(page, 'CANCEL').click();

  await price.fill('0,0123');
  await button(page, 'Buy').click();
  await expect(dialog(page, 'Confirm?')).toContainText(/0\.0123 BTC.*1\.23 ZOR/);
  await tapThrice(button(page, 'YES'));
  await expect(dialog(page, 'Transaction successful!')).toContainText('1.23 ZOR');
  await button(page, 'OK').click();
  await goBack(page);
  await expect(row(page, 'Subscription active, limit')).toContainText('1.23 ZOR');
  expect(subtract(before, await btc())).toBe('0.0123');
});

test('a payment that is cancelled while the service is still asked for the limit never leaves', async ({
  page,
  sandbox,
}) => {
  await signIn(page, sandbox);
  await openSettings(page, 'ZOR Subscription', 'Buy');
  const letRead = await pauseRequest(page, '/v1/web/zor/limit-payd-zor');
  await button(page, 'YES').click();
  await button(page, 'CANCEL').click();
  await letRead();
  expect(await sandbox.requests('/v1/web/zor/subscribe')).toHaveLength(0);

  await button(page, 'Buy').click();
  await button(page, 'YES').click();
  await expect(dialog(page, 'Transaction successful!')).toBeVisible();
  expect(await sandbox.requests('/v1/web/zor/subscribe')).toHaveLength(1);
});

test('a ZOR payment whose answer is lost is not made again by the same taps', async ({ page, sandbox }) => {
  const path = '/v1/web/zor/subscribe';
  await signIn(page, sandbox);
  await openSettings(page, 'ZOR Subscription', 'Buy');

  // The connection breaks with the payment, so the limit can't be read either.
  await sandbox.next({ path, outcome: 'lose' });
  await page.route(`**${path}*`, async (payment) => {
    await page.route('**/zor/limit-payd-zor*', (read) => read.abort());
    await payment.continue();
  });
  await button(page, 'YES').click();
  await expect(unknownOutcome(dialog(page))).toContainText('Check your ZOR subscription');
  await expect(button(page, 'YES')).toHaveCount(0);
  await button(page, 'ZOR Subscriptions').click();
  await expect(dialog(page)).toBeHidden();
  await expect(unknownOutcome(page)).toContainText('Check your ZOR subscription');

  await button(page, 'Buy').click();
  await expect(unknownOutcome(dialog(page))).toBeVisible();
  // Until then it still asks for the limit itself.
  await expect(button(page, 'YES')).toBeEnabled();
  await page.unrouteAll();
  await button(page, 'YES').click();
  await expect(dialog(page, 'Transaction successful!')).toContainText('0.01 ZOR');
  expect(await sandbox.requests(path)).toHaveLength(1);
});

test('a ZIZ subscription is bought, and one for traders is refused to others', async ({ page, sandbox }) => {
  await sandbox.act('subscriptionKind', { kind: 'seller_ziz_eth' });
  // A paid kind must not read as inactive only because its status did not come.
  const endOutage = await startOutage(page, '**/ziz/check-subscribe*');
  await signIn(page, sandbox, boris);
  await openSettings(page, /^ZIZ Subscriptions/);
  await expect(button(page, 'To retry')).toBeVisible();
  await expect(row(page, 'Subscription inactive')).toHaveCount(0);
  endOutage();
  await retry(page);

  await row(page, 'seller_ziz_eth').click();
  await row(page, 'Market Seller ZIZ/USDT').click();
  await expect(dialog(page)).toContainText('0,0001 BTC');
  await tapThrice(button(page, 'YES'));
  await expect(dialog(page, 'Transaction successful!')).toContainText(/ZIZ\/USDT.*within 1 month!/);
  await button(page, 'OK').click();
  await expect(row(page, 'Market Seller ZIZ/USDT')).toContainText(/Subscription active until \d/);
  expect(await sandbox.requests('/v1/web/ziz/subscribe')).toMatchObject([{ fields: { type: 'seller_ziz_usdt' } }]);

  await row(page, 'Trader ZIZ P2P').click();
  await button(page, 'YES').click();
  await dialog(page, 'Contribution impossible!').getByRole('button', { name: 'MORE DETAILS' }).click();
  await expect(page.locator('iframe')).toHaveAttribute('src', /\/ziz\/traders$/);
  await goBack(page);
  await expect(row(page, 'Trader ZIZ P2P')).toContainText('Subscription inactive');
  await expect(dialog(page)).toBeHidden();
  await goBack(page);
  await expect(row(page, 'ZIZ Subscriptions')).toContainText('1/7');
});

test('a subscription bought on two devices is paid once, and prolonged from a row that reads active', async ({
  page,
  otherPage,
  sandbox,
}) => {
  const kind = 'Market Seller ZIZ/USDT';
  const payments = async () => (await sandbox.requests('/v1/web/ziz/subscribe')).length;
  for (const device of [otherPage, page]) {
    await signIn(device, sandbox);
    await openSettings(device, /^ZIZ Subscriptions/);
    await expect(row(device, kind)).toContainText('Subscription inactive');
  }
  for (const [device, paid] of [
    [page, 1],
    [otherPage, 1],
    [otherPage, 2],
  ] as const) {
    await row(device, kind).click();
    await button(device, 'YES').click();
    await expect(dialog(device, 'Transaction successful!')).toBeVisible();
    await button(device, 'OK').click();
    await expect(row(device, kind)).toContainText(/Subscription active until/);
    expect(await payments()).toBe(paid);
  }
});

test('a guest who wants to buy is asked to sign in', async ({ page }) => {
  await openAsGuest(page);
  await openSettings(page, /^ZIZ Subscriptions/, /^Market Seller ZIZ.BTC/);
  await expect(authForm(page).password).toBeVisible();
  await page.goto('/');
  await openSettings(page, 'ZOR Subscription', 'Buy');
  await expect(authForm(page).password).toBeVisible();
});
