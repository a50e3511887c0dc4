/*
 * Drives the security settings against a sandbox service: the authenticator, the PIN change, the
 * face switch, the code word and the login history. The helpers carry the shared paths, from the
 * PIN step to a copied key and from the sign-in form to its codes. The tests steer the service
 * through the sandbox, which can refuse or lose the next answer, set a moratorium and tell the
 * current codes. Several of them hold an answer back, so that leaving a screen and the answer's
 * arrival happen in a known order.
 */
import type { Locator, Page, Route } from '@playwright/test';

import type { SandboxClient } from '../sandbox/client';
import { button, field, goBack, heading, retry, shown } from './support/controls';
import { leaveAndReturn } from './support/foreground';
import { holdAnswer, pauseRequest } from './support/hold';
import { enterPin, keypad } from './support/pin';
import { openTab } from './support/rooms';
import { scrollUntil } from './support/scrollUntil';
import { openSettings, signOut } from './support/settingsMenu';
import { authForm, signIn } from './support/signIn';
import { accounts, expect, test } from './support/test';

const { anna, authenticator, paper, poor } = accounts;
const ACTIVATE = '/v2/mobile/profilesecurity/include-ga';
const DEACTIVATE = '/v2/mobile/profilesecurity/deactivate-ga';

const toast = (page: Page) => page.getByTestId('toast');
const dialog = (page: Page) => page.getByRole('dialog');
const gaSwitch = (page: Page) => page.getByRole('switch', { name: 'Google Authenticator' });
/**
 * Asked for again before each use, since an authenticator's code changes with time.
 */
const currentCode = async (sandbox: SandboxClient, email: string) =>
  (await sandbox.account(email)).authenticatorCode ?? '';

/** From the security screen through the PIN step. Gives the key, as the user copies it. */
async function makeKey(page: Page) {
  await gaSwitch(page).click();
  // This is anna's PIN whichever account is signed in, so the helper serves only accounts that
  // share it.
  await enterPin(page, anna.pin);
  await button(page, 'Copy').click();
  await expect(toast(page)).toHaveText('Copied to clipboard successfully');
  return page.evaluate<string>('navigator.clipboard.readText()');
}

/** From the sign-in form up to its codes. */
async function askForAuthenticator(page: Page, { email, password }: { email: string; password: string }) {
  const form = authForm(page);
  await form.email.fill(email);
  await form.password.fill(password);
  await page.getByRole('button', { name: 'Two-factor authorization method' }).click();
  await page.getByRole('radio', { name: 'Google Authenticator' }).click();
  await form.submit.click();
  await form.code.waitFor();
}

/**
 * Looks in the store, in localStorage and in the page's text. What is typed into an input is not
 * part of textContent and does not count.
 */
const isKept = async (page: Page, secret: string) =>
  (await page.evaluate<string>('JSON.stringify([store.getState(), localStorage, document.body.textContent])')).includes(
    secret,
  );

// Copied values are checked by reading the clipboard back, which the browser allows only with
// these permissions.
test.use({ permissions: ['clipboard-read', 'clipboard-write'] });

