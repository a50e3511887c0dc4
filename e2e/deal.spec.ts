/*
 * Takes P2P deals through their states, with seller and buyer in separate browsers and the sandbox
 * as service, clock and arbitrator. A test usually creates a deal in a chosen state, opens it,
 * takes steps on the screens, and then compares the status on both sides, the last change sent and
 * the LTC balances. Many tests break the ordinary course: requests are refused, lost or held, the
 * feed is silent, or the user leaves in the middle of a step. Requests are armed or held before
 * the press that causes them, and that order matters throughout.
 */
import type { Page } from '@playwright/test';

import type { SandboxClient } from '../sandbox/client';
import { button, field, goBack, retry, unknownOutcome } from './support/controls';
import { chatMessages } from './support/dealChat';
import { dealScreen, dealStatus, openDeal, takeStep, watchDeal } from './support/dealScreen';
import { comeBack, leave, leaveAndReturn } from './support/foreground';
import { startOutage, holdAnswer } from './support/hold';
import { enterPin, keypad } from './support/pin';
import { signIn, waitForSecondReading } from './support/signIn';
import { accounts, expect, test as base } from './support/test';

/**
 * The steps of a deal go to this one path and differ in `status`: 2 when the seller agrees, 4 when
 * the coins are released.
 */
const CHANGE = '/v2/mobile/order/change';
const RECORD = '/v2/mobile/order/order';
const REQUISITES = '/v2/mobile/requisites/list';
const METHODS = '/v2/mobile/order/get-two-factor-method';
/**
 * Names both the button and the step that ends with the PIN.
 */
const RELEASE = 'Confirm receipt of payment';
const REVIEW = 'Leave your feedback on the transaction (optional)';
const BY_CARD = { paymentType: 21 };
const { anna, boris } = accounts;

/** Anna sells and Boris buys, each in a browser of their own. */
const test = base.extend<{ seller: Page; buyer: Page }>({
  // Playwright sets up a fixture only for a test that names it, so a test with `seller` alone runs
  // without a signed-in Boris.
  seller: async ({ page, sandbox }, provide) => {
    await signIn(page, sandbox, anna);
    await provide(page);
  },
  // The clock is replaced before the sign-in, so the application runs with the wrong date from its
  // start.
  buyer: async ({ otherPage: page, sandbox }, provide) => {
    // Whatever a device's clock says, the countdowns are the service's.
    await page.clock.install({ time: new Date('2001-02-03') });
    await signIn(page, sandbox, boris);
    await provide(page);
  },
});

/**
 * An account without LTC gives NaN, not 0.
 */
const coinsOf = async (sandbox: SandboxClient, { email }: { email: string }) =>
  Number((await sandbox.account(email)).balances.LTC?.available);
/**
 * The sandbox lists requests newest first; before any change the result is undefined.
 */
const lastChange = async (sandbox: SandboxClient) => (await sandbox.requests(CHANGE))[0]?.fields;
const dialog = (page: Page) => page.getByRole('dialog');

async function expectStatus(pages: Page[], name: string) {
  for (const page of pages) await expect(dealStatus(page)).toHaveText(name);
}

/**
 * The last dialog is the topmost, should another be open beneath it. Waiting for the picker to
 * show the row keeps the next step from being taken with the former choice.
 */
async function choose(page: Page, picker: RegExp, row: string) {
  await page.getByRole('button', { name: picker }).click();
  await dialog(page).last().getByText(row, { exact: true }).click();
  await expect(page.getByRole('button', { name: picker })).toContainText(row);
}

