/*
 * Drives the screen of trusted withdrawal addresses in a browser against a sandbox service, from
 * reading and searching the list to adding, changing and deleting. Every test starts signed in,
 * opens the screen by its route in the gallery, and then works in the dialog that a helper
 * returns. What came of it is read from the page, from the requests the sandbox has recorded, or
 * from the stored account. Failures come from two sides: a route in the browser stops a request
 * before the sandbox sees it, while the sandbox's own "lose" carries the request out and drops
 * only the answer. Either has to be set up before the step that sends the request.
 */
import type { Locator, Page } from '@playwright/test';

import type { SandboxClient } from '../sandbox/client';
import { makeAddress, publicKeyOf } from '../sandbox/modules/wallet/addressForms';
import { retry } from './support/controls';
import { startOutage, pauseRequest } from './support/hold';
import { enterPin } from './support/pin';
import { signIn } from './support/signIn';
import { accounts, expect, test } from './support/test';

/**
 * Used bare for the sandbox and for pauseRequest. For page.route they are wrapped as `**${LIST}*`,
 * so that any host in front and a query string behind still match.
 */
const LIST = '/v2/mobile/allowedaddresses/list';
const ADD = '/v2/mobile/allowedaddresses/add';
const DELETE = '/v2/mobile/allowedaddresses/delete';
const KEY_LOOKUP = '/v2/mobile/address/public-by-address';
const KEY_CHECK = '/v2/mobile/address/pzm-check';

const { email } = accounts.anna;
/**
 * Made once for the whole file, so what is typed, what is sent and what is stored are compared
 * with one and the same string.
 */
const btcAddress = makeAddress('BTC', 'savings');

/**
 * A locator is looked up anew at each use, so these helpers may be called before the rows, tabs or
 * fields exist.
 */
const rows = (page: Page) => page.getByTestId('swipe-row');
/**
 * The count is part of the name: finding "BTC (2)" also proves that two addresses are counted.
 */
const coinTab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
/**
 * The place matters, because the page and the sheet both have a button "Add"; a search of the
 * whole page could find two and fail.
 */
const button = (place: Page | Locator, name: string) => place.getByRole('button', { name, exact: true });
const field = (sheet: Locator, name: string) => sheet.getByRole('textbox', { name, exact: true });

/** Without a coin as the settings open it, with one as the withdrawal form does. */
async function openScreen(page: Page, currency?: string) {
  await page.goto('/gallery');
  // The load by goto brings up the PIN, which has to be passed before the gallery can be used.
  await enterPin(page, accounts.anna.pin);
  await page.getByRole('tab', { name: 'Routes' }).click();
  await page.getByLabel('Route', { exact: true }).fill(currency ? 'TrustedAddressesFromWallet' : 'TrustedAddresses');
  // Without a coin this gives "{}", as JSON.stringify leaves out what is undefined; with "btc" it
  // gives {"currency":"btc"}.
  await page.getByLabel('Parameters').fill(JSON.stringify({ currency }));
  await button(page, 'Open').click();
}

/**
 * Opening the route with a coin brings up the sheet for adding without a further click. The coin
 * goes in as "btc" and stands in the title as "BTC". Nothing is awaited for the dialog itself: the
 * first action on the returned locator waits for it.
 */
async function openAddSheet(page: Page, currency: string) {
  await openScreen(page, currency);
  return page.getByRole('dialog', { name: `Add address ${currency.toUpperCase()}` });
}

async function openRowSheet(page: Page, name: string, key: 'Edit' | 'Delete') {
  // A key press focuses the button and, unlike a click, does not need it to be in view and
  // uncovered within its row.
  await button(rows(page).filter({ hasText: name }), key).press('Enter');
  // Without a name this matches whichever dialog is open at the time of use, so after a change of
  // sheets the same locator means the new one.
  return page.getByRole('dialog');
}

async function requestCode(sheet: Locator, sandbox: SandboxClient) {
  await button(sheet, 'Request code by email').click();
  // The code is read only once the countdown stands, the sign that the request was taken; read at
  // once, the mailbox might not have it yet.
  await expect(sheet.getByRole('timer')).toBeVisible();
  return sandbox.mailedCode(email);
}

