/*
 * Drives the withdrawal of coins through the browser, from the form over the data check and the
 * PIN window to the result, and compares the screen with what the sandbox service has recorded.
 * The helpers at the top each walk one stretch of that path and stop where a test may want to step
 * in. Before the step that triggers a request, a test arms the sandbox's next answer for its path
 * or holds the request in the browser, so the order of these calls matters. The expected sums
 * start from seeded balances such as anna's 1.25 BTC, so no test can build on the coins that
 * another has moved. The groups cover complete withdrawals, failing sends, pushes and restarts
 * during a send, and the form itself.
 */
import type { Page, Route } from '@playwright/test';

import type { SandboxClient } from '../sandbox/client';
import type { SeedAccount } from '../sandbox/frame/seedAccounts';
import { makeAddress, publicKeyOf } from '../sandbox/modules/wallet/addressForms';
import { button, retry, tapThrice, unknownOutcome } from './support/controls';
import { openDeal } from './support/dealScreen';
import { comeBack, leave, leaveAndReturn } from './support/foreground';
import { startOutage, holdAnswer, holdRequest, pauseRequest } from './support/hold';
import { enterPin, keypad } from './support/pin';
import { playPush } from './support/push';
import { openTab } from './support/rooms';
import { scanText } from './support/scanner';
import { signIn } from './support/signIn';
import { accounts, expect, test } from './support/test';
import { openWithdrawal, withdrawalScreens } from './support/withdrawal';

const { anna, boris, poor } = accounts;
const CHECK = '/v2/mobile/address/check';
const SEND = '/v2/mobile/transactions/send';
/**
 * Tests call this again for the expected value instead of keeping the first result, so the same
 * ticker has to give the same address each time.
 */
const outside = (ticker: string) => makeAddress(ticker, 'a stranger');

/**
 * Reads what the service holds, not what the page shows, so a stale or wrong display cannot
 * satisfy these expectations. The last parameter takes any account with an email and falls back to
 * anna.
 */
const balanceOf = async (sandbox: SandboxClient, ticker: string, { email } = anna) =>
  (await sandbox.account(email)).balances[ticker];
/**
 * Gives the first trade address of the coin, or an empty text when the account has none.
 */
const tradeAddressOf = async (sandbox: SandboxClient, ticker: string, { email } = anna) =>
  (await sandbox.account(email)).addresses[ticker]?.[0] ?? '';

/**
 * Signs in first, because the wallet is reachable only for a known account, and hands back the
 * locators of the withdrawal screens. A test that must intercept a request made while the form
 * opens cannot use this and calls the two steps itself.
 */
async function openForm(page: Page, sandbox: SandboxClient, ticker: string, account: SeedAccount = anna) {
  await signIn(page, sandbox, account);
  return openWithdrawal(page, ticker);
}

/**
 * Each fill replaces what the field held, so the same call also serves to change a form that is
 * already filled. It does not wait for the address check that follows; the callers do that by
 * waiting for totals or for Next.
 */
async function fillForm(page: Page, address: string, amount: string) {
  const screens = withdrawalScreens(page);
  await screens.address.fill(address);
  await screens.amount.fill(amount);
}

/**
 * Ends with the PIN asked for and nothing sent yet. Playwright's click waits until Next is
 * enabled, which covers an address check still under way. Tests that need the send itself to fail
 * arm the sandbox between this and enterPin, so that the requests made at Next do not use up the
 * answer.
 */
async function goToPin(page: Page) {
  const screens = withdrawalScreens(page);
  await screens.next.click();
  await screens.withdraw.click();
}

/**
 * Enters anna's PIN whatever account is signed in, so it suits her tests alone. It returns once
 * the digits are entered, without waiting for an answer, which lets callers hold the request or
 * lose its answer.
 */
async function send(page: Page) {
  await goToPin(page);
  await enterPin(page, anna.pin);
}

/**
 * For pickers whose rows are radios. Some lists, such as the trusted and the structure addresses,
 * take the row over only after a further press on Choose, which the caller has to add.
 */
async function pick(page: Page, picker: string, row: string) {
  await page.getByRole('button', { name: picker }).click();
  await page.getByRole('radio', { name: row }).click();
}

/**
 * Waits until the prompt is out of the document, so that the next step meets the result screen and
 * not a dialog that is still closing. An account that has already rated gets no prompt, and there
 * this would wait in vain.
 */
async function declineRating(page: Page) {
  const { ratingPrompt } = withdrawalScreens(page);
  await ratingPrompt.getByRole('button', { name: 'Close' }).click();
  await ratingPrompt.waitFor({ state: 'detached' });
}