test('two users take a deal from the requisites to both reviews', async ({ seller, buyer, sandbox }) => {
  const both = [seller, buyer];
  // Read before the deal is created, because its 0.5 LTC may be set aside from then on.
  const [sellersCoins, buyersCoins] = [await coinsOf(sandbox, anna), await coinsOf(sandbox, boris)];
  await sandbox.act('deal');
  await watchDeal(both, sandbox, 60);
  await expect(dealScreen(buyer, 60)).toContainText('Do not transfer payment to the seller until he agrees');
  // The buyer's device stands in 2001, so 29 minutes can only be right if the countdown goes by
  // the service's time.
  await expect(buyer.getByRole('timer')).toHaveText(/^00:29:\d\d$/);
  // It is the seller's move, and the buyer may cancel only when the time for it is up.
  await expect(button(buyer, 'Cancel deal')).toHaveCount(0);

  // The chosen account outlives the reading that follows a look at another screen.
  await choose(seller, /^Requisites/, 'Savings');
  await seller.getByRole('link', { name: /Boris/ }).click();
  await expect(dealScreen(seller, 60)).toBeHidden();
  const readings = async () => (await sandbox.requests(REQUISITES)).length;
  // Counted before going back, so that a greater number proves a new reading of the accounts. Only
  // after it does the kept choice mean anything.
  const before = await readings();
  await goBack(seller);
  await expect.poll(readings).toBeGreaterThan(before);
  // The seller's screen has come back, and both sides must be listening before the step whose news
  // they are to receive.
  await expect.poll(() => sandbox.listeners('order_status_60')).toBe(2);
  await takeStep(seller, 'To have a deal', 'Make a deal on sale 0.5 LTC?');
  await expectStatus(both, 'Awaiting payment');
  // Account 2 is Savings, the one chosen before the visit to Boris's page.
  expect(await lastChange(sandbox)).toMatchObject({ orderId: '60', status: '2', bankAccountId: '2' });

  await expect(dialog(buyer)).toContainText('Transfer payment only from the bank "Northern Bank"!');
  // Escape must not dismiss the warning, as its button is still needed in the next line.
  await buyer.keyboard.press('Escape');
  await button(buyer, 'Clear').click();
  await expect(dealScreen(buyer, 60)).toContainText('To pay40 USD');
  await buyer.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  await button(buyer, 'Copy 0040817810099910004').click();
  await expect(buyer.getByTestId('toast')).toHaveText(/Requisite 0040817810099910004 copied/);
  await takeStep(buyer, 'Report Payment', 'Are you sure you paid?');
  await expectStatus(both, 'Waiting for release');
  await expect(button(buyer, RELEASE)).toHaveCount(0);

  await takeStep(
    seller,
    RELEASE,
    "Confirm sending 0.5 LTC to Boris's balance if you received payment under transaction No. 60",
  );
  // A wrong PIN first: it costs an attempt and must move no coins.
  await enterPin(seller, '135791');
  await expect(seller.getByRole('alert')).toContainText('Attempts left: 4');
  expect(await coinsOf(sandbox, boris)).toBe(buyersCoins);
  await enterPin(seller, anna.pin);
  await expectStatus(both, 'Completed');
  expect(await lastChange(sandbox)).toMatchObject({ orderId: '60', status: '4', method: 'email' });

  // One side's review reaches the other in the middle of writing.
  await expect.poll(() => sandbox.listeners('order_status_60')).toBe(2);
  await seller.getByRole('radio', { name: 'Neutral review' }).click();
  await field(seller, REVIEW).fill(' Paid a little late ');
  // Exactly 1000 characters fit. The text of 1001 is turned down as a whole, not cut, or the field
  // would hold the letter y.
  await field(buyer, REVIEW).fill('x'.repeat(1000));
  await field(buyer, REVIEW).fill('y'.repeat(1001));
  await expect(field(buyer, REVIEW)).toHaveValue('x'.repeat(1000));
  await expect(buyer.getByText('0 characters remaining', { exact: true })).toBeVisible();
  await button(buyer, 'Leave feedback').click();
  for (const page of both) await expect(page.getByText('Reviews (1)')).toBeVisible();
  await expect(field(buyer, REVIEW)).toHaveCount(0);
  // The other side's review brings a new reading, which must not touch the draft, not even the
  // blanks around it.
  await expect(field(seller, REVIEW)).toHaveValue(' Paid a little late ');
  await button(seller, 'Leave feedback').click();
  await buyer.getByText('Reviews (2)').click();
  const sellersReview = buyer.getByTestId('deal-review').filter({ hasText: 'Anna' });
  await expect(sellersReview).toContainText('Paid a little late');
  await expect(sellersReview.getByRole('img', { name: 'Neutral review' })).toBeVisible();

  // The seller loses just what the buyer gains, 0.5 LTC, so the deal carries no fee. The tolerance
  // is for floating point.
  expect(await coinsOf(sandbox, anna)).toBeCloseTo(sellersCoins - 0.5, 8);
  expect(await coinsOf(sandbox, boris)).toBeCloseTo(buyersCoins + 0.5, 8);
});

