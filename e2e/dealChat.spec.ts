/*
 * Drives the chat of a deal through the page while the sandbox plays the other side, refuses or
 * loses answers and expires tokens. Messages reach the page by the live feed or by reading the
 * history, and the tests take away one or the other to show that texts, pictures, unread counts
 * and drafts survive. Faults are queued with sandbox.next before the step that meets them, and
 * pauseRequest holds a request back until the function it returned is called.
 */
import { readFileSync } from 'node:fs';

import type { Page } from '@playwright/test';

import { button, field, goBack, retry } from './support/controls';
import { chatMessages, dealCard, messagesButton, openUnreadChat, say } from './support/dealChat';
import { openDeal } from './support/dealScreen';
import { pauseRequest } from './support/hold';
import { openP2PCoin } from './support/market';
import { signIn } from './support/signIn';
import { accounts, expect, test } from './support/test';

const { anna, boris } = accounts;
const SEND = '/v2/mobile/chat/add-message';
const HISTORY = '/v2/mobile/chat/list';
const REFRESH = '/v2/mobile/user/update-access';
const png = readFileSync('assets/app/splash.png');

async function attach(page: Page, buffer: Buffer) {
  await button(page, 'Attach a picture').click();
  // The wait has to begin before the click that opens the chooser, or the event could be missed;
  // it is awaited only afterwards.
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Choose from the library').click();
  // Name and type claim a PNG whatever the buffer holds, so a test can pass bytes that are no
  // picture.
  await (await chooser).setFiles({ name: 'receipt.png', mimeType: 'image/png', buffer });
}

async function viewLastPicture(page: Page) {
  await button(page, 'Screenshot').last().click();
  const viewer = page.getByRole('dialog', { name: 'Screenshot' });
  // A broken image also counts as complete, so this only waits for loading to end; the natural
  // width then tells whether there is a picture.
  await expect(viewer.locator('img')).toHaveJSProperty('complete', true);
  await expect(viewer.locator('img')).not.toHaveJSProperty('naturalWidth', 0);
  await viewer.click();
  await expect(viewer).toHaveCount(0);
}

test('two accounts write and send a picture, and the badge and the list follow', async ({ page, browser, sandbox }) => {
  // A context of its own has separate storage, which lets both accounts stay signed in at once.
  const otherDevice = await browser.newContext();
  const other = await otherDevice.newPage();
  await signIn(page, sandbox);
  await signIn(other, sandbox, boris);
  await messagesButton(other).click();
  await expect(other.getByText("You don't have any p2p deals yet with unread messages")).toBeVisible();

  await sandbox.act('counterpart', { orderId: 1, text: 'Have you paid?', by: boris.email });
  await expect(messagesButton(page)).toHaveAccessibleName('Messages, 1');
  await openUnreadChat(page, 1);
  // Sender, time and text follow one another without spaces because the pattern is matched against
  // the joined text of the message's elements.
  await expect(chatMessages(page).last()).toHaveText(/^Boris \(Seller\)\d\d:\d\dHave you paid\?$/);
  await expect(messagesButton(page)).toHaveAccessibleName('Messages');

  await field(page, 'Message').fill('   ');
  await expect(button(page, 'Send')).toBeDisabled();
  await say(page, '  Just now ');
  await expect(field(page, 'Message')).toHaveValue('');
  // The pattern has no gap after "You" and ends at "now", so the spaces typed around the text must
  // be gone.
  await expect(chatMessages(page).last()).toHaveText(/YouJust now$/);

  await expect(dealCard(other, 1)).toContainText(/Sale LTC1\.5.*Anna.*You get 120.USD/);
  await dealCard(other, 1).click();
  await expect(chatMessages(other).last()).toHaveText(/^Anna.* \(Buyer\).*Just now$/);
  await attach(page, png);
  await expect(chatMessages(other).last()).toContainText('Screenshot');
  await viewLastPicture(other);
  await say(other, 'Got it');
  await expect(chatMessages(page).last()).toContainText('Got it');
  // Two messages were there before; the question, the text, the picture and the reply make six.
  await expect(chatMessages(page)).toHaveCount(6);

  await goBack(other);
  await expect(other.getByText("You don't have any p2p deals yet with unread messages")).toBeVisible();
  await otherDevice.close();
});

