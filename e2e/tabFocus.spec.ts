import { goBack } from './support/controls';
import { messagesButton } from './support/dealChat';
import { marketList, openMarkets, openPair, pairDetail, pairTab } from './support/exchange';
import { signIn } from './support/signIn';
import { expect, test } from './support/test';
import { formField } from './support/trading';
import { openWalletTab, walletHome } from './support/wallet';

test('a hidden tab takes no focus', async ({ page, sandbox }) => {
  await signIn(page, sandbox);
  await openWalletTab(page);
  await page.getByRole('tab', { name: 'Settings' }).click();

  const search = walletHome(page).locator('input');
  await expect(search).toBeHidden();
  await search.focus();
  await expect(search).not.toBeFocused();
});

test('top tabs keep what was typed in them while another screen covers them', async ({ page, sandbox }) => {
  await signIn(page, sandbox);
  await openPair(page, 'BTC/USDT');
  await formField(page, 'price').fill('61234');
  await pairTab(page, 'Orders').click();

  await messagesButton(page).click();
  await expect(pairDetail(page)).toBeHidden();
  await page.getByTestId('unread-deals').waitFor();
  await goBack(page);

  await pairDetail(page).getByRole('tab').first().click();
  await expect(formField(page, 'price')).toHaveValue('61234');
});

test('a tab is drawn ahead, and loads its first data when it is opened', async ({ page, sandbox }) => {
  const [markets, currencies] = ['/v2/mobile/statistic/fiat', '/v1/server-public/p2p/currency/currency'];
  await signIn(page, sandbox);
  await marketList(page).waitFor({ state: 'attached' });
  await page.waitForLoadState('networkidle');
  expect([...(await sandbox.requests(markets)), ...(await sandbox.requests(currencies))]).toEqual([]);

  await openMarkets(page);
  await expect.poll(() => sandbox.requests(markets)).toHaveLength(1);
});
