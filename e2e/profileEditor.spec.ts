/*
 * Edits the own profile in a browser and then reads the account from the sandbox, to see what a
 * save has really stored. The tests cover a full save, refused readings, a moratorium that starts
 * during editing and a second device that saves in between. Refusals are queued right before the
 * step that should meet them. The helpers act on the page they are given, so the same steps serve
 * both devices.
 */
import type { Page } from '@playwright/test';

import { button, field, goBack, inDialog, retry, shown } from './support/controls';
import { leaveAndReturn } from './support/foreground';
import { openOwnProfile, valueOf } from './support/profile';
import { signIn } from './support/signIn';
import { accounts, expect, test } from './support/test';

const PROFILE = '/v2/mobile/profile/profile';
const SAVE = '/v2/mobile/profile/change-profile';
const { anna, boris } = accounts;

const openEditor = (page: Page) => button(page, 'Change personal details').click();
/**
 * Names match by part and without regard to case, so without exact 'Languages' would find the list
 * 'Additional languages' as well.
 */
const rows = (page: Page, name: string) => page.getByRole('list', { name, exact: true }).getByRole('listitem');

async function choose(page: Page, picker: RegExp, entry: string) {
  await page.getByRole('button', { name: picker }).click();
  await page.getByRole('radio', { name: entry }).click();
}

async function addLanguage(page: Page, language: string) {
  await field(page, 'Additional languages').fill(language);
  await button(page, 'Add').click();
}

/** Holds a row until it is picked up, and drops it on the first one. */
async function dragToTop(page: Page, list: string, text: string) {
  const row = rows(page, list).filter({ hasText: text });
  // The positions below are relative to the window, so the scrolling has to be done before they
  // are measured.
  await row.scrollIntoViewIfNeeded();
  const first = rows(page, list).first();
  await first.hover();
  const top = (await first.boundingBox())!;
  // Measuring has left the mouse on the first row, and the press must land on the row to be
  // dragged.
  await row.hover();
  // A row that has just been added can't be picked up at once, and no finger is so quick.
  await page.evaluate(() => new Promise((resolve) => setTimeout(resolve, 300)));
  await page.mouse.down();
  // The border takes this colour when the row is picked up. A move before that would not drag it.
  await expect(row.locator('> div')).toHaveCSS('border-top-color', 'rgb(6, 38, 109)');
  // Aims at the middle of the first row, 5 pixels under its upper edge. The 20 steps send moves
  // along the way instead of one jump.
  await page.mouse.move(top.x + top.width / 2, top.y + 5, { steps: 20 });
  // Waits until the first of the other rows has made room. If the top was at 300, that row must be
  // below 340 before the mouse lets go.
  await expect
    .poll(async () => (await rows(page, list).filter({ hasNotText: text }).first().boundingBox())?.y)
    .toBeGreaterThan(top.y + 40);
  await page.mouse.up();
}

test('the editor saves every field, with the languages in the order of dragging', async ({ page, sandbox }) => {
  await openOwnProfile(page, sandbox);
  await openEditor(page);

  // One character over the limit of 20.
  await field(page, 'Name').fill('a'.repeat(21));
  await expect(page.getByRole('alert')).toHaveText('Name must be 20 characters or less');
  await expect(button(page, 'Save')).toBeDisabled();
  // The spaces around the name must be gone when it is stored.
  await field(page, 'Name').fill(' Anya ');
  await choose(page, /^Country/, 'Kazakhstan');
  await choose(page, /^Timezone/, '+05:00');

  await button(page, 'Delete Russian').click();
  await button(page, 'Languages').click();
  await page.getByRole('checkbox', { name: 'Chinese' }).click();
  // The dialog lists languages in an order of its own, with Chinese in the middle. The order that
  // counts is made by the dragging below.
  await expect(page.getByRole('checkbox', { checked: true })).toHaveText([/English/, /Chinese/, /Portuguese/]);
  await button(page, 'Choose').click();
  await dragToTop(page, 'Languages', 'Chinese');

  // Greek and Catalan are added, Catalan goes, Welsh comes and is dragged up. That leaves Welsh
  // before Greek, stored in small letters and without the spaces.
  for (const language of [' Greek ', 'Catalan']) await addLanguage(page, language);
  await button(page, 'Delete Catalan').click();
  await addLanguage(page, 'Welsh');
  await dragToTop(page, 'Additional languages', 'Welsh');

  await sandbox.next({ path: SAVE, outcome: 'refuse', status: 400, body: { params: { name: ['The name is taken'] } } });
  await button(page, 'Save').click();
  await expect(page.getByTestId('toast')).toHaveText('The name is taken');
  // The refusal has left the editor open with everything typed, so a second press is enough.
  await button(page, 'Save').click();

  await expect(valueOf(page, 'Languages:')).toHaveText('Chinese, English, Portuguese');
  await expect(valueOf(page, 'Country:')).toHaveText('Kazakhstan');
  // The profile's tab and the editor have read it, and nobody after the save.
  expect(await sandbox.requests(PROFILE)).toHaveLength(2);
  // Compares the whole profile, so a field too many fails as well. The names chosen on the page
  // are stored as codes, and '+05:00' as the number 5.
  expect((await sandbox.account(anna.email)).profile).toEqual({
    name: 'Anya',
    country: 'KZ',
    timeZone: 5,
    languages: ['ZH', 'EN', 'PT'],
    subLanguages: ['welsh', 'greek'],
  });
});