test.describe('from the form to the result', () => {
  test('coins leave by the mailed link, and Close empties the form', async ({ page, sandbox }) => {
    const screens = await openForm(page, sandbox, 'BTC');
    // The spaces and the decimal comma are deliberate input: the request further down must carry
    // the bare address and 0.1, and the comment without its outer spaces.
    await fillForm(page, `  ${outside('BTC')} `, '0,1');
    await screens.comment.fill(' For the bicycle ');
    // 0.1 plus the two commissions, 0.000007 on chain and 0.000003 profit, makes 0.10001. The form
    // shows them as one sum, while the request names them apart.
    await expect(screens.totals).toContainText('Total conclusion0.10001 BTC');
    await pick(page, 'Network fee', 'High');
    await expect(screens.totals).toContainText('3 blocks ~30 minutes');

    await screens.next.click();
    await expect(screens.particulars).toContainText('Reserved for network commission0.00001 BTC');
    await screens.withdraw.click();
    await enterPin(page, anna.pin);
    await declineRating(page);

    await expect(page.getByText('An email has been sent to you.')).toBeVisible();
    await expect(page.getByRole('link', { name: 'see instructions' })).toBeVisible();
    await expect(screens.sent).toContainText('0.10001 BTC');
    expect((await sandbox.requests(SEND)).map(({ fields }) => fields)).toMatchObject([
      {
        address: outside('BTC'),
        amount: '0.1',
        comment: 'For the bicycle',
        commission_onchain: '0.000007',
        commission_profit: '0.000003',
        on_chain_btc_commission_priority: 'HIGH',
      },
    ]);
    // 1.25 - 0.10001 = 1.14999. Until the mailed link is opened the coins are only set aside, so
    // they count as waiting; opening it brings waiting to 0 and leaves 1.14999 as the total.
    expect(await balanceOf(sandbox, 'BTC')).toMatchObject({ available: '1.14999', waiting: '0.10001' });

    const [mail] = await sandbox.mailbox(anna.email);
    await fetch(mail?.link ?? '');
    expect(await balanceOf(sandbox, 'BTC')).toMatchObject({ waiting: '0', total: '1.14999' });

    await button(page, 'Close').click();
    await expect(screens.address).toHaveValue('');
    await expect(screens.comment).toHaveValue('');
    // The emptied form offers the minimum for BTC as its amount. After a lost answer the field
    // stays blank instead, as a later test expects.
    await expect(screens.amount).toHaveValue('0.00007');
    await button(page, 'Back').click();
    await expect(page.getByTestId('available-balance')).toContainText('1.14999');
  });

  test('a secure trusted address needs no mail, and back never shows the data check again', async ({
    page,
    sandbox,
  }) => {
    const screens = await openForm(page, sandbox, 'BTC');
    await pick(page, 'Trusted addresses', 'Cold wallet');
    await button(page, 'Choose').click();
    await screens.amount.fill('0.5');
    await send(page);
    await declineRating(page);
    await expect(page.getByText('Transaction successfully sent to the network.')).toBeVisible();
    await expect(page.getByRole('link', { name: 'see instructions' })).toHaveCount(0);

    // Going back from the result must skip the data check, from which the same withdrawal could be
    // confirmed a second time. It lands on a form without an address, where Next is off.
    await page.goBack();
    await expect(screens.address).toHaveValue('');
    await expect(screens.next).toBeDisabled();
    await expect(screens.particulars).toHaveCount(0);
  });

  test('a transfer to another account stays off the chain; who has rated is not asked again', async ({
    page,
    sandbox,
  }) => {
    const screens = await openForm(page, sandbox, 'BTC');
    // An address that belongs to another account of the service is what makes the transfer
    // off-chain; the form is filled like any other.
    const address = await tradeAddressOf(sandbox, 'BTC', boris);
    await fillForm(page, address, '0.25');
    await expect(screens.totals).toContainText(/Off-chain transfer commission.*0\.000001 BTC/);
    await send(page);
    await button(page, 'To rate').click();
    await expect(page.locator('iframe')).toHaveAttribute('src', /google-play/);
    await expect(screens.ratingPrompt).toHaveCount(0);
    await page.goBack();
    await expect(screens.sent).toBeVisible();
    await button(page, 'Close').click();

    // The second round leaves out declineRating on purpose: if the prompt came up again, it would
    // stand in the way of Close. The commission is 0.000001 here, so 0.25 becomes 0.250001.
    await fillForm(page, address, '0.25');
    await send(page);
    await expect(screens.sent).toContainText('0.250001 BTC');
    await button(page, 'Close').click();
    await expect(screens.address).toHaveValue('');
    expect(await balanceOf(sandbox, 'BTC', boris)).toMatchObject({ available: '1' });
  });

  test('PZM gets its key from the service, refuses a wrong one, and pays by the scale', async ({ page, sandbox }) => {
    const screens = await openForm(page, sandbox, 'PZM');
    const key = publicKeyOf(outside('PZM'));
    // Typed in lower case, the address is still recognised, and after the return from the PIN
    // window the field holds it in its proper upper-case form.
    await fillForm(page, outside('PZM').toLowerCase(), '500');
    await expect(screens.publicKey).toHaveValue(key);
    // The fee is a share of the amount: 0.5% of 500 is 2.5, so 502.5 PZM leave the balance.
    await expect(screens.totals).toContainText('Network fee2.5 PZM (0.5%)');

    await screens.publicKey.fill('wrong');
    await screens.publicKey.blur();
    await expect(page.getByText('Key and address do not match')).toHaveCount(2);
    await expect(screens.next).toBeDisabled();
    await screens.publicKey.fill(key);
    await screens.publicKey.blur();

    // Back in the PIN window leads to the form, not to the data check, which is why the send below
    // starts from Next again. Address and key must both have survived the trip.
    await goToPin(page);
    await page.getByRole('dialog').getByRole('button', { name: 'Back' }).click();
    await expect(screens.address).toHaveValue(outside('PZM'));
    await expect(screens.publicKey).toHaveValue(key);

    await send(page);
    await expect(screens.sent).toContainText('502.5 PZM');
    expect(await balanceOf(sandbox, 'PZM')).toMatchObject({ waiting: '502.5' });
    // One request for the key, although it was overwritten, restored and carried through the PIN
    // window: the pair already known is not asked for again.
    expect(await sandbox.requests('/v2/mobile/address/public-by-address')).toHaveLength(1);
  });

  test('a PZM key is asked for until the service answers, and goes with the address that it belongs to', async ({
    page,
    sandbox,
  }) => {
    const screens = await openForm(page, sandbox, 'PZM');
    // Loses one answer only, so the key that appears has come from a repeated request. That repeat
    // is silent, hence no toast.
    await sandbox.next({ path: '/v2/mobile/address/public-by-address', outcome: 'lose' });
    await fillForm(page, outside('PZM'), '500');
    await expect(screens.publicKey).toHaveValue(publicKeyOf(outside('PZM')));
    await expect(page.getByTestId('toast')).toHaveCount(0);

    // The key in the field belongs to the address before. If it stayed beside the scanned one, the
    // form would pair a key with a foreign address, so it has to go even though the service has no
    // new one to offer.
    await scanText(page, 'PRIZM-AAAA-BBBB-CCCC-EMPTY');
    await expect(page.getByTestId('toast')).toContainText('Address is not activated, enter the public key yourself');
    await expect(screens.publicKey).toHaveValue('');
    await expect(screens.next).toBeDisabled();
  });

  test('ZOR leaves the chosen structure address', async ({ page, sandbox }) => {
    const screens = await openForm(page, sandbox, 'ZOR');
    // Takes the second structure address, because the first is the one chosen without any action
    // of the user. With the first, the test would pass even if the choice were ignored.
    const source = (await sandbox.account(anna.email)).structureAddresses[1]?.address ?? '';
    await pick(page, 'Send from balance', 'From balance in structure');
    await pick(page, 'Choose a structure address', source);
    await button(page, 'Choose').click();

    // Two mistakes at once: the source as its own destination, and 2000 against a balance of
    // 1234.56789. Both messages must be shown together, and the two buttons below then mend one
    // each.
    await fillForm(page, source, '2000');
    await expect(page.getByText('The sender and the recipient are the same')).toBeVisible();
    await expect(page.getByText('Value is greater than the available balance')).toBeVisible();
    await button(page, 'To trade balance').click();
    await screens.withdrawAll.click();
    await expect(screens.amount).toHaveValue('1234.56789');

    await screens.next.click();
    await expect(screens.particulars).toContainText(`From the address of the structure${source}`);
    await screens.withdraw.click();
    await enterPin(page, anna.pin);
    await declineRating(page);
    // The trade balance now holds the 1234.56789 taken from the structure address on top of 2.5,
    // with nothing deducted on the way.
    expect(await balanceOf(sandbox, 'ZOR')).toMatchObject({ available: '1237.06789' });

    await button(page, 'Close').click();
    await expect(page.getByText('Value is greater than the available balance')).toBeVisible();
  });
});

