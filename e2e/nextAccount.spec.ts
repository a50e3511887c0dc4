import type { Page } from '@playwright/test';

import type { SandboxClient } from '../sandbox/client';
import { enterPin } from './support/pin';
import {
  openTab,
  type Round,
  visitCoin,
  visitEveryRoom,
  visitOwnOffer,
  visitPair,
  visitProfile,
} from './support/rooms';
import { signOut } from './support/settingsMenu';
import { signIn, signInWithPassword } from './support/signIn';
import { accounts, expect, test } from './support/test';
import { isForService, watchRequests } from './support/watchRequests';

const { anna, boris } = accounts;
const clara = 'clara@example.com';
const DEAL = 70_707;

/** Gives Anna records that nobody else has, and a text for each by which it is known wherever it turns up. */
async function markAnna(sandbox: SandboxClient): Promise<Record<string, string>> {
  const { email } = anna;
  await sandbox.act('deposit', { email, currency: 'BTC', amount: '0.00731942' });
  await sandbox.act('notice', { email, body: 'A notice for her alone' });
  await sandbox.act('deal', { orderId: DEAL, buyer: clara, rules: 'Terms between the two' });
  await sandbox.act('counterpart', { orderId: 2, text: 'A word in private', by: clara });
  await sandbox.act('order', { email, pair: 'ETHBTC', side: 'sale', price: '0.0917', sum: '0.135791', hide: true });
  await sandbox.act('zorLimit', { email, limit: '86.4213' });
  const { addresses } = await sandbox.account(email);

  return {
    email,
    balance: '1.25731942',
    transaction: '0.00731942',
    address: String(addresses.BTC?.[0]),
    notice: 'A notice for her alone',
    deal: 'Terms between the two',
    chat: 'A word in private',
    order: '0.135791',
    allowance: '86.4213',
    requisite: '0040817810099910004',
  };
}

type PageWithStore = { store: { getState: () => object } };

/** Searches the page with its covered screens and its fields, the device's storage, and each slice of the store. */
const search = (page: Page, marks: Record<string, string>) =>
  page.evaluate((wanted) => {
    const places = {
      ...(globalThis as unknown as PageWithStore).store.getState(),
      page: document.body.innerHTML,
      fields: [...document.querySelectorAll<HTMLInputElement>('input, textarea')].map(({ value }) => value),
      storage: [localStorage, sessionStorage, document.cookie, history.state],
    };
    return Object.entries(places).flatMap(([place, content]) => {
      const text = JSON.stringify(content);
      return wanted.filter(([, value]) => text.includes(value)).map(([mark]) => ({ mark, place }));
    });
  }, Object.entries(marks));

test('nothing of an account is left for the next one, whose reads all fail', async ({ page, sandbox }) => {
  test.slow();
  const marks = await markAnna(sandbox);
  const requests = watchRequests(page);
  const findMarks = async () => {
    await requests.settled();
    return search(page, marks);
  };

  const seen = new Set<string>();
  const look = async (round: Round) => {
    while (!(await round.next()).done) (await findMarks()).forEach(({ mark }) => seen.add(mark));
  };
  await signIn(page, sandbox, anna);
  await look(visitEveryRoom(page, DEAL));
  for (const visit of [visitOwnOffer, visitPair, visitCoin, visitProfile]) await look(visit(page));
  expect([...seen].toSorted()).toEqual(Object.keys(marks).toSorted());
  await openTab(page, 'Settings');
  await signOut(page);

  await signInWithPassword(page, sandbox, boris);
  await page.route('**/*', (route, request) =>
    isForService(request) && request.method() === 'GET' ? route.fulfill({ status: 500 }) : route.fallback(),
  );
  await enterPin(page, boris.pin);
  await openTab(page, 'P2P');
  for await (const screen of visitEveryRoom(page, DEAL)) expect(await findMarks(), screen).toEqual([]);

  for (const channel of [`changeUserBalance${anna.userId}`, `Update_order_${anna.userId}`])
    expect(await sandbox.listeners(channel), channel).toBe(0);
  expect((await sandbox.account(anna.email)).sessions).toBe(0);
});