test('a side cancels on its own move at once, and on the other side’s when the time is up', async ({
  seller,
  buyer,
  sandbox,
}) => {
  const both = [seller, buyer];
  const sellersCoins = await coinsOf(sandbox, anna);

  // Each row gives the id, the state, who cancels and whether it is that side's move. State 1
  // waits for the seller and state 2 for the buyer, so all four pairings occur.
  for (const [orderId, status, canceller, isOwnMove] of [
    [60, 1, seller, true],
    [61, 2, buyer, true],
    [62, 1, buyer, false],
    [63, 2, seller, false],
  ] as const) {
    await sandbox.act('deal', { orderId, status, reactionSeconds: 600, paymentSeconds: 600, ...BY_CARD });
    await watchDeal(both, sandbox, orderId);
    if (!isOwnMove) {
      await expect(canceller.getByRole('timer')).toHaveText(/^00:(10:00|09:\d\d)$/);
      await expect(button(canceller, 'Cancel deal')).toHaveCount(0);
      // This leaves at most one of the 600 seconds. The countdown may thus still end on the
      // screen, and the next expectation waits for that.
      await sandbox.act('clock', { seconds: 599 });
      await button(canceller, 'Reload').click();
      await expect(button(canceller, 'Cancel deal')).toBeVisible();
      await expect(canceller.getByRole('timer')).toHaveCount(0);
    }
    const [trade, side] = canceller === buyer ? ['purchase', 'buyer'] : ['sale', 'seller'];
    // Only a buyer who was already asked to pay is warned, which is the case in deal 61.
    const warning = orderId === 61 ? ' If you have already paid, do not cancel' : '';
    await takeStep(canceller, 'Cancel deal', `Cancel order on ${trade} 0.5 LTC?${warning}`, 'Cancel');
    await expectStatus(both, `Canceled by ${side}`);
    // Compared exactly: a cancelled deal gives back all that it had set aside.
    expect(await coinsOf(sandbox, anna)).toBe(sellersCoins);
  }

  // The seller who is about to cancel learns that the buyer has paid after all.
  await sandbox.act('deal', { orderId: 64, status: 2, paymentSeconds: 0, ...BY_CARD });
  await watchDeal(both, sandbox, 64);
  // The seller is left with the open question, which must vanish by itself when the buyer's report
  // changes the state.
  await button(seller, 'Cancel deal').click();
  await takeStep(buyer, 'Report Payment', 'Are you sure you paid?');
  await expect(dialog(seller)).toHaveCount(0);
  await expectStatus(both, 'Waiting for release');
});

