import { expect, type Page, type Request } from '@playwright/test';

export const isForService = (request: Request) => ['xhr', 'fetch'].includes(request.resourceType());

/** Follows what the application asks of the service from now on. */
export function watchRequests(page: Page) {
  const sent: string[] = [];
  const running = new Set<Request>();
  page.on('request', (request) => {
    if (isForService(request)) sent.push(new URL(request.url()).pathname);
    running.add(request);
  });
  // What a page had asked for before a reload ends without a word.
  page.on('domcontentloaded', () => running.clear());
  page.on('requestfinished', (request) => running.delete(request));
  page.on('requestfailed', (request) => running.delete(request));

  /**
   * Waits until every request has ended, also those for a screen's code, and the frames that draw the answers have
   * started no further one.
   */
  const settled = () =>
    expect
      .poll(
        async () => {
          const count = running.size === 0 && sent.length;
          await page.evaluate('new Promise((drawn) => requestAnimationFrame(() => requestAnimationFrame(drawn)))');
          return running.size === 0 && count === sent.length;
        },
        { intervals: [20] },
      )
      .toBe(true);

  return { sent, settled };
}
