import path from 'node:path';

import { type Browser, type BrowserContext, chromium, type Locator, type Page } from '@playwright/test';

import provideBrowser from '../../e2e/browser';
import { enterPin } from '../../e2e/support/pin';
import { quickClicks } from '../../e2e/support/quickClicks';
import { signIn } from '../../e2e/support/signIn';
import type { SandboxClient } from '../../sandbox/client';
import { seedAccounts } from '../../sandbox/frame/seedAccounts';

export type Rig = { browser: Browser; sandbox: SandboxClient };
export type Device = BrowserContext;

export const SLOWDOWN = 4;

/** Chromium fails to launch about once in some hundred times. */
export async function launchBrowser(triesLeft = 3): Promise<Browser> {
  provideBrowser();
  const executablePath = process.env.CHROMIUM;
  try {
    return await chromium.launch(executablePath ? { executablePath } : { channel: 'chrome' });
  } catch (error) {
    if (triesLeft === 1) throw error;
    return launchBrowser(triesLeft - 1);
  }
}

async function newDevice({ browser, sandbox }: Rig): Promise<Device> {
  const viewport = { width: 414, height: 896 };
  const device = await browser.newContext({ baseURL: sandbox.url, locale: 'en-US', viewport });
  await device.addInitScript(quickClicks);
  await device.addInitScript({ path: path.join(__dirname, 'probes.js') });
  return device;
}

/** Gives `work` a blank page with an empty cache and the probes of `probes.js`, on a fresh device unless one is given. */
export async function onPage<Result>(
  rig: Rig,
  device: Device | undefined,
  work: (page: Page) => Promise<Result>,
): Promise<Result> {
  const page = await (device ?? (await newDevice(rig))).newPage();
  try {
    const session = await page.context().newCDPSession(page);
    await session.send('Network.clearBrowserCache');
    return await work(page);
  } finally {
    await (device ? page : page.context()).close();
  }
}

/** A device on which a user has signed in before, so that it starts with the PIN screen. */
export async function deviceWithPin(rig: Rig): Promise<Device> {
  const device = await newDevice(rig);
  await onPage(rig, device, (page) => signIn(page, rig.sandbox));
  return device;
}

/** Waits until the page has fetched what it fetches in the background, and has drawn it. */
export async function settle(page: Page): Promise<void> {
  const fetched = () => page.evaluate<number>('performance.getEntriesByType("resource").length');
  for (let before = -1, now = await fetched(); now !== before; now = await fetched()) {
    before = now;
    await page.waitForTimeout(1000);
  }
}

/** Starts the application on a device with a PIN and goes on to the first tab. */
export async function unlock(page: Page): Promise<void> {
  await page.goto('/');
  await enterPin(page, seedAccounts.anna.pin);
  await page.getByTestId('coin-BTC').waitFor();
  await settle(page);
}

export async function slowDown(page: Page) {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  return session;
}

/** Taps, and tells how many ms and frames later the page had painted a state in which `condition` (a script) holds. */
export async function timeTap(target: Locator, condition: string): Promise<{ ms: number; frames: number }> {
  const page = target.page();
  const box = await target.boundingBox();
  if (!box) throw new Error(`${target.toString()} is not shown`);
  await page.evaluate(`probes.watchTap(() => ${condition})`);
  // By the mouse, since the checks of a locator's own click would run in the time that is measured.
  await page.mouse.click(box.x + box.width / 2, box.y + box.height / 2, { delay: 80 });
  return page.evaluate('probes.tap');
}