async function fill(sheet: Locator, texts: Record<string, string>) {
  // One field after another, in the order of the keys. Each text replaces what was there, and
  // fields that are not named keep theirs.
  for (const [name, text] of Object.entries(texts)) await field(sheet, name).fill(text);
}

test.beforeEach(({ page, sandbox }) => signIn(page, sandbox));

test.describe('the list', () => {
  test('starts on ZOR, and is searched within the chosen coin', async ({ page }) => {
    await openScreen(page);
    // A list of one pattern also demands that there is exactly one row.
    await expect(rows(page)).toHaveText([/Club friend/]);
    await expect(coinTab(page, 'ZOR (1)')).toHaveAttribute('aria-selected', 'true');
    // Not an exact name, so a tab such as "PZM (1)" would be caught as well. The check comes after
    // the ZOR tab is there, since a count of 0 would also hold on a screen still empty.
    await expect(page.getByRole('tab', { name: 'PZM' })).toHaveCount(0);
    // Opened without a coin, the screen must not bring up the sheet for adding.
    await expect(page.getByRole('dialog')).toHaveCount(0);

    const search = page.getByRole('textbox', { name: 'Search' });
    // Typed key by key, as a person would: the bracket is dropped and "land" remains.
    await search.pressSequentially('(land');
    await expect(search).toHaveValue('land');
    await expect(page.getByText('Nothing found')).toBeVisible();
    // The search text outlives the change of coin: "land" finds nothing in ZOR, but one of the two
    // BTC addresses.
    await coinTab(page, 'BTC (2)').click();
    await expect(rows(page)).toHaveText([/Landlord/]);

    // With the search still set, an empty list would mean no match; cleared, it has to say that
    // the coin has no addresses.
    await search.clear();
    await coinTab(page, 'LTC (0)').click();
    await expect(page.getByText('You have no trusted addresses LTC yet')).toBeVisible();
  });

  test('is not called empty when it could not be read, and is read again', async ({ page }) => {
    // What fails once or twice is read again by itself, and the button is gone.
    const endOutage = await startOutage(page, '**/allowedaddresses/*', (route) => route.fulfill({ status: 500 }));
    await openScreen(page);
    await expect(button(page, 'To retry')).toBeVisible();
    // The outage ends before the retry, which would otherwise meet the same 500.
    endOutage();
    await retry(page);
    await expect(coinTab(page, 'BTC (2)')).toBeVisible();
    await expect(rows(page)).toHaveText([/Club friend/]);
  });

  test('gets its menu of coins by a reload, where only the counts could not be read', async ({ page }) => {
    // Fails one reading of the counts and lets the list through; after that single time the route
    // is spent, so the reload gets its counts.
    await page.route('**/allowedaddresses/count*', (route) => route.fulfill({ status: 502, json: {} }), { times: 1 });
    await openScreen(page);
    await expect(rows(page)).toHaveText([/Club friend/]);
    await expect(coinTab(page, 'BTC (2)')).toHaveCount(0);
    await button(page, 'Reload').click();
    await expect(coinTab(page, 'BTC (2)')).toBeVisible();
  });

  test('is not called empty while only the counts have come', async ({ page }) => {
    // Held from before the screen opens, so the counts arrive first and the list stays open until
    // answerList is called.
    const answerList = await pauseRequest(page, LIST);
    await openScreen(page);
    await expect(coinTab(page, 'BTC (2)')).toBeVisible();

    // A count of 0 holds at the first look, so it proves something only because the line above has
    // waited for the counts.
    await expect(page.getByText('You have no trusted addresses')).toHaveCount(0);
    await answerList();
    await expect(rows(page)).toHaveText([/Club friend/]);
  });

  test('takes no more than 50 addresses of a coin, however few the search shows', async ({ page, sandbox }) => {
    // The number is the total, not an addition: BTC has two addresses at the start and shows 50
    // afterwards, not 52. ZOR thus stands one below the limit and can still take an address.
    await sandbox.act('trustedAddresses', { email, currency: 'ZOR', count: 49 });
    await sandbox.act('trustedAddresses', { email, currency: 'BTC', count: 50 });
    await openScreen(page);
    await expect(button(page, 'Add')).toBeVisible();

    await coinTab(page, 'BTC (50)').click();
    // The search leaves one row of 50. Were the limit taken from the rows in sight, the button
    // would be back.
    await page.getByRole('textbox', { name: 'Search' }).fill('Recipient 50');
    await expect(rows(page)).toHaveCount(1);
    await expect(button(page, 'Add')).toHaveCount(0);
  });
});

