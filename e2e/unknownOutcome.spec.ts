/*
 * Checks what the user is told when an order, a payment or the release of a deal was carried out
 * but its answer never came. The answer is lost either by telling the sandbox beforehand, or by
 * holding the request and calling loseAnswer once the user has moved elsewhere. On the screen
 * concerned a notice stands; on another one a toast names the matter and leads back to it. The
 * tests then follow notice or toast to the order, payment or deal, and check that the notice lasts
 * long enough and that nothing is sent twice.
 */
import type { Page, Route } from '@playwright/test';

import { makeAddress } from '../sandbox/modules/wallet/addressForms';
import { button, goBack, unknownOutcome } from './support/controls';
import { dealScreen, openDeal, takeStep } from './support/dealScreen';
import { openPair, pairDetail, pairTab } from './support/exchange';
import { holdRequest, pauseRequest } from './support/hold';
import { enterPin } from './support/pin';
import { playPush } from './support/push';
import { signIn } from './support/signIn';
import { accounts, expect, test } from './support/test';
import { fillLimitOrder, fillMarketOrder, formField, submitButton } from './support/trading';
import { openCoin } from './support/wallet';
import { openWithdrawal, withdrawalScreens } from './support/withdrawal';

const { anna } = accounts;
const SALE = '/v2/mobile/trading/sale';
const SEND = '/v2/mobile/transactions/send';
const CHANGE = '/v2/mobile/order/change';

test.use({ language: 'en' });

const toast = (page: Page) => page.getByTestId('root-toast');

/** The service carries the request out, and its answer is lost on the way. */
async function loseAnswer(request: Route) {
  // The fetch has to come first: with the abort alone the service would never get the request, and
  // there would be no order to find.
  await request.fetch();
  await request.abort();
}

test('a lost order is told of by its pair, and its form is empty for who comes back to it', async ({
  page,
  sandbox,
}) => {
  await signIn(page, sandbox, anna);
  await openPair(page, 'BTC/USDT');
  await fillLimitOrder(page, 'Sell', '70000', '0.1');
  // Not awaited here, as the request is sent only by the click that follows; waiting at this point
  // would never end.
  const held = holdRequest(page, SALE);
  await submitButton(page).click();
  const request = await held;
  await goBack(page);
  await openPair(page, 'ETH/BTC');
  // A second form is filled before the answer is lost, to show that the loss neither clears it nor
  // puts a notice on the wrong pair.
  await fillLimitOrder(page, 'Sell', '0.9', '0.1');
  await loseAnswer(request);

  await expect(toast(page)).toContainText('Check your BTC/USDT orders');
  await expect(unknownOutcome(page)).toHaveCount(0);
  await expect(formField(page, 'amount')).toHaveValue('0.1');
  // Leads from ETH/BTC to the pair of the lost order, where the notice stands and the order is in
  // the list.
  await toast(page).getByRole('button').click();
  await expect(pairDetail(page)).toContainText('BTC');
  await expect(unknownOutcome(page)).toContainText('Check your BTC/USDT orders');
  await expect(page.getByTestId('active-order')).toContainText('70,000');
  await pairTab(page, 'Trading').click();
  await expect(formField(page, 'amount')).toHaveValue('');
});

test('who has only seen a list load is still told to look at it', async ({ page, sandbox }) => {
  await signIn(page, sandbox, anna);
  await openPair(page, 'BTC/USDT');
  await fillLimitOrder(page, 'Sell', '70000', '0.1');
  await sandbox.next({ path: SALE, outcome: 'lose' });
  // Holds the reading of the orders, so that the user arrives at a list that is still loading.
  const letRead = await pauseRequest(page, '/v2/mobile/trading/my-order');
  await submitButton(page).click();
  await unknownOutcome(page).click();
  // So long is enough to have read a list that is there.
  await page.waitForTimeout(2500);
  await expect(page.getByTestId('active-order')).toHaveCount(0);
  // Leaves before the list has come. The orders arrive unseen, so the notice must still be there
  // to be clicked below.
  await pairTab(page, 'Trading').click();
  await letRead();
  await unknownOutcome(page).click();
  await expect(page.getByTestId('active-order')).toContainText('70,000');
});

