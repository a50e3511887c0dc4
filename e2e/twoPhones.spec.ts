// Two phones of one user. While the first stands on a screen and hears nothing, the world changes; the second opens that
// screen only then. Both must show the same, so nobody has to know here what a screen holds.
import type { Page, Route, WebSocketRoute } from '@playwright/test';

import type { SandboxClient } from '../sandbox/client';
import { comeBack, leave } from './support/foreground';
import {
  type Round,
  visitCoin,
  visitMarket,
  visitOwnOffer,
  visitPair,
  visitProfile,
  visitSettings,
  visitTabs,
} from './support/rooms';
import { signIn } from './support/signIn';
import { accounts, expect, test } from './support/test';
import { watchRequests } from './support/watchRequests';

const { email } = accounts.anna;
const clara = 'clara@example.com';
/**
 * The number under which each test makes its deal, so that the walk and the changes of the world
 * mean the same one.
 */
const DEAL = 70_707;

test.use({ language: 'en' });

/**
 * Each walk rests at every yield until the test asks it on. Two calls give two independent walks
 * over the same screens, which lets the test hold one phone back while the other catches up.
 */
const rounds: Record<string, (page: Page) => Round> = {
  async *market(page) {
    yield* visitMarket(page, DEAL);
    yield* visitOwnOffer(page);
  },
  async *'exchange and wallet'(page) {
    yield* visitTabs(page, 'Exchange', 'Wallet');
    yield* visitPair(page);
    yield* visitCoin(page);
  },
  async *'profile and settings'(page) {
    yield* visitTabs(page, 'Profile', 'Settings');
    yield* visitSettings(page);
    yield* visitProfile(page);
  },
};

/**
 * The making of an absence is apart from its begin and end, because sockets can be routed only
 * before the page opens them.
 */
type Absence = { begin: () => Promise<unknown>; end: () => Promise<unknown> };

const absences: Record<string, (page: Page) => Promise<Absence>> = {
  'has slept': async (page) => ({ begin: () => leave(page), end: () => comeBack(page) }),

  'has lost its feed': async (page) => {
    // Holds both ends of each connection, the page's and the server's, so that a cut closes the
    // two together.
    const sockets = new Set<Pick<WebSocketRoute, 'close'>>();
    let isCut = false;
    await page.routeWebSocket(/websocket/, (socket) => {
      // While the feed is cut, a new connection is closed at once, so the application's own
      // attempts to reconnect fail too.
      if (isCut) void socket.close();
      else sockets.add(socket).add(socket.connectToServer());
    });
    return {
      begin: async () => {
        // Set before the closing, or a quick reconnection could slip through in between.
        isCut = true;
        await Promise.all([...sockets].map((socket) => socket.close()));
        sockets.clear();
      },
      // Opens nothing by itself; from here on the application's next attempt gets through.
      end: async () => (isCut = false),
    };
  },
};

type Fault = (route: Route) => Promise<void>;
/**
 * The two failures differ for the application: refuse gives an answer with an error status, lose
 * gives no answer at all.
 */
const refuse: Fault = (route) => route.fulfill({ status: 503 });
const lose: Fault = (route) => route.abort();

/** What the first phone meets as it reads again, in turn. It gives what becomes of the first requests. */
const mishaps: ((sandbox: SandboxClient) => Promise<Fault[]>)[] = [
  async () => [],
  (sandbox) => sandbox.act('expireTokens', { email }).then(() => []),
  async () => [refuse, refuse, refuse],
  async () => [lose, lose, lose],
];

