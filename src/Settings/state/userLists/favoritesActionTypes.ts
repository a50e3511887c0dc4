import type { ActionOf } from '@/store/types';

import { userListActionTypes } from './userListActionTypes';

export const favoritesActionTypes = {
  GET_FAV_USERS: 'GET_FAV_USERS',
  GET_FAV_USERS_SUCCESS: 'GET_FAV_USERS_SUCCESS',
  GET_FAV_USERS_FAIL: 'GET_FAV_USERS_FAIL',
  ADD_FAVORITE_USER: 'ADD_FAVORITE_USER',
  ADD_FAVORITE_USER_SUCCESS: 'ADD_FAVORITE_USER_SUCCESS',
  ADD_FAVORITE_USER_FAIL: 'ADD_FAVORITE_USER_FAIL',
  DELETE_FAVORITE_USER: 'DELETE_FAVORITE_USER',
  DELETE_FAVORITE_USER_FAIL: 'DELETE_FAVORITE_USER_FAIL',
  ...userListActionTypes,
} as const;

export type FavoritesAction = ActionOf<typeof favoritesActionTypes>;
