import type { Page } from '@playwright/test';

/** The coin list. The market's list has rows of the same names, so look for the wallet's inside this. */
export const walletHome = (page: Page) => page.getByTestId('wallet-home');

/** From any tab of a signed-in user, in any language. */
export async function openWalletTab(page: Page) {
  await page.getByTestId('tab-bar').getByTestId('icon-wallet').click();
  await walletHome(page).waitFor();
}

export async function openCoin(page: Page, ticker: string) {
  await openWalletTab(page);
  // A far row is not drawn until the search brings it up.
  await walletHome(page).getByRole('textbox').fill(ticker);
  await walletHome(page).getByTestId(`coin-${ticker}`).click();
}

/** The deposit addresses of the open coin, newest first. */
export const addressRows = (page: Page) => page.getByTestId('address-row');
