import { test as base, expect, type Page } from '@playwright/test';

import { SandboxClient } from '../../sandbox/client';
import { quickClicks } from './quickClicks';

export { expect };
export { seedAccounts as accounts } from '../../sandbox/frame/seedAccounts';

type Options = {
  /** The language that the user chose at an earlier start; without one, the device's decides. */
  language: 'en' | 'ru' | 'zh' | 'es' | 'id' | undefined;
  darkMode: boolean;
};

type Fixtures = {
  /** The worker's own sandbox, as it is at its start. */
  sandbox: SandboxClient;
  /** The errors that no page caught. A test that causes one on purpose takes it out. */
  pageErrors: Error[];
  /** A second user's device. */
  otherPage: Page;
};

export const test = base.extend<Options & Fixtures, { workerSandbox: SandboxClient }>({
  language: [undefined, { option: true }],
  darkMode: [false, { option: true }],

  browser: [
    async ({ browser }, provide) => {
      const openContext = browser.newContext.bind(browser);
      browser.newContext = async (options) => {
        const context = await openContext(options);
        await context.addInitScript(quickClicks);
        return context;
      };
      await provide(browser);
    },
    { scope: 'worker' },
  ],

  workerSandbox: [
    // oxlint-disable-next-line no-empty-pattern -- Playwright reads from the pattern which fixtures are needed
    async ({}, provide) => {
      const sandbox = new SandboxClient();
      await sandbox.start();
      await provide(sandbox);
      await sandbox.stop();
    },
    { scope: 'worker' },
  ],

  sandbox: async ({ workerSandbox }, provide) => {
    // The test before may have left it stopped.
    await workerSandbox.start();
    await workerSandbox.reset();
    await provide(workerSandbox);
  },

  baseURL: ({ sandbox }, provide) => provide(sandbox.url),

  // Stored once, not at each load, so that what a test changes outlives a reload.
  storageState: ({ sandbox, language, darkMode }, provide) => {
    const localStorage = [
      ...(language ? [{ name: 'language', value: language }] : []),
      ...(darkMode ? [{ name: 'root', value: JSON.stringify({ isDarkMode: true }) }] : []),
    ];
    return provide({ cookies: [], origins: localStorage.length ? [{ origin: sandbox.url, localStorage }] : [] });
  },

  pageErrors: [
    async ({ context }, provide) => {
      const errors: Error[] = [];
      context.on('weberror', (event) => errors.push(event.error()));
      await provide(errors);
      expect(errors, 'errors that the page did not catch').toEqual([]);
    },
    { auto: true },
  ],

  otherPage: async ({ browser, pageErrors }, provide) => {
    const context = await browser.newContext();
    context.on('weberror', (event) => pageErrors.push(event.error()));
    await provide(await context.newPage());
    await context.close();
  },
});
