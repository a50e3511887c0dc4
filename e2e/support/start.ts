import { brotliCompressSync } from 'node:zlib';

import type { Page } from '@playwright/test';

export const START_SCRIPT_LIMIT_KB = 260;

/** What shows that each of the first screens is there. */
export const firstScreens = { signIn: '[data-testid=auth-email]', pin: '[data-testid=pin-keypad]' };

/**
 * Loads a page and tells when, in ms since the navigation began, it had painted its first words and `selector`,
 * and which scripts it had asked for until then.
 */
export async function watchStart(page: Page, url: string, selector: string) {
  await page.addInitScript(`
    window.started = new Promise((resolve, reject) => {
      const timer = setTimeout(() => reject(new Error('The first screen did not show')), 30000);
      new MutationObserver((_, observer) => {
        if (!document.querySelector(${JSON.stringify(selector)}) || document.getElementById('splash')) return;
        observer.disconnect();
        clearTimeout(timer);
        requestAnimationFrame(() => {
          const { port1, port2 } = new MessageChannel();
          port1.onmessage = () => resolve(performance.now());
          port2.postMessage(0);
        });
      }).observe(document, { childList: true, subtree: true });
    });`);
  await page.goto(url, { waitUntil: 'commit' });
  const usableAt = await page.evaluate<number>('window.started');
  // A script is listed only once it has arrived.
  await page.waitForLoadState('networkidle');
  await page.waitForFunction(`performance.getEntriesByName('first-contentful-paint').length`);
  const { wordsAt, scripts } = await page.evaluate<{ wordsAt: number; scripts: string[] }>(`({
    wordsAt: performance.getEntriesByName('first-contentful-paint')[0].startTime,
    scripts: performance.getEntriesByType('resource')
      .filter(({ name, startTime }) => name.endsWith('.js') && startTime < ${usableAt})
      .map(({ name }) => name),
  })`);
  return { wordsAt, usableAt, scripts };
}

/** The size of these scripts together, each compressed with Brotli. */
export async function compressedKb(scripts: string[]): Promise<number> {
  let bytes = 0;
  for (const script of scripts) bytes += brotliCompressSync(await (await fetch(script)).arrayBuffer()).length;
  return bytes / 1000;
}
