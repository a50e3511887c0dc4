import { readFile } from 'node:fs/promises';

import type { Page } from '@playwright/test';

import type { SandboxClient } from '../sandbox/client';
import { makeSignature, publicKeyOf } from '../sandbox/modules/wallet/addressForms';
import { button, field, goBack, retry } from './support/controls';
import { leaveAndReturn } from './support/foreground';
import { holdAnswer, pauseRequest, startOutage } from './support/hold';
import { playPush } from './support/push';
import { readQrCode } from './support/readQrCode';
import { signIn } from './support/signIn';
import { accounts, expect, test } from './support/test';
import { addressRows, openCoin, walletHome } from './support/wallet';

const { anna } = accounts;
const INFO = '/v2/mobile/address/info';
const NETWORK = '/public-exchange/coin-network';
const refusal = { outcome: 'refuse', status: 400, body: { success: false } } as const;

const qrCode = (page: Page) => page.getByRole('img', { name: 'QR code' });
const clipboard = (page: Page) => page.evaluate(() => navigator.clipboard.readText());
const expectShownCode = (page: Page, text: string) =>
  expect.poll(async () => readQrCode(await page.screenshot())).toBe(text);

/** Opens the coin's oldest address, and gives its text. */
async function openTradeAddress(page: Page, sandbox: SandboxClient, ticker: string) {
  await openCoin(page, ticker);
  await addressRows(page).last().click();
  return (await sandbox.account(anna.email)).addresses[ticker]?.[0] ?? '';
}

async function downloadBy(page: Page, buttonName: string) {
  const [download] = await Promise.all([page.waitForEvent('download'), button(page, buttonName).click()]);
  const png = await readFile(await download.path());
  const [width, height] = [png.readUInt32BE(16), png.readUInt32BE(20)];
  return { name: download.suggestedFilename(), text: await readQrCode(png), ...(height > width && { hasMemo: true }) };
}

test.use({ permissions: ['clipboard-read', 'clipboard-write'] });
test.beforeEach(({ page, sandbox }) => signIn(page, sandbox));

test.describe('what an address tells', () => {
  test('EVER is not shown without its MEMO', async ({ page, sandbox }) => {
    await sandbox.next({ path: NETWORK, ...refusal });
    const address = await openTradeAddress(page, sandbox, 'EVER');
    await expect(page.getByText('Try again later')).toBeVisible();
    await expect(qrCode(page)).toBeHidden();

    await sandbox.next({ path: NETWORK, outcome: 'delay', seconds: 1 });
    await retry(page);
    await qrCode(page).waitFor();
    expect(await page.getByText('You must provide the address and MEMO').isVisible()).toBe(true);
    await expectShownCode(page, address);
    await expect(page.getByText('Minimum amount of input 20 EVER')).toBeVisible();
    await expect(page.getByText('blockchain confirmations')).toBeHidden();
    expect(await downloadBy(page, 'Share')).toMatchObject({ text: address, hasMemo: true });

    await button(page, 'Copy: MEMO').click();
    await expect(page.getByTestId('toast')).toHaveText('Memo copied');
    expect(await clipboard(page)).toBe(String(anna.userId));
  });

  test('stays in sight while a return reads it again', async ({ page, sandbox }) => {
    await openTradeAddress(page, sandbox, 'EVER');
    await qrCode(page).waitFor();
    const asked = page.waitForRequest(`**${NETWORK}*`);
    const answer = await pauseRequest(page, NETWORK);
    await leaveAndReturn(page);
    await asked;
    await page.waitForTimeout(300);
    expect(await qrCode(page).isVisible()).toBe(true);
    await answer();
    expect(await qrCode(page).isVisible()).toBe(true);
  });

  test('ZOR takes one confirmation, and its minimum is loaded when the screen before failed to', async ({
    page,
    sandbox,
  }) => {
    await sandbox.next({ path: '/v2/mobile/user/wallet-detail', ...refusal });
    const address = await openTradeAddress(page, sandbox, 'ZOR');
    await expect(page.getByText('Use to replenish the Trade balance')).toBeVisible();
    await expect(page.getByText('Minimum amount of input 0.0001 ZOR')).toBeVisible();
    await expect(page.getByText('Crediting to the balance occurs after 1 blockchain confirmations.')).toBeVisible();
    await expect(page.getByText('MEMO')).toBeHidden();
    await expect(button(page, 'Create signature')).toBeHidden();

    await button(page, 'Copy: Address').click();
    await expect(page.getByTestId('toast')).toHaveText('Address copied');
    expect(await clipboard(page)).toBe(address);
  });

  test.describe('in the dark theme', () => {
    test.use({ darkMode: true });

    test('the code of PZM carries the public key, on the screen and when shared', async ({ page, sandbox }) => {
      const address = await openTradeAddress(page, sandbox, 'PZM');
      const text = `${address}:${publicKeyOf(address)}`;
      await expectShownCode(page, text);
      expect(await downloadBy(page, 'Share')).toEqual({ name: `${address}.png`, text });

      await button(page, 'Copy: Public key').click();
      await expect(page.getByTestId('toast')).toHaveText('Public key copied');
      expect(await clipboard(page)).toBe(publicKeyOf(address));

      await expect(button(page, 'Create signature')).toBeVisible();
      await sandbox.act('moratorium', {});
      await expect(button(page, 'Create signature')).toBeHidden();
    });
  });
});

