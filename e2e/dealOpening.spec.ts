import type { Page } from '@playwright/test';

import type { SandboxClient } from '../sandbox/client';
import { button, field, goBack, retry, unknownOutcome } from './support/controls';
import { holdRequest, pauseRequest, startOutage } from './support/hold';
import { dealOpening, myOfferDetail, offerCard, openOffer, openP2PCoin, p2pDetail } from './support/market';
import { openAsGuest } from './support/openAsGuest';
import { enterPin } from './support/pin';
import { playPush } from './support/push';
import { signIn } from './support/signIn';
import { accounts, expect, test } from './support/test';

const CREATE_PATH = '/v2/mobile/order/create';
const OFFER_PATH = '/v2/mobile/offer/offer';
const { boris, poor } = accounts;

const toPay = (page: Page) => field(page, 'Amount to be paid');
const youGet = (page: Page) => field(page, 'You will get');
const dealButton = (page: Page) => button(page, 'To have a deal');
const confirmation = (page: Page) => page.getByRole('dialog', { name: 'To have a deal' });
const title = (page: Page) => dealOpening(page).getByRole('heading');
const newestDeal = async (sandbox: SandboxClient, email: string) => (await sandbox.account(email)).deals[0];
const pushOffer = (page: Page, id: number) =>
  playPush(page, { kind: 'tap', data: { type: 'OFFER_CREATE_FOR_FAVORITE', id } });

async function enter(page: Page, name: string, text: string) {
  await field(page, name).fill(text);
  await field(page, name).blur();
}

async function confirmPurchase(page: Page, sum: string) {
  await enter(page, 'Amount to be paid', sum);
  await dealButton(page).click();
  await button(page, 'Confirm').click();
}

async function expectDealScreen(page: Page, sandbox: SandboxClient, email: string) {
  await expect(dealOpening(page)).toHaveCount(0);
  await expect(page.getByTestId(`deal-detail-${(await newestDeal(sandbox, email))?.id}`)).toBeVisible();
}

test('a buyer keeps within the limits, sees the rate change, and gets one deal for the amount shown', async ({
  page,
  sandbox,
}) => {
  await signIn(page, sandbox, boris);
  await openP2PCoin(page, 'LTC');
  await openOffer(page, 20);
  await expect(title(page)).toHaveText('You buy LTC by offer on sale №20');
  await button(page, 'Terms of a transaction').click();
  await expect(dealOpening(page)).toContainText(/Pay from an account.*30 min.*60 min.*from 10 to 400 USD/);

  for (const [sum, side] of [
    ['9.99', 'less'],
    ['400.01', 'greater'],
  ] as const) {
    await enter(page, 'Amount to be paid', sum);
    await expect(dealOpening(page).getByRole('alert')).toHaveText(`Amount ${side} than transaction amount`);
    await expect(dealButton(page)).toBeDisabled();
  }
  await enter(page, 'Amount to be paid', '40');
  await expect(youGet(page)).toHaveValue('0.5');

  await youGet(page).fill('0,6');
  await expect.poll(() => sandbox.listeners('Update_offer20')).toBe(1);
  await sandbox.act('offerPrice', { id: 20, price: '81.5' });
  await expect(dealOpening(page)).toContainText('81.5 USDA rate change has occurred (was 80 USD)');
  await expect(youGet(page)).toBeFocused();
  await expect(toPay(page)).toHaveValue('48.9');

  await page.getByRole('button', { name: /^Payment method/ }).click();
  await page.getByRole('radio', { name: 'Northern Bank' }).click();
  await dealButton(page).click();
  await expect(confirmation(page)).toContainText(
    /changed from 80 USD to 81\.5 USD.*Buy order 0\.6 LTC\s+Amount to be paid 48\.9 USD/s,
  );
  // A rate that takes the sum past the limit can't be confirmed.
  await sandbox.act('offerPrice', { id: 20, price: '700' });
  await expect(button(page, 'Confirm')).toBeDisabled();
  await sandbox.act('offerPrice', { id: 20, price: '81.5' });
  await expect(button(page, 'Confirm')).toBeEnabled();

  await button(page, 'Confirm').evaluate((confirm: HTMLElement) => [confirm.click(), confirm.click()]);
  await expectDealScreen(page, sandbox, boris.email);
  expect((await sandbox.requests(CREATE_PATH)).map(({ fields }) => fields)).toMatchObject([
    { offerId: '20', sum: '48.9', commission: '0', paymentType: '31', offerType: '2' },
  ]);
  expect(await newestDeal(sandbox, boris.email)).toMatchObject({ amount: '0.6', sum: '48.9' });
  await goBack(page);
  await expect(offerCard(page, 20)).toBeVisible();
});

