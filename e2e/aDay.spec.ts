/*
 * Plays one user's whole day in a browser against the sandbox service: sign-up, deposit, exchange
 * purchase, P2P sale and withdrawal. The steps form one chain, and the balance that one leaves is
 * the starting point of the next, so neither their order nor an amount can change alone. After a
 * step that touches money, `expectBalance` compares the service's figures with those on the
 * wallet's screens. Ids of the offer and the deal are read from the service, as the screens are
 * not asked for them. At the end the totals of all four accounts are compared with those taken
 * before the deposit.
 */
import type { Page } from '@playwright/test';

import type { SandboxClient } from '../sandbox/client';
import { makeAddress } from '../sandbox/modules/wallet/addressForms';
import { add, groupThousands, subtract } from '../src/core/decimal';
import { button, field, goBack } from './support/controls';
import { chatMessages, dealCard, say } from './support/dealChat';
import { dealStatus, takeStep } from './support/dealScreen';
import { openPair } from './support/exchange';
import { openOffer, openP2PCoin, p2pDetail } from './support/market';
import { amount, chooseSaleTerms, editor, openSaleForm } from './support/offerEditor';
import { enterPin } from './support/pin';
import { openTab } from './support/rooms';
import { signIn, signUp } from './support/signIn';
import { accounts, expect, test } from './support/test';
import { fillLimitOrder, orderForm, submitButton } from './support/trading';
import { openCoin, walletHome } from './support/wallet';
import { openWithdrawal } from './support/withdrawal';

const newcomer = { email: 'newcomer@example.com', password: 'Zz9?zzzz', pin: '246802' };
const { boris } = accounts;
// Anna is the other side on the exchange, whose till takes the fees.
const everybody = [newcomer.email, boris.email, accounts.anna.email, 'till@exchange.example.com'];

/**
 * Undefined where the account has no entry for the coin, which is why `coinsOf` reads `total` with
 * `?.`.
 */
const balanceOf = async (sandbox: SandboxClient, email: string, coin: string) =>
  (await sandbox.account(email)).balances[coin];

/**
 * The totals stay decimal strings and are summed by `add`, so the comparison at the end is exact
 * and needs no tolerance for floating point.
 */
const coinsOf = async (sandbox: SandboxClient, emails: string[], coin: string) =>
  add(...(await Promise.all(emails.map(async (email) => (await balanceOf(sandbox, email, coin))?.total))));

/**
 * A figure left out is expected to be '0', not ignored. After the release `{ available: '0.0798'
 * }` therefore also proves that nothing is deposited any more.
 */
type Figures = { available: string; deposited?: string; waiting?: string };

/** The service holds these figures, and the wallet shows them. Ends on the wallet's coin list. */
async function expectBalance(page: Page, sandbox: SandboxClient, email: string, coin: string, figures: Figures) {
  const { available, deposited = '0', waiting = '0' } = figures;
  const written = (figure: string) => `${groupThousands(figure)} ${coin}`;
  // The service is polled before the wallet is opened, so that a wrong figure on the screen cannot
  // be put down to a booking still under way.
  await expect.poll(() => balanceOf(sandbox, email, coin)).toMatchObject({ available, deposited, waiting });

  await openCoin(page, coin);
  await expect(page.getByTestId('available-balance')).toHaveText(written(available));
  await expect(page.getByRole('group', { name: 'Deposited balance' })).toContainText(written(deposited));
  await expect(page.getByRole('group', { name: 'Awaiting withdrawal' })).toContainText(written(waiting));
  await goBack(page);
  // The list shows the sum of the three parts: during the withdrawal 0.02979 + 0 + 0.05001 =
  // 0.0798 BTC.
  await expect(walletHome(page).getByTestId(`coin-${coin}`)).toContainText(written(add(available, deposited, waiting)));
}

