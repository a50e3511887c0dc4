import type { Page } from '@playwright/test';

import { button, field } from './controls';
import { openP2PCoin } from './market';

type AmountField = 'course' | 'count' | 'countInCurrency' | 'minLimit' | 'maxLimit' | 'dayLimit';

export const editor = (page: Page) => page.getByTestId('offer-editor');
export const amount = (page: Page, name: AmountField) => editor(page).getByTestId(`offer-${name}`);
export const picker = (page: Page, title: string) =>
  editor(page).getByRole('button', { name: new RegExp(`^${title}, `) });

export async function pick(page: Page, title: string, choice: string) {
  await picker(page, title).click();
  await page.getByRole('dialog').getByText(choice, { exact: true }).click();
  await page.getByRole('dialog').waitFor({ state: 'detached' });
}

export async function addPaymentType(page: Page, method: string, type: string) {
  await pick(page, 'Payment method', method);
  await pick(page, 'Payment type', type);
}

export async function addCity(page: Page, search: string, row: string) {
  await pick(page, 'Payment method', 'Cash');
  await field(page, 'Enter Area/Region, City/Town').fill(search);
  await button(page, row).click();
}

/** From the market's coin list to the form of a new sale offer. */
export async function openSaleForm(page: Page, ticker: string) {
  await openP2PCoin(page, ticker);
  await button(page, 'Create an offer for sale').click();
  await amount(page, 'course').waitFor();
}

/** All that a sale offer needs beside its rate and amount. */
export async function chooseSaleTerms(page: Page, fiat = 'US dollar') {
  await pick(page, 'Currency', fiat);
  await pick(page, 'Country', 'United States of America');
  await addPaymentType(page, 'Bank cards', 'Debit card');
  await pick(page, 'Reaction time', 'Half an hour');
  await pick(page, 'Deal time', '2 hours');
}
