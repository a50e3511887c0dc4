import { isRecord } from '@/core/answer';
import { apiClient } from '@/core/apiClient';
import { parseDate, toServiceDate } from '@/core/dates';
import { toId } from '@/core/toId';
import { toText } from '@/core/toText';

import { selectLang } from '../selectors';
import type { RequestThunk } from '../types';
import type { NotificationRecord, UnreadNotificationsPage } from './records';
import { unreadNotificationsActionTypes as types } from './unreadNotificationsActionTypes';

const areNotices = (list: unknown) =>
  Array.isArray(list) && list.every((notice) => isRecord(notice) && !isRecord(notice.body));

function toDateText(date: unknown): string {
  const instant = typeof date === 'number' ? parseDate(date) : undefined;
  return instant ? toServiceDate(instant.valueOf()) : toText(date);
}

const toNotice = (sent: NotificationRecord): NotificationRecord => ({
  ...sent,
  id: toId(sent.id) ?? sent.id,
  type: Number(sent.type),
  body: toText(sent.body),
  date: toDateText(sent.date),
});

/** With `isRefresh` the page is appended; without it, it replaces the list. */
export const getUnreadedNotifications =
  (page = 1, isRefresh = false): RequestThunk<UnreadNotificationsPage> =>
  async (dispatch, getState) => {
    dispatch({ type: types.GET_UNREAD_NOTIFICATIONS, isRefresh });
    const answer = await apiClient.get<UnreadNotificationsPage>(
      '/v2/mobile/notification/notification-list',
      { lang: selectLang(getState()), page: page || 1, notReadOnly: 1 },
      { slot: 'notificationsUnreaded' },
    );
    if (answer.kind === 'success' && answer.params && areNotices(answer.params.list ?? [])) {
      const data = { ...answer.params, list: answer.params.list?.map(toNotice) };
      dispatch({ type: types.GET_UNREAD_NOTIFICATIONS_SUCCESS, data, isRefresh });
    } else if (answer.kind !== 'cancelled') dispatch({ type: types.GET_UNREAD_NOTIFICATIONS_FAIL });
    return answer;
  };

export const toReadNotification =
  (id: number): RequestThunk =>
  async (dispatch, getState) => {
    dispatch({ type: types.TO_READ_NOTIFICATION });
    const answer = await apiClient.post('/v2/mobile/notification/notification-read', {
      id,
      lang: selectLang(getState()),
    });
    if (answer.kind === 'success') dispatch({ type: types.TO_READ_NOTIFICATION_SUCCESS, id });
    else dispatch({ type: types.TO_READ_NOTIFICATION_FAIL });
    return answer;
  };

export const toReadNotificationsAll = (): RequestThunk => async (dispatch) => {
  dispatch({ type: types.TO_READ_ALL_NOTIFICATIONS });
  const answer = await apiClient.post('/v2/mobile/notification/notification-read-all');
  if (answer.kind === 'success') dispatch({ type: types.TO_READ_ALL_NOTIFICATIONS_SUCCESS });
  else dispatch({ type: types.TO_READ_ALL_NOTIFICATIONS_FAIL });
  return answer;
};

export const getNewUnreadNotificationFromSocket = (unreadNotification: NotificationRecord) => ({
  type: types.GET_NEW_UNREAD_NOTIFICATION_FROM_SOCKET,
  unreadNotification: toNotice(unreadNotification),
});
