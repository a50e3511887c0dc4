import type { Page } from '@playwright/test';

import { shown } from './support/controls';
import { leaveAndReturn } from './support/foreground';
import { enterPin } from './support/pin';
import { authForm, signIn } from './support/signIn';
import { accounts, expect, test } from './support/test';

const LOGIN = '/v2/mobile/user/login';
const { anna } = accounts;

async function requestCode(page: Page, { email, password }: { email: string; password: string }, method?: string) {
  const form = authForm(page);
  await form.email.fill(email);
  await form.password.fill(password);
  if (method) {
    await page.getByRole('button', { name: 'Two-factor authorization method' }).click();
    await page.getByRole('radio', { name: method }).click();
  }
  await form.submit.click();
}

test.beforeEach(({ page }) => page.goto('/'));

test('password, mailed code and PIN lead to the tabs, and later the PIN alone', async ({ page, sandbox }) => {
  const form = authForm(page);
  await requestCode(page, { email: '  Anna@Example.com ', password: ` ${anna.password}\t` });

  await expect(page.getByLabel('Enter the received code')).toBeFocused();
  await expect(form.email).toHaveValue('Anna@Example.com');
  await expect(form.email).not.toBeEditable();
  await expect(form.password).toHaveCount(0);

  const code = await sandbox.mailedCode(anna.email);
  const login = page.getByRole('button', { name: 'Login' });
  await form.code.fill(code.slice(0, 5));
  await expect(login).toBeDisabled();
  await form.code.fill(code);
  await login.dblclick();

  await expect(page.getByText('You already had a PIN code, confirm it')).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Sign In' })).toBeVisible();
  await enterPin(page, anna.pin);
  await expect(page.getByRole('tab', { name: 'P2P' })).toHaveAttribute('aria-selected', 'true');
  expect((await sandbox.requests(LOGIN)).filter(({ path }) => path === LOGIN)).toHaveLength(2);

  await page.reload();
  await expect(page.getByText('Enter PIN')).toBeVisible();
});

test('an account without a PIN sets one', async ({ page, sandbox }) => {
  await signIn(page, sandbox, accounts.noPin);
  expect((await sandbox.account(accounts.noPin.email)).pin).toBe('123456');
});

test('each refusal stands at its field, and the form goes on', async ({ page, sandbox }) => {
  const form = authForm(page);
  const refusals = [
    { email: 'иван@почта.рф', password: anna.password, field: form.email, text: 'There is no such user' },
    { email: anna.email, password: 'Пароль😀密码!', field: form.password, text: 'The password is wrong' },
  ];
  for (const { field, text, ...typed } of refusals) {
    await requestCode(page, typed);
    await expect(page.getByRole('alert')).toHaveText(text);
    await expect(field).toHaveAttribute('aria-invalid', 'true');
    await expect(form.submit).toBeDisabled();
    expect((await sandbox.requests(LOGIN))[0]?.fields.email).toBe(typed.email);
  }

  await requestCode(page, anna, 'Paper Code');
  await expect(page.getByRole('alert')).toHaveText('This method is not set up');

  await requestCode(page, anna, 'Request by email');
  await form.code.fill('abcdef');
  await form.code.press('Enter');
  await expect(page.getByRole('alert')).toHaveText('The code is wrong or out of date');
  await expect(form.code).toHaveAttribute('aria-invalid', 'true');
});