test.describe('adding an address', () => {
  test('takes complete fields and the mailed code', async ({ page, sandbox }) => {
    const sheet = await openAddSheet(page, 'btc');
    const add = button(sheet, 'Add');
    const code = await requestCode(sheet, sandbox);

    // The name is one character over the 100 allowed and alone keeps the button shut: the bad
    // address is reported only on pressing, as seen below.
    await fill(sheet, { Name: 'n'.repeat(101), Address: 'no address', 'Confirmation code': code });
    await expect(add).toBeDisabled();
    // The name is now good, but the code lacks its first digit. The bad address stays in its field
    // for the next step.
    await fill(sheet, { Name: ' Savings ', 'Confirmation code': code.slice(1) });
    await expect(add).toBeDisabled();

    // Spaces around the code do not count against its length. The click waits until the button is
    // enabled, so it also proves that the form is complete.
    await fill(sheet, { 'Confirmation code': ` ${code} ` });
    await add.click();
    await expect(sheet.getByRole('alert')).toHaveText('The address is not valid');
    // Changing the address takes its error away at once, before anything is sent again.
    await fill(sheet, { Address: ` ${btcAddress} ` });
    await expect(sheet.getByRole('alert')).toHaveCount(0);

    await sheet.getByRole('checkbox').click();
    await expect(sheet.getByText('only for your wallet addresses')).toBeVisible();
    await add.click();
    await expect(page.getByTestId('toast')).toHaveText('Data updated successfully');
    await expect(sheet).toBeHidden();
    await expect(coinTab(page, 'BTC (3)')).toBeVisible();
    const [sent] = await sandbox.requests(ADD);
    // Name and address go out without the spaces typed around them, and the ticked box goes out as
    // the string "1".
    expect(sent?.fields).toMatchObject({ name: 'Savings', address: btcAddress, ccy: 'btc', isSecure: '1' });

    await button(rows(page).filter({ hasText: 'Savings' }), 'More information').click();
    await expect(page.getByText('do not require confirmation')).toBeVisible();
  });

  test('lets the code be sent again after ten minutes, and starts afresh at the next opening', async ({
    page,
    sandbox,
  }) => {
    // Comes before the screen is opened, so that the page makes its timers on the replaced clock.
    // That clock still runs on by itself, which is why the texts below allow for some seconds
    // gone.
    await page.clock.install();
    const sheet = await openAddSheet(page, 'btc');
    const resend = button(sheet, 'Send code again');

    await requestCode(sheet, sandbox);
    await expect(sheet.getByRole('timer')).toHaveText(/^Re-sending is available in (10 min 00|09 min 5\d) sec$/);
    // Nine of the ten minutes, written as minutes and seconds: less than one minute is left and
    // the button must still be shut. The next jump completes the ten.
    await page.clock.fastForward('09:00');
    await expect(sheet.getByRole('timer')).toHaveText(/00 min \d\d sec/);
    await expect(resend).toBeDisabled();
    await page.clock.fastForward('01:00');
    await expect(sheet.getByRole('timer')).toHaveCount(0);
    // Typed so that there is something to clear: a new code makes the old one useless, and sending
    // again has to empty the field.
    await fill(sheet, { 'Confirmation code': '123456' });
    await resend.click();
    await expect(sheet.getByRole('timer')).toHaveText(/10 min|09 min/);
    await expect(field(sheet, 'Confirmation code')).toBeEmpty();

    await fill(sheet, { Name: 'Savings' });
    await button(sheet, 'Close').click();
    // The closing sheet may still be there with its own "Add", which is disabled for want of
    // fields. Asking for an enabled one leaves just the button of the page.
    await button(page, 'Add').and(page.locator(':enabled')).click();
    // The countdown of the former opening must not carry over; a code can be asked for straight
    // away.
    await expect(button(sheet, 'Request code by email')).toBeEnabled();
    await expect(field(sheet, 'Name')).toBeEmpty();
  });

  test('saves the address that stands in the sheet', async ({ page, sandbox }) => {
    const sheet = await openAddSheet(page, 'btc');
    const address = field(sheet, 'Address');
    // The object is built before fill runs, so the code is requested first and the fields are
    // filled after it.
    await fill(sheet, { Name: 'Savings', Address: btcAddress, 'Confirmation code': await requestCode(sheet, sandbox) });
    const letAdd = await pauseRequest(page, ADD);
    await button(sheet, 'Add').click();
    // Filling waits for an editable field, so this passes only where the field takes the typing
    // and still keeps the address already on its way.
    await address.fill(makeAddress('BTC', 'corrected too late'));
    await expect(address).toHaveValue(btcAddress);
    await letAdd();
    await expect(rows(page).filter({ hasText: btcAddress })).toHaveCount(1);
  });

  test("closes the sheet over the service's own sentence", async ({ page, sandbox }) => {
    const sheet = await openAddSheet(page, 'btc');
    await fill(sheet, { Name: 'Savings', Address: btcAddress, 'Confirmation code': '123456' });
    // Filled up behind the open sheet. The screen opened with two addresses and still offers to
    // add, so the limit is met at the service, which answers with it although the code is made up.
    await sandbox.act('trustedAddresses', { email, currency: 'BTC', count: 50 });

    await button(sheet, 'Add').click();
    await expect(page.getByTestId('toast')).toHaveText('The list is full');
    await expect(sheet).toBeHidden();
  });

  test('without an answer keeps the fields, unless the list shows that it was made', async ({ page, sandbox }) => {
    const sheet = await openAddSheet(page, 'btc');
    await fill(sheet, { Name: 'Savings', Address: btcAddress, 'Confirmation code': await requestCode(sheet, sandbox) });

    // Stopped in the browser, so the address was not added. The list shows none, and the sheet has
    // to stay with what was typed.
    await page.route(`**${ADD}*`, (route) => route.abort(), { times: 1 });
    await button(sheet, 'Add').click();
    await expect(page.getByTestId('toast')).toHaveText('No answer from the service. Try again');
    await expect(field(sheet, 'Address')).toHaveValue(btcAddress);

    // This time the address is added and only the answer is dropped. The list read afterwards
    // contains it, so the sheet reports success.
    await sandbox.next({ path: ADD, outcome: 'lose' });
    await button(sheet, 'Add').click();
    await expect(page.getByTestId('toast')).toHaveText('Data updated successfully');
    await expect(sheet).toBeHidden();
    await expect(rows(page).filter({ hasText: 'Savings' })).toHaveCount(1);
    // The stopped request never got as far as the sandbox. A second one here would mean that the
    // lost request had been sent again.
    expect(await sandbox.requests(ADD)).toHaveLength(1);
  });
});

