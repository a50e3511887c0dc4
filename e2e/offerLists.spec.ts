import type { Page } from '@playwright/test';

import type { SandboxClient } from '../sandbox/client';
import { button, field, goBack, retry } from './support/controls';
import { comeBack, leave } from './support/foreground';
import { pauseRequest, startOutage } from './support/hold';
import { dealOpening, offerCard, openP2PCoin, p2pDetail, tapOffer } from './support/market';
import { openAsGuest } from './support/openAsGuest';
import { enterPin } from './support/pin';
import { playPush } from './support/push';
import { signIn, waitForSecondReading } from './support/signIn';
import { accounts, expect, test } from './support/test';

const LIST_PATH = '/v2/mobile/offer/offer-list';

const dialog = (page: Page, name: string) => page.getByRole('dialog', { name, exact: true });
const buyList = (page: Page) => page.getByTestId('offers-buy');
const lastQuery = async (sandbox: SandboxClient) => (await sandbox.requests(LIST_PATH))[0]?.fields;

async function pick(page: Page, picker: RegExp, row: string) {
  await page.getByRole('button', { name: picker }).click();
  await page.getByRole('radio', { name: row }).click();
  await expect(page.getByRole('radiogroup')).toBeHidden();
}

test("a coin's screen shows the balance and the live statistics, and leaves no offer behind", async ({
  page,
  sandbox,
}) => {
  const channel = 'statistic_mobile_socket_cmc_LTC';
  await sandbox.act('rate', { currency: 'LTC', price: '80' });
  await signIn(page, sandbox, accounts.boris);
  await openP2PCoin(page, 'LTC');
  await expect(p2pDetail(page).getByRole('tab')).toHaveText(['Buy', 'Sale', 'My deals', 'My offers']);
  await expect(page.getByTestId('coin-card')).toContainText(/20 LTC.*1 LTC = 80 USD/);

  const answerStatistics = await pauseRequest(page, '/v2/mobile/p2p/payment-statistic');
  await page.getByTestId('coin-card').click();
  const statistics = dialog(page, 'P2P trading statistics');
  await expect.poll(() => sandbox.listeners(channel)).toBe(1);
  await sandbox.act('publish', { channel, data: { count_orders: 1200, vol: 0.5, vol_week: '10.25', supply: 12345.2 } });
  const figures = /1,200.*0\.5 LTC40 USD.*10\.25 LTC820 USD.*12,345 LTCFor buy—/;
  await expect(statistics).toContainText(figures);
  await answerStatistics();
  await expect(statistics).toContainText(figures);
  await button(page, 'Close').click();
  await expect.poll(() => sandbox.listeners(channel)).toBe(0);

  await expect(offerCard(page, 20)).toBeVisible();
  await goBack(page);
  await sandbox.next({ path: LIST_PATH, outcome: 'refuse', status: 400 });
  await openP2PCoin(page, 'BTC');
  await expect(buyList(page)).toContainText('Server error');
  await expect(offerCard(page, 20)).toHaveCount(0);
  await buyList(page).getByRole('button', { name: 'Retry' }).click();
  await expect(buyList(page)).toContainText('/BTC');
});

test('a filter finds an offer, outlives a restart, and is reset', async ({ page, sandbox }) => {
  await signIn(page, sandbox);
  await openP2PCoin(page, 'LTC');
  await expect(offerCard(page, 20)).toContainText(
    /80USD\/LTC.*Clara15\/93%Deal 10 - 400 USD.*Debit card.*Northern Bank/,
  );
  expect(await lastQuery(sandbox)).toMatchObject({ type: '2', needOnlyOnline: '1' });
  await page.getByRole('switch', { name: 'Online' }).click();
  await expect.poll(() => lastQuery(sandbox)).not.toHaveProperty('needOnlyOnline');

  const answerCountries = await pauseRequest(page, '/v2/mobile/p2p/active-country');
  await button(page, 'Filter').click();
  await page.getByRole('button', { name: /^Country/ }).click();
  const countries = dialog(page, 'Select a country');
  await expect(countries.getByRole('progressbar')).toBeVisible();
  await expect(countries).not.toContainText('List is empty');
  await answerCountries();
  await expect(countries.getByRole('radio', { name: 'All' })).toBeVisible();
  await countries.getByRole('button', { name: 'Close' }).click();

  await field(page, 'Counterparty').fill('dropped');
  await button(page, 'Close').click();
  await button(page, 'Filter').click();
  await expect(field(page, 'Counterparty')).toHaveValue('');
  await pick(page, /^Currency/, 'US dollar');
  await button(page, 'Payment method').click();
  await page.getByRole('checkbox', { name: 'Bank cards' }).click();
  await dialog(page, 'Payment method').getByRole('button', { name: 'Close' }).click();
  await field(page, 'Counterparty').fill(' Clara ');
  await field(page, 'Number').fill('0');
  await button(page, 'Apply').click();
  await expect(buyList(page)).toContainText('Enter a number above 0');
  await button(page, 'Filter').click();
  await field(page, 'Number').fill('40,5');
  await button(page, 'Apply').click();
  await expect.poll(() => lastQuery(sandbox)).toMatchObject({ currency: 'USD', username: 'Clara', count: '40.5' });
  await expect(offerCard(page, 20)).toBeVisible();
  await expect(offerCard(page, 2)).toHaveCount(0);

  await page.reload();
  await enterPin(page, accounts.anna.pin);
  await openP2PCoin(page, 'LTC');
  await expect(offerCard(page, 2)).toBeVisible();
  await expect(page.getByRole('switch', { name: 'Online' })).not.toBeChecked();
  expect(await lastQuery(sandbox)).toMatchObject({ currency: 'USD', 'paymentMethod[]': ['2'] });

  await button(page, 'Filter').click();
  await page.getByRole('switch', { name: 'Favorites' }).click();
  await pick(page, /^Counterparty/, 'Boris');
  await field(page, 'Number').fill('99999999.');
  await button(page, 'Apply').click();
  await expect(buyList(page)).toContainText('No offers');
  expect(await lastQuery(sandbox)).toMatchObject({ favorite: '1', username: 'Boris', count: '99999999' });

  await button(page, 'Filter').click();
  await button(page, 'Reset').click();
  await expect(offerCard(page, 20)).toBeVisible();
  expect(await lastQuery(sandbox)).not.toHaveProperty('currency');
  expect(await page.evaluate("localStorage['traddingOfferFilterCurrency-LTC-2']")).toBeUndefined();
});

