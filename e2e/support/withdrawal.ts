import type { Page } from '@playwright/test';

import { button } from './controls';
import { openCoin } from './wallet';

/** The parts of the withdrawal form and of the two screens that follow it. */
export const withdrawalScreens = (page: Page) => ({
  address: page.getByRole('textbox', { name: 'Send to address' }),
  publicKey: page.getByRole('textbox', { name: 'Enter public key' }),
  amount: page.getByRole('textbox', { name: 'As a result, the recipient will receive' }),
  comment: page.getByRole('textbox', { name: 'Comment' }),
  withdrawAll: page.getByRole('button', { name: 'Withdraw All' }),
  totals: page.getByTestId('totals'),
  next: page.getByRole('button', { name: 'Next' }),
  particulars: page.getByTestId('particulars'),
  total: page.getByTestId('total'),
  withdraw: page.getByRole('button', { name: 'Withdraw', exact: true }),
  sent: page.getByTestId('sent'),
  ratingPrompt: page.getByRole('dialog', { name: 'Rate app' }),
});

/** From any tab of a signed-in user. */
export async function openWithdrawal(page: Page, ticker: string) {
  await openCoin(page, ticker);
  await button(page, 'Send').click();
  return withdrawalScreens(page);
}
