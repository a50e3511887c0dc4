import type { Page } from '@playwright/test';

import { authForm } from '../../e2e/support/signIn';

type Fetch = { name: string; startTime: number; responseEnd: number };

/** Sends the sign-in form so many times for people that do not exist, and gives the ms that each stamp took. */
export async function timeStamps(page: Page, count: number): Promise<number[]> {
  const form = authForm(page);
  for (let sent = 0; sent < count; sent++) {
    await form.email.fill(`nobody${sent}@example.com`);
    await form.password.fill('Aa1!aaaa');
    await form.submit.click();
    await page.getByRole('alert').waitFor();
  }

  // The stamp is made between the arrival of the service's time and the start of the sign-in request.
  return page.evaluate(() => {
    const entries = performance.getEntriesByType('resource') as unknown as Fetch[];
    const times = entries.filter(({ name }) => name.includes('/get-time'));
    const logins = entries.filter(({ name }) => name.includes('/user/login'));
    return logins.map(({ startTime }, index) => startTime - (times[index]?.responseEnd ?? 0));
  });
}
