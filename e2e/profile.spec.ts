/*
 * Walks through the user's own profile and other people's in a browser, and compares what the page
 * shows with what the sandbox service has stored and been asked. A test puts the sandbox into a
 * state or prepares its next answer, then acts as the user would. The preparation has to come
 * before the click that sends the request. Lists of requests come newest first, so expected values
 * read backwards in time. Checks that something is absent mostly follow a check that its screen
 * has loaded, because an empty page would satisfy them too.
 */
import type { Page } from '@playwright/test';

import { button, goBack, heading, retry, shown } from './support/controls';
import { startOutage } from './support/hold';
import { enterPin } from './support/pin';
import { openOwnProfile, valueOf } from './support/profile';
import { signIn, waitForSecondReading } from './support/signIn';
import { accounts, expect, test } from './support/test';

const PROFILE = '/v2/mobile/profile/profile';
const STATISTIC = '/v2/mobile/profile/statistic';
const REVIEWS = '/v2/mobile/profile/reviews';
const DMITRI = 202;
const { anna, boris } = accounts;

/**
 * A string name matches any part of the accessible name, so 'Reviews' finds the tab whatever count
 * stands behind it.
 */
const openTab = (page: Page, name: string) => page.getByRole('tab', { name }).click();
const cards = (page: Page) => page.getByTestId('profile-review').filter({ visible: true });
const star = (page: Page) => page.getByRole('switch', { name: 'Featured user' });
const mark = (page: Page) => page.getByRole('switch', { name: 'On the blacklist' });

async function openAuthor(page: Page, name: string) {
  await openTab(page, 'Reviews');
  // One author can have several reviews, and a click on more than one match is an error, so the
  // first is taken.
  await page.getByRole('link', { name }).first().click();
}

// Reading the clipboard from within the page is refused without these permissions.
test.use({ permissions: ['clipboard-read', 'clipboard-write'] });

test('the own profile shows its data, its lists, its statistic and a moratorium', async ({ page, sandbox }) => {
  // Set before the profile is opened, so that its first reading has the numbers: 1200 operations
  // appear below as '1,200'.
  await sandbox.act('standing', { email: anna.email, operations: 1200, cancelled: 2 });
  await openOwnProfile(page, sandbox);
  await expect(valueOf(page, 'Email:')).toHaveText(anna.email);
  await expect(valueOf(page, 'Timezone:')).toHaveText('UTC +00:00');
  await expect(valueOf(page, 'Languages:')).toHaveText('English, Russian, Portuguese');
  await expect(star(page)).toHaveAccessibleName('Featured user: 11');
  await expect(mark(page)).toHaveAccessibleName('On the blacklist: 10');
  await expect(star(page)).toBeDisabled();
  await expect(button(page, 'More information')).toHaveCount(0);

  await button(page, 'Copy').click();
  await expect(page.getByTestId('toast')).toHaveText(`ID ${anna.userId} copied`);
  // The toast would appear even if nothing had been copied, so the clipboard itself is read. It
  // holds text, hence the String.
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe(String(anna.userId));

  // The page is not reloaded, so the button has to go and come back by itself. Zero seconds ends
  // the moratorium.
  await sandbox.act('moratorium');
  await expect(button(page, 'Change personal details')).toHaveCount(0);
  await sandbox.act('moratorium', { seconds: 0 });
  await expect(button(page, 'Change personal details')).toBeVisible();

  await openTab(page, 'Statistics');
  await expect(valueOf(page, 'Rating:')).toHaveText('86%');
  await expect(valueOf(page, 'Transactions completed on P2P:')).toHaveText('1,200');
  await expect(shown(page, '494,844 USD')).toBeVisible();
  // Comes after the statistic is visible, as a count of zero would also pass while it is loading.
  await expect(shown(page, /Cancellation/)).toHaveCount(0);
});