test('either side appeals, and the arbitrator rules for either', async ({ seller, buyer, sandbox }) => {
  const both = [seller, buyer];
  const [sellersCoins, buyersCoins] = [await coinsOf(sandbox, anna), await coinsOf(sandbox, boris)];

  await sandbox.act('deal', { status: 3 });
  await watchDeal(both, sandbox, 60);
  await buyer.getByText('Appeal to arbitration').click();
  await expect(dialog(buyer)).toContainText('files with proof of payment');
  await button(buyer, 'Submit for Arbitration').click();
  await expectStatus(both, 'At arbitration');
  // The buyer has picked no cause, so this is the one sent by default.
  expect((await lastChange(sandbox))?.comment).toBe('sent the payment, but the seller did not release the funds');
  // While the appeal is merely lodged, the seller can still settle the deal by releasing. Under
  // status 712 below that is no longer possible.
  await expect(button(seller, RELEASE)).toBeEnabled();
  await expect(buyer.getByRole('button', { name: /^Chat Orders/ })).toContainText('1/1');
  await sandbox.act('arbitrate', { orderId: 60, status: 712 });
  // The comparison heeds case: the capital A alone tells this status from the one before.
  await expectStatus(both, 'At Arbitration');
  await expect(button(seller, RELEASE)).toHaveCount(0);
  await sandbox.act('arbitrate', { orderId: 60, status: 8 });
  await expectStatus(both, 'Executed by the arbitrator');
  for (const page of both) await expect(button(page, 'Leave feedback')).toBeVisible();

  await sandbox.act('deal', { orderId: 61, status: 3 });
  await watchDeal(both, sandbox, 61);
  await seller.getByText('Appeal to arbitration').click();
  await choose(seller, /^Indicate the cause/, 'Another reason');
  // Blanks are no reason, and around a real one they are cut off before sending.
  await field(seller, 'Enter reason').fill('   ');
  await expect(button(seller, 'Submit for Arbitration')).toBeDisabled();
  await field(seller, 'Enter reason').fill(' The receipt is forged ');
  await button(seller, 'Submit for Arbitration').click();
  await expectStatus(both, 'At arbitration');
  expect((await lastChange(sandbox))?.comment).toBe('The receipt is forged');
  await sandbox.act('arbitrate', { orderId: 61, status: 9 });
  await expectStatus(both, 'Canceled by the arbitrator');

  // Two deals of 0.5 LTC were decided but only one was paid out: ruling 8 gives the coins to the
  // buyer, ruling 9 returns them to the seller.
  expect(await coinsOf(sandbox, anna)).toBeCloseTo(sellersCoins - 0.5, 8);
  expect(await coinsOf(sandbox, boris)).toBeCloseTo(buyersCoins + 0.5, 8);
});

test('the seller agrees to be paid at the account that the question names', async ({ seller, sandbox }) => {
  await sandbox.act('deal');
  await watchDeal([seller], sandbox, 60);
  await choose(seller, /^Requisites/, 'Savings');
  await button(seller, 'To have a deal').click();
  await expect(dialog(seller)).toContainText('Requisites: Savings');

  // The account is deleted on another device, and another one takes its place.
  await seller.route(`**${REQUISITES}?*`, async (route) => {
    // The service's real answer is passed on with just Savings taken out, so everything else stays
    // as the application knows it.
    const response = await route.fetch();
    const { params, ...rest } = (await response.json()) as { params: { list: { name: string }[] } };
    const list = params.list.filter(({ name }) => name !== 'Savings');
    await route.fulfill({ response, json: { ...rest, params: { list } } });
  });
  // Coming back to the foreground makes the application read the accounts again while the question
  // is open.
  await leaveAndReturn(seller);
  await expect(dialog(seller)).toContainText('Requisites: Main card');
  await button(seller, 'Confirm').click();
  await expectStatus([seller], 'Awaiting payment');
  // What is sent has to agree with the name last shown in the question: account 1, the Main card,
  // and not the 2 of Savings.
  expect(await lastChange(sandbox)).toMatchObject({ bankAccountId: '1' });
});

