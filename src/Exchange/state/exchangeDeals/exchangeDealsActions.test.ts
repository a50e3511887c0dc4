import { apiClient } from '@/core/api/apiClient';
import { tokens } from '@/core/secrets/tokens';
import { createStore } from '@/createStore';
import { failure, heldReply, requestsTo, serve, success, untilRequested } from '@/store/fakeService';

import { setPair } from '../exchange/exchangeActions';
import { selectHistoryDealsStatus } from '../selectors';
import { getHistoryDeals, getHistoryDealsFromSocket } from './exchangeDealsActions';

jest.mock('@/core/api/http');

const deal = (sum: number) => ({ date: '01.01.2026', time: '10:00:00', sum, price_sum: 1, type: 1 });

test.each([
  ['a message leaves the newer list', getHistoryDealsFromSocket([deal(2)]), [deal(2)], 9],
  ['a change of the pair is dropped', setPair('ETHBTC', 'ETH', 'BTC'), [], undefined],
])('an answer that comes after %s', async (_, meanwhile, deals, lenghtRow) => {
  const store = createStore();
  serve({ '/biding-data': success({ params: { data: [deal(1)], lenghtRow: 9 } }) });
  store.dispatch(setPair('ZORBTC', 'ZOR', 'BTC'));
  const read = store.dispatch(getHistoryDeals());
  store.dispatch(meanwhile);
  await read;
  const held = store.getState().exchangeDeals;
  expect([held.historyDeals, held.lenghtRow, held.isLoading]).toEqual([deals, lenghtRow, false]);
});

test.each([
  ['is made again', 'ZOR', 2, 'done'],
  ['gives way to another pair', 'ETH', 1, 'unread'],
])('a read that fails while the token is renewed %s', async (_, openedMeanwhile, sendings, status) => {
  const store = createStore();
  const renewal = heldReply();
  await tokens.store({ accessToken: 'access', refreshToken: 'refresh' });
  serve({
    '/biding-data': [failure({}, 401), success({ params: { data: [deal(1)], lenghtRow: 9 } })],
    '/update-access': renewal.reply,
  });
  store.dispatch(setPair('ZORBTC', 'ZOR', 'BTC'));
  void apiClient.refresh();
  const read = store.dispatch(getHistoryDeals());
  await untilRequested('/biding-data');
  store.dispatch(setPair(`${openedMeanwhile}BTC`, openedMeanwhile, 'BTC'));
  renewal.release(success({ params: { accessToken: 'new', refreshToken: 'newer' } }));
  await read;
  expect(requestsTo('/biding-data')).toHaveLength(sendings);
  expect(selectHistoryDealsStatus(store.getState())).toBe(status);
});