test("a seller who comes by a push sees the balance of the offer's coin, and names where to be paid", async ({
  page,
  sandbox,
}) => {
  await signIn(page, sandbox, boris);
  await openP2PCoin(page, 'BTC');
  await sandbox.act('expireTokens', { email: boris.email });
  await pushOffer(page, 21);
  await expect(title(page)).toHaveText('You selling LTC by offer on purchase №21');
  await expect(dealOpening(page)).toContainText(/Available20 LTC.*to 320 USD\s*\(from 0\.125 to 4 LTC\)/);
  await button(page, 'Autocomplete fields').click();
  await expect(field(page, 'Amount to be deposited')).toHaveValue('4');
  await expect(youGet(page)).toHaveValue('320');
  await expect(dealButton(page)).toBeDisabled();

  await page.getByRole('button', { name: /^Requisites/ }).click();
  await page.getByRole('radio', { name: 'Salary card' }).click();
  await expect(dealButton(page)).toBeEnabled();
  await page.getByRole('checkbox', { name: 'Enter data by hand' }).click();
  const details = page.getByRole('textbox', { name: /^Text/ });
  await details.fill('ab');
  await expect(dealOpening(page).getByRole('alert')).toHaveText('Invalid details');
  await expect(dealButton(page)).toBeDisabled();
  await details.fill('abc');
  await dealButton(page).click();
  await expect(confirmation(page)).toContainText(/Sell order 4 LTC\s+You will get 320 USD/);
  await button(page, 'Confirm').click();

  await expectDealScreen(page, sandbox, boris.email);
  const [sent] = await sandbox.requests(CREATE_PATH);
  expect(sent?.fields).toMatchObject({ sum: '320', offerType: '1', bankAccountDescription: 'abc' });
  expect(sent?.fields).not.toHaveProperty('bankAccountId');
  expect((await sandbox.account(boris.email)).balances.LTC?.available).toBe('16');
});

test('the least amount of coins that the form names is enough', async ({ page, sandbox }) => {
  await sandbox.act('offer', { id: 903, type: 1, price: '81.67', min: '9.9', max: '9.9' });
  await signIn(page, sandbox, boris);
  await pushOffer(page, 903);
  await expect(dealOpening(page)).toContainText('(from 0.12121955 to 0.12121955 LTC');
  await enter(page, 'Amount to be deposited', '0.12121954');
  await expect(dealOpening(page)).toContainText('Amount less than transaction amount');
  await enter(page, 'Amount to be deposited', '0.12121955');
  await expect(youGet(page)).toHaveValue('9.9');
  await expect(dealOpening(page)).not.toContainText('Amount less than transaction amount');
});

