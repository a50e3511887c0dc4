import { expect, type Locator } from '@playwright/test';

/** Scrolls a paged list on until it has come far enough. */
export const scrollUntil = (list: Locator, isThere: () => Promise<boolean>) =>
  expect
    .poll(
      async () => {
        await list.evaluate((element) => void (element.scrollTop += 600));
        return isThere();
      },
      { intervals: [50] },
    )
    .toBe(true);
