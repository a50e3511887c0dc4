import type { Failure } from '@/core/api/answer';
import type { ActionOf } from '@/store/actionOf';

import { blacklistsActionTypes as black } from './blacklistsActionTypes';
import { favoritesActionTypes as featured } from './favoritesActionTypes';
import type { UserListEntry } from './records';
import type { userListActionTypes } from './userListActionTypes';

/** The featured users and the blacklist work alike. These are their differences, by the name of the slice. */
export const userListKinds = {
  favorites: {
    usersField: 'favoriteUsers',
    countField: 'favoriteUsersCount',
    listPath: '/v2/mobile/favorite/profile-list',
    addPath: '/v2/mobile/favorite/add',
    deletePath: '/v2/mobile/favorite/delete',
    other: 'blacklists',
    movedHereText: 'blacklist.userAddedInFeaturedList',
    types: {
      GET: featured.GET_FAV_USERS,
      GET_SUCCESS: featured.GET_FAV_USERS_SUCCESS,
      GET_FAIL: featured.GET_FAV_USERS_FAIL,
      ADD: featured.ADD_FAVORITE_USER,
      ADD_SUCCESS: featured.ADD_FAVORITE_USER_SUCCESS,
      ADD_FAIL: featured.ADD_FAVORITE_USER_FAIL,
      DELETE: featured.DELETE_FAVORITE_USER,
      DELETE_SUCCESS: featured.DELETE_FAVORITE_USER_SUCCESS,
      DELETE_FAIL: featured.DELETE_FAVORITE_USER_FAIL,
    },
  },
  blacklists: {
    usersField: 'blackUsers',
    countField: 'blackUsersCount',
    listPath: '/v2/mobile/blacklist/list',
    addPath: '/v2/mobile/blacklist/add',
    deletePath: '/v2/mobile/blacklist/delete',
    other: 'favorites',
    movedHereText: 'favorites.userAddedInBlacklist',
    types: {
      GET: black.GET_BLACK_USERS,
      GET_SUCCESS: black.GET_BLACK_USERS_SUCCESS,
      GET_FAIL: black.GET_BLACK_USERS_FAIL,
      ADD: black.ADD_BLACK_USER,
      ADD_SUCCESS: black.ADD_BLACK_USER_SUCCESS,
      ADD_FAIL: black.ADD_BLACK_USER_FAIL,
      DELETE: black.DELETE_BLACK_USER,
      DELETE_SUCCESS: black.DELETE_BLACK_USER_SUCCESS,
      DELETE_FAIL: black.DELETE_BLACK_USER_FAIL,
    },
  },
} as const;

export type UserListKind = keyof typeof userListKinds;

/** Here a "refresh" is the reading of a further page. */
type Paging = { isRefresh: boolean };
type Failed = { errors?: Failure };
type Removal = { userId: number };

export type UserListAction = ActionOf<
  (typeof userListKinds)[UserListKind]['types'] & typeof userListActionTypes,
  {
    GET: Paging;
    GET_SUCCESS: Paging & { users: UserListEntry[]; count: number; page: number };
    GET_FAIL: Failed;
    ADD_SUCCESS: { user: UserListEntry };
    DELETE_SUCCESS: Removal;
    DELETE_FAVORITE_USER_SUCCESS: Removal;
    DELETE_BLACK_USER_SUCCESS: Removal;
    DELETE_FAIL: Failed;
    SEARCH_USER: Paging;
    SEARCH_USER_SUCCESS: Paging & { searchResults: UserListEntry[]; searchResultsCount: number; page: number };
    SEARCH_USER_FAIL: Failed;
  }
>;
