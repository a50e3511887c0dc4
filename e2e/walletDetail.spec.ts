import type { Page } from '@playwright/test';

import { button, goBack } from './support/controls';
import { leaveAndReturn } from './support/foreground';
import { pauseRequest } from './support/hold';
import { playPush } from './support/push';
import { signIn, waitForSecondReading } from './support/signIn';
import { accounts, expect, test } from './support/test';
import { addressRows, openCoin, openWalletTab } from './support/wallet';

const DETAIL = '/v2/mobile/user/wallet-detail';
const ADDRESSES = '/v2/mobile/address/list';

const available = (page: Page) => page.getByTestId('available-balance');
const tile = (page: Page, label: string) => page.getByRole('group', { name: label });
const tab = (page: Page, name: string) => page.getByRole('tab', { name });
const plus = (page: Page) => button(page, 'Generate address');

test.beforeEach(async ({ page, sandbox }) => {
  await signIn(page, sandbox);
  await waitForSecondReading(sandbox);
});

test('a deposit moves the balances of its own coin, without a reload', async ({ page, sandbox }) => {
  await openCoin(page, 'BTC');
  await expect(available(page)).toHaveText('1.25 BTC');
  await expect(tile(page, 'Deposited balance')).toContainText('0 BTC');

  await sandbox.act('deposit', { currency: 'ETH', amount: '3' });
  await sandbox.act('pendingDeposit', { currency: 'BTC', amount: '0.0000005', seconds: 600 });
  await expect(tile(page, 'Awaiting input')).toContainText('0.0000005 BTC');
  await expect(available(page)).toHaveText('1.25 BTC');

  await sandbox.act('clock', { seconds: 600 });
  await expect(available(page)).toHaveText('1.2500005 BTC');
  await expect(tile(page, 'Awaiting input')).toHaveAccessibleName('Awaiting input 0 BTC');
  expect(await sandbox.requests(DETAIL)).toHaveLength(1);
});

test('a deposit that arrived while the feed was away shows once it is back', async ({ page, sandbox }) => {
  await openCoin(page, 'BTC');
  await expect.poll(() => sandbox.requests(DETAIL)).toHaveLength(1);
  await expect.poll(() => sandbox.listeners(`changeUserBalance${accounts.anna.userId}`)).toBe(1);
  await sandbox.act('dropFeed');
  await sandbox.act('deposit', { currency: 'BTC', amount: '1' });
  await expect(available(page)).toHaveText('2.25 BTC', { timeout: 15_000 });
});

test("nothing of one user's coin shows to the next, whose requests fail", async ({ page, sandbox }) => {
  await openCoin(page, 'BTC');
  await expect(addressRows(page)).toHaveCount(4);
  await tab(page, 'Transactions').click();
  await page.getByTestId('transaction').first().waitFor();
  await sandbox.act('revokeSessions', { email: accounts.anna.email });
  await sandbox.act('dropFeed');
  await button(page, 'Forgot your PIN code?').click({ timeout: 15_000 });
  await page.getByRole('dialog', { name: 'Reset PIN' }).getByRole('button', { name: 'Change' }).click();

  await page.route(/new-wallet|wallet-detail|address\/list|transactions\/list/, (route) =>
    route.fulfill({ json: { success: false } }),
  );
  await signIn(page, sandbox, accounts.boris);
  await openWalletTab(page);
  await expect(page.getByTestId('wallet-total')).toHaveText('—');
  await playPush(page, { kind: 'tap', data: { type: 'TRANSACTION_INPUT', CCY: 'btc' } });
  await expect(available(page)).toHaveText('—');
  await expect(tile(page, 'Awaiting input')).toHaveAccessibleName('Awaiting input —');
  await expect(tab(page, 'Addresses (—/5)')).toBeVisible();
  await expect(addressRows(page)).toHaveCount(0);
  await tab(page, 'Transactions').click();
  await expect(page.getByTestId('transactions')).toContainText('Try again later');
});

test('a coin shows its own amounts before any answer, and never those of the coin before', async ({ page }) => {
  const answerDetail = await pauseRequest(page, DETAIL);
  await openCoin(page, 'PZM');
  await expect(page.getByText('—', { exact: true })).toBeVisible();
  await answerDetail();
  await expect(page.getByText('64.19742864 PZM')).toBeVisible();
  await expect(addressRows(page)).toHaveCount(1);
  await goBack(page);

  await page.route(/wallet-detail|address\/list/, () => undefined);
  await openCoin(page, 'ETH');
  await expect(available(page)).toHaveText('8.40512 ETH');
  await expect(tab(page, 'Addresses (—/5)')).toBeVisible();
  await expect(page.getByText('Paramining balance')).toBeHidden();
  await expect(addressRows(page)).toHaveCount(0);
  await expect(plus(page)).toBeHidden();
});

