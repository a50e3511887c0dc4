import type { Page, Request, Route } from '@playwright/test';

/** Holds the next request to a path back. The function that this gives lets it go, and waits until it has ended. */
export async function holdRequest(page: Page, path: string) {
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