test('after a lost answer the deal is found, or the user is sent to look for it, and nothing is sent again', async ({
  page,
  sandbox,
}) => {
  await signIn(page, sandbox, boris);
  await openP2PCoin(page, 'LTC', 'My deals');
  await p2pDetail(page).getByRole('tab', { name: 'Buy', exact: true }).click();
  await openOffer(page, 20);
  await sandbox.next({ path: CREATE_PATH, outcome: 'lose' });
  await confirmPurchase(page, '40');
  await expectDealScreen(page, sandbox, boris.email);

  // The deal before is just like this one, and must not pass for it.
  await goBack(page);
  await p2pDetail(page).getByRole('tab', { name: 'My deals' }).click();
  await page.getByRole('checkbox', { name: 'Requiring attention' }).click();
  await expect(page.getByText('You have no deals')).toBeVisible();
  await p2pDetail(page).getByRole('tab', { name: 'Buy', exact: true }).click();
  await openOffer(page, 20);
  await sandbox.next({ path: CREATE_PATH, outcome: 'refuse', status: 502 });
  await confirmPurchase(page, '40');
  await expect(unknownOutcome(p2pDetail(page))).toContainText('Check your LTC deals');
  await expect(page.getByRole('tab', { name: 'My deals' })).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByTestId('my-deals')).toContainText('0.5');
  await expect(dealOpening(page)).toHaveCount(0);
  expect(await sandbox.requests(CREATE_PATH)).toHaveLength(2);
});

test('who has only seen the deals load is still told to look for the one without an answer', async ({
  page,
  sandbox,
}) => {
  await signIn(page, sandbox, boris);
  await openP2PCoin(page, 'LTC');
  await openOffer(page, 20);
  await enter(page, 'Amount to be paid', '40');
  const readBefore = page.waitForResponse('**/my-order-list?*');
  await dealButton(page).click();
  await readBefore;
  // The application looks for the deal twice, and then leaves it to the user.
  let reads = 0;
  const endOutage = await startOutage(page, '**/my-order-list?*', async (route) => {
    if (++reads <= 2) await route.abort();
  });
  await sandbox.next({ path: CREATE_PATH, outcome: 'lose' });
  await button(page, 'Confirm').click();
  const notice = unknownOutcome(p2pDetail(page));
  await expect(notice).toContainText('Check your LTC deals');
  // So long is enough to have read a list that is there.
  await page.waitForTimeout(2500);
  await p2pDetail(page).getByRole('tab', { name: 'Buy', exact: true }).click();
  endOutage();
  await expect(notice).toContainText('Check your LTC deals');
});

for (const isLost of [false, true]) {
  test(`who met maintenance and the PIN is led to the new deal${isLost ? 's, if its answer was lost' : ''}`, async ({
    page,
    sandbox,
  }) => {
    await signIn(page, sandbox, boris);
    await openP2PCoin(page, 'LTC');
    await openOffer(page, 20);
    const held = holdRequest(page, CREATE_PATH);
    await confirmPurchase(page, '40');
    const request = await held;
    const response = await request.fetch();
    await sandbox.act('maintenance', { on: true });
    await expect(dealOpening(page)).toHaveCount(0);
    const endLookForDeal = isLost && (await pauseRequest(page, '/v2/mobile/order/my-order-list'));
    await (isLost ? request.abort() : request.fulfill({ response }));
    await sandbox.act('maintenance', { on: false });
    await enterPin(page, boris.pin);
    if (!endLookForDeal) return expectDealScreen(page, sandbox, boris.email);
    await page.getByTestId('tab-bar').waitFor();
    await endLookForDeal();
    await expect(unknownOutcome(p2pDetail(page))).toContainText('Check your LTC deals');
    await expect(page.getByRole('tab', { name: 'My deals' })).toHaveAttribute('aria-selected', 'true');
  });
}