test('a lost market order is told of until the history, where it is, has been opened', async ({ page, sandbox }) => {
  await signIn(page, sandbox, anna);
  await openPair(page, 'BTC/USDT');
  await fillMarketOrder(page, 'Sell', '0.123');
  await sandbox.next({ path: SALE, outcome: 'lose' });
  await submitButton(page).click();
  await unknownOutcome(page).click();
  // A market order is not among the active ones, so looking at this list for a while must not end
  // the notice.
  await expect(page.getByText('No active orders')).toBeVisible();
  await page.waitForTimeout(2500);
  await pairTab(page, 'Trading').click();

  await unknownOutcome(page).click();
  await pairTab(page, 'Order history').click();
  await expect(page.getByTestId('finished-order').first()).toContainText('0.123');
  // The history is left open for a while with the order in sight; only after that is the notice
  // expected to be gone.
  await page.waitForTimeout(2500);
  await pairTab(page, 'Trading').click();
  await expect(unknownOutcome(page)).toHaveCount(0);
});

/**
 * Goes as far as the last button and leaves the PIN to the caller, so a test can also stop with
 * the payment not yet sent.
 */
async function pay(page: Page) {
  const screens = withdrawalScreens(page);
  await screens.address.fill(makeAddress('BTC', 'a stranger'));
  await screens.amount.fill('0.1');
  await screens.next.click();
  await screens.withdraw.click();
  return screens;
}

test('no filter hides a payment that got no answer', async ({ page, sandbox }) => {
  await signIn(page, sandbox, anna);
  await openCoin(page, 'BTC');
  await page.getByRole('tab', { name: 'Transactions' }).click();
  await button(page, /^Transactions, All/).click();
  await page.getByRole('radio', { name: /^Received/ }).click();
  // Makes sure that the filter really hides outgoing payments before one is lost.
  await expect(page.getByTestId('transaction').filter({ hasText: '- ' })).toHaveCount(0);

  await button(page, 'Send').click();
  await sandbox.next({ path: SEND, outcome: 'lose' });
  await pay(page);
  await enterPin(page, anna.pin);
  await unknownOutcome(page).click();
  // The notice has to lead to the payment although "Received" was chosen, a filter that would
  // leave it out.
  await expect(page.getByTestId('transaction').first()).toContainText('- 0.1 BTC');
});

test('a second data check above the form sends nothing after the first payment got no answer', async ({
  page,
  sandbox,
}) => {
  await signIn(page, sandbox, anna);
  await openWithdrawal(page, 'BTC');
  await pay(page);
  // Held from before the PIN, since entering it is what sends the payment.
  const held = holdRequest(page, SEND);
  await enterPin(page, anna.pin);
  const request = await held;
  // The tap on a push opens the withdrawal of another coin while the first payment is still
  // without an answer; from there the user goes back and starts BTC anew.
  await playPush(page, { kind: 'tap', data: { type: 'TRANSACTION_INPUT', CCY: 'eth' } });
  await expect(page.getByTestId('available-balance')).toContainText('ETH');
  await goBack(page);
  await openWithdrawal(page, 'BTC');
  // The second payment is filled in up to the PIN, which is not entered. The loss of the first
  // then has to close its particulars and empty the form.
  const screens = await pay(page);
  await loseAnswer(request);

  await expect(unknownOutcome(page)).toContainText('Check the BTC transactions');
  await expect(screens.particulars).toHaveCount(0);
  await expect(screens.amount).toHaveValue('');
  // One request in all: the second attempt has sent nothing.
  expect(await sandbox.requests(SEND)).toHaveLength(1);
});

test('a release without an answer names its deal on another one', async ({ page, sandbox }) => {
  await signIn(page, sandbox, anna);
  await sandbox.act('paidDeal');
  await sandbox.act('deal', { status: 3 });
  await openDeal(page, 57);
  await takeStep(page, 'Confirm receipt of payment', 'No. 57');
  // Catches the release as the PIN sends it, and keeps it open until another deal is on the
  // screen.
  const held = holdRequest(page, CHANGE);
  await enterPin(page, anna.pin);
  const request = await held;
  await openDeal(page, 60);
  await loseAnswer(request);

  await expect(toast(page)).toContainText('deal 57');
  // The notice belongs to deal 57 and must not stand on deal 60, where it could be taken for that
  // one's.
  await expect(unknownOutcome(page)).toHaveCount(0);
  await toast(page).getByRole('button').click();
  // Shows that the release was carried out even though its answer was lost.
  await expect(dealScreen(page, 57)).toContainText('Completed');
  await expect(unknownOutcome(page)).toContainText('deal 57');
});