test('a code that has run out or is used up leads back to a new one, with e-mail and password kept', async ({
  page,
  sandbox,
}) => {
  const form = authForm(page);
  const tryCode = async (code: string) => {
    await form.code.fill(code);
    await form.submit.click();
  };
  const startOver = async (goBack: () => Promise<unknown>) => {
    await form.code.fill('');
    await goBack();
    await expect(form.email).toHaveValue(anna.email);
    await expect(form.password).toHaveValue(anna.password);
    await form.submit.click();
    await expect(form.code).toHaveValue('');
  };
  await requestCode(page, anna);
  await form.code.waitFor();
  const usedCode = await sandbox.mailedCode(anna.email);
  await sandbox.next({ path: LOGIN, outcome: 'lose' });
  await tryCode(usedCode);
  await expect(page.getByTestId('toast')).toContainText('No answer from the service');
  // By itself, so that the next tap costs no attempt.
  await expect(form.submit).toHaveText('Request code');
  await form.submit.click();
  await expect(form.code).toHaveValue('');

  const waysBack = [() => page.goBack(), () => page.getByRole('tab', { name: 'Sign In' }).click()];
  for (const goBack of waysBack) {
    await tryCode(usedCode);
    await shown(page, 'The code is wrong or out of date').waitFor();
    await startOver(goBack);
  }

  // A full storage takes no session, but the code is used up all the same.
  await page.evaluate(() => {
    for (let length = 2 ** 22; length >= 1; length /= 2) {
      try {
        localStorage[`ballast${length}`] = ' '.repeat(length);
      } catch {
        // Half as much may still fit.
      }
    }
  });
  await tryCode(await sandbox.mailedCode(anna.email));
  await expect(page.getByTestId('toast')).toContainText('Something went wrong');
  await page.evaluate(() => {
    for (const key of Object.keys(localStorage)) if (key.startsWith('ballast')) localStorage.removeItem(key);
  });
  await expect(form.submit).toHaveText('Request code');
  await form.submit.click();
  await expect(form.code).toHaveValue('');

  await leaveAndReturn(page);
  await tryCode(await sandbox.mailedCode(anna.email));
  await expect(page.getByText('You already had a PIN code, confirm it')).toBeVisible();
});

test('an authenticator on an unfamiliar device needs the mailed code too', async ({ page, sandbox }) => {
  const { email } = accounts.authenticator;
  const form = authForm(page);
  const securityCode = page.getByLabel('Code sent to you by email');
  await requestCode(page, accounts.authenticator, 'Google Authenticator');

  await page.getByLabel('Code Google Authenticator').fill((await sandbox.account(email)).authenticatorCode ?? '');
  await expect(form.submit).toBeDisabled();
  await securityCode.fill('abcdef');
  await form.submit.click();
  await expect(securityCode).toHaveAttribute('aria-invalid', 'true');

  await securityCode.fill(await sandbox.mailedCode(email));
  await form.submit.click();
  await expect(page.getByText('You already had a PIN code, confirm it')).toBeVisible();
});

test('a paper code is asked for by its number', async ({ page, sandbox }) => {
  await requestCode(page, accounts.paper, 'Paper Code');
  const field = page.getByLabel(/^Enter code number no\. \d+$/);
  await field.waitFor();
  await field.fill((await sandbox.account(accounts.paper.email)).paperCode?.code ?? '');
  await authForm(page).submit.click();
  await expect(page.getByText('You already had a PIN code, confirm it')).toBeVisible();
});

test('a lock-out ends on the form as it was, and not on setting a PIN', async ({ page, sandbox }) => {
  await sandbox.next({ path: LOGIN, outcome: 'refuse', status: 200, body: { success: false, code: 33, params: 2 } });
  await requestCode(page, anna);
  await expect(page.getByRole('timer')).toBeVisible();
  await expect(page.getByRole('timer')).toBeHidden();

  await authForm(page).submit.click();
  await expect(authForm(page).code).toBeVisible();
});

test('a lost answer is told, and the tabs of the switch start afresh', async ({ page, sandbox }) => {
  const form = authForm(page);
  await sandbox.next({ path: LOGIN, outcome: 'lose' });
  await requestCode(page, anna);
  await expect(page.getByTestId('toast')).toContainText('No answer from the service');
  await form.submit.click();
  await form.code.waitFor();

  await page.getByRole('tab', { name: 'Sign Up' }).click();
  // Its form is fetched first, and moves the tabs when it comes.
  await expect(form.submit).toHaveText('I have read');
  await page.getByRole('tab', { name: 'Sign In' }).click();
  await expect(form.email).toHaveValue('');
  await expect(form.submit).toHaveText('Request code');
});

test.describe('in Russian', () => {
  test.use({ language: 'ru' });

  test('the form, the refusals and the PIN speak Russian', async ({ page, sandbox }) => {
    const form = authForm(page);
    await requestCode(page, { ...anna, password: 'неверный пароль' });
    await expect(page.getByRole('alert')).toHaveText('Неверный пароль');
    await expect(form.submit).toHaveText('Запросить код');

    await signIn(page, sandbox);
    expect((await sandbox.account(anna.email)).language).toBe('ru');
  });
});
