import type { Page } from '@playwright/test';

const show = (page: Page, visibility: 'hidden' | 'visible', minutesAgo = 0) =>
  page.evaluate(
    ([state, ms]) => {
      const { now } = Date;
      Date.now = () => now() - ms;
      Object.defineProperty(document, 'visibilityState', { value: state, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
      Date.now = now;
    },
    [visibility, minutesAgo * 60_000] as const,
  );

/** Plays a long look at another tab of the browser, which is what a phone's background is to the application. */
export const leave = (page: Page) => show(page, 'hidden', 10);
export const comeBack = (page: Page) => show(page, 'visible');

export async function leaveAndReturn(page: Page) {
  await leave(page);
  await comeBack(page);
}

/** Plays a phone that has slept while the application waited for an answer. */
export const sleepAnHour = (page: Page) =>
  page.evaluate(() => {
    const { now } = Date;
    Date.now = () => now() + 3_600_000;
  });
