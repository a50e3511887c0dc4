import type { Page, Request, Route } from '@playwright/test';

/**
 * Lets requests fail, or answers them, until the function that this gives is called. The route stays: Chromium may hold a
 * request up for half a minute while routes are removed.
 */
export async function startOutage(
  page: Page,
  requests: Parameters<Page['route']>[0],
  answer = (route: Route): Promise<void> => route.abort(),
) {
  let isOver = false;
  await page.route(requests, (route) => (isOver ? route.fallback() : answer(route)));
  return () => {
    isOver = true;
  };
}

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

/** Holds the next request to a path back. The function that this gives lets it go, and waits until it has ended. */
export async function pauseRequest(page: Page, path: string) {
  let release = () => {};
  const released = new Promise<void>((resolve) => (release = resolve));
  let held: Request | undefined;
  const ended = new Promise<void>((resolve) => {
    const check = (request: Request) => request === held && resolve();
    page.on('requestfinished', check);
    // The application may have given it up by itself.
    page.on('requestfailed', check);
  });
  const hold = async (route: Route) => {
    held = route.request();
    await released;
    await route.continue();
  };
  await page.route(`**${path}*`, hold, { times: 1 });

  return async () => {
    release();
    await ended;
    // What the answer must not do gives nothing to wait for.
    await page.waitForTimeout(500);
  };
}