test.describe('a send that fails', () => {
  test('a wrong PIN keeps the window open, and the right one sends', async ({ page, sandbox }) => {
    const screens = await openForm(page, sandbox, 'BTC');
    await fillForm(page, outside('BTC'), '0.1');
    await goToPin(page);
    await enterPin(page, '000000');
    await expect(page.getByRole('dialog', { name: 'Enter PIN' }).getByRole('alert')).toContainText(/PIN/i);

    await enterPin(page, anna.pin);
    await expect(screens.sent).toBeVisible();
    expect(await balanceOf(sandbox, 'BTC')).toMatchObject({ waiting: '0.10001' });
  });

  // Leaving the application takes the PIN window down but keeps the data check, so the user goes
  // on from Withdraw and nobody else finds a keypad one PIN away from a transfer.
  test('a return does not meet the keypad that would send the coins', async ({ page, sandbox }) => {
    const screens = await openForm(page, sandbox, 'BTC');
    await fillForm(page, outside('BTC'), '0.1');
    await screens.next.click();
    await screens.withdraw.click();
    await expect(page.getByTestId('pin-dots')).toBeVisible();
    await leaveAndReturn(page);
    await expect(page.getByTestId('pin-dots')).toHaveCount(0);
    await expect(screens.withdraw).toBeVisible();
  });

  test('who has left before a wrong PIN is refused is told so, and finds no keypad', async ({ page, sandbox }) => {
    const screens = await openForm(page, sandbox, 'BTC');
    await fillForm(page, outside('BTC'), '0.1');
    await goToPin(page);
    // The pause has to be in place before the last digit, which sends the request. Leaving while
    // it is paused puts the refusal after the departure, when the PIN window that would show it
    // has gone; the message therefore comes as a toast at the root.
    const letSend = await pauseRequest(page, SEND);
    await enterPin(page, '000000');
    await leave(page);
    await letSend();
    await comeBack(page);
    await expect(page.getByTestId('root-toast')).toContainText(/PIN/i);
    await expect(keypad(page)).toHaveCount(0);

    await sandbox.act('deal');
    await screens.withdraw.click();
    const letSendAgain = await pauseRequest(page, SEND);
    await enterPin(page, '000000');
    await openDeal(page, 60);
    // Makes sure that the toast of the first round has gone, so the one awaited after the release
    // can only come from the second refusal.
    await expect(page.getByTestId('root-toast')).toHaveCount(0);
    await letSendAgain();
    await expect(page.getByTestId('root-toast')).toContainText(/PIN/i);
  });

  test('a lock-out takes the PIN window away', async ({ page, sandbox }) => {
    await openForm(page, sandbox, 'BTC');
    await fillForm(page, outside('BTC'), '0.1');
    // The PIN entered below is the right one, so the timer comes from this answer and not from
    // counted wrong attempts.
    await sandbox.next({
      path: SEND,
      outcome: 'refuse',
      status: 400,
      body: { success: false, params: { code: ['600'] } },
    });
    await send(page);

    await expect(page.getByRole('timer')).toBeVisible();
    await expect(page.getByRole('dialog')).toHaveCount(0);
  });

  test('a refusal leads back to the filled form, which asks for the fees again', async ({ page, sandbox }) => {
    const screens = await openForm(page, sandbox, 'BTC');
    await fillForm(page, outside('BTC'), '0.1');
    await screens.comment.fill('Rent');
    await goToPin(page);
    // The service may wrap its message in markup. The toast is compared by its whole text, so the
    // tags must have been removed.
    const params = { commission_onchain: ['<p>The fee has changed</p>'] };
    await sandbox.next({ path: SEND, outcome: 'refuse', status: 400, body: { success: false, params } });
    const newFees = { success: true, params: { commission: { onchain: '0.002' } } };
    // Armed only after goToPin, since the check made at Next would otherwise take it. The outcome
    // "refuse" with status 200 simply gives the check a chosen body. It names an on-chain fee and
    // no profit, which counts as nothing: 0.1 + 0.002 = 0.102.
    await sandbox.next({ path: CHECK, outcome: 'refuse', status: 200, body: newFees });
    await enterPin(page, anna.pin);

    await expect(page.getByTestId('root-toast')).toHaveText('The fee has changed');
    await expect(screens.address).toHaveValue(outside('BTC'));
    await expect(screens.comment).toHaveValue('Rent');
    await expect(screens.totals).toContainText('Total conclusion0.102 BTC');
  });

  test('a lost answer is told as unknown, and the coins are taken once', async ({ page, sandbox }) => {
    const screens = await openForm(page, sandbox, 'BTC');
    await fillForm(page, outside('BTC'), '0.1');
    // The service carries the request out and only its answer is lost: the available balance falls
    // to 1.14999. The application cannot know this, so it must neither call the withdrawal failed
    // nor repeat it, and the single request counted below proves the latter.
    await sandbox.next({ path: SEND, outcome: 'lose' });
    await send(page);

    await expect(page.getByText('Available: 1.14999 BTC')).toBeVisible();
    await expect(screens.particulars).toHaveCount(0);
    await expect(screens.amount).toHaveValue('');
    await expect(screens.next).toBeDisabled();
    const notice = unknownOutcome(page);
    await expect(notice).toContainText('Check the BTC transactions before sending again');
    await expect(page.getByTestId('root-toast')).toHaveCount(0);
    expect(await sandbox.requests(SEND)).toHaveLength(1);

    await screens.amount.fill('0.2');
    await expect(notice).toBeInViewport();
    await button(page, 'Back').click();
    // So long is enough where the transactions are, but not beside the addresses.
    await page.waitForTimeout(1500);
    await button(page, 'Send').click();
    // The notice has outlasted the visit to the wallet, and a tap on it leads to the transactions.
    // Once the user has had these before him for a while, it has done its work and is gone from
    // the form.
    await notice.click();
    await expect(page.getByTestId('transaction').first()).toContainText('- 0.1 BTC');
    await page.waitForTimeout(1500);
    await button(page, 'Send').click();
    await expect(screens.amount).toBeVisible();
    await expect(notice).toHaveCount(0);
  });
});

