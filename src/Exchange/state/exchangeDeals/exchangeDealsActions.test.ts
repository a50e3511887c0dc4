import { createStore } from '@/createStore';
import { serve, success } from '@/store/fakeService';

import { setPair } from '../exchange/exchangeActions';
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