test.describe('never the wrong address', () => {
  test('a failing service does not bring back the address shown before', async ({ page, sandbox }) => {
    await expectShownCode(page, await openTradeAddress(page, sandbox, 'BTC'));
    await goBack(page);
    await goBack(page);

    await sandbox.next({ path: INFO, ...refusal });
    const second = await openTradeAddress(page, sandbox, 'LTC');
    await expect(page.getByText('Try again later')).toBeVisible();
    await expect(qrCode(page)).toBeHidden();
    await expect(page.getByRole('button', { name: /Copy|Bill|Share|signature/ })).toHaveCount(0);

    await retry(page);
    await expectShownCode(page, second);
  });

  test('one that the service no longer has leaves the screen', async ({ page, sandbox }) => {
    await openTradeAddress(page, sandbox, 'LTC');
    await qrCode(page).waitFor();
    await sandbox.next({ path: INFO, ...refusal });
    const readNetwork = await pauseRequest(page, NETWORK);
    await leaveAndReturn(page);
    await expect(page.getByText('Try again later')).toBeVisible();
    await readNetwork();
    await expect(qrCode(page)).toBeHidden();
    const endOutage = await startOutage(page, `**${INFO}*`);
    const lost = page.waitForEvent('requestfailed');
    await retry(page);
    await lost;
    await expect(page.getByText('Try again later')).toBeVisible();
    await expect(qrCode(page)).toBeHidden();
    endOutage();
    await retry(page);
    await qrCode(page).waitFor();
  });

  test('a late answer does not replace the address opened since', async ({ page, sandbox }) => {
    await openCoin(page, 'BTC');
    const answer = await pauseRequest(page, INFO);
    await addressRows(page).filter({ hasText: 'Savings' }).click();
    await goBack(page);
    await addressRows(page).last().click();

    const [address = ''] = (await sandbox.account(anna.email)).addresses.BTC ?? [];
    await expectShownCode(page, address);
    await answer();
    await expectShownCode(page, address);
  });
});

test('an address gets a name of at most 30 characters, which the list shows too', async ({ page, sandbox }) => {
  await openTradeAddress(page, sandbox, 'BTC');
  const name = field(page, 'Address name');
  await button(page, 'Set address name').click();
  await expect(name).toHaveValue('');
  await name.fill('x'.repeat(30));
  await name.fill('y'.repeat(31));
  await expect(name).toHaveValue('x'.repeat(30));
  await button(page, 'Close').click();
  await expect(name).toBeHidden();

  await button(page, 'Set address name').click();
  await expect(name).toHaveValue('');
  const answer = await holdAnswer(page, '/v2/mobile/address/add-name');
  await name.fill('  Rainy day ');
  await button(page, 'Set').click();
  await expect(name).toBeHidden();
  // Another one waits for its turn, and is not lost by the first one's answer.
  await button(page, 'Set address name').click();
  await name.fill('Sunny day');
  await expect(button(page, 'Set')).toBeDisabled();
  answer();
  await button(page, 'Set').click();
  await expect(name).toBeHidden();
  await button(page, 'Change name').click();
  await expect(name).toHaveValue('Sunny day');
  const sent = await sandbox.requests('/v2/mobile/address/add-name');
  expect(sent.map(({ fields }) => fields.name)).toEqual(['Sunny day', 'Rainy day']);

  await button(page, 'Close').click();
  await goBack(page);
  await expect(addressRows(page).last()).toContainText('Sunny day');
});