test('a newcomer gets a deposit, trades, sells to another user and withdraws, and no coin is made or lost', async ({
  page,
  otherPage: buyer,
  sandbox,
}) => {
  // Triples the time limit, since all steps share one test.
  test.slow();
  const expectOwn = (coin: string, figures: Figures) => expectBalance(page, sandbox, newcomer.email, coin, figures);
  // This order has to stand before the newcomer buys. It has the price and the sum of that
  // purchase, which can thus be filled at once and in full.
  await sandbox.act('order', { email: accounts.anna.email, pair: 'BTCUSDT', side: 'sale', price: '60050', sum: '0.1' });
  await Promise.all([signUp(page, sandbox, newcomer), signIn(buyer, sandbox, boris)]);
  for (const coin of ['ZIZ', 'ZOR'])
    await page
      .getByRole('dialog', { name: `${coin} address` })
      .getByRole('button', { name: 'Close' })
      .click();
  // Taken before the deposit, so that its 7000 USDT must appear as growth in the last comparison.
  const [btcAtStart, usdtAtStart] = [
    await coinsOf(sandbox, everybody, 'BTC'),
    await coinsOf(sandbox, everybody, 'USDT'),
  ];

  await test.step('the deposit', async () => {
    await expectOwn('USDT', { available: '0' });
    await sandbox.act('deposit', { email: newcomer.email, currency: 'USDT', amount: '7000' });
    await expectOwn('USDT', { available: '7000' });
  });

  await test.step('a purchase on the exchange, which first asks for a code word', async () => {
    await openPair(page, 'BTC/USDT');
    await fillLimitOrder(page, 'Buy', '60050', '0.1');
    // The first press only brings up the form for the code word. The order goes out with the
    // second press, once no dialog covers the button.
    await submitButton(page).click();
    await page.getByLabel('Codeword').fill('meadow');
    await page.getByLabel('Repeat code word').fill('meadow');
    await button(page, 'Create').click();
    await expect(page.getByRole('dialog')).toHaveCount(0);
    await submitButton(page).click();
    // 7000 − 60050 × 0.1 = 995.
    await expect(orderForm(page)).toContainText('Avail.995 USDT');
    await expectOwn('USDT', { available: '995' });
    // Of the 0.1 BTC bought, 0.0002 is kept back as a fee, which is 0.2 %.
    await expectOwn('BTC', { available: '0.0998' });
  });

  await test.step('an offer, which holds no coins', async () => {
    await openTab(page, 'P2P');
    await openSaleForm(page, 'BTC');
    await chooseSaleTerms(page);
    await amount(page, 'course').fill('60000');
    await amount(page, 'count').fill('0.05');
    await amount(page, 'minLimit').fill('100');
    await button(page, 'Create').click();
    await expect(editor(page)).toBeHidden();
    // The offer is for 0.05 BTC, yet the available balance stays whole. Coins are set aside only
    // when a deal is opened.
    await expectOwn('BTC', { available: '0.0998' });
  });

  await test.step('the other user opens a deal on it', async () => {
    const [offer] = (await sandbox.account(newcomer.email)).offers;
    await openP2PCoin(buyer, 'BTC');
    await openOffer(buyer, Number(offer?.id));
    // At the offer's course 1200 / 60000 = 0.02 BTC, the sum that the question in `takeStep` has
    // to name. The payment is also above the offer's lower limit of 100.
    await field(buyer, 'Amount to be paid').fill('1200');
    await field(buyer, 'Amount to be paid').blur();
    await takeStep(buyer, 'To have a deal', 'Buy order 0.02 BTC');
    await expect(dealStatus(buyer)).toHaveText('Open');
    // The deal moves its 0.02 BTC from available to deposited: 0.0998 − 0.02 = 0.0798.
    await expectOwn('BTC', { available: '0.0798', deposited: '0.02' });
  });

  await test.step('the deal, through chat and release to the reviews', async () => {
    const both = [page, buyer];
    const [deal] = (await sandbox.account(newcomer.email)).deals;
    await openTab(page, 'P2P');
    await p2pDetail(page).getByRole('tab', { name: 'My deals' }).click();
    await dealCard(page, Number(deal?.id)).getByRole('button').first().click();
    await page.getByRole('textbox', { name: /^Text/ }).fill('To my card');
    await takeStep(page, 'To have a deal', 'Make a deal on sale 0.02 BTC?');

    // Both sides have the chat open before the first message, so each message must reach a screen
    // that is already showing.
    for (const side of both) await side.getByRole('button', { name: 'Chat Orders' }).click();
    await say(buyer, 'Where shall I pay?');
    await expect(chatMessages(page).last()).toContainText('Where shall I pay?');
    await say(page, 'To the card that ends in 4242');
    await expect(chatMessages(buyer).last()).toContainText('To the card that ends in 4242');
    for (const side of both) await goBack(side);

    // The buyer's report comes first: the seller's step to confirm the receipt belongs to the
    // state that follows it.
    await takeStep(buyer, 'Report Payment', 'Are you sure you paid?');
    await takeStep(page, 'Confirm receipt of payment', "Confirm sending 0.02 BTC to Boris's balance");
    await enterPin(page, newcomer.pin);
    for (const side of both) await button(side, 'Leave feedback').click();
    for (const side of both) await expect(side.getByText('Reviews (2)')).toBeVisible();
    // Available stays at 0.0798, because the 0.02 BTC leaves from the deposited part.
    await expectOwn('BTC', { available: '0.0798' });
    await expectBalance(buyer, sandbox, boris.email, 'BTC', { available: '0.52' });
  });

  // The 0.05 BTC typed below and a fee of 0.00001 on top of it.
  const withdrawn = '0.05001';
  await test.step('a withdrawal, confirmed by the mailed link', async () => {
    const screens = await openWithdrawal(page, 'BTC');
    await screens.address.fill(makeAddress('BTC', 'a stranger'));
    await screens.amount.fill('0.05');
    await screens.next.click();
    await screens.withdraw.click();
    await enterPin(page, newcomer.pin);
    await screens.ratingPrompt.getByRole('button', { name: 'Close' }).click();
    // The prompt has to be gone before the next press, as the result behind it has a button named
    // Close too.
    await screens.ratingPrompt.waitFor({ state: 'detached' });
    await expect(screens.sent).toContainText(`${withdrawn} BTC`);
    await button(page, 'Close').click();
    await screens.address.waitFor();
    await goBack(page);
    await goBack(page);
    // 0.0798 − 0.05001 = 0.02979. Until the link is opened the coins count as waiting and still
    // belong to the account.
    await expectOwn('BTC', { available: '0.02979', waiting: withdrawn });

    const [mail] = await sandbox.mailbox(newcomer.email);
    await fetch(mail?.link ?? '');
    await expectOwn('BTC', { available: '0.02979' });
  });

  expect(await coinsOf(sandbox, everybody, 'USDT')).toBe(add(usdtAtStart, '7000'));
  // The exchange fee of 0.0002 BTC does not show here, since the till is one of the four accounts.
  // The withdrawal lowers the sum by its own fee as well, so that fee reaches none of them.
  expect(await coinsOf(sandbox, everybody, 'BTC')).toBe(subtract(btcAtStart, withdrawn));
});
