import type { Page } from '@playwright/test';

import type { SandboxClient } from '../../sandbox/client';
import { signIn } from './signIn';

export async function openOwnProfile(page: Page, sandbox: SandboxClient, account?: Parameters<typeof signIn>[2]) {
  await signIn(page, sandbox, account);
  await page.getByTestId('tab-bar').getByRole('tab', { name: 'Profile' }).click();
}

/** On the screen that is in sight: covered ones may hold the same text. */
export const shown = (page: Page, text: string | RegExp) =>
  page.getByText(text, { exact: true }).filter({ visible: true });

/** The value under a label. */
export const valueOf = (page: Page, label: string) => shown(page, label).locator('xpath=following-sibling::*[1]');
