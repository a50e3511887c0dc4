import { readList } from '../readList';
import type { BlacklistedUser, FeaturedUser, ReviewFilter } from '../records';
import { profileActionTypes as types } from './profileActionTypes';

export const getFavoriteUsers = readList<FeaturedUser>({
  path: '/v2/mobile/favorite/list',
  request: { type: types.GET_FAVORITE_REQUEST },
  success: (entries) => ({
    type: types.GET_FAVORITE_SUCCESS,
    favorites: entries.map((entry) => ({ favorite_user_id: Number(entry.favorite_user_id) })),
  }),
  fail: { type: types.GET_FAVORITE_FAIL },
});

export const getBlackListUsers = readList<BlacklistedUser>({
  path: '/v2/mobile/blacklist/additional-list',
  request: { type: types.GET_BLACK_LIST_REQUEST },
  success: (entries) => ({
    type: types.GET_BLACK_LIST_SUCCESS,
    blackLists: entries.map((entry) => ({ blacklist_user_id: Number(entry.blacklist_user_id) })),
  }),
  fail: { type: types.GET_BLACK_LIST_FAIL },
});

export const setFilterReview = (filterReview: ReviewFilter = '') => ({ type: types.SET_FILTER_REVIEW, filterReview });
