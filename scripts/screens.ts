// Makes the README's picture: walks the built application against the sandbox, and sets a few screens side by side.
import path from 'node:path';

import type { Browser, Page } from '@playwright/test';

import { openDeal, dealStatus } from '../e2e/support/dealScreen';
import { openPair, pairDetail, pairTab } from '../e2e/support/exchange';
import { offerCard, openP2PCoin } from '../e2e/support/market';
import { signIn } from '../e2e/support/signIn';
import { fillLimitOrder, levels } from '../e2e/support/trading';
import { openWalletTab, walletHome } from '../e2e/support/wallet';
import { SandboxClient } from '../sandbox/client';
import { seedAccounts } from '../sandbox/frame/seedAccounts';
import { launchBrowser, type Rig, settle } from './bench/rig';

/**
 * What a picture shows: the colour scheme, and the steps that lead from a signed-in page to the
 * screen. The steps end by waiting for or filling in something on that screen, so the picture is
 * not taken too early.
 */
type Scene = { isDark: boolean; open: (page: Page, sandbox: SandboxClient) => Promise<void> };

/**
 * The size of one screen, which also sets the width of the joined picture.
 */
const PHONE = { width: 414, height: 896 };
const GAP = 24;

/**
 * The order here is the order from left to right in the picture.
 */
const scenes: Scene[] = [
  {
    isDark: false,
    open: async (page) => {
      await openWalletTab(page);
      await walletHome(page).getByTestId('coin-BTC').waitFor();
    },
  },
  {
    isDark: true,
    open: async (page) => {
      await openPair(page, 'BTC/USDT');
      await pairTab(page, 'Graph').click();
      // The chart is drawn inside a frame, so the wait has to look into that frame for the closing
      // price.
      await pairDetail(page).getByTitle('Stock chart').contentFrame().getByText('C 60,000').waitFor();
    },
  },
  {
    isDark: true,
    open: async (page, sandbox) => {
      // A new price brings a full book around it.
      await sandbox.act('market', { pair: 'BTCUSDT', price: '60000' });
      await openPair(page, 'BTC/USDT');
      await levels(page, 'ask').first().waitFor();
      await fillLimitOrder(page, 'Buy', '59950', '0.05');
    },
  },
  {
    isDark: false,
    open: async (page) => {
      await openP2PCoin(page, 'LTC');
      await offerCard(page, 20).waitFor();
    },
  },
  {
    isDark: false,
    open: async (page, sandbox) => {
      const [buyer, seller] = [seedAccounts.anna.email, seedAccounts.boris.email];
      // The deal has to exist in the sandbox before its screen is opened by the same number, 60.
      await sandbox.act('deal', { orderId: 60, buyer, seller, status: 2, paymentType: 21 });
      await openDeal(page, 60);
      await dealStatus(page).waitFor();
    },
  },
];

/**
 * Takes one picture from a clean start. The reset comes first, since a scene may have changed
 * prices or added a deal, and it has to precede the sign-in and the scene's own changes.
 */
async function shoot({ browser, sandbox }: Rig, { isDark, open }: Scene): Promise<Buffer> {
  await sandbox.reset();
  // Put in the browser's storage before the first load, so the application starts in the right
  // colours and no switch has to be tapped.
  const localStorage = [{ name: 'root', value: JSON.stringify({ isDarkMode: isDark }) }];
  const page = await browser.newPage({
    baseURL: sandbox.url,
    locale: 'en-US',
    viewport: PHONE,
    storageState: { cookies: [], origins: [{ origin: sandbox.url, localStorage }] },
  });
  await signIn(page, sandbox);
  await open(page, sandbox);
  // Lets the page come to rest, so that no half-finished movement is in the picture.
  await settle(page);
  const shot = await page.screenshot();
  await page.close();
  return shot;
}

/**
 * Lays the pictures out in a page of its own and photographs that page, so no image library is
 * needed.
 */
async function saveSideBySide(browser: Browser, shots: Buffer[], file: string): Promise<void> {
  // There is one gap fewer than there are pictures: five screens take 5 * (414 + 24) - 24 = 2166
  // pixels.
  const page = await browser.newPage({ viewport: { ...PHONE, width: shots.length * (PHONE.width + GAP) - GAP } });
  await page.setContent(`
    <style>
      body { display: flex; gap: ${GAP}px; margin: 0 }
      img { border-radius: 28px; outline: 1px solid #8886; outline-offset: -1px }
    </style>
    ${shots.map((shot) => `<img src="data:image/png;base64,${shot.toString('base64')}">`).join('')}`);
  // Without the page's white background the gaps and the rounded corners stay transparent.
  await page.screenshot({ path: file, omitBackground: true });
}

async function makePicture(): Promise<void> {
  const browser = await launchBrowser();
  const sandbox = new SandboxClient();
  try {
    await sandbox.start();
    const shots: Buffer[] = [];
    // One after another, because all scenes share one sandbox and each begins by resetting it.
    for (const scene of scenes) shots.push(await shoot({ browser, sandbox }, scene));
    await saveSideBySide(browser, shots, path.join(__dirname, '../docs/screens.png'));
  } finally {
    // Runs after a failure too, so neither the browser nor the sandbox is left behind.
    await Promise.all([browser.close(), sandbox.stop()]);
  }
}

void makePicture();