test('the lists of a filter that could not be loaded are no empty ones', async ({ page, sandbox }) => {
  await signIn(page, sandbox);
  await openP2PCoin(page, 'LTC');
  await expect(offerCard(page, 20)).toBeVisible();
  for (const list of ['active-country', 'payment-method'])
    await sandbox.next({ path: `/v2/mobile/p2p/${list}`, outcome: 'refuse', status: 400 });
  await button(page, 'Filter').click();

  for (const [picker, row] of [
    [/^Country/, 'Portugal'],
    [/^Payment method/, 'Bank cards'],
  ] as const) {
    await page.getByRole('button', { name: picker }).click();
    await retry(page);
    await expect(page.getByText(row, { exact: true }).last()).toBeVisible();
    await page.keyboard.press('Escape');
    await expect(page.getByRole('dialog')).toHaveCount(1);
  }
});

test('a guest pages through the list, past a page that fails, and meets the sign-in at a name', async ({
  page,
  sandbox,
}) => {
  const pagesAsked = async () => (await sandbox.requests(LIST_PATH)).map(({ fields }) => fields.page).toReversed();
  const scrollTo = (top: number) => buyList(page).evaluate((list, to) => (list.scrollTop = to), top);
  const scrollUntilAsked = (count: number, timeout?: number) =>
    expect
      .poll(
        () =>
          scrollTo(1e6)
            .then(pagesAsked)
            .then(({ length }) => length),
        { intervals: [50], timeout },
      )
      .toBeGreaterThanOrEqual(count);

  await openAsGuest(page);
  await openP2PCoin(page, 'LTC');
  await expect(offerCard(page, 20)).toBeVisible();
  await expect(p2pDetail(page).getByRole('tab')).toHaveText(['Buy', 'Sale']);
  await expect(
    p2pDetail(page)
      .getByRole('switch')
      .or(page.getByRole('img', { name: 'Online' })),
  ).toHaveCount(0);

  await sandbox.next({ path: LIST_PATH, outcome: 'refuse', status: 400 });
  await scrollUntilAsked(2);
  await expect(buyList(page).getByRole('progressbar')).toHaveCount(0);
  // On a busy machine the list can miss a short look at its beginning.
  await expect(async () => {
    await scrollTo(0);
    await expect(offerCard(page, 20)).toBeInViewport();
    await scrollUntilAsked(4, 1000);
  }).toPass();
  expect((await pagesAsked()).slice(0, 4)).toEqual(['1', '2', '2', '3']);

  await scrollTo(0);
  await offerCard(page, 20).getByRole('link').click();
  await expect(page.getByTestId('auth-email')).toBeVisible();
});

