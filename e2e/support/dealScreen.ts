import { expect, type Page } from '@playwright/test';

import type { SandboxClient } from '../../sandbox/client';
import { button } from './controls';
import { playPush } from './push';

export const dealScreen = (page: Page, id: number) => page.getByTestId(`deal-detail-${id}`);
export const dealStatus = (page: Page) => page.getByTestId('deal-status').getByRole('heading');

/** Opens a deal as a tapped push does. */
export async function openDeal(page: Page, id: number) {
  await playPush(page, { kind: 'tap', data: { type: 'P2P_ORDER_CREATE', orderId: id } });
  await dealScreen(page, id).waitFor();
}

/** Opens a deal in each of the browsers, and waits until all of them hear of its changes. */
export async function watchDeal(pages: Page[], sandbox: SandboxClient, id: number) {
  for (const page of pages) await openDeal(page, id);
  for (const page of pages) await dealStatus(page).waitFor();
  await expect.poll(() => sandbox.listeners(`order_status_${id}`)).toBe(pages.length);
}

/** Taps a step's button, reads the question and answers it. */
export async function takeStep(page: Page, step: string, question: string, answer = 'Confirm') {
  await button(page, step).click();
  await expect(page.getByRole('dialog')).toContainText(question);
  await button(page, answer).click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
}
