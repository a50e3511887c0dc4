import type { Page } from '@playwright/test';

import { button, goBack } from './controls';
import { messagesButton } from './dealChat';
import { dealScreen, openDeal } from './dealScreen';
import { openPair, pairTab } from './exchange';
import { myOfferCard, myOfferDetail, openP2PCoin, p2pDetail } from './market';
import { addressRows, openCoin } from './wallet';

const tabs = ['P2P', 'Exchange', 'Wallet', 'Profile', 'Settings'] as const;

/** In any language. A tab shows the screen on which it was left. */
export const openTab = (page: Page, name: (typeof tabs)[number]) =>
  page.getByTestId('tab-bar').getByRole('tab').nth(tabs.indexOf(name)).click();

/** Called on each screen of a round, with its name. */
type Look = (screen: string) => Promise<void>;

const settingsRows = {
  'Security settings': ['Login history'],
  'ZIZ address': [],
  'ZOR address': [],
  'Account settings': ['Trusted addresses', 'Requisites', 'Featured Users', 'Black list'],
  Notifications: [],
};

/** The screens that need no row of a list to be opened. Begins on the market's coin list, ends on the settings' menu. */
export async function visitEveryRoom(page: Page, dealId: number, look: Look) {
  await look('market');
  await page.getByRole('button', { name: /^Notifications/ }).click();
  await page.getByRole('dialog').waitFor();
  await look('unread notices');
  await page.keyboard.press('Escape');
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await messagesButton(page).click();
  await look('unread deals');
  await goBack(page);

  await openP2PCoin(page, 'LTC');
  await look('offers');
  for (const name of ['My deals', 'My offers']) {
    await p2pDetail(page).getByRole('tab', { name }).click();
    await look(name);
  }
  await goBack(page);
  await openDeal(page, dealId);
  await look('deal');
  await goBack(page);

  for (const name of ['Exchange', 'Wallet', 'Profile', 'Settings'] as const) {
    await openTab(page, name);
    await look(name);
  }
  for (const [row, innerRows] of Object.entries(settingsRows)) {
    await page.getByTestId('settings-menu').getByRole('button', { name: row }).click();
    await look(row);
    for (const innerRow of innerRows) {
      await button(page, innerRow).click();
      await look(innerRow);
      await goBack(page);
    }
    await goBack(page);
  }
}

/** The screens behind the rows of Anna's lists. Begins with every tab on its first screen, and ends on the profile. */
export async function visitOwnRecords(page: Page, look: Look) {
  await openTab(page, 'P2P');
  await openP2PCoin(page, 'LTC', 'My offers');
  await myOfferCard(page, 1).getByText('80 USD/LTC').click();
  await myOfferDetail(page).waitFor();
  await look('own offer');
  await openDeal(page, 2);
  await dealScreen(page, 2).getByRole('button', { name: 'Chat Orders' }).click();
  await look('chat');

  await openPair(page, 'ETH/BTC');
  await look('trading');
  for (const name of ['Orders', 'Order history', 'Deals', 'My deals']) {
    await pairTab(page, name).click();
    await look(`pair: ${name}`);
  }

  await openCoin(page, 'BTC');
  await addressRows(page).last().click();
  await look('address');
  await goBack(page);
  await page.getByRole('tab', { name: 'Transactions' }).click();
  await look('transactions');
  await page.getByTestId('transaction').first().getByRole('button').first().click();
  await look('transaction');
  await goBack(page);
  await button(page, 'Send').click();
  await look('withdrawal');

  await openTab(page, 'Profile');
  for (const name of ['Statistics', 'Reviews']) {
    await page.getByRole('tab', { name }).click();
    await look(name);
  }
}
