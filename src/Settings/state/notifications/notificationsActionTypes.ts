import type { ActionOf } from '@/store/types';

export const notificationsActionTypes = {
  GET_NOTIFICATIONS: 'GET_NOTIFICATIONS',
  GET_NOTIFICATIONS_SUCCESS: 'GET_NOTIFICATIONS_SUCCESS',
  GET_NOTIFICATIONS_FAIL: 'GET_NOTIFICATIONS_FAIL',
} as const;

export type NotificationsAction = ActionOf<typeof notificationsActionTypes>;