test('a buyer whose time has run out is warned in place of being told to pay', async ({ buyer, sandbox }) => {
  // The deal gets its 600 seconds first, and then the service's clock passes them by one.
  await sandbox.act('deal', { status: 2, paymentSeconds: 600 });
  await sandbox.act('clock', { seconds: 601 });
  await openDeal(buyer, 60);
  await expect(dealScreen(buyer, 60)).toContainText('The time to pay has run out');
  await expect(dealScreen(buyer, 60)).not.toContainText('Pay for the transaction');
  // Nor does the warning of the bank say how.
  await expect(dialog(buyer)).toHaveCount(0);
});

test.describe('on the smallest phone', () => {
  test.use({ viewport: { width: 320, height: 568 } });

  test('whose move it is, by when and the button for it are in sight', async ({ seller, buyer, sandbox }) => {
    // Undefined means that this side has no step to take in that state, and no button is looked
    // for.
    for (const [orderId, status, move, sellersButton, buyersButton] of [
      [60, 1, 'Open', 'To have a deal', undefined],
      [61, 2, 'Awaiting payment', undefined, 'Report Payment'],
      [62, 3, 'Waiting for release', RELEASE, undefined],
    ] as const) {
      await sandbox.act('deal', { orderId, status, ...BY_CARD });
      await watchDeal([seller, buyer], sandbox, orderId);
      for (const [page, step] of [
        [seller, sellersButton],
        [buyer, buyersButton],
      ] as const) {
        await expect(dealStatus(page)).toHaveText(move);
        // A ratio of 1 asks for the whole element to be in view, not just an edge of it.
        await expect(dealStatus(page)).toBeInViewport({ ratio: 1 });
        await expect(page.getByText(/^(To pay|You get)$/)).toBeInViewport({ ratio: 1 });
        if (status !== 3) await expect(page.getByRole('timer')).toBeInViewport({ ratio: 1 });
        if (step) await expect(button(page, step)).toBeInViewport({ ratio: 1 });
      }
    }
  });

  test('a later reading leaves the cards, the place and what is typed, and shows a new message', async ({
    seller,
    sandbox,
  }) => {
    // In state 4 the review form is there, which gives the test something half typed to lose.
    await sandbox.act('deal', { status: 4 });
    await watchDeal([seller], sandbox, 60);
    await field(seller, REVIEW).fill('Half a sen');
    const chatCard = seller.getByRole('button', { name: /^Chat Orders/ });
    await chatCard.scrollIntoViewIfNeeded();
    // The field's box on the screen stands for the scroll position and for the height of all that
    // is above it.
    const place = () => field(seller, REVIEW).boundingBox();
    const before = await place();
    await expect(dealStatus(seller)).not.toBeInViewport();

    // Holding the answer keeps the reading under way, so the screen can be examined during it as
    // well as after it.
    const answer = await holdAnswer(seller, RECORD);
    // The wait is set up before the counterpart acts and awaited afterwards, so the request cannot
    // slip by.
    const reading = seller.waitForRequest(`**${RECORD}?*`);
    await sandbox.act('counterpart', { orderId: 60, by: boris.email });
    await reading;
    await expect(field(seller, REVIEW)).toHaveValue('Half a sen');
    expect(await place()).toEqual(before);
    answer();
    await expect(chatCard).toContainText('1/1');

    await chatCard.click();
    await expect(chatMessages(seller)).toHaveCount(1);
    await goBack(seller);
    await expect(field(seller, REVIEW)).toHaveValue('Half a sen');
    expect(await place()).toEqual(before);
  });
});

