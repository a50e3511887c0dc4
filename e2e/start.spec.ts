import { readFileSync } from 'node:fs';
import path from 'node:path';

import type { Page } from '@playwright/test';

import { enterPin } from './support/pin';
import { signIn } from './support/signIn';
import { compressedKb, firstScreens, START_SCRIPT_LIMIT_KB, watchStart } from './support/start';
import { expect, test } from './support/test';

const isQuickBuild = () => readFileSync(path.join(__dirname, '../.expo/built'), 'utf8').includes('"quick"');

async function expectLightStart(page: Page, firstScreen: string) {
  const { scripts } = await watchStart(page, '/', firstScreen);
  expect(scripts).toContainEqual(expect.stringMatching(/\/ru-\w+\.js$/));
  expect(await compressedKb(scripts), scripts.join('\n')).toBeLessThanOrEqual(START_SCRIPT_LIMIT_KB);
}

test.describe('in Russian, whose texts weigh most', () => {
  test.use({ language: 'ru' });

  test(`the sign-in and the PIN screen show within ${START_SCRIPT_LIMIT_KB} KB of script`, async ({
    page,
    context,
    sandbox,
  }) => {
    test.skip(isQuickBuild(), 'A quick build weighs more than a release. `npm run e2e -- start` makes a full one.');
    test.slow();
    await expectLightStart(page, firstScreens.signIn);
    await signIn(page, sandbox);
    await expectLightStart(await context.newPage(), firstScreens.pin);
  });
});

test('the tabs open once the code that they share can be fetched again', async ({ page, sandbox }) => {
  await signIn(page, sandbox);
  let refusals = 0;
  await page.route('**/__common-*', (route) => (refusals++ === 0 ? route.abort() : route.continue()));
  await page.reload();
  await enterPin(page, '123456');
  await expect(page.getByTestId('coin-BTC')).toBeVisible({ timeout: 10_000 });
  expect(refusals).toBeGreaterThan(1);
});

test('a start whose script is lost on the way begins anew by itself', async ({ page }) => {
  let refusals = 0;
  await page.route('**/index-*', (route) => (refusals++ === 0 ? route.abort() : route.continue()));
  await page.goto('/');
  await expect(page.locator(firstScreens.signIn)).toBeVisible();
  expect(refusals).toBeGreaterThan(1);
});

test('the picture for a lost connection comes after the code of all rooms, and only for the theme in use', async ({
  page,
}) => {
  const asked: string[] = [];
  page.on('request', (request) => asked.push(request.url()));
  const picture = page.waitForRequest(/noInternet/);
  await page.goto('/');
  await picture;
  await page.waitForLoadState('networkidle');

  expect(asked.filter((url) => url.includes('noInternet'))).toHaveLength(1);
  const lastCode = asked.findLastIndex((url) => url.endsWith('.js'));
  expect(asked.findIndex((url) => url.includes('noInternet'))).toBeGreaterThan(lastCode);
});