test('nothing that fails is lost without a word, and a text shows while the feed is down', async ({
  page,
  sandbox,
}) => {
  // The handler neither answers nor connects to the server, so the socket stays silent and the
  // page has to rely on its requests. It must be in place before signing in, when a socket could
  // already be opened.
  await page.routeWebSocket(/./, () => {});
  await signIn(page, sandbox);
  await sandbox.act('counterpart', { orderId: 1 });
  await messagesButton(page).click();
  await sandbox.next({ path: HISTORY, outcome: 'refuse' });
  await dealCard(page, 1).click();
  await retry(page);
  await expect(chatMessages(page)).toHaveCount(3);

  await sandbox.next({ path: SEND, outcome: 'refuse', body: { success: false } });
  await say(page, 'I have paid');
  await expect(page.getByText('The message was not sent')).toBeVisible();
  // The refused text has to return to the field and stay there through both failed attachments,
  // since the later click on Send uses it without typing it again.
  await expect(field(page, 'Message')).toHaveValue('I have paid');

  // The padding alone is 2,097,152 bytes, so with the picture in front the file exceeds 2 MB
  // whatever the picture's size.
  await attach(page, Buffer.concat([png, Buffer.alloc(2 * 1024 * 1024)]));
  await expect(page.getByText('The file is larger than 2 MB')).toBeVisible();
  await attach(page, Buffer.from('no picture'));
  await expect(page.getByText('The file is not a picture')).toBeVisible();
  await expect(chatMessages(page)).toHaveCount(3);
  await expect(field(page, 'Message')).toHaveValue('I have paid');
  await button(page, 'Send').click();
  await expect(chatMessages(page).last()).toHaveText(/YouI have paid$/);

  // It has arrived, although the answer is lost, and does not wait to be sent again.
  await sandbox.next({ path: SEND, outcome: 'lose' });
  await say(page, 'Can you see it?');
  await expect(chatMessages(page).last()).toHaveText(/YouCan you see it\?$/);
  // An empty field is what sets a lost answer apart from a refusal, after which the text would be
  // back.
  await expect(field(page, 'Message')).toHaveValue('');

  // Refused after its chat was left, a text is back when that is opened again.
  const refuse = await pauseRequest(page, SEND);
  await say(page, 'The name on it is my own');
  // A new message makes the deal unread again, so its card is still in the list after going back.
  await sandbox.act('counterpart', { orderId: 1 });
  await goBack(page);
  await sandbox.next({ path: SEND, outcome: 'refuse' });
  await refuse();
  await dealCard(page, 1).click();
  await expect(field(page, 'Message')).toHaveValue('The name on it is my own');
  await field(page, 'Message').fill('');

  const upload = await pauseRequest(page, '/v2/mobile/chat/upload-file');
  // Each call starts a new wait, which must exist before the step that causes the read; otherwise
  // a quick response would be missed.
  const historyRead = () => page.waitForResponse(`**${HISTORY}?*`);
  await attach(page, png);
  let reading = historyRead();
  await say(page, 'Here is the receipt');
  await reading;
  await sandbox.act('counterpart', { orderId: 1 });
  await goBack(page);
  reading = historyRead();
  await dealCard(page, 1).click();
  await reading;
  // Queued only once the reopened chat has read its history, because that read would otherwise use
  // up the refusal. With the feed silent as well, the picture must appear without help from
  // either.
  await sandbox.next({ path: HISTORY, outcome: 'refuse' });
  await upload();
  await expect(chatMessages(page).last()).toContainText('Screenshot');
});

test('who is writing in the chat sees that the deal has been cancelled', async ({ page, sandbox }) => {
  await signIn(page, sandbox, boris);
  await sandbox.act('deal', { status: 2, paymentType: 21 });
  await openDeal(page, 60);
  await page.getByRole('button', { name: /^Chat/ }).click();
  await field(page, 'Message').fill('I am about to pay');
  // The cancellation is sent only when the page listens for it, as it has to arrive while the chat
  // is open.
  await expect.poll(() => sandbox.listeners('order_status_60')).toBe(1);

  await sandbox.act('counterpart', { orderId: 60, do: 'cancel' });
  await expect(page.getByRole('status')).toHaveText('Canceled by seller');
  await expect(field(page, 'Message')).toHaveCount(0);
});