test('a guest is asked to sign in before anything has to be paid', async ({ page }) => {
  await openAsGuest(page);
  await openP2PCoin(page, 'ZIZ', 'Sale');
  await page.getByTestId('offers-sale').getByRole('button', { name: 'Sale' }).first().click();
  await expect(page.getByTestId('auth-email')).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test("an offer's window shows it as it is now, and asks before going on at another rate", async ({ page, sandbox }) => {
  const offerWindow = dialog(page, 'Selling LTC for offer no. 20');
  const notice = dialog(page, 'Attention, the course has changed');
  await signIn(page, sandbox);
  await waitForSecondReading(sandbox);
  await openP2PCoin(page, 'LTC');
  await expect(offerCard(page, 20)).toBeVisible();

  await sandbox.act('offerPrice', { id: 20, price: '79.5' });
  await tapOffer(page, 20);
  await expect(notice).toContainText('from 80 USD to 79.5 USD');
  await button(page, 'No').click();
  await expect(offerWindow).toBeHidden();
  await expect(offerCard(page, 20)).toContainText('79.5');

  await sandbox.act('offerPrice', { id: 20, price: '80' });
  await sandbox.next({ path: '/v2/mobile/offer/offer', outcome: 'refuse', status: 400 });
  await tapOffer(page, 20);
  await retry(page);
  await button(page, 'Yes').click();
  await expect(notice).toBeHidden();
  await expect(offerWindow).toContainText(
    /Clara \(15\s\/\s93%\).*80 USD.*10 - 400 USD\(0\.125 - 5\) LTC.*60 min.*30 min.*Pay from an account/,
  );

  // A push covers the window with another offer.
  await playPush(page, { kind: 'tap', data: { type: 'OFFER_CREATE_FOR_FAVORITE', id: 21 } });
  await expect(dealOpening(page)).toContainText('№21');
  await sandbox.act('offerPrice', { id: 20, price: '79.5' });
  await goBack(page);
  await button(page, 'I have read the conditions').click();
  await expect(p2pDetail(page)).toBeHidden();
});

test("an author's online mark stands right before a name of several lines", async ({ page, sandbox }) => {
  await page.route('**/v2/mobile/offer/offer?*', async (route) => {
    const response = await route.fetch();
    const body = (await response.text()).replace('"Clara"', '"Clara-Maria Konstantinopolskaya"');
    await route.fulfill({ response, body });
  });
  await signIn(page, sandbox);
  await openP2PCoin(page, 'LTC');
  await tapOffer(page, 20);
  const author = dialog(page, 'Selling LTC for offer no. 20').getByRole('link', { name: /Konstantinopolskaya/ });
  const mark = await author.getByRole('img').boundingBox();
  const nameStart = await author.getByText(/^\s*Clara/).evaluate((text) => {
    const name = document.createRange();
    name.selectNode(text.lastChild ?? text);
    return name.getClientRects()[0]?.left;
  });
  expect(nameStart).toBeCloseTo(mark!.x + mark!.width, -1);
});

test('after a return the rates are those of the service, and the reader keeps his place', async ({ page, sandbox }) => {
  await signIn(page, sandbox);
  await openP2PCoin(page, 'LTC');
  await expect(offerCard(page, 20)).toBeVisible();
  const pages = async () => (await sandbox.requests(LIST_PATH)).map(({ fields }) => fields.page);
  await expect
    .poll(() =>
      buyList(page)
        .evaluate((list) => (list.scrollTop = 1e6))
        .then(pages),
    )
    .toContain('2');
  await expect(buyList(page).getByRole('progressbar')).toHaveCount(0);
  const place = await buyList(page).evaluate((list) => (list.scrollTop -= 300));

  await leave(page);
  await sandbox.act('offerPrice', { id: 20, price: '79.5' });
  const before = (await pages()).length;
  await comeBack(page);
  await expect.poll(async () => (await pages()).length).toBe(before + 2);
  await expect(buyList(page).getByRole('progressbar')).toHaveCount(0);
  expect(await buyList(page).evaluate((list) => list.scrollTop)).toBe(place);
  await buyList(page).evaluate((list) => (list.scrollTop = 0));
  await expect(offerCard(page, 20)).toContainText('79.5');

  await startOutage(page, `**${LIST_PATH}?*`);
  await button(page, 'Reload').click();
  await expect(buyList(page)).toContainText('could not be refreshed');
  await expect(offerCard(page, 20)).toBeVisible();
});

test('ZOR and ZIZ keep their gates before selling, and ZIZ its switch', async ({ page, sandbox }) => {
  const gate = dialog(page, 'Exchange is impossible!');
  const closeGate = async () => {
    await expect(gate).toBeVisible();
    await page.keyboard.press('Escape');
    await expect(gate).toBeHidden();
  };
  await sandbox.act('zizTrading', { on: false });
  await signIn(page, sandbox);

  await openP2PCoin(page, 'ZOR', 'Sale');
  await button(page, 'Create an offer to buy').click();
  await closeGate();
  await page.getByTestId('offers-sale').getByRole('button', { name: 'Sale' }).first().click();
  await closeGate();

  await goBack(page);
  await openP2PCoin(page, 'ZIZ');
  await button(page, 'Create an offer for sale').click();
  await expect(dialog(page, 'Unable to create an order!')).toBeVisible();
  await page.keyboard.press('Escape');
  await buyList(page).getByRole('button', { name: 'Buy' }).first().click();
  await expect(page.getByRole('dialog', { name: /^Selling ZIZ/ })).toContainText('not available');
  await expect(button(page, 'I have read the conditions')).toHaveCount(0);
});
