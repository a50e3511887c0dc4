import type { Page } from '@playwright/test';

import { button } from './controls';

export const settingsMenu = (page: Page) => page.getByTestId('settings-menu');

/** Opens the last tab, in any language, and then one row after the other. */
export async function openSettings(page: Page, ...rows: (string | RegExp)[]) {
  await page.getByTestId('tab-bar').getByRole('tab').last().click();
  for (const row of rows) await button(page, row).click();
}

/** From the menu. */
export async function signOut(page: Page) {
  await button(page, 'Exit').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Exit' }).click();
}
