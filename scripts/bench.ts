// Measures the built application against its goals, in Chromium with the processor slowed four times.
// `npm run bench -- start feed` takes only those parts. Other work on the machine lengthens all times.
import { availableParallelism, loadavg } from 'node:os';

import { SandboxClient } from '../sandbox/client';
import { measureChat } from './bench/chat';
import { measureCovered } from './bench/covered';
import { measureEditor } from './bench/editor';
import { measureEntrance } from './bench/entrance';
import { measureFeed } from './bench/feed';
import { type Figure, printFigures } from './bench/figures';
import { measureList } from './bench/list';
import { measureMarket } from './bench/market';
import { measureOffers } from './bench/offers';
import { launchBrowser, SLOWDOWN } from './bench/rig';
import { measureStart } from './bench/start';
import { measureTabs } from './bench/tabs';
import { measureWallet } from './bench/wallet';

const parts = {
  start: measureStart,
  feed: measureFeed,
  list: measureList,
  tabs: measureTabs,
  covered: measureCovered,
  entrance: measureEntrance,
  wallet: measureWallet,
  market: measureMarket,
  offers: measureOffers,
  editor: measureEditor,
  chat: measureChat,
};

async function bench(names: string[]) {
  const unknown = names.find((name) => !(name in parts));
  if (unknown) throw new Error(`There is no part "${unknown}", only ${Object.keys(parts).join(', ')}`);

  const browser = await launchBrowser();
  const sandbox = new SandboxClient();
  const figures: Figure[] = [];
  try {
    await sandbox.start();
    for (const [name, measure] of Object.entries(parts)) {
      if (names.length > 0 && !names.includes(name)) continue;
      console.log(`Measuring: ${name}`);
      await sandbox.reset();
      figures.push(...(await measure({ browser, sandbox })));
    }
  } finally {
    await Promise.all([browser.close(), sandbox.stop()]);
  }

  printFigures(figures);
  console.log(
    `\nProcessor slowed ${SLOWDOWN} times. Load: ${loadavg()[0]?.toFixed(1)} on ${availableParallelism()} cores.`,
  );
  if (figures.some(({ isMet }) => !isMet)) process.exitCode = 1;
}

void bench(process.argv.slice(2));
