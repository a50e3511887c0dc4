import type { ActionOf } from '@/store/actionOf';

import type { BlacklistedUser, FeaturedUser, ReviewFilter } from '../records';

export const profileActionTypes = {
  GET_FAVORITE_REQUEST: 'profile/GET_FAVORITE_REQUEST',
  GET_FAVORITE_SUCCESS: 'profile/GET_FAVORITE_SUCCESS',
  GET_FAVORITE_FAIL: 'profile/GET_FAVORITE_FAIL',
  GET_BLACK_LIST_REQUEST: 'profile/GET_BLACK_LIST_REQUEST',
  GET_BLACK_LIST_SUCCESS: 'profile/GET_BLACK_LIST_SUCCESS',
  GET_BLACK_LIST_FAIL: 'profile/GET_BLACK_LIST_FAIL',
  SET_FILTER_REVIEW: 'profile/SET_FILTER_REVIEW',
} as const;

export type ProfileAction = ActionOf<
  typeof profileActionTypes,
  {
    GET_FAVORITE_SUCCESS: { favorites: FeaturedUser[] };
    GET_BLACK_LIST_SUCCESS: { blackLists: BlacklistedUser[] };
    SET_FILTER_REVIEW: { filterReview: ReviewFilter };
  }
>;
