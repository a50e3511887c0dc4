import type { Locator, Page } from '@playwright/test';

import { enterPin } from './pin';
import { accounts } from './test';

/** From the Settings tab through the rows whose names hold these texts. */
export async function openFromSettings(page: Page, ...rows: string[]) {
  await page.getByTestId('tab-bar').getByRole('tab', { name: 'Settings' }).click();
  for (const name of rows) await page.getByRole('button', { name }).click();
}

/** For a signed-in user, and a route to which no row leads. */
export async function openFromGallery(page: Page, route: string) {
  await page.goto('/gallery');
  await enterPin(page, accounts.anna.pin);
  await page.getByRole('tab', { name: 'Routes' }).click();
  await page.getByLabel('Route', { exact: true }).fill(route);
  await page.getByRole('button', { name: 'Open', exact: true }).click();
}

export const swipeRows = (page: Page, hasText?: string) => page.getByTestId('swipe-row').filter({ hasText });

export const buttonIn = (place: Locator, name: string) => place.getByRole('button', { name, exact: true });

/** Holds the answer to the next request to a path back, until the function that this gives is called. */
export async function holdAnswer(page: Page, path: string) {
  let release = () => {};
  const released = new Promise<void>((resolve) => (release = resolve));
  await page.route(
    `**${path}*`,
    async (route) => {
      const response = await route.fetch();
      await released;
      await route.fulfill({ response });
    },
    { times: 1 },
  );
  return release;
}