test.describe('a push that opens another coin while the coins are being sent', () => {
  // Brings the application to another coin while the send is open, and only then lets the caller
  // decide how the request ends. Waiting for the ETH balance matters: an answer given earlier
  // would still meet the BTC screens.
  async function sendAndTapPush(page: Page, sandbox: SandboxClient, answer: (route: Route) => Promise<void>) {
    await openForm(page, sandbox, 'BTC');
    await fillForm(page, outside('BTC'), '0.1');
    // Not awaited here, because the request does not exist until send has entered the PIN;
    // awaiting it at once would block the test.
    const held = holdRequest(page, SEND);
    await send(page);
    const request = await held;
    await playPush(page, { kind: 'tap', data: { type: 'TRANSACTION_INPUT', CCY: 'eth' } });
    await expect(page.getByTestId('available-balance')).toContainText('ETH');
    await answer(request);
  }

  test('still gets the result, which closes to that coin and not to a form for it', async ({ page, sandbox }) => {
    await sendAndTapPush(page, sandbox, (request) => request.continue());
    await declineRating(page);
    await expect(withdrawalScreens(page).sent).toContainText('0.10001 BTC');
    await button(page, 'Close').click();
    await expect(page.getByTestId('available-balance')).toBeVisible();
  });

  test('hears of a lost answer, and gets no form for that coin', async ({ page, sandbox }) => {
    await sendAndTapPush(page, sandbox, (request) => request.abort());
    await expect(page.getByTestId('root-toast')).toContainText('Check the BTC transactions before sending again');
    await expect(page.getByTestId('available-balance')).toBeVisible();
    await expect(page.getByText('Send ETH')).toHaveCount(0);
  });
});