test('the authenticator is turned on, signs the user in, and is turned off', async ({ page, sandbox }) => {
  const activate = button(page, 'Activate GA');
  await signIn(page, sandbox);
  await openSettings(page, 'Security settings');
  const secret = await makeKey(page);
  // The key must be found here first; otherwise its absence after the activation would prove
  // nothing.
  expect(await isKept(page, secret)).toBe(true);
  // An image that failed to load has a natural width of 0, so this shows that the QR code was
  // really drawn.
  await expect(page.getByRole('img', { name: 'QR code' })).toHaveJSProperty('naturalWidth', 400);

  // The spaces around the code imitate a careless paste. The field is not filled again, so the
  // activation below succeeds only if they are dropped.
  await field(page, 'Code GA').fill(` ${await currentCode(sandbox, anna.email)} `);
  await button(page, 'Request code by email').click();
  await expect(button(page, 'Send code again')).toBeDisabled();
  await expect(page.getByRole('timer')).toContainText('Re-sending is available in 09 min');
  // One character is enough for the form. The button still waits for the checkbox, and it is the
  // service that finds the code wrong.
  await field(page, 'Email confirmation code').fill('1');
  await expect(activate).toBeDisabled();
  await page.getByRole('checkbox').click();
  await activate.click();
  await expect(toast(page)).toHaveText('The confirmation code is wrong');

  await field(page, 'Email confirmation code').fill(await sandbox.mailedCode(anna.email));
  // The double click must send a single request. Together with the attempt that had the wrong
  // code, that makes the two requests counted below.
  await activate.dblclick();
  await expect(toast(page)).toHaveText('Google Authenticator successfully connected');
  await expect(gaSwitch(page)).toBeChecked();
  expect(await sandbox.requests(ACTIVATE)).toHaveLength(2);
  await expect.poll(() => isKept(page, secret)).toBe(false);

  await goBack(page);
  await signOut(page);
  const form = authForm(page);
  await askForAuthenticator(page, anna);
  await form.code.fill(await currentCode(sandbox, anna.email));
  await form.submit.click();
  await enterPin(page, anna.pin);

  await openSettings(page, 'Security settings');
  await gaSwitch(page).click();
  await expect(dialog(page)).toContainText('72 hour moratorium');
  await expect(dialog(page)).not.toContainText('Unauthorized Login Protection');
  // Five digits, seven digits and six blanks all keep the button disabled. Six letters pass the
  // form's check, as the next step shows, and are refused only after the press.
  for (const code of ['12345', '1234567', '      ']) {
    await field(page, 'Code GA').fill(code);
    await expect(button(page, 'Disable')).toBeDisabled();
  }
  await field(page, 'Code GA').fill('abcdef');
  await button(page, 'Disable').click();
  await expect(dialog(page).getByRole('alert')).toHaveText("The authenticator's code is wrong");
  await field(page, 'Code GA').fill(` ${await currentCode(sandbox, anna.email)} `);
  // Typing a new code has to clear the old error before anything is sent.
  await expect(dialog(page).getByRole('alert')).toHaveCount(0);
  await button(page, 'Disable').click();
  await expect(toast(page)).toHaveText('Google Authenticator successfully disabled');

  // During the moratorium the switch is missing altogether, not just off. Setting the remaining
  // time to 0 brings it back without a reload.
  await expect(gaSwitch(page)).toHaveCount(0);
  await sandbox.act('moratorium', { email: anna.email, seconds: 0 });
  await expect(gaSwitch(page)).not.toBeChecked();
});

test('a key that was left is forgotten, a paper code confirms, and a lost answer is looked into', async ({
  page,
  sandbox,
}) => {
  await signIn(page, sandbox, paper);
  await openSettings(page, 'Security settings');
  const leftSecret = await makeKey(page);
  // Leaves by the browser's own history, which has to discard the key just as finishing the
  // activation does.
  await page.goBack();
  await expect(heading(page, 'Security settings')).toBeVisible();
  await expect.poll(() => isKept(page, leftSecret)).toBe(false);

  expect(await makeKey(page)).not.toBe(leftSecret);
  // This account confirms with a numbered code from paper, so no code by email is offered.
  await expect(button(page, 'Request code by email')).toHaveCount(0);
  await field(page, 'Code GA').fill(await currentCode(sandbox, paper.email));
  await field(page, 'Enter code number no. 1').fill((await sandbox.account(paper.email)).paperCode?.code ?? '');
  await page.getByRole('checkbox').click();
  // A 502 is reported as a missing answer and leaves the form filled in: the next press sends the
  // same codes without typing them again.
  await sandbox.next({ path: ACTIVATE, outcome: 'refuse', status: 502 });
  await button(page, 'Activate GA').click();
  await expect(toast(page)).toContainText('No answer from the service');

  // Now the service carries the request out and only its answer is lost. Success appears without
  // another press, so the page must have asked for the actual state by itself.
  await sandbox.next({ path: ACTIVATE, outcome: 'lose' });
  await button(page, 'Activate GA').click();
  await expect(toast(page)).toHaveText('Google Authenticator successfully connected');
  await expect(gaSwitch(page)).toBeChecked();
});

