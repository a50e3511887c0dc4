import type { Failure } from '@/core/api/answer';
import type { ActionOf } from '@/store/actionOf';
import type { UnreadNotificationsPage } from '@/store/notificationsUnreaded/records';

export const notificationsActionTypes = {
  GET_NOTIFICATIONS: 'GET_NOTIFICATIONS',
  GET_NOTIFICATIONS_SUCCESS: 'GET_NOTIFICATIONS_SUCCESS',
  GET_NOTIFICATIONS_FAIL: 'GET_NOTIFICATIONS_FAIL',
} as const;

export type NotificationsAction = ActionOf<
  typeof notificationsActionTypes,
  {
    GET_NOTIFICATIONS: { isRefresh: boolean };
    GET_NOTIFICATIONS_SUCCESS: { data: UnreadNotificationsPage; page: number; isRefresh: boolean };
    GET_NOTIFICATIONS_FAIL: { errors?: Failure };
  }
>;
