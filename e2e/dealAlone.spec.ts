// One person against the sandbox's residents, who act by themselves as its clock moves on.
import type { Page } from '@playwright/test';

import type { SandboxClient } from '../sandbox/client';
import { button, field, goBack } from './support/controls';
import { chatMessages, say } from './support/dealChat';
import { dealStatus, takeStep } from './support/dealScreen';
import { openOffer, openP2PCoin } from './support/market';
import { enterPin } from './support/pin';
import { signIn } from './support/signIn';
import { accounts, expect, test } from './support/test';

/**
 * Plays a whole P2P deal through the app's screens as Boris, once buying LTC and once selling it,
 * up to both reviews. With autoplay on, the other side moves when letPass advances the sandbox's
 * clock, so the tests alternate between steps on the page and pauses. expectWatched holds a test
 * until the page listens for changes to its deal. Each test ends by reading the balance from the
 * sandbox, not from the page.
 */
const { boris } = accounts;
/** So long that a resident moves only when the test lets time pass. */
const PAUSE = 200;

/**
 * Counts in pauses, not seconds: 4 moves the clock by 800 seconds, and 0.5 by 100, half of a
 * resident's pause.
 */
const letPass = (sandbox: SandboxClient, pauses: number) => sandbox.act('clock', { seconds: pauses * PAUSE });
const coins = async (sandbox: SandboxClient) => (await sandbox.account(boris.email)).balances.LTC?.available;
const chatCard = (page: Page) => page.getByRole('button', { name: /^Chat Orders/ });

async function expectWatched(page: Page, sandbox: SandboxClient, status: string) {
  await expect(dealStatus(page)).toHaveText(status);
  const [deal] = (await sandbox.account(boris.email)).deals;
  // A change made before the page has subscribed could go by unseen, so the clock must not move
  // until this holds. Exactly 1 also rules out a second subscription left from an earlier visit to
  // the screen.
  await expect.poll(() => sandbox.listeners(`order_status_${deal?.id}`)).toBe(1);
}

async function exchangeReviews(page: Page, sandbox: SandboxClient) {
  await expectWatched(page, sandbox, 'Completed');
  await button(page, 'Leave feedback').click();
  await expect(page.getByText('Reviews (1)')).toBeVisible();
  await letPass(sandbox, 1);
  await page.getByText('Reviews (2)').click();
  await expect(page.getByTestId('deal-review').filter({ hasText: 'Clara' })).toContainText('All went well.');
}

test.beforeEach(async ({ page, sandbox }) => {
  await sandbox.act('autoplay', { on: true, seconds: PAUSE });
  await signIn(page, sandbox, boris);
});

test('a buyer goes from an offer to the reviews', async ({ page, sandbox }) => {
  await openP2PCoin(page, 'LTC');
  await openOffer(page, 20);
  await field(page, 'Amount to be paid').fill('40');
  await takeStep(page, 'To have a deal', 'Buy order 0.5 LTC');
  await expectWatched(page, sandbox, 'Open');
  await letPass(sandbox, 1);
  await expect(dealStatus(page)).toHaveText('Awaiting payment');

  await chatCard(page).click();
  await expect(page.getByText('No messages')).toBeVisible();
  await field(page, 'Message').fill('Paying now');
  // Both clicks happen within one call in the page, with no time between them for the button to be
  // disabled by a finished request. The one-element array below then demands a single message.
  await button(page, 'Send').evaluate((send: HTMLElement) => [send.click(), send.click()]);
  await expect(chatMessages(page)).toHaveText([/YouPaying now$/]);
  await letPass(sandbox, 0.5);
  await expect(chatMessages(page).last()).toContainText('Clara (Seller)');
  await say(page, 'Done');
  await expect(chatMessages(page)).toHaveCount(3);

  // Paying takes a while, and the token may not last that long.
  await sandbox.act('expireTokens', { email: boris.email });
  // The slow refresh overlaps with what the deal screen loads on return. The check for the error
  // text comes last, because a count of 0 would also hold before anything had been loaded.
  await sandbox.next({ path: '/v2/mobile/user/update-access', outcome: 'delay', seconds: 0.5 });
  await goBack(page);
  await expect(chatCard(page)).toContainText('3');
  await expectWatched(page, sandbox, 'Awaiting payment');
  await expect(page.getByText('The deal could not be refreshed')).toHaveCount(0);

  await takeStep(page, 'Report Payment', 'Are you sure you paid?');
  await expect(dealStatus(page)).toHaveText('Waiting for release');
  await letPass(sandbox, 4);
  await exchangeReviews(page, sandbox);
  // Buying 0.5 LTC gives 20.5 and selling 1 LTC in the other test gives 19, so both start from 20.
  expect(await coins(sandbox)).toBe('20.5');
});

test('a seller goes from an offer to the reviews', async ({ page, sandbox }) => {
  await sandbox.act('offer', { id: 900, type: 1, price: '90' });
  await openP2PCoin(page, 'LTC', 'Sale');
  await openOffer(page, 900);
  await field(page, 'Amount to be deposited').fill('1');
  await page.getByRole('button', { name: /^Requisites/ }).click();
  await page.getByRole('radio', { name: 'Salary card' }).click();
  await takeStep(page, 'To have a deal', 'Sell order 1 LTC');
  await expectWatched(page, sandbox, 'Awaiting payment');
  await letPass(sandbox, 3);
  await expect(dealStatus(page)).toHaveText('Waiting for release');
  await expect(chatCard(page)).toContainText('1/1');

  await chatCard(page).click();
  await button(page, 'Screenshot').click();
  const receipt = page.getByRole('dialog', { name: 'Screenshot' });
  // A picture that failed to load has a natural width of 0, even though its element is there.
  await expect(receipt.locator('img')).not.toHaveJSProperty('naturalWidth', 0);
  await receipt.click();
  await goBack(page);

  await takeStep(page, 'Confirm receipt of payment', "Confirm sending 1 LTC to Clara's balance");
  await enterPin(page, boris.pin);
  // No pause is needed before this, as the release is Boris's own step and completes the deal.
  await exchangeReviews(page, sandbox);
  expect(await coins(sandbox)).toBe('19');
});
