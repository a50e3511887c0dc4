import { defineConfig } from '@playwright/test';

import { carriesBrowser } from './browser';

export default defineConfig({
  testDir: '.',
  globalSetup: ['./build.ts', './browser.ts'],
  workers: '50%',
  fullyParallel: true,
  forbidOnly: !!process.env.CI,
  // Chromium fails to launch about once in some hundred times. A test that needed its second try is listed as flaky.
  retries: 1,
  timeout: 60_000,
  expect: { timeout: 10_000 },
  reporter: 'list',
  use: {
    locale: 'en-US',
    viewport: { width: 414, height: 896 },
    channel: carriesBrowser || process.env.CHROMIUM ? undefined : 'chrome',
    launchOptions: { executablePath: process.env.CHROMIUM },
  },
});
