import { expect, type Locator, type Page } from '@playwright/test';

/** By its whole name, so that "Generate" is not also "Generate address". */
export const button = (place: Page | Locator, name: string | RegExp) =>
  place.getByRole('button', { name, exact: true });

export const field = (place: Page | Locator, name: string) => place.getByRole('textbox', { name, exact: true });

export const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });

export const goBack = (page: Page) => button(page, 'Back').click();

/** The rows that a swipe opens. Their keys are buttons for a keyboard too. */
export const swipeRows = (page: Page, hasText?: string) => page.getByTestId('swipe-row').filter({ hasText });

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