test.describe('the key of a PZM address', () => {
  const address = makeAddress('PZM', 'friend');
  const wrongKey = '0'.repeat(64);

  // Leaving the field is what starts the lookup or the check; filling alone does not. Tests that
  // need a text not yet asked about use fill without the blur.
  async function enter(sheet: Locator, name: string, text: string) {
    await field(sheet, name).fill(text);
    await field(sheet, name).blur();
  }

  test('is fetched, and a wrong one stops the form until it has been put right', async ({ page, sandbox }) => {
    const sheet = await openAddSheet(page, 'pzm');
    const add = button(sheet, 'Add');
    await fill(sheet, { Name: 'Friend', 'Confirmation code': await requestCode(sheet, sandbox) });
    await enter(sheet, 'Address', address);
    await expect(field(sheet, 'Public key')).toHaveValue(publicKeyOf(address));

    await enter(sheet, 'Public key', wrongKey);
    // The mismatch is shown twice, as it concerns both the key and the address.
    await expect(sheet.getByRole('alert')).toHaveText(['Key and address do not match', 'Key and address do not match']);
    await fill(sheet, { 'Public key': publicKeyOf(address) });
    // Typing takes away one of the two errors. The other stays and keeps the form shut until the
    // new key has been checked.
    await expect(sheet.getByRole('alert')).toHaveCount(1);
    await expect(add).toBeDisabled();

    // Starts the check; the click after it waits until its result has enabled the button.
    await field(sheet, 'Public key').blur();
    await add.click();
    await expect(rows(page)).toHaveText([/Family/, /Friend/]);
  });

  test('is checked as typed where the network knows none; no answer is no mismatch', async ({ page, sandbox }) => {
    const sheet = await openAddSheet(page, 'pzm');
    await fill(sheet, { Name: 'Friend', 'Public key': wrongKey, 'Confirmation code': '123456' });

    // Set before the address is entered, because leaving that field sends the check. A check
    // without an answer gives a message but does not shut the form.
    await sandbox.next({ path: KEY_CHECK, outcome: 'lose' });
    await enter(sheet, 'Address', 'PRIZM-AAAA-BBBB-CCCC-EMPTY');
    await expect(sheet.getByRole('alert')).toHaveText('The key could not be checked');
    await expect(button(sheet, 'Add')).toBeEnabled();
  });

  test('that comes late does not land beside a newer address, nor does a late mismatch', async ({ page }) => {
    const sheet = await openAddSheet(page, 'pzm');
    // Asks about one text, puts a newer one in its place while the answer is held, and then lets
    // the answer come. The newer text is not left by a blur, so it starts no request of its own.
    const typeAheadOfAnswer = async (path: string, name: string, asked: string, newer: string) => {
      const answer = await pauseRequest(page, path);
      await enter(sheet, name, asked);
      await field(sheet, name).fill(newer);
      await answer();
    };

    await typeAheadOfAnswer(KEY_LOOKUP, 'Address', address, 'PRIZM-AAAA-BBBB-CCCC-EMPTY');
    await expect(field(sheet, 'Public key')).toBeEmpty();

    // The wait is set up before the blur, or a quick response could be missed. It lets the lookup
    // for the newer address finish before the key is tried.
    const lookUp = page.waitForResponse((response) => response.url().includes(KEY_LOOKUP));
    await field(sheet, 'Address').blur();
    await lookUp;
    await typeAheadOfAnswer(KEY_CHECK, 'Public key', 'no key', wrongKey);
    await expect(sheet.getByRole('alert')).toHaveCount(0);
  });
});

