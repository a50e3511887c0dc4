import type { Failure } from '@/core/answer';
import type { NotificationRecord } from '@/store/notificationsUnreaded/records';

import type { NotificationsAction } from './notificationsActionTypes';

export type NotificationsState = {
  notifications: NotificationRecord[];
  /** How many the service holds. */
  notificationsCount?: number;
  loading: boolean;
  /** A further page is being read. */
  refreshLoading: boolean;
  errors: Failure | null;
};

export const initialNotificationsState: NotificationsState = {
  notifications: [],
  loading: false,
  refreshLoading: false,
  errors: null,
};

export function NotificationsReducers(
  state = initialNotificationsState,
  _action: NotificationsAction,
): NotificationsState {
  return state;
}
