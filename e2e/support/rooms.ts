import type { Page } from '@playwright/test';

import { button, goBack } from './controls';
import { messagesButton } from './dealChat';
import { dealScreen, openDeal } from './dealScreen';
import { openPair, pairTab } from './exchange';
import { myOfferCard, myOfferDetail, openP2PCoin, p2pDetail } from './market';
import { addressRows, openCoin } from './wallet';

const tabs = ['P2P', 'Exchange', 'Wallet', 'Profile', 'Settings'] as const;
type Tab = (typeof tabs)[number];

/** In any language. A tab shows the screen on which it was left. */
export const openTab = (page: Page, name: Tab) =>
  page.getByTestId('tab-bar').getByRole('tab').nth(tabs.indexOf(name)).click();

/** A walk that names each screen as it has opened, and goes on when it is asked for the next. */
export type Round = AsyncGenerator<string, void>;

export async function* visitTabs(page: Page, ...names: Tab[]): Round {
  for (const name of names) {
    await openTab(page, name);
    yield name;
  }
}

/** Begins and ends on the market's coin list. */
export async function* visitMarket(page: Page, dealId: number): Round {
  yield 'market';
  await page.getByRole('button', { name: /^Notifications/ }).click();
  await page.getByRole('dialog').waitFor();
  yield 'unread notices';
  await page.keyboard.press('Escape');
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await messagesButton(page).click();
  yield 'unread deals';
  await goBack(page);

  await openP2PCoin(page, 'LTC');
  yield 'offers';
  for (const name of ['My deals', 'My offers']) {
    await p2pDetail(page).getByRole('tab', { name }).click();
    yield name;
  }
  await goBack(page);
  await openDeal(page, dealId);
  yield 'deal';
  await goBack(page);
}

const settingsRows = {
  'Security settings': ['Login history'],
  'ZIZ address': [],
  'ZOR address': [],
  'Account settings': ['Trusted addresses', 'Requisites', 'Featured Users', 'Black list'],
  Notifications: [],
};

/** Begins and ends on the settings' menu. */
export async function* visitSettings(page: Page): Round {
  for (const [row, innerRows] of Object.entries(settingsRows)) {
    await page.getByTestId('settings-menu').getByRole('button', { name: row }).click();
    yield row;
    for (const innerRow of innerRows) {
      await button(page, innerRow).click();
      yield innerRow;
      await goBack(page);
    }
    await goBack(page);
  }
}

/** The screens that need no row of a list to be opened. Begins on the market's coin list, ends on the settings' menu. */
export async function* visitEveryRoom(page: Page, dealId: number): Round {
  yield* visitMarket(page, dealId);
  yield* visitTabs(page, 'Exchange', 'Wallet', 'Profile', 'Settings');
  yield* visitSettings(page);
}

// The screens behind the rows of Anna's lists. The tabs show their first screens before.

export async function* visitOwnOffer(page: Page): Round {
  await openTab(page, 'P2P');
  await openP2PCoin(page, 'LTC', 'My offers');
  await myOfferCard(page, 1).getByText('80 USD/LTC').click();
  await myOfferDetail(page).waitFor();
  yield 'own offer';
  await openDeal(page, 2);
  await dealScreen(page, 2).getByRole('button', { name: 'Chat Orders' }).click();
  yield 'chat';
}

export async function* visitPair(page: Page): Round {
  await openPair(page, 'ETH/BTC');
  yield 'trading';
  for (const name of ['Orders', 'Order history', 'Deals', 'My deals']) {
    await pairTab(page, name).click();
    yield `pair: ${name}`;
  }
}

export async function* visitCoin(page: Page): Round {
  await openCoin(page, 'BTC');
  await addressRows(page).last().click();
  yield 'address';
  await goBack(page);
  await page.getByRole('tab', { name: 'Transactions' }).click();
  yield 'transactions';
  await page.getByTestId('transaction').first().getByRole('button').first().click();
  yield 'transaction';
  await goBack(page);
  await button(page, 'Send').click();
  yield 'withdrawal';
}

export async function* visitProfile(page: Page): Round {
  for (const name of ['Statistics', 'Reviews']) {
    // It is read as it is opened, and not for each of its tabs.
    for (const tab of ['Settings', 'Profile'] as const) await openTab(page, tab);
    await page.getByRole('tab', { name }).click();
    yield name;
  }
}
