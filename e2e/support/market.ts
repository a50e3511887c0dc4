import type { Page } from '@playwright/test';

export const p2pDetail = (page: Page) => page.getByTestId('p2p-detail');
export const offerCard = (page: Page, id: number) => p2pDetail(page).getByTestId(`offer-${id}`);

/** From the market's coin list to a coin, and on to the tab of this name. */
export async function openP2PCoin(page: Page, ticker: string, tab?: string) {
  await page.getByTestId(`coin-${ticker}`).filter({ visible: true }).click();
  await p2pDetail(page).waitFor();
  if (tab) await p2pDetail(page).getByRole('tab', { name: tab, exact: true }).click();
}

/** The button at the foot of a card, in any language. */
export const tapOffer = (page: Page, id: number) => offerCard(page, id).getByRole('button').last().click();

/** From a list, through the offer's window, to the opening of a deal. */
export async function openOffer(page: Page, id: number) {
  await tapOffer(page, id);
  await page.getByRole('button', { name: 'I have read the conditions' }).click();
}

export const myOfferCard = (page: Page, id: number) => p2pDetail(page).getByTestId(`my-offer-${id}`);
export const myOfferDetail = (page: Page) => page.getByTestId('my-offer-detail');
export const dealOpening = (page: Page) => page.getByTestId('deal-opening');
