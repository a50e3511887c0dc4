import type { ActionOf } from '@/store/types';

import { userListActionTypes } from './userListActionTypes';

export const blacklistsActionTypes = {
  GET_BLACK_USERS: 'GET_BLACK_USERS',
  GET_BLACK_USERS_SUCCESS: 'GET_BLACK_USERS_SUCCESS',
  GET_BLACK_USERS_FAIL: 'GET_BLACK_USERS_FAIL',
  ADD_BLACK_USER: 'ADD_BLACK_USER',
  ADD_BLACK_USER_SUCCESS: 'ADD_BLACK_USER_SUCCESS',
  ADD_BLACK_USER_FAIL: 'ADD_BLACK_USER_FAIL',
  DELETE_BLACK_USER: 'DELETE_BLACK_USER',
  DELETE_BLACK_USER_FAIL: 'DELETE_BLACK_USER_FAIL',
  ...userListActionTypes,
} as const;

export type BlacklistsAction = ActionOf<typeof blacklistsActionTypes>;