test("after another user's profile the editor holds the own, and a missing catalogue erases nothing", async ({
  page,
  sandbox,
}) => {
  await sandbox.act('notice', { type: 1, body: 'Greetings from Boris', data: { sender: { id: boris.userId } } });
  await openOwnProfile(page, sandbox);
  const refuse = (path: string) => sandbox.next({ path, outcome: 'refuse', status: 400, body: { success: false } });
  // A refusal is used up by one request, so the three are queued again before each reading that
  // should go without catalogues.
  const refuseCatalogues = async () => {
    for (const list of ['country', 'time-zone', 'language']) await refuse(`/v2/mobile/profile/${list}-list`);
  };
  await refuseCatalogues();
  await openEditor(page);
  // This text must not come back: after the detour the field has to hold the stored name, 'Anna'.
  await field(page, 'Name').fill('Unsaved');

  await page.getByRole('button', { name: /^Notifications/ }).click();
  const notice = page.getByTestId('swipe-row').filter({ hasText: 'Greetings from Boris' });
  await notice.getByRole('button', { name: /More/ }).click();
  await expect(page.getByRole('heading', { name: 'Boris' })).toBeVisible();
  // With the own profile refused too, the editor has nothing of its own to show. It must offer a
  // retry and no form, least of all one filled from Boris.
  await refuse(PROFILE);
  await refuseCatalogues();
  await goBack(page);
  await expect(page.getByRole('button', { name: 'To retry' })).toBeVisible();
  await expect(field(page, 'Name')).toHaveCount(0);
  // The retry brings the profile but still no catalogues, which is the state in which the save is
  // tried.
  await refuseCatalogues();
  await retry(page);

  await expect(field(page, 'Name')).toHaveValue('Anna');
  await field(page, 'Name').fill('Anya');
  await button(page, 'Save').click();
  await expect(page.getByRole('heading', { name: 'Anya' })).toBeVisible();
  // Just the name was changed. Country, timezone and languages must survive although the editor
  // had no lists to find them in.
  expect((await sandbox.account(anna.email)).profile).toMatchObject({
    country: 'PT',
    timeZone: 0,
    languages: ['EN', 'RU', 'PT'],
  });
});

test('lists that could not be loaded are not called empty, and load again beside what was typed', async ({
  page,
  sandbox,
}) => {
  await openOwnProfile(page, sandbox, accounts.poor);
  await sandbox.next({ path: '/v2/mobile/profile/country-list', outcome: 'refuse', status: 400, body: {} });
  await openEditor(page);
  await field(page, 'Name').fill('Pavel');
  await expect(button(page, 'To retry')).toBeVisible();
  await page.getByRole('button', { name: /^Country/ }).click();
  // The retry inside the picker fills the open list, and the one on the form behind it has to
  // disappear with it.
  await inDialog(page, 'To retry').click();
  await page.getByRole('radio', { name: 'Kazakhstan' }).click();
  await expect(button(page, 'To retry')).toHaveCount(0);
  await expect(field(page, 'Name')).toHaveValue('Pavel');
});

test('a moratorium closes the editor, and nothing is saved', async ({ page, sandbox }) => {
  await openOwnProfile(page, sandbox);
  await openEditor(page);
  await field(page, 'Name').fill('Anya');
  await sandbox.act('moratorium');
  // The email belongs to the view of the profile, so it shows that the editor has given way before
  // its field is counted.
  await expect(shown(page, 'Email:')).toBeVisible();
  await expect(field(page, 'Name')).toHaveCount(0);
  expect(await sandbox.requests(SAVE)).toEqual([]);
});

test('a field that is left alone keeps what another device has made of it', async ({ page, otherPage, sandbox }) => {
  await openOwnProfile(page, sandbox);
  await signIn(otherPage, sandbox);
  await otherPage.getByTestId('tab-bar').getByRole('tab', { name: 'Profile' }).click();
  const saveElsewhere = async (name: string) => {
    await openEditor(otherPage);
    await field(otherPage, 'Name').fill(name);
    await button(otherPage, 'Save').click();
    // The new heading tells that the save is through, so the first device can't act too early.
    await expect(otherPage.getByRole('heading', { name })).toBeVisible();
  };

  await saveElsewhere('Anya');
  await openEditor(page);
  await expect(field(page, 'Name')).toHaveValue('Anya');
  await choose(page, /^Country/, 'Kazakhstan');
  // By now the first device has touched the country and not the name, so coming back may renew
  // just the name.
  await saveElsewhere('Annie');
  await leaveAndReturn(page);
  await expect(field(page, 'Name')).toHaveValue('Annie');
  await button(page, 'Save').click();
  await expect(valueOf(page, 'Country:')).toHaveText('Kazakhstan');
  // Had the editor sent the name it was opened with, 'Annie' would have been turned back into
  // 'Anya'.
  expect((await sandbox.account(anna.email)).profile).toMatchObject({ name: 'Annie', country: 'KZ' });
});
