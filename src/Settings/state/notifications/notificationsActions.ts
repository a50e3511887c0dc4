import { errorsOf } from '@/core/api/answer';
import { apiClient } from '@/core/api/apiClient';
import { readNoticePage } from '@/store/notificationsUnreaded/readNoticePage';
import type { UnreadNotificationsPage } from '@/store/notificationsUnreaded/records';
import { selectLang } from '@/store/selectors';
import type { RequestThunk } from '@/store/types';

import { notificationsActionTypes as types } from './notificationsActionTypes';

/** Read and unread notices alike. With `isRefresh` the page is appended; without it, it replaces the list. */
export const getNotifications =
  (page: number, isRefresh = false): RequestThunk<UnreadNotificationsPage> =>
  async (dispatch, getState) => {
    dispatch({ type: types.GET_NOTIFICATIONS, isRefresh });
    const answer = await apiClient.get<UnreadNotificationsPage>(
      '/v2/mobile/notification/notification-list',
      { lang: selectLang(getState()), page },
      { slot: 'notifications' },
    );
    const data = readNoticePage(answer);
    if (data) dispatch({ type: types.GET_NOTIFICATIONS_SUCCESS, data, page, isRefresh });
    else if (answer.kind !== 'cancelled') dispatch({ type: types.GET_NOTIFICATIONS_FAIL, errors: errorsOf(answer) });
    return answer;
  };
