import type { Page } from '@playwright/test';

/** Plays a push as the tester's page does. Only an application that has started hears it. */
export const playPush = (page: Page, push: object) =>
  page.evaluate((message) => new BroadcastChannel('vorda-push').postMessage(message), push);
