import { removeDuplicate } from '@/core/appHelpers';

import type { NotificationRecord } from './records';
import {
  type UnreadNotificationsAction,
  unreadNotificationsActionTypes as types,
} from './unreadNotificationsActionTypes';

type NotificationsUnreadedState = {
  unreadNotifications: NotificationRecord[];
  /** The service's count at the last page, and the live notices since. Marking one as read leaves it. */
  unreadNotificationsCount: number;
  /** The last page that the list holds; 0 until the first has been read. */
  page: number;
  /** The list is read, for the first time or again. */
  loading: boolean;
  /** A further page is on its way. */
  refreshLoading: boolean;
  hasFailed: boolean;
};

const idle = { loading: false, refreshLoading: false };

const initialNotificationsUnreadedState: NotificationsUnreadedState = {
  unreadNotifications: [],
  unreadNotificationsCount: 0,
  page: 0,
  ...idle,
  hasFailed: false,
};

export function NotificationsUnreadedReducers(
  state = initialNotificationsUnreadedState,
  action: UnreadNotificationsAction,
): NotificationsUnreadedState {
  switch (action.type) {
    case types.GET_UNREAD_NOTIFICATIONS:
      return { ...state, loading: !action.isRefresh, refreshLoading: action.isRefresh, hasFailed: false };
    case types.GET_UNREAD_NOTIFICATIONS_SUCCESS: {
      const kept = action.isRefresh ? state.unreadNotifications : [];
      // A live notice shifts the service's pages, so a further one may begin with notices that are listed already.
      const joined = removeDuplicate(kept, action.data.list ?? [], 'id');
      // A list that a page leaves as it was must not ask for the next one by itself.
      const unreadNotifications = joined.length === kept.length ? kept : joined;
      // An empty page is asked for again when more have come.
      const page = action.data.list?.length ? action.page : Math.max(1, action.page - 1);
      return {
        unreadNotifications,
        unreadNotificationsCount: Number(action.data.count) || 0,
        page,
        ...idle,
        hasFailed: false,
      };
    }
    case types.GET_UNREAD_NOTIFICATIONS_FAIL:
      return { ...state, ...idle, hasFailed: true };
    case types.TO_READ_NOTIFICATION_SUCCESS:
      return { ...state, unreadNotifications: state.unreadNotifications.filter(({ id }) => id !== action.id) };
    case types.TO_READ_ALL_NOTIFICATIONS:
      return { ...state, unreadNotifications: [], page: 1 };
    case types.GET_NEW_UNREAD_NOTIFICATION_FROM_SOCKET:
      if (state.unreadNotifications.some(({ id }) => id === action.unreadNotification.id)) return state;
      return {
        ...state,
        unreadNotifications: [action.unreadNotification, ...state.unreadNotifications],
        unreadNotificationsCount: state.unreadNotificationsCount + 1,
      };
    default:
      return state;
  }
}
