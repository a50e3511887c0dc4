import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { apiClient } from '@/core/api/apiClient';
import { createStore } from '@/createStore';
import { getUnreadedNotifications } from '@/store/notificationsUnreaded/unreadNotificationsActions';
import { unreadNotificationsActionTypes as types } from '@/store/notificationsUnreaded/unreadNotificationsActionTypes';

import { useFurtherPages } from './useFurtherPages';

const notices = (...ids: number[]) => ids.map((id) => ({ id, body: '', date: '', type: 1 }));
const page = (...ids: number[]) => ({
  kind: 'success' as const,
  params: { list: notices(...ids), count: 6 },
  data: {},
});

const get = jest.spyOn(apiClient, 'get');
const pagesAsked = () => get.mock.calls.map(([, params]) => params?.page);

function openSheet(lastPage: number, ...listed: number[]) {
  get.mockReset();
  const store = createStore();
  store.dispatch({
    type: types.GET_UNREAD_NOTIFICATIONS_SUCCESS,
    data: page(...listed).params,
    page: lastPage,
    isRefresh: false,
  });
  const { result } = renderHook(useFurtherPages, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  return { store, reachEnd: () => act(async () => result.current.loadMore()) };
}

test('a failed page is asked for again, and none once all are there', async () => {
  const { reachEnd } = openSheet(1, 1, 2);
  get.mockResolvedValueOnce({ kind: 'failure' }).mockResolvedValueOnce(page(3, 4)).mockResolvedValueOnce(page(5, 6));
  for (let times = 0; times < 4; times++) await reachEnd();

  expect(pagesAsked()).toEqual([2, 2, 3]);
});

test('a sheet that is opened again reads on past the pages that it holds', async () => {
  const { reachEnd } = openSheet(2, 1, 2, 3, 4);
  get.mockResolvedValueOnce(page(5, 6));
  await reachEnd();

  expect(pagesAsked()).toEqual([3]);
});

test('a page without news leaves the rows as they are, so that the list does not ask for ever', async () => {
  const { store, reachEnd } = openSheet(2, 1, 2, 3, 4);
  const rows = () => store.getState().notificationsUnreaded.unreadNotifications;
  const before = rows();
  get.mockResolvedValue(page(3, 4));
  await reachEnd();

  expect(rows()).toBe(before);
});

test('the next page waits for a list that is being read again, and would begin elsewhere before that', async () => {
  const { store, reachEnd } = openSheet(1, 1, 2);
  let answer = (_page: ReturnType<typeof page>) => {};
  get.mockReturnValueOnce(new Promise((resolve) => (answer = resolve))).mockResolvedValueOnce(page(4, 5));
  await act(async () => void store.dispatch(getUnreadedNotifications()));
  await reachEnd();
  expect(pagesAsked()).toEqual([1]);

  await act(async () => answer(page(2, 3)));
  await reachEnd();
  expect(pagesAsked()).toEqual([1, 2]);
});
