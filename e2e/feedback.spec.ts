/*
 * Covers the prompt that asks for a review of earlier withdrawals when the withdrawal form is
 * opened. After the common sign-in a test sets up the waiting withdrawals in the sandbox, and only
 * then opens the form, which has to find them there. The answers to a review are steered through
 * the sandbox as well, and its record of requests shows how many were really sent.
 */
import type { Page } from '@playwright/test';

import { signIn } from './support/signIn';
import { expect, test } from './support/test';
import { openWithdrawal, withdrawalScreens } from './support/withdrawal';

const SEND_REVIEW = '/v2/mobile/review/send';

async function openForm(page: Page) {
  await openWithdrawal(page, 'BTC');
  const prompt = page.getByRole('dialog', { name: 'Leave feedback' });
  // Locators are looked up anew at each use, so these three also serve the prompts that follow the
  // first one.
  return {
    prompt,
    review: prompt.getByPlaceholder('Leave your review'),
    send: prompt.getByRole('button', { name: 'Send' }),
  };
}

async function expectBackInWallet(page: Page) {
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(withdrawalScreens(page).address).toBeHidden();
  await expect(page.getByTestId('available-balance')).toBeVisible();
}

test.beforeEach(({ page, sandbox }) => signIn(page, sandbox));

test('three withdrawals take three reviews', async ({ page, sandbox }) => {
  await sandbox.act('withdrawalsAwaitingFeedback', { currency: 'BTC', count: 3 });
  const { prompt, review, send } = await openForm(page);
  await expect(prompt.getByLabel('Name')).toHaveValue(/Anna/i);

  // The two texts lie just outside the limits: 4 characters against a minimum of 5, and 5,001
  // against a maximum of 5,000.
  for (const text of ['Fine', 'x'.repeat(5001)]) {
    await review.fill(text);
    await expect(prompt).toContainText('Review length should be 5-5,000 characters');
    await expect(send).toBeDisabled();
  }

  // Each amount doubles as the review text. It has 5 characters, the shortest length allowed,
  // which leaves 5,000 - 5 = 4,995. Waiting for the amount first makes sure that the next prompt
  // has come before it is filled in.
  for (const amount of ['0.007', '0.014', '0.021']) {
    await expect(prompt).toContainText(`in the amount of ${amount} BTC`);
    // In the first round the field still holds the 5,001 letters from above; only the later
    // prompts must start empty.
    if (amount !== '0.007') await expect(review).toHaveValue('');
    await review.fill(amount);
    await expect(prompt).toContainText('4,995 characters remaining');
    await send.click();
    await expect(page.getByTestId('toast')).toContainText('Review sent');
  }

  await expect(prompt).toBeHidden();
  await expect(withdrawalScreens(page).address).toBeEditable();
  const sent = await sandbox.requests(SEND_REVIEW);
  // The sandbox lists the newest request first, so the order is the reverse of the sending.
  expect(sent.map(({ status, fields }) => [status, fields.text])).toEqual([
    [200, '0.021'],
    [200, '0.014'],
    [200, '0.007'],
  ]);
});

test('a review is kept after a failure, and sent once however often Send is tapped', async ({ page, sandbox }) => {
  await sandbox.act('withdrawalsAwaitingFeedback', { currency: 'BTC', count: 1 });
  const { prompt, review, send } = await openForm(page);
  await review.fill('All went well');

  await sandbox.next({ path: SEND_REVIEW, outcome: 'refuse', status: 500, body: { success: false } });
  await send.click();
  await expect(page.getByTestId('toast')).toContainText('Error');
  await expect(review).toHaveValue('All went well');

  // The delay keeps the first request open while the second click of the double click arrives.
  await sandbox.next({ path: SEND_REVIEW, outcome: 'delay', seconds: 1 });
  await send.dblclick();
  await expect(prompt).toBeHidden();
  // One request is the refused one, the other comes from the double click; a third would mean that
  // both clicks had sent.
  expect(await sandbox.requests(SEND_REVIEW)).toHaveLength(2);
});

test('a review whose answer is lost is not asked for again', async ({ page, sandbox }) => {
  await sandbox.act('withdrawalsAwaitingFeedback', { currency: 'BTC', count: 1 });
  const { prompt, review, send } = await openForm(page);
  await review.fill('All went well');
  await sandbox.next({ path: SEND_REVIEW, outcome: 'lose' });
  await send.click();
  // The prompt must close although the page never learns how the request ended.
  await expect(prompt).toBeHidden();
});

test("the prompt can't be put off, but the back key leaves the form", async ({ page, sandbox }) => {
  await sandbox.act('withdrawalsAwaitingFeedback', { currency: 'BTC', count: 1 });
  const { review } = await openForm(page);
  // A click aims at the centre by default, where the prompt may cover the backdrop, so a point
  // near the top is given. The click on the review field after it succeeds only if the prompt is
  // still open.
  await page.getByTestId('backdrop').click({ position: { x: 200, y: 20 } });
  await review.click();

  await page.goBack();
  await expectBackInWallet(page);
});

test('while withdrawals are off the form leads back into the wallet', async ({ page, sandbox }) => {
  await sandbox.act('withdrawalsOff', { currency: 'BTC', off: true });
  await sandbox.act('withdrawalsAwaitingFeedback', { currency: 'BTC', count: 1 });
  await openForm(page);

  await expect(page.getByText('Technical work on the server. The output is temporarily disabled.')).toBeVisible();
  await page.getByRole('button', { name: 'Into the wallet' }).click();
  await expectBackInWallet(page);
});