// The second value is both the expected content of the field and the switch for the title. For
// ltc, 0.2 followed by 5 gives 0.25, undisturbed by the news about BTC.
for (const [ccy, left] of [
  ['btc', ''],
  ['ltc', '0.25'],
] as const) {
  const outcome = left ? "does not interrupt another coin's" : 'ends, since its last digits would be another';
  test(`the typing of an amount in ${ccy} after a lost answer ${outcome}`, async ({ page, sandbox }) => {
    const request = await sendAndHold(page, sandbox);
    await playPush(page, { kind: 'tap', data: { type: 'TRANSACTION_INPUT', CCY: ccy } });
    await button(page, 'Send').click();
    const { amount } = withdrawalScreens(page);
    await amount.pressSequentially('0.2');
    await request.abort();
    await expect(page.getByText('No answer from the service').filter({ visible: true })).toBeVisible();
    // Types to whatever has the focus instead of to the field, as a user in full flow does. With
    // btc the notice has cleared the form, and a 5 that still landed there would stand as an
    // amount nobody meant.
    await page.keyboard.type('5');
    await expect(amount).toHaveValue(left);
  });
}

/** Sends 0.1 BTC, and gives the request before it reaches the service. */
async function sendAndHold(page: Page, sandbox: SandboxClient): Promise<Route> {
  await openForm(page, sandbox, 'BTC');
  await fillForm(page, outside('BTC'), '0.1');
  // Interception has to start before send, and the promise is awaited only after it. The caller
  // must end the route by continue, abort or fulfill; after abort the service has never seen the
  // request.
  const held = holdRequest(page, SEND);
  await send(page);
  return held;
}

test('a lost answer is told in another tab at once, and on the form when the user is back', async ({
  page,
  sandbox,
}) => {
  const request = await sendAndHold(page, sandbox);
  await sandbox.act('deal', { orderId: 60, buyer: anna.email, seller: boris.email });
  await openDeal(page, 60);
  // The user is on the deal when the send fails, so the toast reaches him there. The form keeps
  // its own notice for his return, with the amount emptied.
  await request.abort();

  await expect(page.getByTestId('root-toast')).toContainText('Check the BTC transactions before sending again');
  await openTab(page, 'Wallet');
  await expect(unknownOutcome(page)).toBeVisible();
  await expect(withdrawalScreens(page).amount).toHaveValue('');
});

test('who has been sent to the PIN meanwhile still hears that the coins are on their way', async ({
  page,
  sandbox,
}) => {
  const request = await sendAndHold(page, sandbox);
  // The end of a maintenance has every application start anew.
  await sandbox.act('maintenance', { on: false });
  // The PIN window of the withdrawal must be gone first; otherwise the keypad found next could
  // still be that one instead of the one that guards the restarted application.
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(keypad(page)).toBeVisible();
  // The restart has not dropped the open request: its answer still arrives and is reported above
  // the keypad, without unlocking anything.
  await request.continue();
  await expect(page.getByTestId('root-toast')).toHaveText('An email has been sent to you');
  await expect(keypad(page)).toBeVisible();
});

test('no other withdrawal leaves before the one that a restart left without an answer has got it', async ({
  page,
  sandbox,
}) => {
  const request = await sendAndHold(page, sandbox);
  // Lets the service take the coins now but keeps its answer back. From here on, the withdrawal is
  // done there and still open for the application.
  const response = await request.fetch();
  await sandbox.act('maintenance', { on: false });
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await enterPin(page, anna.pin);
  const screens = await openWithdrawal(page, 'BTC');
  await fillForm(page, outside('BTC'), '0.2');
  await goToPin(page);
  // The PIN window opens for the second withdrawal but offers no keypad, so the 0.2 cannot be
  // confirmed while the outcome of the 0.1 is unknown.
  await expect(page.getByRole('dialog')).toBeVisible();
  await expect(keypad(page)).toHaveCount(0);

  await request.fulfill({ response });
  await declineRating(page);
  // The result is that of the first withdrawal, 0.1 with its fees, and the count shows that the
  // second was not sent along with it.
  await expect(screens.sent).toContainText('0.10001 BTC');
  expect(await sandbox.requests(SEND)).toHaveLength(1);
});

