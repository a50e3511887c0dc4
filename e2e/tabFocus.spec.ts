import { signIn } from './support/signIn';
import { expect, test } from './support/test';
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
