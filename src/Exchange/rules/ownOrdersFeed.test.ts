import type { OrdersFilters } from '../state/records';
import { ownOrdersChannel, readOwnOrdersMessage } from './ownOrdersFeed';
import { BOUGHT, SOLD } from './tradeSides';

const purchase = { id: '1', type: '1', pair: 'ZORBTC' };
const sale = { id: 2, type: 2, pair: 'ZORBTC' };
const all = { pair: 'ZOR/BTC', myOrders: [purchase, sale], myOrdersComplete: [] };

test.each<[OrdersFilters, string, unknown, number[], string | undefined]>([
  [{ pair: '', tradeType: '' }, 'userOrder_7', all, [1, 2], 'ZOR/BTC'],
  [{ pair: '', tradeType: BOUGHT }, 'userOrder_7', all, [1], 'ZOR/BTC'],
  [{ pair: 'BTCUSDT', tradeType: '' }, 'userOrder_7', all, [], 'ZOR/BTC'],
  [{ pair: 'ZORBTC', tradeType: SOLD }, 'user_active_order_7_ZORBTC_2', [sale], [2], undefined],
])('the filter %j listens to %s', (filters, channel, data, ids, pair) => {
  const message = readOwnOrdersMessage('activeOrders', filters, data);
  expect(ownOrdersChannel('activeOrders', 7, filters)).toBe(channel);
  expect([message?.orders.map(({ id }) => id), message?.pair]).toEqual([ids, pair]);
});

test('the history has a channel and a member of its own', () => {
  expect(ownOrdersChannel('historyOrders', 7, { pair: 'ZORBTC', tradeType: BOUGHT })).toBe(
    'user_complete_order_7_ZORBTC_1',
  );
  expect(readOwnOrdersMessage('historyOrders', { pair: '', tradeType: '' }, all)?.orders).toEqual([]);
});

test.each([null, 'text', { pair: 'ZOR/BTC' }])('the message %j empties no list', (data) => {
  expect(readOwnOrdersMessage('activeOrders', { pair: '', tradeType: '' }, data)).toBeUndefined();
  expect(readOwnOrdersMessage('activeOrders', { pair: 'ZORBTC', tradeType: BOUGHT }, data)).toBeUndefined();
});