test('a push turns the open screen to its coin, and only that one reloads in the foreground', async ({
  page,
  sandbox,
}) => {
  await sandbox.act('deposit', { currency: 'ZOR', amount: '1232.06789' });
  await openCoin(page, 'BTC');
  await plus(page).click();
  await page.getByRole('radio', { name: 'Segwit' }).click();
  await page.keyboard.press('Escape');

  await playPush(page, { kind: 'tap', data: { type: 'TRANSACTION_INPUT', CCY: 'zor' } });
  await expect(available(page)).toHaveText('1,234.56789 ZOR');
  await expect(available(page).getByText('789', { exact: true })).toHaveCSS('font-size', '18px');
  await expect.poll(() => sandbox.requests('/v2/mobile/address/zor-structure')).toHaveLength(1);

  await plus(page).click();
  await expect(page.getByRole('radio')).toHaveCount(0);
  await button(page, 'Generate').click();
  await expect(tab(page, 'Addresses (3/5)')).toBeVisible();
  const [generation] = await sandbox.requests('/v2/mobile/address/new-address');
  expect(generation?.fields).toMatchObject({ currency: 'ZOR', segwit: '0' });

  await leaveAndReturn(page);
  const coinsAskedFor = async () => (await sandbox.requests(DETAIL)).map(({ fields }) => fields.ccy);
  await expect.poll(coinsAskedFor).toEqual(['ZOR', 'ZOR', 'BTC']);
});

test('the last of five BTC addresses is a Segwit one, after which there is no plus', async ({ page, sandbox }) => {
  await openCoin(page, 'BTC');
  await expect(tab(page, 'Addresses (4/5)')).toHaveAttribute('aria-selected', 'true');
  await plus(page).click();
  const dialog = page.getByRole('dialog', { name: 'Generate an address?' });
  const note = dialog.getByText('the message signing function does not work with segwit addresses');
  await expect(dialog).toContainText('1 addresses');
  await expect(note).toBeHidden();
  await dialog.getByRole('radio', { name: 'Segwit' }).click();
  await expect(note).toBeVisible();

  await sandbox.next({
    path: '/v2/mobile/address/new-address',
    outcome: 'refuse',
    status: 400,
    body: { success: false },
  });
  await button(page, 'Generate').click();
  await expect(page.getByTestId('toast')).toHaveText('Error generating address');

  await plus(page).click();
  await expect(dialog.getByRole('radio', { name: 'Segwit' })).toBeChecked();
  await button(page, 'Generate').click();
  await expect(tab(page, 'Addresses (5/5)')).toBeVisible();
  await expect(addressRows(page).first()).toContainText(/^bc1/);
  await expect(plus(page)).toBeHidden();
});

test('USDT stops at one address, PZM offers none, and closed ZIZ hides its own', async ({ page, sandbox }) => {
  for (const [ticker, label] of [
    ['USDT', 'Addresses (1/1)'],
    ['PZM', 'Addresses (1/5)'],
  ] as const) {
    await openCoin(page, ticker);
    await expect(tab(page, label)).toBeVisible();
    await expect(plus(page)).toBeHidden();
    await goBack(page);
  }

  await sandbox.act('zizTrading', { on: false });
  await openCoin(page, 'ZIZ');
  await expect(page.getByText('Input is currently unavailable')).toBeVisible();
  await expect(plus(page)).toBeVisible();
  await expect(addressRows(page)).toHaveCount(0);
});

test('a failed list says so until it is reloaded, and further pages follow by themselves', async ({
  page,
  sandbox,
}) => {
  await sandbox.next({ path: ADDRESSES, outcome: 'refuse', status: 400, body: { success: false } });
  await openCoin(page, 'ETH');
  await expect(page.getByText('Try again later')).toBeVisible();
  await expect(plus(page)).toBeHidden();

  // Accounts from before the quota hold more addresses than fit on a page.
  await page.route(/address\/list/, (route) => {
    const numbers = route.request().url().includes('page=1') ? [1, 2, 3, 4, 5] : [5, 6];
    const address = numbers.map((number) => ({ user_address: `0x${number}`, user_date: '2024-03-14 09:26:00' }));
    return route.fulfill({ json: { success: true, params: { address, count: 6 } } });
  });
  await button(page, 'Reload').click();
  await expect(addressRows(page)).toHaveText([/0x1/, /0x2/, /0x3/, /0x4/, /0x5/, /0x6/]);
});

test('the history loads at its first visit, and the tab left behind is out of reach', async ({ page, sandbox }) => {
  const history = () => sandbox.requests('/v2/mobile/transactions/list');
  await openCoin(page, 'BTC');
  await expect(addressRows(page)).toHaveCount(4);
  expect(await history()).toEqual([]);

  await tab(page, 'Transactions').click();
  await expect.poll(history).not.toEqual([]);
  await expect(page.getByText('Savings')).toBeHidden();

  await tab(page, 'Addresses').click();
  await expect(page.getByText('Savings')).toBeInViewport();
  expect(await sandbox.requests(ADDRESSES)).toHaveLength(1);
});

test("the browser can't scroll the tabs askew to bring a control into sight", async ({ page }) => {
  await openCoin(page, 'BTC');
  await tab(page, 'Transactions').click();
  await tab(page, 'Addresses').click();
  await expect(addressRows(page).first()).toBeInViewport({ ratio: 1 });

  const before = await tab(page, 'Addresses').boundingBox();
  await page.getByTestId('transactions').evaluate((list) => list.scrollIntoView());
  expect(await tab(page, 'Addresses').boundingBox()).toEqual(before);
});
