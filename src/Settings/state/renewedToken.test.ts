import { apiClient } from '@/core/api/apiClient';
import { createStore } from '@/createStore';
import { failure, serve, success } from '@/store/fakeService';
import type { RequestThunk } from '@/store/types';

import { getKelmAddreses } from './integrationKelmClub/integrationKelmClubActions';
import { getNotifications } from './notifications/notificationsActions';
import { getRequisites } from './requisites/requisitesActions';
import { getBlackUsers } from './userLists/userListActions';

jest.mock('@/core/api/http');

type Read = {
  slice: 'requisites' | 'blacklists' | 'notifications' | 'integrationKelmClub';
  read: RequestThunk;
  params: object;
};

test.each<Read>([
  { slice: 'requisites', read: getRequisites(), params: { list: [{ id: 1 }] } },
  { slice: 'blacklists', read: getBlackUsers(1), params: { users: [{ id: 1 }], count: 1 } },
  { slice: 'notifications', read: getNotifications(1), params: { list: [{ id: 1 }], count: 1 } },
  { slice: 'integrationKelmClub', read: getKelmAddreses(), params: [{ address: '1' }] },
])('$slice, read while the token is being renewed, show no error', async ({ slice, read, params }) => {
  jest.spyOn(apiClient, 'awaitRefresh').mockResolvedValueOnce(true);
  const store = createStore();
  const errors: unknown[] = [];
  store.subscribe(() => errors.push(store.getState()[slice].errors));
  serve({ '': [failure({}, 401), success({ params })] });

  expect(await store.dispatch(read)).toMatchObject({ kind: 'success' });
  expect(errors).toEqual([null, null]);
});
