/*
 * Runs a sign-up, a wrong PIN, a wrong password and a sign-in, then searches what the page let out
 * for the secrets used on the way. Listeners set before the first navigation collect console
 * texts, addresses and crash records, while store states, storage and the document are captured at
 * three moments. The search comes last, because the stamps and tokens are known only after the
 * requests have passed.
 */
import type { Page } from '@playwright/test';

import { enterPin } from './support/pin';
import { authForm, signIn } from './support/signIn';
import { expect, test } from './support/test';

const account = { email: 'careful@example.com', password: 'Tr0ub4dor&Zebra', pin: '739184' };
const WRONG_PASSWORD = 'Wr0ng&Giraffe';
const WRONG_PIN = '502817';

/** Gathers what the page gives away, and the stamps and tokens that pass between it and the service. */
async function watch(page: Page) {
  const exposed = { console: [] as string[], addresses: [] as string[], crashLog: [] as string[] };
  const stamps: string[] = [];
  const tokens: string[] = [];

  page.on('console', (message) => exposed.console.push(message.text()));
  page.on('framenavigated', (frame) => exposed.addresses.push(frame.url()));
  page.on('websocket', (socket) => exposed.addresses.push(socket.url()));
  page.on('request', (request) => {
    const form = request.postData() ?? '';
    exposed.addresses.push(request.url());
    // The text field travels as Base64, so it is searched decoded as well as inside the raw form.
    if (request.url().includes('/base/log')) exposed.crashLog.push(form, atob(fieldOf(form, 'text') ?? ''));
    const stamp = fieldOf(form, 'hashcash');
    if (stamp) stamps.push(stamp);
  });
  await page.route('**/v2/mobile/user/**', async (route) => {
    const response = await route.fetch();
    // The pattern needs at least one character in a token. An empty one would count as a secret
    // contained in every text.
    const found = (await response.text()).matchAll(/"(?:access|refresh)Token":"([^"]+)"/g);
    tokens.push(...Array.from(found, ([, token = '']) => token));
    await route.fulfill({ response });
  });

  return { exposed, stamps, tokens };
}

/**
 * Reads one value from a multipart body, where a blank line parts the header from the value. The
 * part name="text" followed by abc gives abc; a field that is absent gives undefined. The dot
 * stops at a line break, so the value must fit on one line.
 */
const fieldOf = (form: string, name: string) => new RegExp(`name="${name}"\\r\\n\\r\\n(.*)\\r\\n`).exec(form)?.[1];

type PageWithStore = {
  store: { getState: () => unknown; subscribe: (listener: () => void) => void };
  states: string[];
};

/** Keeps every state that the store goes through from now on. */
const recordStates = (page: Page) =>
  page.evaluate(() => {
    // Each state is turned into text at once, and the list lives on the page's global object. A
    // reload drops it, so recording has to start again after each one.
    const scope = globalThis as unknown as PageWithStore;
    scope.states = [];
    scope.store.subscribe(() => scope.states.push(JSON.stringify(scope.store.getState())));
  });

/**
 * Must run before the next reload, or the recorded states are gone. Storage keys are gathered
 * along with their values.
 */
const kept = (page: Page) =>
  page.evaluate(() => ({
    states: (globalThis as unknown as PageWithStore).states,
    storage: [localStorage, sessionStorage].flatMap((storage) => Object.entries(storage).flat()),
    browser: [document.cookie, JSON.stringify(history.state), document.documentElement.outerHTML],
  }));

test('no password, PIN, stamp or token shows anywhere after a sign-up and a sign-in', async ({ page, sandbox }) => {
  const { exposed, stamps, tokens } = await watch(page);
  const form = authForm(page);

  await page.goto('/');
  await page.getByRole('tab', { name: 'Sign Up' }).click();
  await page.getByRole('link', { name: 'Disclaimer' }).waitFor();
  await recordStates(page);
  await form.email.fill(account.email);
  await form.password.fill(account.password);
  await form.submit.click();
  await form.code.waitFor();
  await form.code.fill(await sandbox.mailedCode(account.email));
  await form.submit.click();
  await enterPin(page, account.pin);
  await enterPin(page, account.pin);
  await expect(page.getByTestId('tab-bar')).toBeVisible();
  const afterSignUp = await kept(page);

  // Refusals too, since their records are what most easily keeps a form.
  await page.reload();
  await page.getByText('Enter PIN').waitFor();
  await recordStates(page);
  await enterPin(page, WRONG_PIN);
  await expect(page.getByRole('alert')).toBeVisible();
  const afterWrongPin = await kept(page);

  // With the storage emptied, the reload opens the sign-in form instead of asking for the PIN.
  await page.evaluate(() => localStorage.clear());
  await page.reload();
  await form.email.fill(account.email);
  await recordStates(page);
  await form.password.fill(WRONG_PASSWORD);
  await form.submit.click();
  await expect(page.getByRole('alert')).toBeVisible();
  await signIn(page, sandbox, account);
  const afterSignIn = await kept(page);
  await page.unrouteAll({ behavior: 'ignoreErrors' });

  // These three checks guard the search itself: had nothing been collected, it would find no leak
  // and pass.
  expect(stamps).toHaveLength(3);
  expect(tokens.length).toBeGreaterThanOrEqual(6);
  expect(afterSignIn.states.at(-1)).toContain(account.email);

  const secrets = [account.password, WRONG_PASSWORD, ...stamps, ...tokens];
  // The ampersand in the password becomes %26 in an address, so the plain text alone would miss it
  // there.
  const forms = secrets.flatMap((secret) => [secret, encodeURIComponent(secret), btoa(secret)]);
  // Six digits may turn up by chance inside a longer number or a digest.
  const pins = new RegExp(`(?<![\\w.])(${account.pin}|${WRONG_PIN})(?!\\w)`);
  // Only the names of the places are kept, so a failure reports "storage", for example, without
  // printing the secret.
  const leaks = [exposed, afterSignUp, afterWrongPin, afterSignIn]
    .flatMap((places) => Object.entries(places))
    .filter(([, texts]) => texts.some((text) => pins.test(text) || forms.some((secret) => text.includes(secret))))
    .map(([place]) => place);
  expect(leaks).toEqual([]);
});
