import { accounts, expect, test } from './support/test';

test("the tester's page carries out acts, and shows what requests bring as text", async ({
  page,
  sandbox,
  request,
}) => {
  const markup = '<img/src=x/onerror=alert(1)>@example.com';
  await request.post('/v2/mobile/user/register', { multipart: { email: markup, password: accounts.anna.password } });
  await page.goto('/sandbox');
  await expect(page.getByRole('region', { name: 'Mailbox' })).toContainText(await sandbox.mailedCode(markup));
  await expect(page.getByRole('region', { name: 'Mailbox' })).toContainText(markup);
  await expect(page.getByRole('region', { name: 'Requests' })).toContainText(markup);

  await page.getByText('Publishes a version').click();
  const form = page.getByRole('form', { name: 'version' });
  await form.getByLabel('version').fill('2.0.0');
  await form.getByRole('button').click();
  await expect(form).toContainText('Done');
  expect(await (await request.get('/v2/mobile/base/mobile-version')).json()).toMatchObject({
    params: { version: '2.0.0' },
  });
});

test('a browser does not repeat a request whose answer is lost', async ({ page, sandbox }) => {
  const path = '/v2/mobile/base/log';
  await page.goto('/site');
  await sandbox.next({ path, outcome: 'lose' });
  const send = async (url: string) => (await fetch(url, { method: 'POST', body: new FormData() })).text();
  await expect(page.evaluate(send, path)).rejects.toThrow();
  expect(await sandbox.requests(path)).toHaveLength(1);
});