test("another user's profile warns, is starred and blacklisted, and gives way to the own again", async ({
  page,
  sandbox,
}) => {
  await openOwnProfile(page, sandbox);
  await openAuthor(page, 'Dmitri');
  await expect(shown(page, 'was online for 2 d. 5 min. back')).toBeVisible();
  await expect(heading(page, 'Dmitri')).toHaveCSS('color', 'rgb(240, 99, 90)');
  await expect(valueOf(page, 'Account Created:')).toHaveText('2 years ago');
  await expect(shown(page, 'Email:')).toHaveCount(0);
  await expect(button(page, 'Change personal details')).toHaveCount(0);
  await button(page, 'More information').click();
  await expect(page.getByRole('tooltip')).toContainText('Be careful!');
  await page.keyboard.press('Escape');

  // The two lists exclude each other: a starred user has no blacklist switch, and it returns once
  // the star is taken off.
  await star(page).click();
  await expect(star(page)).toBeChecked();
  await expect(mark(page)).toHaveCount(0);
  await star(page).click();
  await expect(mark(page)).toBeEnabled();

  // The service has done it, and only the answer is missing.
  await sandbox.next({ path: '/v2/mobile/blacklist/add', outcome: 'lose' });
  await mark(page).click();
  await expect(mark(page)).toBeChecked();
  await expect(star(page)).toHaveCount(0);
  // Asks the service, not the page: Dmitri must have left the favorites and stand on the
  // blacklist.
  const { favorites, blacklist } = await sandbox.account(anna.email);
  expect([favorites.includes(DMITRI), blacklist.includes(DMITRI)]).toEqual([false, true]);

  await openTab(page, 'Statistics');
  await expect(valueOf(page, 'Cancellation at the checkout stage:')).toHaveText('3');
  await expect(shown(page, '25 h. 01 m. 01 s.')).toBeVisible();

  await goBack(page);
  await expect(page.getByRole('tab', { name: 'Reviews (27)' })).toBeVisible();
  await openTab(page, 'Personal data');
  await expect(heading(page, 'Anna')).toBeVisible();
  // It was 10 in the test of the own profile, and Dmitri has made it 11.
  await expect(mark(page)).toHaveAccessibleName('On the blacklist: 11');
});

test('a user changes lists only once it is known on which the user stands', async ({ page, sandbox }) => {
  const [blacklisted] = (await sandbox.account(anna.email)).blacklist;
  await sandbox.act('notice', { type: 1, body: 'Greetings', data: { sender: { id: blacklisted } } });
  await signIn(page, sandbox);
  await waitForSecondReading(sandbox);
  const list = '/v2/mobile/blacklist/additional-list';
  // With this reading refused, the page can't know that the user is blacklisted. It must disable
  // the star and not pretend that the user is on neither list.
  await sandbox.next({ path: list, outcome: 'refuse', status: 400, body: { success: false } });
  await page.getByRole('button', { name: /^Notifications/ }).click();
  await page.getByTestId('swipe-row').filter({ hasText: 'Greetings' }).getByRole('button', { name: /More/ }).click();

  // Before the refused request has gone out, a disabled star would say nothing about the refusal.
  await expect.poll(() => sandbox.requests(list)).toHaveLength(1);
  await expect(star(page)).toBeDisabled();
  await button(page, 'Reload').click();
  await expect(mark(page)).toBeChecked();
  await expect(star(page)).toHaveCount(0);
});

