import type { Page } from '@playwright/test';

export const scanner = (page: Page) => page.getByRole('dialog', { name: 'Scan a QR code' });

export const openScanner = (page: Page) => page.getByRole('button', { name: 'Scan a QR code' }).click();

/** Plays a scan in the withdrawal form, through the field that a browser without a camera offers. */
export async function scanText(page: Page, text: string) {
  await openScanner(page);
  await scanner(page).getByLabel('Text of the QR code').fill(text);
  await scanner(page).getByRole('button', { name: 'OK' }).click();
  await scanner(page).waitFor({ state: 'detached' });
}
