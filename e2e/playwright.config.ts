import { defineConfig } from '@playwright/test';

import { carriesBrowser } from './browser';

export default defineConfig({
  testDir: '.',
  globalSetup: './browser.ts',
  workers: '50%',
  fullyParallel: true,
  forbidOnly: !!process.env.CI,
  reporter: 'list',
  use: {
    locale: 'en-US',
    viewport: { width: 414, height: 896 },
    channel: carriesBrowser || process.env.CHROMIUM ? undefined : 'chrome',
    launchOptions: { executablePath: process.env.CHROMIUM },
  },
});