test('after a lost answer that could not be looked into, the next press tells how things stand', async ({
  page,
  sandbox,
}) => {
  // Fails two things in a row: the answer to the press itself, and the lookup that the page makes
  // to learn the outcome. The lookup fails only once, so the next press can find out how things
  // stand. The route has to be in place before the press.
  const loseAnswer = async (path: string, press: Locator) => {
    await sandbox.next({ path, outcome: 'lose' });
    await page.route('**/order/get-two-factor-method?*', (route) => route.fulfill({ status: 502, json: {} }), {
      times: 1,
    });
    await press.click();
    await expect(toast(page)).toContainText('No answer from the service');
  };
  await signIn(page, sandbox);
  await openSettings(page, 'Security settings');
  await makeKey(page);
  await button(page, 'Request code by email').click();
  // The changed label shows that the request for a code has gone through, so the mailed code can
  // be read.
  await expect(button(page, 'Send code again')).toBeVisible();
  await field(page, 'Code GA').fill(await currentCode(sandbox, anna.email));
  await field(page, 'Email confirmation code').fill(await sandbox.mailedCode(anna.email));
  await page.getByRole('checkbox').click();
  await loseAnswer(ACTIVATE, button(page, 'Activate GA'));
  // The service has already turned it on, so this press must end in success although there is
  // nothing left to activate.
  await button(page, 'Activate GA').click();
  await expect(toast(page)).toHaveText('Google Authenticator successfully connected');

  await gaSwitch(page).click();
  await field(page, 'Code GA').fill(await currentCode(sandbox, anna.email));
  await loseAnswer(DEACTIVATE, button(page, 'Disable'));
  // The same holds the other way round: it is already off, and the second press reports that and
  // closes the dialog.
  await button(page, 'Disable').click();
  await expect(toast(page)).toHaveText('Google Authenticator successfully disabled');
  await expect(dialog(page)).toBeHidden();
});

test("a moratorium counts down by the service's clock, whatever the device's says", async ({ page, sandbox }) => {
  // The clock goes one day ahead, 86,400,000 ms, before the page first loads. By the device's time
  // a moratorium of one hour would long be over. By the service's time 3600 seconds are left,
  // which shows as 59 minutes as soon as the first moment has passed.
  await page.clock.install({ time: Date.now() + 86_400_000 });
  await signIn(page, sandbox);
  await openSettings(page, 'Security settings');
  await sandbox.act('moratorium', { email: anna.email, seconds: 3600 });
  await expect(shown(page, /^0 d\. 00 h\. 59 m\./)).toBeVisible();
});

test('turning it off warns of the login guard, and is seen although its answer is lost', async ({ page, sandbox }) => {
  const form = authForm(page);
  await page.goto('/');
  await askForAuthenticator(page, authenticator);
  // This account needs two codes to sign in, the authenticator's and the mailed one.
  await form.code.fill(await currentCode(sandbox, authenticator.email));
  await page.getByTestId('auth-security-code').fill(await sandbox.mailedCode(authenticator.email));
  await form.submit.click();
  await enterPin(page, authenticator.pin);
  // The hold is set before the screen opens, since opening it is what sends the request.
  const answer = await holdAnswer(page, '/v2/mobile/order/get-two-factor-method');
  await openSettings(page, 'Security settings');
  // Before it is known, nothing claims that it is off.
  await expect(button(page, 'Google Authenticator')).toBeVisible();
  answer();
  await expect(gaSwitch(page)).toBeChecked();
  // Pressing the switch asks for the state anew. The dialog waits for that answer, because its
  // warning about the login guard depends on it.
  const newerAnswer = await holdAnswer(page, '/v2/mobile/order/get-two-factor-method');
  await gaSwitch(page).click();
  await expect(gaSwitch(page).getByLabel('Loading')).toBeVisible();
  newerAnswer();
  await expect(dialog(page)).toContainText('you disable Unauthorized Login Protection.');

  // Nothing fails the lookup this time, so a single press is enough to report that it is off.
  await sandbox.next({ path: DEACTIVATE, outcome: 'lose' });
  await field(page, 'Code GA').fill(await currentCode(sandbox, authenticator.email));
  await button(page, 'Disable').click();
  await expect(toast(page)).toHaveText('Google Authenticator successfully disabled');
  await expect(dialog(page)).toBeHidden();
  await sandbox.act('moratorium', { email: authenticator.email, seconds: 0 });
  await expect(gaSwitch(page)).not.toBeChecked();
});

