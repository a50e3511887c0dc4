/*
 * Drives the exchange chat in a real browser, first as two signed-in users who talk to each other,
 * then as a guest who can only read. What the pages show is held against the sandbox, which is
 * told how to answer the next send, reports the requests and each room's listeners, and can post
 * messages itself. The steps of a test build on one another: texts sent early are answered or
 * looked up later, so their order matters.
 */
import type { Page } from '@playwright/test';

import { button, field, retry } from './support/controls';
import { startOutage } from './support/hold';
import { openAsGuest } from './support/openAsGuest';
import { enterPin } from './support/pin';
import { authForm, signIn } from './support/signIn';
import { accounts, expect, test } from './support/test';

const CHAT = '/app/exchangechat';
const SEND = '/v2/mobile/trading/send-chat-message';

const messages = (page: Page) => page.getByTestId('chat-message');
/**
 * The filter matches part of a text and ignores case, so a text looked up here must not occur
 * inside another message.
 */
const message = (page: Page, text: string) => messages(page).filter({ hasText: text });

async function say(page: Page, text: string) {
  await field(page, 'Message').fill(text);
  await button(page, 'Send').click();
}

test('two users talk, address and report each other', async ({ page: anna, browser, sandbox }) => {
  // A second browser context has its own cookies and storage, so signing Boris in leaves Anna's
  // session alone.
  const boris = await (await browser.newContext()).newPage();
  for (const [page, account] of [
    [anna, accounts.anna],
    [boris, accounts.boris],
  ] as const) {
    await signIn(page, sandbox, account);
    await page.goto(CHAT);
    await enterPin(page, account.pin);
    await expect(message(page, 'from what you get')).toBeInViewport();
  }
  await expect(anna.getByRole('img', { name: 'Online: 2' })).toBeVisible();
  // Both pages must be listening before anything is said, since what one sends is looked for on
  // the other without a reload.
  await expect.poll(() => sandbox.listeners('chat_en')).toBe(2);
  const input = field(anna, 'Message');

  await say(anna, 'look at example.com');
  await expect(anna.getByText("Can't send links")).toBeVisible();
  await expect(input).toHaveValue('look at example.com');
  // An empty list shows that the page itself stopped the link before any request went out.
  expect(await sandbox.requests(SEND)).toEqual([]);

  // Like example.com this text has a dot between letters, yet it passes the link check, so the
  // notice is the server's own. The tags in its answer must not show up as text.
  await sandbox.next({ path: SEND, outcome: 'refuse', body: { success: false, params: '<strong>Too</strong> fast' } });
  await say(anna, 'wait.please');
  await expect(anna.getByText('Too fast')).toBeVisible();
  await expect(input).toHaveValue('wait.please');
  // The refusal held for one request only, so the text that stayed in the field now goes through
  // without being typed again.
  await input.press('Enter');
  await expect(message(anna, 'wait.please')).toContainText('You');
  await expect(input).toHaveValue('');

  // A message whose answer is lost does not wait in the field too once it stands in the room.
  await sandbox.next({ path: SEND, outcome: 'lose' });
  await say(anna, 'Said only once');
  await expect(message(anna, 'Said only once')).toBeAttached();
  // The lost answer, too, must have been noticed.
  await anna.waitForTimeout(500);
  await expect(input).toHaveValue('');

  await field(boris, 'Message').fill('never mind');
  await message(boris, 'wait.please').getByRole('button', { name: /^Anna/ }).click();
  await expect(field(boris, 'Message')).toBeFocused();
  // Raw key strokes go to whatever has the focus, hence the check before. The name pressed above
  // has put "Anna, " in front of what is typed.
  await boris.keyboard.type('"</script>" 3.14');
  await button(boris, 'Send').click();
  const answer = message(anna, 'Anna, "</script>" 3.14');
  await expect(answer.getByTestId('icon-right_short')).toBeAttached();
  // The lock has kept the list where it was.
  await expect(answer).not.toBeInViewport();

  await anna.getByRole('switch').click();
  await say(boris, 'Buy my coin');
  // Once the switch is flipped the list follows new messages again, and this one must be in view
  // in full.
  await expect(message(anna, 'Buy my coin')).toBeInViewport({ ratio: 1 });
  await message(anna, 'Buy my coin').getByRole('button', { name: 'In spam' }).click();
  await expect(anna.getByText('The message has been reported')).toBeVisible();
  await expect(message(anna, 'from what you get').getByRole('button', { name: 'In spam' })).toHaveCount(0);

  await boris.context().close();
  await expect(anna.getByRole('img', { name: 'Online: 1' })).toBeVisible();
});

test('a guest reads the rooms, each with its own messages only, and is led to the sign-in', async ({
  page,
  sandbox,
}) => {
  const chooseRoom = async (code: string) => {
    await page.getByRole('button', { name: /^Language/ }).click();
    await page.getByRole('dialog').getByText(code, { exact: true }).click();
  };
  // For as long as it takes: the feed, once it is there, has the open room read again.
  const russianRoom = '**/trading/chat?*lang=ru*';
  const endOutage = await startOutage(page, russianRoom, (route) =>
    route.fulfill({ status: 400, json: { success: false } }),
  );
  await openAsGuest(page, CHAT);
  await expect(messages(page)).toHaveCount(12);
  await expect(page.getByTestId('chat-room').getByRole('button')).toHaveCount(0);
  await expect(field(page, 'Message')).toHaveCount(0);

  await chooseRoom('RU');
  await button(page, 'To retry').waitFor();
  // The feed has to be up before the outage ends. Otherwise its new reading of the room could
  // succeed and remove the retry button before it is pressed.
  await expect.poll(() => sandbox.listeners('chat_ru')).toBe(1);
  endOutage();
  await retry(page);
  await expect(messages(page)).toHaveCount(4);

  await chooseRoom('ID');
  await expect(page.getByText('No messages')).toBeVisible();
  await expect.poll(() => sandbox.listeners('chat_id')).toBe(1);
  // The Russian message goes first, so a leak into the open room would probably show by the time
  // Halo arrives. The list check below allows exactly one message.
  await sandbox.act('exchangeChat', { room: 'ru', email: '', message: 'Привет' });
  await sandbox.act('exchangeChat', { room: 'id', email: '', message: 'Halo' });
  await expect(messages(page)).toHaveText([/Halo/]);

  await button(page, 'Login').click();
  await expect(authForm(page).email).toBeVisible();
});