test('a message is signed at the second try, and its signature is copied on leaving', async ({ page, sandbox }) => {
  const path = '/v2/mobile/address/sign-address';
  const address = await openTradeAddress(page, sandbox, 'BTC');
  const message = field(page, 'Sign message');
  const sign = button(page, 'Create signature');
  await sign.click();
  await message.fill('   ');
  await expect(sign).toBeDisabled();

  await message.fill(' It is mine ');
  await sandbox.next({ path, ...refusal });
  await sign.click();
  await expect(page.getByTestId('toast')).toHaveText('Something went wrong');
  await sandbox.next({ path, outcome: 'delay', seconds: 1 });
  await sign.click();
  await message.fill('typed while the service signs');

  const signature = makeSignature(address, 'It is mine');
  await expect(field(page, 'Signature')).toHaveValue(signature);
  await expect(message).toHaveValue(' It is mine ');
  await expect(message).not.toBeEditable();
  await button(page, 'Copy and exit').click();
  await expect(page.getByTestId('toast')).toHaveText('Copied to clipboard successfully');
  expect(await clipboard(page)).toBe(signature);

  await sign.click();
  await expect(message).toHaveValue('');
  await expect(field(page, 'Signature')).toBeHidden();
});

test.describe('an invoice', () => {
  test('is drawn, and saved as a picture that reads back as its text', async ({ page, sandbox }) => {
    const address = await openTradeAddress(page, sandbox, 'BTC');
    await button(page, 'Bill').click();
    const amount = field(page, 'Transfer amount');
    const generate = button(page, 'Generate QR Code');
    await expect(amount).toHaveValue('0');
    await expect(generate).toBeDisabled();

    await amount.fill('0,5');
    for (const refused of ['.5', '1.2.3', '1e5', '-1']) await amount.fill(refused);
    await expect(amount).toHaveValue('0.5');
    await expect(field(page, 'USD')).toHaveValue('32,000 USD');

    await field(page, 'Comment').fill('За аренду');
    await amount.fill('1234567890123.123456789');
    await generate.click();
    const text = `${address}:123456789012.12345678:За аренду`;
    await expect(page.getByText('123,456,789,012.12345678 BTC')).toBeVisible();
    await expectShownCode(page, text);
    expect(await downloadBy(page, 'Save to gallery')).toEqual({ name: `${address} (123456789012.12345678).png`, text });
    await expect(page.getByText('File saved successfully')).toBeVisible();
  });

  test('of EVER tells the least amount that is credited, and the MEMO, for which its code has no field', async ({
    page,
    sandbox,
  }) => {
    const address = await openTradeAddress(page, sandbox, 'EVER');
    await button(page, 'Bill').click();
    const tooSmall = page.getByRole('alert').filter({ hasText: 'A smaller amount will not be credited' });
    await field(page, 'Transfer amount').fill('0.5');
    await expect(tooSmall).toBeVisible();
    await field(page, 'Transfer amount').fill('25');
    await expect(tooSmall).toBeHidden();
    await button(page, 'Generate QR Code').click();
    await expectShownCode(page, `${address}:25:`);
    await expect(page.getByText('You must provide the address and MEMO').filter({ visible: true })).toBeInViewport();
    expect(await downloadBy(page, 'Share')).toMatchObject({ text: `${address}:25:`, hasMemo: true });
    await button(page, 'Copy: MEMO').click();
    expect(await clipboard(page)).toBe(String(anna.userId));
  });

  test('and its address give way to the coin of a tapped push', async ({ page, sandbox }) => {
    await openTradeAddress(page, sandbox, 'BNB');
    await button(page, 'Bill').click();
    await field(page, 'Transfer amount').waitFor();
    await playPush(page, { kind: 'tap', data: { type: 'TRANSACTION_INPUT', CCY: 'eth' } });
    await expect(page.getByTestId('available-balance')).toHaveText('8.40512 ETH');
    await goBack(page);
    await expect(walletHome(page)).toBeVisible();
    expect((await sandbox.requests(INFO)).map(({ fields }) => fields.currency)).toEqual(['BNB']);
  });

  test('of ZOR has no comment, and is not issued for an amount that is cut to nothing', async ({ page, sandbox }) => {
    const address = await openTradeAddress(page, sandbox, 'ZOR');
    await button(page, 'Bill').click();
    const amount = field(page, 'Transfer amount');
    await amount.fill('0.000000001');
    await expect(field(page, 'Comment')).toBeHidden();
    await button(page, 'Generate QR Code').click();
    await expect(amount).toHaveValue('0');

    await amount.fill('12.5');
    await button(page, 'Generate QR Code').click();
    expect((await downloadBy(page, 'Share')).text).toBe(`${address}:12.5`);
  });
});
