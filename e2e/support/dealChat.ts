import type { Page } from '@playwright/test';

import { button, field } from './controls';

export const dealCard = (page: Page, id: number) => page.getByTestId(`deal-${id}`).filter({ visible: true });
export const chatMessages = (page: Page) => page.getByTestId('chat-message').filter({ visible: true });

/** The header's button; its name ends in the count on its badge. */
export const messagesButton = (page: Page) => page.getByRole('button', { name: /^Messages/ });

/** By way of the unread deals, so the chat must hold an unread message. */
export async function openUnreadChat(page: Page, dealId: number) {
  await messagesButton(page).click();
  await page.getByTestId('unread-deals').getByTestId(`deal-${dealId}`).getByRole('button').click();
  await page.getByText(`Chat (Order ${dealId})`).filter({ visible: true }).waitFor();
  await chatMessages(page).first().waitFor();
}

export async function say(page: Page, text: string) {
  await field(page, 'Message').fill(text);
  await button(page, 'Send').click();
}