test('an address is changed, starting from its stored values', async ({ page, sandbox }) => {
  await openScreen(page);
  await coinTab(page, 'BTC (2)').click();
  const sheet = await openRowSheet(page, 'Cold wallet', 'Edit');
  await expect(sheet).toHaveAccessibleName('Change address BTC');
  await expect(sheet.getByRole('checkbox')).toBeChecked();
  // Taken before the change, to compare the whole record afterwards: only name and comment may
  // differ, so address and ticked box must survive the saving.
  const [before] = (await sandbox.account(email)).trustedAddresses;

  await fill(sheet, { Name: 'Vault', Comment: 'Yearly', 'Confirmation code': await requestCode(sheet, sandbox) });
  await button(sheet, 'Save').click();
  await expect(rows(page)).toHaveText([/Vault/, /Landlord/]);
  expect((await sandbox.account(email)).trustedAddresses[0]).toEqual({ ...before, name: 'Vault', comment: 'Yearly' });
});

test('a change brings back nothing that another device has changed since the list was read', async ({
  page,
  sandbox,
}) => {
  await openScreen(page);
  await coinTab(page, 'BTC (2)').click();
  // Waits for the first reading, so that the altered answers below reach only later ones.
  await expect(rows(page)).toHaveCount(2);
  await page.route(`**${LIST}*`, async (route) => {
    // The real answer is fetched and altered on its way back. The sandbox itself still holds the
    // old address, so the new one can get into the account only by way of the form.
    const response = await route.fetch();
    const json = await response.json();
    Object.assign(json.params.addresses[0], { address: btcAddress, is_secure: false });
    await route.fulfill({ response, json });
  });

  const sheet = await openRowSheet(page, 'Cold wallet', 'Edit');
  // Holds only if the sheet took its values from a reading made after the first one.
  await expect(field(sheet, 'Address')).toHaveValue(btcAddress);
  await fill(sheet, { Name: 'Vault', 'Confirmation code': await requestCode(sheet, sandbox) });
  await button(sheet, 'Save').click();
  await expect(sheet).toBeHidden();
  const [saved] = (await sandbox.account(email)).trustedAddresses;
  expect(saved).toMatchObject({ name: 'Vault', address: btcAddress, is_secure: false });
});

