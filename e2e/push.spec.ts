/*
 * Plays push messages into the running application and checks what appears. A push in the
 * foreground shows its text, and a tap on news opens a window with the news. The second test
 * follows the links in that window, one to a stranger's site and one to the sandbox's own.
 */
import { playPush } from './support/push';
import { signIn } from './support/signIn';
import { expect, test } from './support/test';

test('a push shows in the foreground, and a tap on news opens it', async ({ page }) => {
  await page.goto('/');
  // Nobody listens until the application has started.
  await expect(async () => {
    // Sent anew on each try. The short wait below keeps a push that came too early from costing
    // the full ten seconds.
    await playPush(page, { kind: 'foreground', title: 'Deposit', body: 'Coins have arrived' });
    await expect(page.getByText('Coins have arrived')).toBeVisible({ timeout: 500 });
  }).toPass();

  await playPush(page, { kind: 'tap' });
  await playPush(page, {
    kind: 'tap',
    data: { type: 'NEWS_BROADCAST', title: 'A new pair', fullText: 'It opens today' },
  });
  // Neither a tap without data nor one whose order id is a path may take the place of the news.
  await playPush(page, { kind: 'tap', data: { type: 'CHAT_ADD_MESSAGE', orderId: '../5' } });
  await expect(page.getByText('A new pair')).toBeVisible();
  await expect(page.getByText('It opens today')).toBeVisible();
});

test("a link in the news opens as typed: a stranger's in the browser, an own page under the window", async ({
  page,
  sandbox,
}) => {
  await signIn(page, sandbox);
  const link = `${sandbox.url}/site/News?Id=1`;
  await playPush(page, { kind: 'tap', data: { type: 'NEWS_BROADCAST', fullText: `see ${link} and https://b.org.` } });

  const news = page.getByRole('dialog');
  // The full stop at the end stays part of the link, and the capitals in the own one stay as they
  // are.
  await expect(news.getByRole('link')).toHaveText([link, 'https://b.org.']);
  await expect(news.getByRole('heading')).toHaveCount(0);

  // Answers in place of the real site, so nothing goes out to the network.
  await page.context().route('https://b.org./', (route) => route.fulfill({ body: 'A page of another' }));
  // Listening starts before the key press, or the new window could open unnoticed.
  const opened = page.waitForEvent('popup');
  await news.getByRole('link').last().press('Enter');
  await expect(await opened).toHaveURL('https://b.org./');

  await news.getByRole('link').first().press('Enter');
  await expect(page.locator('iframe')).toHaveAttribute('src', link);
  await news.getByRole('button', { name: 'Clear' }).press('Enter');
  await expect(page.getByRole('heading', { name: 'Browser' })).toBeVisible();
});
