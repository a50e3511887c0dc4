import type { Page } from '@playwright/test';

/** Plays a look at another tab of the browser, which is what a phone's background is to the application. */
export const leaveAndReturn = (page: Page) =>
  page.evaluate(() => {
    for (const state of ['hidden', 'visible']) {
      Object.defineProperty(document, 'visibilityState', { value: state, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }
  });
