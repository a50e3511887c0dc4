import { type NotificationsAction, notificationsActionTypes as types } from './notificationsActionTypes';
import { initialNotificationsState, NotificationsReducers } from './notificationsReducers';

const arrives = (page: number, ids: number[], count: number): NotificationsAction => ({
  type: types.GET_NOTIFICATIONS_SUCCESS,
  data: { list: ids.map((id) => ({ id, body: '', date: '', type: 80 })), count },
  page,
  isRefresh: page > 1,
});
const fails: NotificationsAction = { type: types.GET_NOTIFICATIONS_FAIL };
const asks = (isRefresh: boolean): NotificationsAction => ({ type: types.GET_NOTIFICATIONS, isRefresh });

test.each([
  ['a failed page is the next one still', [asks(true), fails], [4, 3], 2],
  ['a new notice moves an old one on, and it is listed once', [arrives(2, [3, 2], 5)], [4, 3, 2], 3],
  [
    'the list ends though it is shorter than the count',
    [arrives(2, [3, 2], 5), arrives(3, [1], 5)],
    [4, 3, 2, 1],
    undefined,
  ],
  ['a page of known notices is not the end', [arrives(2, [4, 3], 6)], [4, 3], 3],
  ['an empty page is the end', [arrives(2, [], 4)], [4, 3], undefined],
  ['nothing is added to what a failed first page left', [asks(false), fails], [4, 3], undefined],
  ['a first page starts over', [arrives(2, [2, 1], 4), arrives(1, [5, 4], 5)], [5, 4], 2],
])('%s', (_name, actions, ids, nextPage) => {
  const state = [arrives(1, [4, 3], 4), ...actions].reduce(NotificationsReducers, initialNotificationsState);
  expect(state.notifications.map(({ id }) => id)).toEqual(ids);
  expect(state.nextPage).toBe(nextPage);
});
