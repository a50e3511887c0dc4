/*
 * Manages the list of requisites in a browser: search, add, change and remove, with answers that
 * are refused, lost or late. The tests check the rows on the page together with the number of
 * requests, so that a double click or a lost answer can't lead to a second change unnoticed. The
 * last two tests look at data that moves under an open sheet, once by a removal and once by
 * another device. Helpers that hold a request or an answer are set up before the click that sends
 * it.
 */
import type { Page } from '@playwright/test';

import { button, field, retry, shown, swipeRows } from './support/controls';
import { leaveAndReturn } from './support/foreground';
import { holdAnswer, pauseRequest } from './support/hold';
import { openSettings } from './support/settingsMenu';
import { signIn } from './support/signIn';
import { accounts, expect, test } from './support/test';

const LIST = '/v2/mobile/requisites/list';
const ADD = '/v2/mobile/requisites/add';
const DELETE = '/v2/mobile/requisites/delete';

const sheet = (page: Page) => page.getByRole('dialog');
const numberField = (page: Page) => page.getByRole('textbox', { name: 'Number' });

test.use({ language: 'en' });

test('requisites are searched, added once and changed', async ({ page, sandbox }) => {
  await signIn(page, sandbox);
  await sandbox.next({ path: LIST, outcome: 'refuse', status: 503 });
  await openSettings(page, 'Account settings', 'Requisites');
  await retry(page);
  await expect(swipeRows(page)).toHaveCount(3);

  // The bracket and the star are dropped while typing, so the search runs with 4000.
  await field(page, 'Search').fill('(4000*');
  await expect(field(page, 'Search')).toHaveValue('4000');
  // A list of expected texts also fixes the number of rows, here to one.
  await expect(swipeRows(page)).toContainText(['Main card']);
  await field(page, 'Search').fill('zz');
  await expect(shown(page, 'Nothing found')).toBeVisible();
  await field(page, 'Search').fill('');

  await button(page, 'Add').click();
  // Four characters as typed but two without the spaces, which is under the minimum of three.
  await field(page, 'Name').fill(' ab ');
  // The zeros in front must stay: the number is text, and the row later shows 00123.
  await numberField(page).fill(' 00123 ');
  await expect(sheet(page).getByRole('alert')).toHaveText('Length should be 3-60 characters');
  await expect(button(sheet(page), 'Add')).toBeDisabled();
  await field(page, 'Name').fill(' Spare ');
  await sandbox.next({
    path: ADD,
    outcome: 'refuse',
    status: 400,
    body: { success: false, params: { number: ['Taken'] } },
  });
  await button(sheet(page), 'Add').click();
  // The service's complaint appears in the sheet, which stays open so that the same input can be
  // sent again.
  await expect(sheet(page).getByRole('alert')).toHaveText('Taken');

  // The list shows that the add went through, so nothing invites a second one.
  await sandbox.next({ path: ADD, outcome: 'lose' });
  // The second click of the pair must not send anything.
  await button(sheet(page), 'Add').dblclick();
  await expect(page.getByTestId('toast')).toHaveText('Requisite Spare added');
  await expect(sheet(page)).toBeHidden();
  await expect(swipeRows(page, 'Spare00123')).toHaveCount(1);
  // One request was refused and one lost its answer. A third would mean that the double click or
  // the lost answer had caused another add.
  expect(await sandbox.requests(ADD)).toHaveLength(2);

  await button(swipeRows(page, 'Main card'), 'Edit').press('Enter');
  await field(page, 'Name').fill('Old card');
  await numberField(page).fill('');
  await button(page, 'Save').click();
  await expect(page.getByTestId('toast')).toHaveText('Requisite Old card changed');
  // Name and bank follow each other directly, which shows that the emptied number has been
  // accepted and leaves nothing in the row.
  await expect(swipeRows(page).first()).toContainText('Old cardNorthern Bank, Anna K.');
});

test('a number that is corrected while the one before it is saved does not seem to be saved too', async ({
  page,
  sandbox,
}) => {
  await signIn(page, sandbox);
  await openSettings(page, 'Account settings', 'Requisites');
  await button(page, 'Add').click();
  await field(page, 'Name').fill('Spare');
  await numberField(page).fill('4000111122223333');
  // Stops the request on its way, so that the field can be typed into while the save is still
  // running.
  const letAdd = await pauseRequest(page, ADD);
  await button(sheet(page), 'Add').click();
  await numberField(page).fill('4000111122224444');
  // The correction is not taken over, since the number under way is the old one. Otherwise the
  // sheet would show 4444 at the end while 3333 is being saved.
  await expect(numberField(page)).toHaveValue('4000111122223333');
  await letAdd();
  await expect(swipeRows(page, '4000111122223333')).toHaveCount(1);
});

test('the removal sheet keeps its requisite while the list moves up under it', async ({ page, sandbox }) => {
  await signIn(page, sandbox);
  await openSettings(page, 'Account settings', 'Requisites');
  // The service may delete at once, but the page doesn't learn of it until release is called, so
  // the row stays for now.
  const release = await holdAnswer(page, DELETE);
  await button(swipeRows(page, 'Main card'), 'Delete').press('Enter');
  await button(sheet(page), 'Delete').dblclick();
  await expect(sheet(page)).toBeHidden();

  // Main card still stands first, so the second row is Savings. Once the answer arrives Savings
  // moves to the first place, and a sheet that remembered just the position would remove the
  // requisite with id 3.
  await button(swipeRows(page).nth(1), 'Delete').press('Enter');
  release();
  await expect(swipeRows(page)).toHaveCount(2);
  await button(sheet(page), 'Delete').click();
  await expect(page.getByTestId('toast')).toHaveText('Requisite Savings removed');
  expect((await sandbox.account(accounts.anna.email)).requisites).toMatchObject([{ id: 3 }]);
  // Two removals and two requests, so the double click has counted once.
  expect(await sandbox.requests(DELETE)).toHaveLength(2);
});

test('a part that is left alone keeps what another device has made of it', async ({ page, otherPage, sandbox }) => {
  for (const phone of [page, otherPage]) {
    await phone.goto(sandbox.url);
    await signIn(phone, sandbox);
    await openSettings(phone, 'Account settings', 'Requisites');
    // Both devices have read the list before anything changes, so the first one holds an outdated
    // number.
    await expect(swipeRows(phone)).toHaveCount(3);
  }
  const changeNumber = async (number: string) => {
    await button(swipeRows(otherPage).first(), 'Edit').press('Enter');
    await numberField(otherPage).fill(number);
    await button(otherPage, 'Save').click();
    await expect(swipeRows(otherPage, number)).toHaveCount(1);
    await expect(sheet(otherPage)).toBeHidden();
  };

  await changeNumber('5555');
  await button(swipeRows(page, 'Main card'), 'Edit').press('Enter');
  await expect(numberField(page)).toHaveValue('5555');
  await field(page, 'Name').fill('New card');
  // The sheet on the first device is open, with a new name typed and the number untouched. Its
  // return must bring 6666 and keep 'New card'.
  await changeNumber('6666');
  await leaveAndReturn(page);
  await expect(numberField(page)).toHaveValue('6666');
  await button(page, 'Save').click();
  await expect(swipeRows(page).first()).toContainText('New card6666');
});
