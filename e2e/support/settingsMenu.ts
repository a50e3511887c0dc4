import { expect, type Locator, type Page } from '@playwright/test';

import { button } from './controls';

export const settingsMenu = (page: Page) => page.getByTestId('settings-menu');

export const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });

/** Opens the last tab, in any language, and then one row after the other. */
export async function openSettings(page: Page, ...rows: string[]) {
  await page.getByTestId('tab-bar').getByRole('tab').last().click();
  for (const row of rows) await button(page, row).click();
}

/** From the menu. */
export async function signOut(page: Page) {
  await button(page, 'Exit').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Exit' }).click();
}

/** Scrolls a paged list on until it has come far enough. */
export const scrollUntil = (list: Locator, isThere: () => Promise<boolean>) =>
  expect
    .poll(
      async () => {
        await list.evaluate((element) => void (element.scrollTop += 600));
        return isThere();
      },
      { intervals: [50] },
    )
    .toBe(true);
