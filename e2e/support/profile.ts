import type { Page } from '@playwright/test';

import type { SandboxClient } from '../../sandbox/client';
import { shown } from './controls';
import { signIn, waitForSecondReading } from './signIn';

export async function openOwnProfile(page: Page, sandbox: SandboxClient, account?: Parameters<typeof signIn>[2]) {
  await signIn(page, sandbox, account);
  await waitForSecondReading(sandbox);
  await page.getByTestId('tab-bar').getByRole('tab', { name: 'Profile' }).click();
}

/** The value under a label. */
export const valueOf = (page: Page, label: string) => shown(page, label).locator('xpath=following-sibling::*[1]');
