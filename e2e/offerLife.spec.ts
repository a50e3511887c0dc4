import type { Page } from '@playwright/test';

import { button, field, goBack, inDialog } from './support/controls';
import { dealOpening, myOfferCard, myOfferDetail, openOffer, openP2PCoin, p2pDetail } from './support/market';
import { addCity, addPaymentType, amount, editor, pick } from './support/offerEditor';
import { enterPin } from './support/pin';
import { signIn } from './support/signIn';
import { accounts, expect, test } from './support/test';

const { boris } = accounts;

const tab = (page: Page, name: string) => p2pDetail(page).getByRole('tab', { name, exact: true });

async function writeOffer(page: Page, rate: number) {
  await pick(page, 'Currency', 'US dollar');
  await pick(page, 'Country', 'United States of America');
  await addPaymentType(page, 'Bank cards', 'Debit card');
  await addPaymentType(page, 'Bank cards', 'Credit card');
  await addPaymentType(page, 'Bank transfer', 'Northern Bank');
  await addCity(page, 'chi', 'Chicago (Illinois)');
  await addCity(page, 'ore', 'Portland (Oregon)');
  await amount(page, 'course').fill(`${rate}`);
  await amount(page, 'count').fill('1.5');
  await pick(page, 'Deal time', '2 hours');
}

async function changeRate(page: Page, rate: number) {
  await page.getByTestId('offer-rate').getByRole('button', { name: 'Edit' }).click();
  await field(page, 'Rate').fill(`${rate}`);
  await inDialog(page, 'Edit').click();
  await expect(page.getByTestId('offer-rate')).toContainText(`${rate} USD`);
}

async function findByFilter(page: Page, listName: string, id: number) {
  await openP2PCoin(page, 'LTC', listName);
  await button(page, 'Filter').click();
  await page.getByRole('button', { name: /^Currency/ }).click();
  await page.getByRole('radio', { name: 'US dollar' }).click();
  await button(page, 'Apply').click();
  await expect(page.getByRole('dialog')).toHaveCount(0);

  await page.reload();
  await enterPin(page, boris.pin);
  const filtered = page.waitForRequest(/offer-list\?.*currency=USD/);
  await openP2PCoin(page, 'LTC', listName);
  await filtered;
  await openOffer(page, id);
}

// Each rate is the best of its side, so that the offer heads its list.
const sale = { isSale: true, listName: 'Buy', plus: 'Create an offer for sale', rate: 74, coins: 'You will get' };
const purchase = {
  isSale: false,
  listName: 'Sale',
  plus: 'Create an offer to buy',
  rate: 88,
  coins: 'Amount to be deposited',
};

for (const { name, isHidden, isSale, listName, plus, rate, coins } of [
  { name: 'a sale', isHidden: false, ...sale },
  { name: 'a purchase', isHidden: false, ...purchase },
  { name: 'a hidden sale', isHidden: true, ...sale },
]) {
  test(`${name} goes from its author's form to another user's deal`, async ({ page, sandbox, browser, baseURL }) => {
    test.slow();
    const detail = myOfferDetail(page);
    await signIn(page, sandbox);
    await openP2PCoin(page, 'LTC', 'My offers');
    await expect(myOfferCard(page, 1)).toBeVisible();

    await tab(page, listName).click();
    await button(page, plus).click();
    await writeOffer(page, rate);
    if (isSale) await pick(page, 'Reaction time', 'Hour');
    if (isHidden) await page.getByRole('checkbox', { name: 'Hidden' }).click();
    await button(page, 'Save template').click();
    await expect(page.getByTestId('toast')).toContainText(/template/i);
    const created = page.waitForResponse(/offer\/create\?/);
    await button(page, 'Create').click();
    const id = ((await (await created).json()) as { params: { created_offer_id: number } }).params.created_offer_id;
    const link = isHidden ? await field(page, 'Link').inputValue() : '';
    if (isHidden) await button(page, 'Close').click();
    await expect(editor(page)).toHaveCount(0);

    await tab(page, 'My offers').click();
    await myOfferCard(page, id).getByRole('button', { name: 'Edit' }).click();
    await expect(editor(page).getByTestId('payment-way')).toHaveCount(5);
    await amount(page, 'maxLimit').fill('100');
    await button(page, 'Change').click();
    await expect(myOfferCard(page, id)).toContainText('- 100 USD');

    await myOfferCard(page, id).getByRole('link').click();
    await changeRate(page, rate + 1);
    await detail.getByRole('button', { name: 'Edit' }).last().click();
    await expect(amount(page, 'course')).toHaveValue(`${rate + 1}`);
    await expect(amount(page, 'maxLimit')).toHaveValue('100');
    await amount(page, 'minLimit').fill('20');
    await button(page, 'Change').click();
    await expect(detail).toContainText('20 - 100 USD');

    await button(page, 'Stop').click();
    await inDialog(page, 'Stop').click();
    await button(page, 'Activate').click();
    await expect(detail).toContainText('Active');
    await sandbox.act('offerLife', { id, seconds: 600 });
    await button(page, 'Prolong').click();
    await expect(detail.getByRole('timer')).toHaveText(/^7[12]:/);

    const other = await (await browser.newContext({ baseURL })).newPage();
    await signIn(other, sandbox, boris);
    if (isHidden) {
      await other.goto(link);
      await enterPin(other, boris.pin);
    } else {
      await findByFilter(other, listName, id);
    }
    await field(other, coins).fill('0.5');
    await changeRate(page, rate + 2);
    await expect(dealOpening(other)).toContainText(`A rate change has occurred (was ${rate + 1} USD)`);
    if (!isSale) {
      await other.getByRole('button', { name: /^Requisites/ }).click();
      await other.getByRole('radio', { name: 'Salary card' }).click();
    }
    const sum = `${(rate + 2) / 2}`;
    await button(other, 'To have a deal').click();
    await expect(other.getByRole('dialog')).toContainText(new RegExp(`order 0\\.5 LTC\\D+${sum} USD`));
    await button(other, 'Confirm').click();

    await expect(detail).toContainText('Deals in the offer on0.5 LTC');
    expect((await sandbox.account(boris.email)).deals[0]).toMatchObject({ amount: '0.5', sum });
    await other.context().close();
    await goBack(page);
    await expect(myOfferCard(page, id)).toContainText(`${rate + 2} USD/LTC`);
  });
}
