import { deviceStorage } from '@/core/deviceStorage';

import type { unfinishedEdits } from './unfinishedEdits';

/** Grants a name to one holder after the other, as a browser does. */
const turns = new Map<string, Promise<unknown>>();
const request = (name: string, work: () => Promise<unknown>) => {
  const result = Promise.resolve(turns.get(name)).then(work);
  turns.set(name, result);
  return result;
};

/** Tabs share the storage and the locks, and nothing else. */
function openTab(): typeof unfinishedEdits {
  jest.resetModules();
  jest.doMock('@/core/deviceStorage', () => ({ deviceStorage }));
  return jest.requireActual('./unfinishedEdits').unfinishedEdits;
}

test('a tab that opens during the first of two changes in another calls neither interrupted', async () => {
  Object.defineProperty(navigator, 'locks', { value: { request } });
  const [tab, newTab] = [openTab(), openTab()];
  const endFirst = tab.begin(7, { id: 1, pairName: 'BTC/USDT' });
  await new Promise((resolve) => setTimeout(resolve));
  const untold = newTab.untold(7);
  await new Promise((resolve) => setTimeout(resolve));
  const endSecond = tab.begin(7, { id: 2, pairName: 'BTC/USDT' });
  await new Promise((resolve) => setTimeout(resolve));
  endFirst(true);
  expect(await untold).toEqual([]);

  endSecond(false);
  expect(await newTab.untold(7)).toEqual([{ id: 2, pairName: 'BTC/USDT' }]);
});