test('reviews are paged without a gap, and filtered', async ({ page, sandbox }) => {
  const asked = async () => (await sandbox.requests(REVIEWS)).map(({ fields }) => [fields.page, fields.filter]);
  await openOwnProfile(page, sandbox);
  await openTab(page, 'Reviews (27)');
  const clara = cards(page).filter({ hasText: 'Clara' }).first();
  await expect(clara).toContainText('0.01234567 BTC');
  await expect(clara).toContainText('Buyer (15, 93% (+14/0/-1))');
  // The text of neighbouring elements is joined without a space, so the duration '1 d. 00:03:05'
  // follows the last digit of the date directly.
  await expect(clara).toContainText(/\d\d:\d\d:\d\d \d{4}-\d\d-\d\d1 d\. 00:03:05/);

  // Hits page 2, as page 1 has been read by now. That is why 2 stands twice in the expected order
  // of pages.
  await sandbox.next({ path: REVIEWS, outcome: 'refuse', status: 400, body: { success: false } });
  // The wheel scrolls whatever lies under the mouse, so the mouse has to be over the list.
  await clara.hover();
  await expect(async () => {
    // At the end of the list a turn downwards moves nothing. Going up first lets the end be
    // reached again, which asks for the refused page once more.
    await page.mouse.wheel(0, -600);
    await page.mouse.wheel(0, 3000);
    expect((await asked()).map(([number]) => number)).toEqual(['3', '2', '2', '1']);
  }).toPass({ intervals: [100] });

  await page.getByRole('radio', { name: 'Medium' }).click();
  await expect(cards(page)).toHaveText([/Medium/, /Medium/]);
  await page.getByRole('radio', { name: 'All' }).click();
  await expect(page.getByRole('tab', { name: 'Reviews (27)' })).toBeVisible();
  // Scrolling has asked for further pages, which are left out here. From the newest: 'All' without
  // a filter, 'Medium' with filter 2, and the first opening without one.
  expect((await asked()).filter(([number]) => number === '1')).toEqual([
    ['1', undefined],
    ['1', '2'],
    ['1', undefined],
  ]);
});

test('a profile that fails to load shows nothing of the one before, and each tab can try again', async ({
  page,
  sandbox,
}) => {
  await openOwnProfile(page, sandbox);
  await expect(heading(page, 'Anna')).toBeVisible();
  await openTab(page, 'Reviews (27)');
  // Anna's profile, reviews and statistic have all been asked for before the outage, so there is
  // something of hers that could wrongly remain.
  await expect.poll(() => sandbox.requests(STATISTIC)).not.toHaveLength(0);
  // Fails whatever is asked under the profile path for Clara's id. The word boundary keeps a
  // longer id such as 2010 out.
  const endOutage = await startOutage(page, /\/profile\/.*id=201\b/, (route) =>
    route.fulfill({ status: 400, json: { success: false, params: 'Not today' } }),
  );
  await openAuthor(page, 'Clara');

  await expect(page.getByText('Not today')).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Reviews (—)' })).toBeVisible();
  endOutage();

  // The end of the outage reloads nothing by itself. Each tab is retried separately and must then
  // show content that belongs to Clara: her name, her +14/0/-1 and her 15 reviews.
  for (const [tab, content] of [
    ['Personal data', heading(page, 'Clara')],
    ['Statistics', shown(page, '(+14/0/-1)')],
    ['Reviews', page.getByRole('tab', { name: 'Reviews (15)' })],
  ] as const) {
    await openTab(page, tab);
    await retry(page);
    await expect(content).toBeVisible();
  }
});

test("the exchange's chat asks for the own name again after another user's profile", async ({ page, sandbox }) => {
  // Without any request yet this gives NaN, which equals no id, so the poll goes on.
  const askedLast = async () => Number((await sandbox.requests(PROFILE))[0]?.fields.id);
  await sandbox.act('notice', { type: 1, body: 'Greetings from Boris', data: { sender: { id: boris.userId } } });
  await signIn(page, sandbox);
  await page.goto('/app/exchangechat');
  await enterPin(page, anna.pin);
  await expect.poll(askedLast).toBe(anna.userId);

  await page.getByRole('button', { name: /^Notifications/ }).click();
  const notice = page.getByTestId('swipe-row').filter({ hasText: 'Greetings from Boris' });
  await notice.getByRole('button', { name: /More/ }).click();
  // Boris must be on the screen before going back. Otherwise the last poll could pass at once on
  // the request that the chat made earlier.
  await expect(heading(page, 'Boris')).toBeVisible();
  await goBack(page);
  await expect.poll(askedLast).toBe(anna.userId);
});
