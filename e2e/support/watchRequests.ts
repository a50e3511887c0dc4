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

  /** What runs, also for a screen's code, and what the frames that draw the answers have asked for since. */
  const unsettled = async () => {
    const [before, count] = [[...running], sent.length];
    await page.evaluate('new Promise((drawn) => requestAnimationFrame(() => requestAnimationFrame(drawn)))');
    return [...[...before, ...running].map((request) => request.url()), ...sent.slice(count)];
  };
  const settled = () => expect.poll(unsettled, { intervals: [20] }).toEqual([]);

  return { sent, settled };
}
