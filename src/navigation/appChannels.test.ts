import { restart, showTechnicalWork } from '@/core/navigationService';
import { createStore } from '@/createStore';

import { followMaintenance, takeUnreadCount } from './appChannels';

jest.mock('@/core/navigationService');

test.each([
  [{ activate: '0' }, 'maintenance'],
  [{ activate: '0', id: '2' }, 'maintenance'],
  [{ activate: '0', id: '1' }, 'nothing'],
  [{ activate: '1', id: '1' }, 'nothing'],
  [{ activate: '0', id: '3' }, 'start-up'],
  [{ activate: '1', id: '2' }, 'start-up'],
  [{ activate: 0 }, 'start-up'],
  [null, 'nothing'],
])('the maintenance message %j leads to %s', (data, outcome) => {
  jest.clearAllMocks();
  createStore().dispatch(followMaintenance({ data }));
  expect(showTechnicalWork).toHaveBeenCalledTimes(outcome === 'maintenance' ? 1 : 0);
  expect(restart).toHaveBeenCalledTimes(outcome === 'start-up' ? 1 : 0);
});

test.each([
  [0, 0],
  ['12', 12],
  [undefined, 3],
  [null, 3],
  [{}, 3],
  [-1, 3],
])('after the message %j, of 3 deals with unread messages there are %i', (data, count) => {
  const store = createStore();
  store.dispatch(takeUnreadCount({ data: 3 }));
  store.dispatch(takeUnreadCount({ data }));
  expect(store.getState().deals.countUnreadedMessagesInOrders).toBe(count);
});
