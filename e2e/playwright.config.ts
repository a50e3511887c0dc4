import { defineConfig } from '@playwright/test';

const port = Number(process.env.E2E_PORT ?? 8090);

export default defineConfig({
  testDir: '.',
  globalSetup: './browser.ts',
  workers: 2,
  fullyParallel: true,
  forbidOnly: !!process.env.CI,
  reporter: 'list',
  use: {
    baseURL: `http://127.0.0.1:${port}`,
    locale: 'en-US',
    viewport: { width: 414, height: 896 },
    launchOptions: { executablePath: process.env.CHROMIUM },
  },
  webServer: {
    command: 'tsx ../sandbox/main.ts',
    env: { PORT: String(port) },
    url: `http://127.0.0.1:${port}`,
  },
});
