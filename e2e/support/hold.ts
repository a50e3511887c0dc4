import type { Page, Route } from '@playwright/test';

/** Gives the next request to a path, which has not reached the service: let it go on, or abort it. */
export const holdRequest = (page: Page, path: string) =>
  new Promise<Route>((resolve) => void page.route(({ pathname }) => pathname === path, resolve, { times: 1 }));

/** Lets the service carry out the next request to a path, and holds its answer until the function that this gives is called. */
export async function holdAnswer(page: Page, path: string) {
  let release = () => {};
  const released = new Promise<void>((resolve) => (release = resolve));
  await page.route(
    `**${path}*`,
    async (route) => {
      const response = await route.fetch();
      await released;
      await route.fulfill({ response });
    },
    { times: 1 },
  );
  return release;
}