test('what a stranger writes can neither run, break the page nor get the token', async ({ page, sandbox }) => {
  const markup = '<b>bold</b> <img src=x onerror="throw 1"> javascript:alert(1)';
  const foreignRequests: string[] = [];
  // Registered before signing in, so it covers the whole session, and keeps only requests whose
  // address contains the foreign host.
  page.on('request', (request) => request.url().includes('evil.example') && foreignRequests.push(request.url()));
  await signIn(page, sandbox);
  await sandbox.act('counterpart', { orderId: 1, text: markup });
  await sandbox.act('counterpart', { orderId: 1, text: 'W'.repeat(5000) });
  await sandbox.act('counterpart', { orderId: 1, do: 'picture', text: 'https://evil.example' });
  await openUnreadChat(page, 1);

  // Finding the markup as literal text shows that it was not turned into elements, which would
  // have removed the tags from the text.
  await expect(page.getByText(markup)).toBeAttached();
  await expect(chatMessages(page).getByRole('link')).toHaveCount(0);
  const long = await page.getByText('WWWW').boundingBox();
  // The 5000 letters have no place to break, yet the right edge, x plus width, must stay below
  // 414. A missing box gives null, which fails the comparison too.
  expect(long && long.x + long.width).toBeLessThan(414);
  await expect(button(page, 'Screenshot')).toBeInViewport();
  await viewLastPicture(page);
  // Checked after the picture has been opened and loaded, since that is when a request to the
  // foreign host would be made.
  expect(foreignRequests).toEqual([]);

  // An address on the sandbox's own host does become a link, unlike the markup above, and opens in
  // a frame on the page.
  const link = `${sandbox.url}/site/Receipt?Id=Ab`;
  await sandbox.act('counterpart', { orderId: 1, text: `See ${link}` });
  await page.getByRole('link', { name: link }).click();
  await expect(page.locator('iframe')).toHaveAttribute('src', link);
});

test('two chats above one another keep to their own messages, and a picture outlives its token', async ({
  page,
  sandbox,
}) => {
  await signIn(page, sandbox);
  await sandbox.act('counterpart', { orderId: 1, text: 'First of one' });
  await sandbox.act('counterpart', { orderId: 2, text: 'First of two' });
  await openP2PCoin(page, 'LTC', 'My deals');
  await dealCard(page, 1).click();
  await button(page, 'Clear').click();
  await page.getByRole('button', { name: /^Chat/ }).click();
  await expect(chatMessages(page).last()).toContainText('First of one');
  await field(page, 'Message').fill('Meant for Boris');

  await openUnreadChat(page, 2);
  await expect(field(page, 'Message')).toHaveValue('');
  await sandbox.act('counterpart', { orderId: 1, text: 'Second of one' });
  await sandbox.act('counterpart', { orderId: 2, text: 'Second of two' });
  // The filter would also let through a message from the other deal, so the exact pair proves that
  // none has strayed into this chat.
  await expect(chatMessages(page).filter({ hasText: / of (one|two)/ })).toHaveText([/First of two/, /Second of two/]);
  // Only the message for the covered chat counts as unread; the one for the chat on top is read on
  // arrival.
  await expect(messagesButton(page)).toHaveAccessibleName('Messages, 1');

  await sandbox.act('expireTokens', { email: anna.email });
  await viewLastPicture(page);
  // Opening the picture with an expired token must cost exactly one refresh, not one for each
  // request that fails.
  expect(await sandbox.requests(REFRESH)).toHaveLength(1);

  await goBack(page);
  // The first step back leads to the list of unread chats, the second to the first chat, which has
  // kept its draft and received the message sent while it was covered.
  await goBack(page);
  await expect(chatMessages(page).filter({ hasText: / of (one|two)/ })).toHaveText([/First of one/, /Second of one/]);
  await expect(field(page, 'Message')).toHaveValue('Meant for Boris');
});
