import type { Page } from '@playwright/test';

/** The keypad that the user sees: a covered PIN screen keeps its own. */
export const keypad = (page: Page) => page.getByTestId('pin-keypad').filter({ visible: true });

/** Taps the digits on the PIN screen's keypad, once that shows. */
export async function enterPin(page: Page, pin: string) {
  for (const digit of pin) await keypad(page).getByRole('button', { name: digit, exact: true }).click();
}