test.describe('deleting an address', () => {
  test('takes the right code', async ({ page, sandbox }) => {
    await openScreen(page);
    await coinTab(page, 'BTC (2)').click();
    const sheet = await openRowSheet(page, 'Landlord', 'Delete');
    await expect(sheet).toContainText('Landlord');

    // Five digits leave the button shut. Six open it, and whether they are right is for the
    // service to say.
    await fill(sheet, { 'Confirmation code': '12345' });
    await expect(button(sheet, 'Delete')).toBeDisabled();
    await fill(sheet, { 'Confirmation code': '123456' });
    await button(sheet, 'Delete').click();
    await expect(sheet.getByRole('alert')).toHaveText('The code is wrong or out of date');

    await fill(sheet, { 'Confirmation code': await requestCode(sheet, sandbox) });
    await expect(sheet.getByRole('alert')).toHaveCount(0);
    await button(sheet, 'Delete').click();
    await expect(sheet).toBeHidden();
    await expect(rows(page)).toHaveText([/Cold wallet/]);
    await expect(coinTab(page, 'BTC (1)')).toBeVisible();
  });

  test('takes it out of the list, whichever answers are lost', async ({ page, sandbox }) => {
    await openScreen(page);
    await coinTab(page, 'BTC (2)').click();
    // Does one whole deletion with a fresh code and gives back the sheet, so that each call can
    // check that it closes.
    const remove = async (name: string) => {
      const sheet = await openRowSheet(page, name, 'Delete');
      await fill(sheet, { 'Confirmation code': await requestCode(sheet, sandbox) });
      await button(sheet, 'Delete').click();
      return sheet;
    };
    await sandbox.next({ path: DELETE, outcome: 'lose' });
    await expect(await remove('Landlord')).toBeHidden();
    // The address is gone from the list read after the lost answer, so the user is not troubled
    // with a failure.
    await expect(page.getByTestId('toast')).toHaveCount(0);
    await expect(rows(page)).toHaveText([/Cold wallet/]);

    // As in a tunnel, where the readings after the change fail too.
    await page.route(`**${LIST}*`, (route) => route.abort());
    // The list cannot be read now, so the last row has to go without the help of a new reading.
    await expect(await remove('Cold wallet')).toBeHidden();
    await expect(page.getByText('You have no trusted addresses BTC yet')).toBeVisible();
    await expect(coinTab(page, 'BTC (0)')).toBeVisible();
  });

  test('whose answer was lost with the list is no riddle at the next try', async ({ page, sandbox }) => {
    await openScreen(page);
    const sheet = await openRowSheet(page, 'Club friend', 'Delete');
    await fill(sheet, { 'Confirmation code': await requestCode(sheet, sandbox) });
    // Starts only after the sheet is open and the code is there. With both the answer and the list
    // missing, the screen cannot know the outcome and has to say so.
    const endOutage = await startOutage(page, `**${LIST}*`);
    await sandbox.next({ path: DELETE, outcome: 'lose' });
    await button(sheet, 'Delete').click();
    await expect(page.getByTestId('toast')).toHaveText('No answer from the service. Try again');

    endOutage();
    // The address was already deleted by the first request. The second try must end as a success,
    // not as an error about a missing address.
    await button(sheet, 'Delete').click();
    await expect(sheet).toBeHidden();
    await expect(page.getByText('You have no trusted addresses ZOR yet')).toBeVisible();
  });

  test('is not offered twice, and its late answer leaves a newer sheet open', async ({ page, sandbox }) => {
    await openScreen(page);
    const sheet = await openRowSheet(page, 'Club friend', 'Delete');
    await fill(sheet, { 'Confirmation code': await requestCode(sheet, sandbox) });

    // Holds the answer while the sheet is closed and another is opened in its place.
    const answerDelete = await pauseRequest(page, DELETE);
    await button(sheet, 'Delete').click();
    await expect(button(sheet, 'Delete')).toBeDisabled();
    await button(sheet, 'Close').click();
    await button(page, 'Add').click();

    await answerDelete();
    // Attached, not visible, since the open sheet may cover the text.
    await expect(page.getByText('You have no trusted addresses ZOR yet')).toBeAttached();
    // The locator has no name in it, so it now finds the newer sheet. Had the late answer closed
    // that one, nothing would match.
    await expect(sheet).toHaveAccessibleName('Add address ZOR');
  });
});
