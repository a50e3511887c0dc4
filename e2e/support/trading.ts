import type { Page } from '@playwright/test';

import { pairDetail } from './exchange';

export const orderForm = (page: Page) => pairDetail(page).getByTestId('order-form');
export const formField = (page: Page, name: 'price' | 'amount' | 'sum' | 'depo') =>
  orderForm(page).getByTestId(`order-${name}`);
export const submitButton = (page: Page) => orderForm(page).getByTestId('order-submit');
export const levels = (page: Page, side: 'bid' | 'ask') => pairDetail(page).getByTestId(side);

const chooseSide = (page: Page, side: 'Sell' | 'Buy') => pairDetail(page).getByTestId(`side-${side}`).click();
export const choose = (page: Page, name: string) => pairDetail(page).getByRole('radio', { name, exact: true }).click();

export async function fillLimitOrder(page: Page, side: 'Sell' | 'Buy', price: string, amount: string) {
  await chooseSide(page, side);
  await formField(page, 'price').fill(price);
  await formField(page, 'amount').fill(amount);
}

export async function fillMarketOrder(page: Page, side: 'Sell' | 'Buy', depo: string) {
  await chooseSide(page, side);
  await choose(page, 'Market');
  await formField(page, 'depo').fill(depo);
}
