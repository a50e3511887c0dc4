import type { Page } from '@playwright/test';

import { button } from './controls';
import { enterPin } from './pin';
import { accounts } from './test';

/** For a signed-in user, and a route to which no row leads. */
export async function openRoute(page: Page, route: string) {
  await page.goto('/gallery');
  await enterPin(page, accounts.anna.pin);
  await page.getByRole('tab', { name: 'Routes' }).click();
  await page.getByLabel('Route', { exact: true }).fill(route);
  await button(page, 'Open').click();
}
