/*
 * Loads one account's profile and three lists, signs out, and signs in as a second account while
 * the service's reads fail. With nothing of its own to show, the second account's screens would
 * reveal any data left from the first. The outage ends last, to see the profile recover.
 */
import { button, goBack, heading, shown, swipeRows } from './support/controls';
import { startOutage } from './support/hold';
import { openOwnProfile, valueOf } from './support/profile';
import { openSettings, signOut } from './support/settingsMenu';
import { authForm } from './support/signIn';
import { accounts, expect, test } from './support/test';

const { anna, boris } = accounts;
const lists = ['Requisites', 'Featured Users', 'Black list'];

test("the next account sees nothing of the one before, also when its own data can't be read", async ({
  page,
  sandbox,
}) => {
  await openOwnProfile(page, sandbox);
  await expect(valueOf(page, 'Email:')).toHaveText(anna.email);
  await openSettings(page, 'Account settings');
  // A visible row in each list proves there was something to leave behind; otherwise the zero
  // counts further down would also pass for empty lists.
  for (const list of lists) {
    await button(page, list).click();
    await expect(swipeRows(page).first()).toBeVisible();
    await goBack(page);
  }
  await goBack(page);
  await signOut(page);
  await authForm(page).email.waitFor();

  const reads = /mobile\/(profile|requisites|favorite|blacklist)\//;
  const endOutage = await startOutage(page, reads);
  await openOwnProfile(page, sandbox, boris);
  await expect(button(page, 'To retry')).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Reviews (—)' })).toBeVisible();
  await expect(shown(page, anna.email)).toHaveCount(0);
  await openSettings(page, 'Account settings');
  for (const list of lists) {
    await button(page, list).click();
    await expect(button(page, 'To retry')).toBeVisible();
    await expect(swipeRows(page)).toHaveCount(0);
    await goBack(page);
  }

  endOutage();
  // No retry button is pressed here: returning to the tab has to be enough to read the profile
  // again.
  await page.getByTestId('tab-bar').getByRole('tab', { name: 'Profile' }).click();
  await expect(heading(page, 'Boris')).toBeVisible();
  await expect(page.getByRole('switch', { name: 'Featured user' })).toHaveAccessibleName('Featured user: 1');
});