test('a refused step is told, and after a lost answer nothing is sent until the deal was read', async ({
  seller,
  sandbox,
}) => {
  const buyersCoins = await coinsOf(sandbox, boris);
  await sandbox.act('deal');
  // With the feed silent, only the application's own readings tell of a change.
  await seller.routeWebSocket(/./, () => {});
  // Loaded by its address, so that the page opens its socket anew and meets the silent route set
  // above.
  await seller.goto('/order/60');
  await enterPin(seller, anna.pin);

  await seller.getByRole('checkbox', { name: 'Enter data by hand' }).click();
  const text = seller.getByRole('textbox', { name: /^Text/ });
  await text.fill('By');
  // Two letters are too few for an agreement.
  await expect(button(seller, 'To have a deal')).toBeDisabled();
  await text.fill(' By phone ');
  await sandbox.next({ path: CHANGE, outcome: 'refuse', status: 400, body: { success: false, params: 'Not now' } });
  await takeStep(seller, 'To have a deal', 'Make a deal on');
  await expect(seller.getByTestId('toast')).toContainText('Not now');
  // After a refusal the text stays as typed, so the seller need not enter it again.
  await expect(text).toHaveValue(' By phone ');

  // The service carries the step out and only the answer is lost. The outage of the deal's record
  // then keeps the application from finding out.
  await sandbox.next({ path: CHANGE, outcome: 'lose' });
  const endOutage = await startOutage(seller, `**${RECORD}?*`);
  await takeStep(seller, 'To have a deal', 'Make a deal on');
  await expect(unknownOutcome(seller)).toContainText('Check the status of deal 60');
  await expect(seller.getByText('The deal could not be refreshed')).toBeVisible();
  // As long as the outcome is unknown, both steps are barred: the first may have been taken
  // already.
  for (const step of ['To have a deal', 'Cancel deal']) await expect(button(seller, step)).toBeDisabled();
  endOutage();
  await retry(seller);
  await expectStatus([seller], 'Awaiting payment');
  await expect(button(seller, 'Copy By phone')).toBeVisible();

  await sandbox.act('deal', { orderId: 61, status: 3 });
  await openDeal(seller, 61);
  // The notice concerns deal 60 and must not follow the seller to another one.
  await expect(unknownOutcome(seller)).toHaveCount(0);
  await seller.getByText('Appeal to arbitration').click();
  await button(seller, 'Submit for Arbitration').click();
  await expectStatus([seller], 'At arbitration');
  await takeStep(seller, RELEASE, 'No. 61');
  // Armed after the question and before the PIN, since the release is sent only with the PIN.
  await sandbox.next({ path: CHANGE, outcome: 'lose' });
  await enterPin(seller, anna.pin);
  await expectStatus([seller], 'Completed');
  await expect(unknownOutcome(seller)).toBeVisible();
  // The refused agreement, the lost one, the appeal and the lost release. A fifth would mean that
  // a step was repeated without being asked for.
  expect(await sandbox.requests(CHANGE)).toHaveLength(4);
  expect(await coinsOf(sandbox, boris)).toBeCloseTo(buyersCoins + 0.5, 8);
});

test('a refusal that comes once another deal is open names its own', async ({ seller: page, sandbox }) => {
  await openDeal(page, 1);
  await expect(dialog(page)).toContainText('only from the bank');
  await button(page, 'Clear').click();
  await sandbox.next({ path: CHANGE, outcome: 'refuse', status: 400, body: { success: false, params: 'Not now' } });
  // The refusal is kept back until deal 2 is open, which makes the message arrive on a foreign
  // screen.
  const answer = await holdAnswer(page, CHANGE);
  await takeStep(page, 'Report Payment', 'Are you sure you paid?');
  await openDeal(page, 2);
  answer();
  await expect(page.getByTestId('toast')).toHaveText('Order 1: Not now');
});

test('a deal opened by a link shows what happened before the feed was there', async ({ seller, sandbox }) => {
  let letConnect = () => {};
  // The promise runs its function at once, so `letConnect` is the real resolver before anything
  // can call it.
  const isOver = new Promise<void>((resolve) => (letConnect = resolve));
  await sandbox.act('deal', { status: 2 });
  await seller.routeWebSocket(/./, (socket) => isOver.then(() => socket.connectToServer()));
  await seller.goto('/order/60');
  await enterPin(seller, anna.pin);
  await expectStatus([seller], 'Awaiting payment');
  // The payment is reported while the socket is still unconnected, so no event will tell of it.
  // The status can change only if the deal is read again once the feed is there.
  await sandbox.act('counterpart', { orderId: 60, do: 'pay', by: boris.email });
  letConnect();
  await expectStatus([seller], 'Waiting for release');
});

