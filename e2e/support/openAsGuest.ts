import type { Page } from '@playwright/test';

import { accounts } from './test';

/** Somebody has signed in on this device before, so a guest gets all the tabs. What is stored, such as the theme, stays. */
export async function openAsGuest(page: Page, path = '/') {
  await page.addInitScript((email) => {
    if (window === top) localStorage.root = JSON.stringify({ email, ...JSON.parse(localStorage.root ?? '{}') });
  }, accounts.anna.email);
  await page.goto(path);
}