test("an offer that is late, missing, ended or one's own leads to no deal", async ({ page, sandbox }) => {
  await signIn(page, sandbox);
  await pushOffer(page, 2);
  await enter(page, 'Amount to be paid', '40');

  await sandbox.next({ path: OFFER_PATH, outcome: 'delay', seconds: 30 });
  await pushOffer(page, 21);
  await expect(title(page)).toHaveText('...');
  await expect.poll(async () => (await sandbox.requests(OFFER_PATH))[0]?.fields.id).toBe('21');
  await pushOffer(page, 999_999);
  await expect(dealOpening(page)).toContainText('The offer was not found');

  await sandbox.next({ path: OFFER_PATH, outcome: 'refuse', status: 502 });
  await pushOffer(page, 23);
  await expect(dealOpening(page)).toContainText('Server error');
  await retry(page);
  await expect(dealOpening(page)).toContainText('This offer is no longer active');
  await expect(dealButton(page)).toHaveCount(0);

  await pushOffer(page, 20);
  await expect(title(page)).toContainText('№20');
  await expect(toPay(page)).toHaveValue('0');
  const body = { success: false, params: '<span style="color:#FF0000">Not now</span>' };
  await sandbox.next({ path: CREATE_PATH, outcome: 'refuse', status: 400, body });
  await confirmPurchase(page, '40');
  await expect(page.getByTestId('toast')).toHaveText('Not now');
  await expect(confirmation(page)).toBeHidden();
  await dealButton(page).click();
  await sandbox.act('offerStatus', { id: 20, status: 2 });
  await expect(confirmation(page)).toContainText('This offer is no longer active');
  await expect(button(page, 'Confirm')).toBeDisabled();

  await pushOffer(page, 3);
  await button(page, 'Your offer').click();
  await expect(myOfferDetail(page).getByRole('heading')).toHaveText('Your offer on sale LTC №3');
  await expect(dealOpening(page)).toHaveCount(0);
});

test('a new rate whose reload has failed still reaches the confirmation', async ({ page, sandbox }) => {
  await signIn(page, sandbox, boris);
  await openP2PCoin(page, 'LTC');
  await openOffer(page, 20);
  await enter(page, 'You will get', '0.5');
  await expect.poll(() => sandbox.listeners('Update_offer20')).toBe(1);
  await sandbox.next({ path: OFFER_PATH, outcome: 'refuse', status: 400 });
  await sandbox.act('offerPrice', { id: 20, price: '90' });
  await expect.poll(async () => (await sandbox.requests(OFFER_PATH))[0]?.status).toBe(400);
  await dealButton(page).click();
  await expect(confirmation(page)).toContainText(/from 80 USD to 90 USD.*Amount to be paid 45 USD/s);
});

test('ZIZ is bought for whole hundreds of roubles, once there is a code word', async ({ page, sandbox }) => {
  await signIn(page, sandbox, poor);
  await pushOffer(page, 22);
  await expect(youGet(page)).not.toBeEditable();
  await toPay(page).fill('1150');
  await expect(dealOpening(page)).toContainText('The amount must be a multiple of 100');
  await expect(toPay(page)).toHaveValue('1100');

  await dealButton(page).click();
  await page.getByLabel('Codeword').fill('river');
  await page.getByLabel('Repeat code word').fill('river');
  await button(page, 'Create').click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await toPay(page).fill('299');
  await dealButton(page).click();
  await expect(confirmation(page)).toContainText('Amount to be paid 200 RUB');

  await sandbox.act('moratorium', { email: poor.email });
  await expect(button(page, 'Confirm')).toBeDisabled();
  await button(page, 'Close').click();
  await expect(dealButton(page)).toHaveCount(0);
  await expect(dealOpening(page).getByTestId('moratorium')).toBeVisible();
});

test('a guest opens a hidden offer by its link, and meets the sign-in', async ({ page, sandbox }) => {
  await openAsGuest(page, '/offer?id=17');
  await enter(page, 'Amount to be paid', '40.5');
  await expect(youGet(page)).toHaveValue('0.5');
  await expect(button(page, 'Autocomplete fields')).toHaveCount(0);
  await dealButton(page).click();
  await expect(page.getByTestId('auth-email')).toBeVisible();
  await expect(dealOpening(page)).toHaveCount(0);
  expect(await sandbox.requests('/v2/mobile/requisites/list')).toEqual([]);
});
