import type { Page } from '@playwright/test';

export const marketList = (page: Page) => page.getByTestId('exchange-home');
export const pairDetail = (page: Page) => page.getByTestId('exchange-detail');

/** By the pair's name, "BTC/USDT". */
export const pairRow = (page: Page, name: string) => marketList(page).getByTestId(`pair-${name.replace('/', '')}`);

/** From any tab, in any language. */
export async function openMarkets(page: Page) {
  await page.getByTestId('tab-bar').getByTestId('icon-chart').click();
  await marketList(page).waitFor();
}

export async function openPair(page: Page, name: string) {
  await openMarkets(page);
  await pairRow(page, name).click();
  await pairDetail(page).waitFor();
}

/** One of the pair's top tabs, or of the tabs inside them, by its title. */
export const pairTab = (page: Page, name: string) => pairDetail(page).getByRole('tab', { name, exact: true });