test.describe('the form', () => {
  test('takes only amounts, and keeps Next off below the minimum and above the balance', async ({ page, sandbox }) => {
    const screens = await openForm(page, sandbox, 'BTC');
    await fillForm(page, outside('BTC'), '0.00006');
    // Each text is refused as a whole, so the field keeps the last valid value, 0.00006, which
    // lies just under the minimum of 0.00007.
    for (const text of ['.5', '1.2.3', '1a', '-5', '1e3']) await screens.amount.fill(text);
    await expect(screens.amount).toHaveValue('0.00006');
    await expect(screens.totals).toBeVisible();
    await expect(page.getByRole('alert')).toHaveText('Minimum withdrawal amount is 0.00007 BTC');
    await expect(screens.next).toBeDisabled();

    // Thirty digits before the point are cut to twelve and nine after it to eight, giving
    // 123456789012.12345678.
    await screens.amount.fill(`${'1234567890'.repeat(3)}.123456789`);
    await screens.amount.blur();
    await expect(screens.amount).toHaveValue('123456789012.12345678');
    await expect(page.getByRole('alert')).toHaveText('Value is greater than the available balance');
    await expect(screens.next).toBeDisabled();
  });

  test('"Withdraw All" waits for the fees and leaves nothing behind', async ({ page, sandbox }) => {
    const screens = await openForm(page, sandbox, 'BTC');
    // The delay leaves a moment in which the fees are unknown. The amount has to stay empty then,
    // since 1.25 without the fees deducted could not be sent; with them it becomes 1.25 - 0.00001
    // = 1.24999.
    await sandbox.next({ path: CHECK, outcome: 'delay', seconds: 1 });
    await screens.address.fill(outside('BTC'));
    await screens.withdrawAll.click();
    await expect(screens.amount).toHaveValue('');
    await expect(screens.amount).toHaveValue('1.24999');

    await send(page);
    await expect(screens.sent).toContainText('1.25 BTC');
    expect(await balanceOf(sandbox, 'BTC')).toMatchObject({ available: '0' });
  });

  test('never shows the fees of the address before while a check is late', async ({ page, sandbox }) => {
    const screens = await openForm(page, sandbox, 'BTC');
    await fillForm(page, await tradeAddressOf(sandbox, 'BTC', boris), '0.1');
    await expect(screens.totals).toContainText('Off-chain');

    // Moves from an off-chain to an on-chain address while the new check is slow. Showing no
    // totals is right here, because the old ones belong to boris's address. The click on Next then
    // waits until the new fees are in.
    await sandbox.next({ path: CHECK, outcome: 'delay', seconds: 2 });
    await fillForm(page, outside('BTC'), '0.1');
    await expect(screens.totals).toHaveCount(0);
    await expect(screens.next).toBeDisabled();
    await screens.next.click();
    await expect(screens.total).toContainText('0.10001 BTC');
  });

  test('repeats a check that got no answer or no fees, and calls the address not invalid', async ({
    page,
    sandbox,
  }) => {
    const screens = await openForm(page, sandbox, 'BTC');
    // Three answers that say nothing about the address, used up one after another: too many
    // requests, none at all, and a success without fees. The 429 carries success false and still
    // must not read as "Invalid address". The long timeout leaves room for the repeated checks.
    await sandbox.next({ path: CHECK, outcome: 'refuse', status: 429, body: { success: false } });
    await sandbox.next({ path: CHECK, outcome: 'lose' });
    await sandbox.next({ path: CHECK, outcome: 'refuse', status: 200, body: { success: true } });
    await fillForm(page, outside('BTC'), '0.1');

    await expect(page.getByText('No answer from the service. Checking again…')).toBeVisible();
    await expect(page.getByText('Invalid address')).toHaveCount(0);
    await expect(screens.next).toBeDisabled();
    await expect(screens.next).toBeEnabled({ timeout: 15_000 });
  });

  test('loads the limits of its coin where only those of the coin before are held', async ({ page, sandbox }) => {
    // Opening PZM first leaves its limits in memory. With a minimum of 1 PZM, they would wrongly
    // reject the 0.5 BTC entered later.
    const screens = await openForm(page, sandbox, 'PZM');
    await screens.amount.fill('0.5');
    await expect(page.getByRole('alert')).toHaveText('Minimum withdrawal amount is 1 PZM');
    await button(page, 'Back').click();
    await page.goBack();

    const isDetails = ({ pathname }: URL) => pathname === '/v2/mobile/user/wallet-detail';
    // Unlike an armed answer, which serves one request, this refuses each request for the details
    // until endOutage is called. The balance is still shown, so Next is held back by the missing
    // limits alone.
    const endOutage = await startOutage(page, isDetails, (request) =>
      request.fulfill({ status: 400, json: { success: false } }),
    );
    await openWithdrawal(page, 'BTC');
    await fillForm(page, outside('BTC'), '0.5');
    await expect(page.getByText('Available: 1.25 BTC')).toBeVisible();
    await expect(page.getByText('No answer from the service. Checking again…')).toBeVisible();
    await expect(screens.next).toBeDisabled();

    endOutage();
    await expect(screens.next).toBeEnabled({ timeout: 10_000 });
  });

  test('is left by an impatient finger for the data check, and not for the PIN behind it', async ({
    page,
    sandbox,
  }) => {
    const screens = await openForm(page, sandbox, 'BTC');
    await fillForm(page, outside('BTC'), '0.1');
    await expect(screens.next).toBeEnabled();
    // Further taps may fall on the data check that has just appeared, where a press on Withdraw
    // would open the keypad.
    await tapThrice(screens.next);
    await expect(screens.total).toBeVisible();
    await expect(keypad(page)).toHaveCount(0);
    await screens.withdraw.click();
    await expect(keypad(page)).toBeVisible();
  });

  test('checks the destination once more at Next, and goes on with the newest fees', async ({ page, sandbox }) => {
    const screens = await openForm(page, sandbox, 'BTC');
    await fillForm(page, outside('BTC'), '0.1');
    await expect(screens.next).toBeEnabled();
    // The address passed while it was typed, so this refusal can only meet the further check made
    // at Next. Success false with status 200 is a real verdict, and the form reports the address
    // as invalid.
    await sandbox.next({ path: CHECK, outcome: 'refuse', status: 200, body: { success: false } });
    await screens.next.click();
    await expect(page.getByText('Invalid address')).toBeVisible();

    // Leaving the field checks the address again and clears the verdict. The following check
    // brings new fees, and the data check must count with these: 0.1 + 0.02 + 0.01 = 0.13.
    await screens.address.focus();
    await screens.address.blur();
    await expect(screens.next).toBeEnabled();
    const newFees = { success: true, params: { commission: { onchain: '0.02', profit: '0.01' } } };
    await sandbox.next({ path: CHECK, outcome: 'refuse', status: 200, body: newFees });
    await screens.next.click();
    await expect(screens.total).toContainText('0.13 BTC');
  });

  test('goes on with a press that waits for the check when the phone has slept over it', async ({ page, sandbox }) => {
    const screens = await openForm(page, sandbox, 'BTC');
    // Twenty seconds outlast Playwright's default wait for an expectation, so the amount can only
    // arrive in time through a check begun anew on return. The same holds for Next below: the
    // press is remembered, and the user need not repeat it.
    await sandbox.next({ path: CHECK, outcome: 'delay', seconds: 20 });
    await screens.address.fill(outside('BTC'));
    await screens.withdrawAll.click();
    await leaveAndReturn(page);
    await expect(screens.amount).toHaveValue('1.24999');

    await sandbox.next({ path: CHECK, outcome: 'delay', seconds: 20 });
    await screens.next.click();
    await leaveAndReturn(page);
    await expect(screens.withdraw).toBeVisible();
  });

  test('shows the newest fees after a return', async ({ page, sandbox }) => {
    const screens = await openForm(page, sandbox, 'BTC');
    await fillForm(page, outside('BTC'), '0.1');
    await expect(screens.next).toBeEnabled();
    const newFees = { success: true, params: { commission: { onchain: '0.02', profit: '0.01' } } };
    await sandbox.next({ path: CHECK, outcome: 'refuse', status: 200, body: newFees });
    await leaveAndReturn(page);
    await expect(screens.totals).toContainText('0.13 BTC');
  });

  test('is filled by a scanned invoice, but not by its "1e5"', async ({ page, sandbox }) => {
    const screens = await openForm(page, sandbox, 'BTC');
    // The scanned text is address, amount and comment, parted by colons. 0.02 with the fees makes
    // 0.02001.
    await scanText(page, `${outside('BTC')}:0.02:Dinner`);
    await expect(screens.comment).toHaveValue('Dinner');
    await expect(screens.totals).toContainText('0.02001 BTC');

    // JavaScript would read 1e5 as 100000. The form refuses the notation and clears the amount, so
    // the 0.02 of the invoice before does not stay beside the new scan.
    await scanText(page, `${outside('BTC')}:1e5`);
    await expect(screens.amount).toHaveValue('');
    await expect(screens.next).toBeDisabled();
  });

  test('asks for a code word before the data check', async ({ page, sandbox }) => {
    // This account needs coins first, or the amount would keep Next off and the code word would
    // not be asked for.
    await sandbox.act('deposit', { email: poor.email, currency: 'BTC', amount: '1' });
    const screens = await openForm(page, sandbox, 'BTC', poor);
    await fillForm(page, outside('BTC'), '0.1');
    await screens.next.click();
    await page.getByRole('textbox', { name: 'Codeword' }).fill('river');
    await page.getByRole('textbox', { name: 'Repeat code word' }).fill('river');
    await button(page, 'Create').click();

    // Creating the code word leads back to the form and not onwards, so Next has to be pressed
    // once more.
    await screens.next.click();
    await expect(screens.total).toContainText('0.10001 BTC');
  });

  test('lets ZOR go only to the own trade balance under a moratorium for arbitrage', async ({ page, sandbox }) => {
    await sandbox.act('moratorium', { email: anna.email, reasons: [7] });
    const screens = await openForm(page, sandbox, 'ZOR');
    await expect(page.getByText('you can only withdraw to your trading balance')).toBeVisible();
    await expect(screens.address).toHaveCount(0);
    await pick(page, 'Send from balance', 'From balance in structure');
    await screens.amount.fill('1');
    await screens.next.click();
    await expect(screens.particulars).toContainText(`To address${await tradeAddressOf(sandbox, 'ZOR')}`);
    await button(page, 'Back').click();

    await sandbox.act('moratorium', { email: anna.email, reasons: [7, 1] });
    // Under both reasons the address field is back, and fill waits for it, which also gives the
    // change time to reach the page. Yet Next stays off even for the own trade address and the
    // full 12.5.
    await fillForm(page, await tradeAddressOf(sandbox, 'ZOR'), '');
    await screens.withdrawAll.click();
    await expect(screens.amount).toHaveValue('12.5');
    await expect(screens.next).toBeDisabled();
  });

  test('leads from an empty list of trusted addresses to adding one', async ({ page, sandbox }) => {
    await openForm(page, sandbox, 'LTC');
    await button(page, 'Trusted addresses').click();
    await button(page, 'Add').click();

    await expect(page.getByRole('heading', { name: 'Trusted addresses' })).toBeVisible();
    await expect(page.getByText('Send LTC')).toHaveCount(0);
  });

  test('offers structure addresses as a source also when they could not be loaded at first', async ({
    page,
    sandbox,
  }) => {
    const path = '/v2/mobile/address/structure-address-list';
    await sandbox.next({ path, outcome: 'refuse', status: 400, body: { success: false } });
    await openForm(page, sandbox, 'ZOR');
    await pick(page, 'Send from balance', 'From balance in structure');
    await withdrawalScreens(page).amount.fill('1');
    // The list was refused, so the balance of the source is unknown. That must not be treated as
    // zero, or any amount would be called too great. Opening the picker asks for the list again.
    await expect(page.getByText('greater than the available balance')).toHaveCount(0);
    await button(page, 'Choose a structure address').click();
    await page.getByRole('dialog').getByRole('radio').first().click();
    await button(page, 'Choose').click();
    await withdrawalScreens(page).address.fill(outside('ZOR'));
    await expect(page.getByText('Available: 12.5 ZOR')).toBeVisible();
  });

  test('takes the first structure address when they come after the choice, and keeps what was typed', async ({
    page,
    sandbox,
  }) => {
    const [first] = (await sandbox.account(anna.email)).structureAddresses;
    await signIn(page, sandbox, anna);
    // Placed between signing in and opening the form, so that the choice of the source is made
    // while the list is still on its way.
    const answer = await holdAnswer(page, '/v2/mobile/address/structure-address-list');
    const screens = await openWithdrawal(page, 'ZOR');
    await pick(page, 'Send from balance', 'From balance in structure');
    await screens.address.fill(outside('ZOR'));
    await screens.amount.fill('1');
    answer();
    await expect(page.getByText('Available: 12.5 ZOR')).toBeVisible();
    await screens.next.click();
    await expect(screens.particulars).toContainText(`From the address of the structure${first!.address}`);
    await expect(screens.total).toContainText('1 ZOR');
  });

  test('has the balance of the moment, though it could not be read at once after a lost connection', async ({
    page,
    sandbox,
  }) => {
    const screens = await openForm(page, sandbox, 'BTC');
    await screens.address.fill(outside('BTC'));
    await expect(page.getByText('Available: 1.25 BTC')).toBeVisible();
    // Waits until the page listens for balance changes. A feed dropped earlier would not be a lost
    // connection for this page.
    await expect.poll(() => sandbox.listeners(`changeUserBalance${anna.userId}`)).toBe(1);
    // Armed before the feed is dropped, since reconnecting makes the page read the wallet at once,
    // and that very reading has to fail. The deposit is announced to nobody, so 2.25 can only come
    // from a later attempt.
    await sandbox.next({ path: '/v2/mobile/user/new-wallet', outcome: 'lose' });
    await sandbox.act('dropFeed');
    await sandbox.act('deposit', { currency: 'BTC', amount: '1' });
    await expect(page.getByText('Available: 2.25 BTC')).toBeVisible({ timeout: 15_000 });
  });

  test('reads the balance of the chosen structure address again after a return', async ({ page, sandbox }) => {
    await openForm(page, sandbox, 'ZOR');
    await pick(page, 'Send from balance', 'From balance in structure');
    await withdrawalScreens(page).address.fill(outside('ZOR'));
    await expect(page.getByText('Available: 12.5 ZOR')).toBeVisible();

    // Passes the real answer on with one entry, its balance changed to 3. The new figure on the
    // screen proves that the return has led to a fresh reading.
    await page.route('**/structure-address-list?*', async (route) => {
      const response = await route.fetch();
      const { params, ...answer } = await response.json();
      await route.fulfill({ json: { ...answer, params: [{ ...params[0], balance: '3' }] } });
    });
    await leaveAndReturn(page);
    await expect(page.getByText('Available: 3 ZOR')).toBeVisible();
  });

  test('keeps a trusted address marked while the list is read again', async ({ page, sandbox }) => {
    await openForm(page, sandbox, 'BTC');
    await button(page, 'Trusted addresses').click();
    const marked = page.getByRole('radio', { name: 'Cold wallet' });
    await marked.click();
    // Held back so that the state during the reading can be seen: the mark stays, but Choose is
    // off until the list confirms that the address is still there.
    const answer = await holdAnswer(page, '/v2/mobile/allowedaddresses/list');
    await leaveAndReturn(page);
    await expect(button(page, 'Choose')).toBeDisabled();
    await expect(marked).toBeChecked();
    answer();
    await expect(button(page, 'Choose')).toBeEnabled();
    await expect(marked).toBeChecked();
  });

  test('does not call trusted addresses none that could not be loaded', async ({ page, sandbox }) => {
    await openForm(page, sandbox, 'BTC');
    const path = '/v2/mobile/allowedaddresses/list';
    await sandbox.next({ path, outcome: 'refuse', status: 400, body: { success: false } });
    await button(page, 'Trusted addresses').click();
    await retry(page);
    await expect(page.getByRole('radio', { name: 'Cold wallet' })).toBeVisible();

    // Another phone may have removed one since, to which no coins must go any more.
    await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
    // A list has been loaded by now, and the page could show it from memory. It must report the
    // failure instead and offer no row to choose.
    await sandbox.next({ path, outcome: 'refuse', status: 503 });
    await button(page, 'Trusted addresses').click();
    await expect(page.getByText('Try again later')).toBeVisible();
    await expect(page.getByRole('radio')).toHaveCount(0);
    await retry(page);
    await expect(page.getByRole('radio', { name: 'Cold wallet' })).toBeVisible();

    // The phone may also have slept over the open list.
    await page.route(`**${path}*`, (route) =>
      route.fulfill({ json: { success: true, params: { addresses: [], count: 0 } } }),
    );
    await leaveAndReturn(page);
    await expect(page.getByRole('radio')).toHaveCount(0);
  });
});