test('the current PIN opens only the step that follows it, and not to whoever finds the screen later', async ({
  page,
  sandbox,
}) => {
  const question = shown(page, 'Enter current pin code');
  const newPin = shown(page, 'Set a new PIN');
  // Leaves the PIN screen by way of the tabs, without finishing or cancelling it.
  const lookElsewhere = async () => {
    await openTab(page, 'Wallet');
    await openTab(page, 'Settings');
  };
  await signIn(page, sandbox);
  await openSettings(page, 'Security settings', 'Change PIN');

  // Both ways of leaving must return to the question for the current PIN. The new PIN has been
  // typed once by then and not repeated, so the half-finished step has to be dropped as well.
  for (const leave of [lookElsewhere, () => leaveAndReturn(page)]) {
    await enterPin(page, anna.pin);
    await expect(newPin).toBeVisible();
    await enterPin(page, '135791');
    await leave();
    await expect(question).toBeVisible();
  }

  // The check of the PIN is still on its way when the user leaves. A positive answer that comes
  // afterwards must not open the next step.
  const answer = await pauseRequest(page, '/v2/mobile/user/validate-pin');
  await enterPin(page, anna.pin);
  await lookElsewhere();
  await answer();
  await expect(question).toBeVisible();

  const change = await holdAnswer(page, '/v2/mobile/user/update-pin');
  await enterPin(page, anna.pin);
  await newPin.waitFor();
  // Twelve digits are the new PIN and its repetition, typed in one go.
  await enterPin(page, '135791135791');
  // Once the new PIN has been sent, leaving no longer stops the change. Its success is told on the
  // other tab, and the user is not pulled back to the settings.
  await openTab(page, 'Wallet');
  change();
  await expect(toast(page)).toHaveText('PIN code updated successfully');
  await expect(page.getByRole('tab', { name: 'Wallet' })).toHaveAttribute('aria-selected', 'true');
  await openTab(page, 'Settings');
  await expect(heading(page, 'Security settings')).toBeVisible();
});

test("the authenticator's key waits for its codes, but not for a user who has gone elsewhere", async ({
  page,
  sandbox,
}) => {
  const isSelected = (name: string) => page.getByRole('tab', { name, selected: true });
  // Asks the store directly, because the Wallet tab would not show whether a key is still held.
  const hasKey = () => page.evaluate<boolean>('store.getState().settings.activationKey !== null');
  await signIn(page, sandbox);
  await openSettings(page, 'Security settings');
  await gaSwitch(page).click();
  // The key arrives only after the user has moved to another tab. It must be dropped, and it must
  // not bring its screen to the front.
  const answer = await holdAnswer(page, '/v2/mobile/profilesecurity/generate-ga-code');
  await enterPin(page, anna.pin);
  await openTab(page, 'Wallet');
  answer();
  await expect.poll(hasKey).toBe(false);
  await expect(isSelected('Wallet')).toBeVisible();

  await openTab(page, 'Settings');
  await enterPin(page, anna.pin);
  await field(page, 'Code GA').fill('123456');
  // Going to the background differs from changing tabs: the key and the typed code stay, since the
  // user may have to open another application to fetch a code.
  await leaveAndReturn(page);
  await expect(field(page, 'Code GA')).toHaveValue('123456');

  await openTab(page, 'Wallet');
  await expect.poll(hasKey).toBe(false);
  await expect(isSelected('Wallet')).toBeVisible();
  await openTab(page, 'Settings');
  await expect(heading(page, 'Security settings')).toBeVisible();
  // Neither the key's screen nor the PIN step before it is left open; the tab is back at the list
  // of security settings.
  await expect(keypad(page)).toHaveCount(0);
});

test('a new PIN and a face open the application after a restart', async ({ page, sandbox }) => {
  const faceId = page.getByRole('switch', { name: 'Face ID' });
  const playPrompt = (outcome: string) =>
    page.evaluate((it) => localStorage.setItem('sandbox.biometricOutcome', it), outcome);
  // An init script runs on each load, so the biometrics are still present after the reloads below.
  await page.addInitScript(() => localStorage.setItem('sandbox.biometrics', 'FaceID'));
  await signIn(page, sandbox);
  await openSettings(page, 'Security settings', 'Change PIN');
  await enterPin(page, anna.pin);
  await expect(page.getByText('Set a new PIN')).toBeVisible();
  await enterPin(page, '135791135791');
  await expect(toast(page)).toHaveText('PIN code updated successfully');

  await faceId.click();
  await expect(faceId).toBeChecked();
  await page.reload();
  // No PIN is entered after this reload: the face has opened the application.
  await openSettings(page, 'Security settings');

  // Turning the face off also goes through the prompt. When that is locked, the switch must stay
  // on; only a successful prompt turns it off.
  await playPrompt('locked');
  await faceId.click();
  await expect(page.getByText('Too many failed attempts, please try again later')).toBeVisible();
  await button(page, 'OK').click();
  await expect(faceId).toBeChecked();
  await playPrompt('success');
  await faceId.click();
  await expect(faceId).not.toBeChecked();

  await page.reload();
  // With the face turned off, the PIN is asked for again, and it is the new one that has to work.
  await enterPin(page, '135791');
  await expect(page.getByTestId('tab-bar')).toBeVisible();
});

