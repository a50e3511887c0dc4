import type { Answer } from '@/core/api/answer';
import { apiClient } from '@/core/api/apiClient';
import { createStore } from '@/createStore';
import { selectPrice } from '@/store/prices';
import { changeAuthorized } from '@/store/settings/actions/preferences';

import { changeCountOrdersWithUnreadedMessages } from '../deals/dealActions';
import { selectP2PTickers } from '../selectors';
import { changeCryptoCurrency, cleanP2P, getP2P, getP2PCourseFromSocket, getP2PStatistic } from './p2pActions';

const get = jest.spyOn(apiClient, 'get');
const success = (params: unknown): Answer => ({ kind: 'success', params, data: undefined });

const listed = () => [
  { ccy: 'BTC', price: { USD: 60000, RUB: 5400000 } },
  { ccy: 'IBT', price: { USD: 1 } },
  { ccy: 'ZOR', price: null },
];

async function storeWithPrices() {
  const store = createStore();
  get.mockResolvedValueOnce(success(listed()));
  await store.dispatch(getP2P());
  return store;
}

beforeEach(() => get.mockReset());

describe('the price list', () => {
  test('names no coin without a market, but its price, and reads what is not quoted as 0', async () => {
    const state = (await storeWithPrices()).getState();
    expect(selectP2PTickers(state)).toEqual(['BTC', 'ZOR']);
    const asked = [
      ['BTC', 'USD'],
      ['BTC', 'EUR'],
      ['ZOR', 'USD'],
      ['IBT', 'USD'],
    ] as const;
    expect(asked.map(([coin, fiat]) => selectPrice(state, coin, fiat))).toEqual([60000, 0, 0, 1]);
  });

  test.each<[string, Answer]>([
    ['a refusal', { kind: 'refusal' }],
    ['no answer', { kind: 'failure' }],
    ['an answer that is no list', success({ BTC: 1 })],
    ['a change of account', { kind: 'cancelled' }],
    ['the same prices', success(listed())],
  ])('stays as it is after %s, and is no longer busy', async (_, answer) => {
    const store = await storeWithPrices();
    const { list } = store.getState().p2p;
    get.mockResolvedValueOnce(answer);
    await store.dispatch(getP2P());
    expect(store.getState().p2p.list).toBe(list);
    expect(store.getState().p2p.isLoading).toBe(false);
  });

  test('keeps a rate that came after its request had left', async () => {
    const store = await storeWithPrices();
    get.mockResolvedValueOnce(success(listed().map(({ ccy }) => ({ ccy, price: { USD: 2 } }))));
    const reload = store.dispatch(getP2P());
    store.dispatch(getP2PCourseFromSocket('BTC', { USD: 61000 }));
    await reload;
    expect(['BTC', 'ZOR'].map((coin) => selectPrice(store.getState(), coin, 'USD'))).toEqual([61000, 2]);
  });

  test('takes a rate message as the whole map of its coin, and touches nothing else', async () => {
    const store = await storeWithPrices();
    const before = store.getState();
    const tickers = selectP2PTickers(before);
    store.dispatch(getP2PCourseFromSocket('btc', { USD: 61000 }));
    const after = store.getState();
    expect(after.p2p.list[0]).toEqual({ name: 'BTC', price: { USD: 61000 } });
    expect(after.p2p.list[1]).toBe(before.p2p.list[1]);
    expect(selectP2PTickers(after)).toBe(tickers);
  });

  test.each(['BTC', 'DOGE'])('keeps the very same state when a message for %s changes nothing', async (ticker) => {
    const store = await storeWithPrices();
    const before = store.getState();
    store.dispatch(getP2PCourseFromSocket(ticker, { USD: 60000, RUB: 5400000 }));
    expect(store.getState()).toBe(before);
  });
});

describe('the statistics', () => {
  test.each([
    ['btc', 'chosen'],
    ['ZOR', 'club'],
    ['ETH', 'cmc'],
  ])('of %s are asked with the source "%s"', async (ticker, source) => {
    const store = createStore();
    store.dispatch(changeCryptoCurrency(ticker));
    get.mockResolvedValueOnce(success({ vol: 5 }));
    await store.dispatch(getP2PStatistic('chosen'));
    expect(get.mock.lastCall?.[1]).toEqual({
      cryptoCurrency: ticker.toUpperCase(),
      currency: 'USD',
      source_price: source,
    });
    expect(store.getState().p2p.statistic).toEqual({ vol: 5 });
  });

  test('of one coin never stay for another, not even when they come late', async () => {
    const store = createStore();
    get.mockResolvedValue(success({ vol: 5 }));
    store.dispatch(changeCryptoCurrency('BTC'));
    await store.dispatch(getP2PStatistic('BitcoinAverage'));
    const late = store.dispatch(getP2PStatistic('BitcoinAverage'));
    store.dispatch(changeCryptoCurrency('ETH'));
    await late;
    expect(store.getState().p2p).toMatchObject({ statistic: null, isLoadingStatistic: false });
  });
});

test.each([
  [true, 3],
  [false, 0],
])('leaving a coin, signed in: %s, leaves the count of unread deals at %d', async (isAuthorized, count) => {
  const store = createStore();
  store.dispatch(changeAuthorized(isAuthorized));
  store.dispatch(changeCountOrdersWithUnreadedMessages({ data: 2 }));
  get.mockResolvedValue(success(3));
  store.dispatch(cleanP2P());
  await Promise.resolve();
  expect(store.getState().deals.countUnreadedMessagesInOrders).toBe(count);
});