test('a release names its own deal, and waits for the second factor and for a moratorium', async ({
  seller,
  sandbox,
}) => {
  await sandbox.act('paidDeal');
  await sandbox.act('deal', { status: 3 });
  await openDeal(seller, 57);
  // The question about deal 57 is left open on purpose, to see that it does not stay on over deal
  // 60.
  await button(seller, RELEASE).click();
  await expect(dialog(seller)).toContainText('0.25 BTC');

  // The refusal below hits the next request for a deal's record. A reading of deal 57 still to
  // come would use it up.
  await waitForSecondReading(sandbox);
  await sandbox.next({ path: RECORD, outcome: 'refuse', status: 502 });
  const endOutage = await startOutage(seller, `**${METHODS}?*`);
  await openDeal(seller, 60);
  await expect(dialog(seller)).toHaveCount(0);
  await expect(dealScreen(seller, 60)).toContainText('Server error');
  // Deal 57 is in BTC and deal 60 in LTC, so any BTC here would be left over from the former deal.
  await expect(dealScreen(seller, 60)).not.toContainText('BTC');
  await retry(seller);

  await takeStep(seller, RELEASE, '0.5 LTC');
  // Without the list of methods the release cannot name its second factor, so the keypad must not
  // open at all.
  await expect(seller.getByTestId('toast')).toContainText('No answer from the service');
  await expect(keypad(seller)).toHaveCount(0);
  endOutage();
  await takeStep(seller, RELEASE, '0.5 LTC');
  await enterPin(seller, anna.pin);
  await expectStatus([seller], 'Completed');
  // The whole list is compared: the failed attempt sent nothing, and nothing went out for deal 57.
  expect((await sandbox.requests(CHANGE)).map(({ fields }) => fields)).toMatchObject([
    { orderId: '60', method: 'email' },
  ]);

  await sandbox.act('moratorium', { reasons: [9] });
  await seller.goto('/order/57');
  await enterPin(seller, anna.pin);
  await expect(button(seller, RELEASE)).toBeDisabled();
  await expect(dealScreen(seller, 57).getByTestId('moratorium')).toBeVisible();
});

test('a deal that was decided while the PIN was typed takes the place of the keypad', async ({ seller, sandbox }) => {
  await sandbox.act('deal', { status: 3 });
  await openDeal(seller, 60);
  await takeStep(seller, RELEASE, '0.5 LTC');
  // While the keypad is open, the appeal and the ruling against the buyer overtake the release.
  await sandbox.act('counterpart', { orderId: 60, do: 'appeal', by: boris.email });
  await sandbox.act('arbitrate', { orderId: 60, status: 9 });
  await enterPin(seller, anna.pin);
  // The PIN is right, yet the service refuses the change, and the screen must end on the ruling.
  await expect(seller.getByTestId('toast')).toHaveText('The deal cannot take this status now');
  await expectStatus([seller], 'Canceled by the arbitrator');
  await expect(keypad(seller)).toHaveCount(0);
});

test('a keypad that would release coins waits for nobody who has looked at another application', async ({
  seller,
  sandbox,
}) => {
  await sandbox.act('deal', { status: 3 });
  await openDeal(seller, 60);
  await takeStep(seller, RELEASE, '0.5 LTC');
  await expect(keypad(seller)).toBeVisible();
  await leaveAndReturn(seller);
  await expect(keypad(seller)).toHaveCount(0);
  // Only the keypad is given up; the release itself can be asked for again.
  await expect(button(seller, RELEASE)).toBeEnabled();
});