test('a code word is created, and checked when that is due', async ({ page, sandbox }) => {
  const word = dialog(page).getByLabel('Codeword', { exact: true });
  const verify = button(page, 'To verify');
  // The check is made due before a code word exists. It must not be offered until one has been
  // created.
  await sandbox.act('codeWordCheck', { email: poor.email });
  await signIn(page, sandbox, poor);
  await openSettings(page, 'Security settings');
  await expect(button(page, 'Check the code word')).toHaveCount(0);
  await button(page, 'Connect code word').click();
  await word.fill('слово');
  await field(page, 'Repeat code word').fill('слово');
  await button(page, 'Create').click();
  await expect(button(page, 'Code word connected')).toBeDisabled();

  await button(page, 'Check the code word').click();
  // Too few letters, blanks only, a space inside, a digit, and 21 letters are all stopped by the
  // form. The 20 letters that follow are the longest word it lets through, and those the service
  // finds wrong.
  for (const typed of ['abc', '     ', 'ab cd', 'abc1', 'a'.repeat(21)]) {
    await word.fill(typed);
    await expect(verify).toBeDisabled();
  }
  await word.fill('a'.repeat(20));
  await verify.click();
  await expect(dialog(page).getByRole('alert')).toHaveText('The code word is wrong');

  // The word was created as "слово", so this entry matches only if the outer spaces and the
  // capital letter are ignored.
  await word.fill('  Слово ');
  await expect(word).toHaveAttribute('type', 'password');
  await button(page, 'Show password').click();
  await expect(word).not.toHaveAttribute('type', 'password');
  await verify.click();
  await expect(toast(page)).toHaveText('The code word was entered correctly');
  await expect(button(page, 'Check the code word')).toHaveCount(0);
});

test('the login history loads page by page, and asks a failed page again', async ({ page, sandbox }) => {
  const path = '/v2/mobile/profilehistory/auth-login-history';
  const history = page.getByTestId('login-history');
  // Lists the page numbers asked for, latest first, as the service recorded them.
  const askedPages = async () => (await sandbox.requests(path)).map(({ fields }) => fields.page).join();
  await signIn(page, sandbox);
  await sandbox.next({ path, outcome: 'refuse' });
  await openSettings(page, 'Security settings', 'Login history');
  await retry(page);

  await page
    .getByTestId('sign-in')
    .filter({ hasText: 'Firefox' })
    .first()
    .getByRole('button', { name: 'Copy' })
    .click();
  await expect(toast(page)).toHaveText('Copied to clipboard successfully');
  expect(await page.evaluate('navigator.clipboard.readText()')).toBe('198.51.100.204');

  // A reload while a page loads does nothing.
  const secondPage = new Promise<Route>((resolve) => void page.route(/login-history.*page=2/, resolve, { times: 1 }));
  // The handler only hands the route over, so the request for page 2 hangs and the loading mark
  // stays until the abort below.
  await scrollUntil(history, () => history.getByLabel('Loading').isVisible());
  // The event is dispatched directly, which skips the checks a normal click makes and reaches the
  // button wherever the list is scrolled.
  await button(page, 'Reload').dispatchEvent('click');
  await (await secondPage).abort();
  await expect(history.getByLabel('Loading')).toHaveCount(0);

  // Back to the top first, so that scrolling down reaches the end once more and asks for the
  // failed page again.
  await history.evaluate((list) => void (list.scrollTop = 0));
  await expect(page.getByTestId('sign-in').first()).toBeInViewport();
  await scrollUntil(history, () => page.evaluate('store.getState().settings.page === 3'));
  await expect(history.getByLabel('Loading')).toHaveCount(0);
  // Read from the right: page 1 refused, page 1 retried, then 2 and 3. The aborted request for
  // page 2 never reached the service, so it is not listed. A reload that had worked would have
  // added another 1.
  expect(await askedPages()).toBe('3,2,1,1');
});
