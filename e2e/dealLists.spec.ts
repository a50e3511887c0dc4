import type { Page } from '@playwright/test';

import { button, field, goBack, retry } from './support/controls';
import { chatMessages, dealCard, messagesButton } from './support/dealChat';
import { openP2PCoin } from './support/market';
import { signIn } from './support/signIn';
import { accounts, expect, test } from './support/test';

const { anna, boris } = accounts;
const LIST = '/v2/mobile/order/my-order-list';
const BLUE = 'rgb(36, 137, 229)';
const ORANGE = 'rgb(255, 107, 28)';

const cards = (page: Page) => page.getByTestId(/^deal-\d+$/).filter({ visible: true });

/** A list draws only the rows near the screen, and asks for a further page at its end. */
const scrollTo = (page: Page, list: string, id: number) =>
  expect(async () => {
    await page.getByTestId(list).evaluate((element) => (element.scrollTop += 400));
    await expect(dealCard(page, id)).toBeAttached({ timeout: 100 });
  }).toPass({ intervals: [0] });

test('own deals tell whose move it is, follow the other side, and are filtered', async ({ page, sandbox }) => {
  await signIn(page, sandbox);
  await sandbox.act('deal', { orderId: 60, seller: anna.email, buyer: boris.email });
  await sandbox.next({ path: LIST, outcome: 'refuse' });
  await openP2PCoin(page, 'LTC', 'My deals');
  await retry(page);

  await expect(dealCard(page, 60)).toContainText(/Sale LTC0\.5.*Boris.*Course 80 USD\/LTC.*You get 40.USD/);
  await expect(dealCard(page, 1)).toContainText(/Buy LTC1\.5.*Amount to be paid 120.USD.*Northern Bank/);
  for (const [id, status, color] of [
    [60, 'Is open', ORANGE],
    [3, 'Is open', BLUE],
    [1, 'Awaiting payment', ORANGE],
    [2, 'Waiting for release', BLUE],
  ] as const) {
    await expect(dealCard(page, id).getByText(status)).toHaveCSS('color', color);
  }

  await sandbox.act('counterpart', { orderId: 60, do: 'agree', by: anna.email });
  await expect(dealCard(page, 60).getByText('Awaiting payment')).toHaveCSS('color', BLUE);
  await sandbox.act('counterpart', { orderId: 60, text: 'Hello', by: boris.email });
  await expect(dealCard(page, 60).getByRole('img', { name: 'New messages' })).toBeVisible();
  await expect(dealCard(page, 1).getByRole('img', { name: 'New messages' })).toHaveCount(0);
  await scrollTo(page, 'my-deals', 12);

  await page.getByRole('checkbox', { name: 'Requiring attention' }).click();
  await expect(cards(page)).toHaveCount(2);
  await button(page, 'Filter').click();
  await field(page, 'Counterparty').fill(' Boris ');
  await page.getByRole('button', { name: /^Type of trade/ }).click();
  await page.getByRole('radio', { name: 'Buy' }).click();
  await button(page, 'Apply').click();
  await expect(cards(page)).toHaveText([/Buy LTC1\.5/]);
  expect((await sandbox.requests(LIST))[0]?.fields).toMatchObject({ attention: '1', username: 'Boris', type: '1' });

  await button(page, 'Filter').click();
  await button(page, 'Reset').click();
  await field(page, 'Deal number').fill('2');
  await button(page, 'Apply').click();
  await expect(page.getByText('You have no deals')).toBeVisible();
  await page.getByRole('checkbox', { name: 'Requiring attention' }).click();
  await expect(cards(page)).toHaveText([/Clara/]);

  await dealCard(page, 2).getByRole('link').click();
  await expect(page.getByRole('tab', { name: 'Statistics' })).toBeVisible();
});

test('very small rates and very large amounts keep their digits', async ({ page, sandbox }) => {
  await signIn(page, sandbox);
  for (const orderId of [13, 14, 15]) await sandbox.act('counterpart', { orderId });
  await messagesButton(page).click();
  await expect(dealCard(page, 13)).toContainText('BTC0.01234567');
  await expect(dealCard(page, 14)).toContainText('Course 0.0523 USD/PZM');
  await expect(dealCard(page, 15)).toContainText(/SHIB1,500,000.*Course 0\.00002 USD\/SHIB/);
});

test('unread deals come page by page, and those that are over are marked as read at once', async ({
  page,
  sandbox,
}) => {
  await signIn(page, sandbox);
  // The count of a start may have been read already.
  await expect.poll(() => sandbox.listeners(`changeUserBalance${anna.userId}`)).toBe(1);
  await sandbox.act('unreadDeals', { count: 12 });
  const ids = (await sandbox.account(anna.email)).unreadDeals.toSorted((a, b) => a - b);
  const [oldest = 0, cancelled = 0] = ids;
  await expect(messagesButton(page)).toHaveAccessibleName('Messages, 9+');
  await messagesButton(page).click();
  await scrollTo(page, 'unread-deals', oldest);

  await dealCard(page, cancelled).click();
  await expect(chatMessages(page)).toHaveText([new RegExp(`Deal ${cancelled} waits`)]);
  await expect(field(page, 'Message')).toHaveCount(0);
  await goBack(page);
  // The list is where it was left, without the deal that was read.
  await expect(dealCard(page, cancelled)).toHaveCount(0);
  await expect(dealCard(page, oldest)).toBeInViewport();

  await button(page, 'Mark as read all messages in finished deals').click();
  await expect(messagesButton(page)).toHaveAccessibleName('Messages, 6');
  await expect(cards(page)).toHaveText(Array.from({ length: 6 }, () => /Awaiting payment/));

  const [running = 0] = (await sandbox.account(anna.email)).unreadDeals;
  await sandbox.act('counterpart', { orderId: running, do: 'cancel' });
  await expect(dealCard(page, running)).toContainText('Canceled by');
});