/** Something of everything, at each step other figures. */
const changeWorld = (sandbox: SandboxClient, step: number) =>
  Promise.all([
    sandbox.act('deposit', { email, currency: step % 2 ? 'BTC' : 'LTC', amount: `0.0${1000 + step}` }),
    sandbox.act('rate', { currency: 'LTC', price: `${82 + step}` }),
    sandbox.act('rate', { currency: 'BTC', price: `${64_000 + step * 100}` }),
    sandbox.act('notice', { email, body: `Notice ${step}` }),
    sandbox.act('offerPrice', { id: 2, price: `${81 + step / 10}` }),
    sandbox.act('offerPrice', { id: 3, price: `${83 + step / 10}` }),
    sandbox.act('offerStatus', { id: 9, status: step % 2 ? 1 : 2 }),
    sandbox.act('counterpart', { orderId: 2, text: `Word ${step}`, by: clara }),
    sandbox.act('counterpart', { orderId: DEAL, text: `Word ${step}`, by: clara }),
    sandbox.act('order', { email, pair: 'ETHBTC', side: 'sale', price: `0.09${10 + step}`, sum: `0.1${step}` }),
    sandbox.act('market', { pair: 'BTCUSDT', price: `${64_000 + step * 50}`, percent: `${step}` }),
    sandbox.act('market', { pair: 'ETHBTC', price: `0.05${10 + step}`, percent: `${step}` }),
    sandbox.act('standing', { email, operations: 100 + step, ratings: [50 + step, 1, 1] }),
    sandbox.act('zorLimit', { email, limit: `${100 + step}` }),
    sandbox.act('moratorium', { email, seconds: step % 2 ? 36_000 : 0 }),
  ]);

/** The texts in sight, without what only time changes. */
async function shownOn(page: Page) {
  const texts = await page.evaluate(() => {
    const found: string[] = [];
    const walker = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    while (walker.nextNode()) {
      const { parentElement, textContent } = walker.currentNode;
      // A text without a parent gets 0 for both edges and drops out below, as the bottom has to be
      // greater than 0.
      const { top = 0, bottom = 0 } = parentElement?.getBoundingClientRect() ?? {};
      const isVisible = parentElement?.checkVisibility({ opacityProperty: true, visibilityProperty: true });
      // Partly inside the window is enough; what is scrolled wholly above or below is left out.
      if (isVisible && bottom > 0 && top < innerHeight) found.push(textContent ?? '');
    }
    return found;
  });
  // The phones are read at slightly different moments, so times are made alike: "12:30:05" becomes
  // "(time)", and "5 minutes ago" becomes "(time) ago".
  return texts.map((text) =>
    text.replaceAll(/\d+:\d\d(:\d\d)?|\d+ (second|sec|minute|min|hour|h|m|s)\w*\.?/g, '(time)'),
  );
}

/** The application loads all at most so often, and a walk looks away more often than a person does. */
const CALM_MS = 5000;
const passTime = (page: Page) =>
  page.evaluate((ms) => {
    // The former function is kept, so repeated calls add up: after three stops the clock is 15
    // seconds ahead.
    const { now } = Date;
    Date.now = () => now() + ms;
  }, CALM_MS);

// Two absences by three rounds give six tests.
for (const [absence, prepare] of Object.entries(absences))
  for (const [name, visit] of Object.entries(rounds))
    test(`a phone that ${absence} shows what another one does: ${name}`, async ({ page, otherPage, sandbox }) => {
      test.slow();
      await sandbox.act('deal', { orderId: DEAL, seller: clara, buyer: email });
      const { begin, end } = await prepare(page);
      // Watching starts before the sign-in, so that its requests are counted as well.
      const [requests, otherRequests] = [watchRequests(page), watchRequests(otherPage)];
      await signIn(page, sandbox);
      await signIn(otherPage, sandbox);
      // The route below reads this variable at each request and takes one fault off. With three in
      // it, the first three requests fail and the fourth goes through.
      let faults: Fault[] = [];
      // Not a route for each mishap: the browser may hold a request for good while routes come and go.
      await page.route('**/v2/**', (route) => faults.pop()?.(route) ?? route.fallback());

      // Only creates the walk. It does not move before its first next, which comes after the world
      // has changed.
      const otherRound = visit(otherPage);
      let step = 0;
      for await (const screen of visit(page)) {
        // Leaving with a request still open could let its answer bring the new figures in.
        await requests.settled();
        await begin();
        await passTime(page);
        await changeWorld(sandbox, ++step);
        await otherRound.next();
        await otherRequests.settled();
        // Step 1 lets the tokens expire, step 2 refuses, step 3 loses and step 4 does no harm;
        // then it begins again. The faults must be in place before the phone comes back and reads.
        faults = await mishaps[step % mishaps.length]!(sandbox);
        await end();
        // Both phones are read anew at each attempt, since either may still be loading.
        await expect(async () => expect(await shownOn(page), screen).toEqual(await shownOn(otherPage))).toPass({
          timeout: 20_000,
        });
        // Faults not used up would otherwise hit the walk to the next screen.
        faults = [];
      }
    });