test('the keypad that releases coins opens for nobody who has gone to another application before it came', async ({
  seller,
  sandbox,
}) => {
  await sandbox.act('deal', { status: 3 });
  let letRead = () => {};
  const isRead = new Promise<void>((resolve) => (letRead = resolve));
  // Keeps the methods back, so the seller can leave between the confirmation and the keypad.
  await seller.route(`**${METHODS}*`, (route) => isRead.then(() => route.continue()));
  await openDeal(seller, 60);
  await takeStep(seller, RELEASE, '0.5 LTC');
  await leave(seller);
  letRead();
  // That something does not appear cannot be waited for, so a keypad opened by mistake gets a
  // second to show itself.
  await seller.waitForTimeout(1000);
  await comeBack(seller);
  await expect(button(seller, RELEASE)).toBeEnabled();
  await expect(keypad(seller)).toHaveCount(0);

  // The abandoned attempt must not block the next one.
  await takeStep(seller, RELEASE, '0.5 LTC');
  await expect(keypad(seller)).toBeVisible();
});

test('a deal that is missing, is somebody else’s, or comes with gaps', async ({ seller: page, sandbox }) => {
  await sandbox.act('deal', { seller: 'clara@example.com' });
  // Deal 999 does not exist and deal 60 is between others; the screen answers both in the same
  // words.
  for (const id of [999, 60]) {
    await openDeal(page, id);
    await expect(dealScreen(page, id)).toContainText('The deal was not found');
  }

  await page.route(`**${RECORD}?*`, async (route) => {
    const { params } = (await (await route.fetch()).json()) as { params: { order: object } };
    // The real record is stripped: no messages, no rules, no history, and Boris is missing among
    // the users.
    const order = { ...params.order, messages: undefined, rules: null };
    const users = { [anna.userId]: { name: 'Anna', amount_operations: 48 } };
    await route.fulfill({ json: { success: true, params: { order, users, history: [] } } });
  });
  await sandbox.act('deal', { orderId: 61, status: 2 });
  await openDeal(page, 61);
  // Without a name in the record, the other side is shown by id.
  await expect(page.getByRole('link', { name: `ID ${boris.userId}` })).toBeVisible();
  await expect(page.getByRole('timer')).toHaveCount(0);
  await sandbox.act('counterpart', { orderId: 61, by: boris.email });
  await page.getByRole('button', { name: /^Chat Orders/ }).click();
  await expect(chatMessages(page)).toContainText('Boris (Buyer)');

  await sandbox.next({ path: '/v2/mobile/order/order-review-list', outcome: 'refuse', status: 502 });
  await openDeal(page, 12);
  await expect(page.getByText('Reviews', { exact: true })).toBeVisible();
  // Looking at another deal and returning makes the refused reviews load again. Until then the
  // heading stands without a number.
  await openDeal(page, 61);
  await openDeal(page, 12);
  await page.getByText('Reviews (2)').click();
  await expect(page.getByTestId('deal-review')).toHaveCount(2);
  // The route above still answers for deal 12. It gives Anna 48 operations and no percentage,
  // which is shown as 0%.
  await expect(page.getByTestId('deal-review').filter({ hasText: 'Anna (48/0%)' })).toHaveCount(1);
});

test('a release that was left at its PIN has to be asked for anew', async ({ seller, sandbox }) => {
  await sandbox.act('deal', { status: 3 });
  await openDeal(seller, 60);
  await takeStep(seller, RELEASE, '0.5 LTC');
  await keypad(seller).waitFor();
  const tab = (name: string) => seller.getByTestId('tab-bar').getByRole('tab', { name });
  // The keypad is left open and not closed by the user, so changing the tab has to end the step.
  await tab('Wallet').click();
  await expect(seller.getByTestId('wallet-total')).toBeVisible();
  await tab('P2P').click();
  await expect(button(seller, RELEASE)).toBeVisible();
  await expect(keypad(seller)).toHaveCount(0);
});
