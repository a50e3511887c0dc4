import type { BlacklistedUser, FeaturedUser, ReviewFilter } from '../records';
import { type ProfileAction, profileActionTypes as types } from './profileActionTypes';

type ProfileState = {
  /** The signed-in user's two lists, whole. Null until they have come. */
  favorites: FeaturedUser[] | null;
  blackLists: BlacklistedUser[] | null;
  isLoading: boolean;
  filterReview: ReviewFilter;
};

const initialProfileState: ProfileState = {
  favorites: null,
  blackLists: null,
  isLoading: false,
  filterReview: '',
};

export function ProfileReducers(state = initialProfileState, action: ProfileAction): ProfileState {
  switch (action.type) {
    case types.GET_FAVORITE_REQUEST:
    case types.GET_BLACK_LIST_REQUEST:
      return { ...state, isLoading: true };
    case types.GET_FAVORITE_SUCCESS:
      return { ...state, isLoading: false, favorites: action.favorites };
    case types.GET_BLACK_LIST_SUCCESS:
      return { ...state, isLoading: false, blackLists: action.blackLists };
    case types.GET_FAVORITE_FAIL:
    case types.GET_BLACK_LIST_FAIL:
      return { ...state, isLoading: false };
    case types.SET_FILTER_REVIEW:
      return { ...state, filterReview: action.filterReview };
    default:
      return state;
  }
}
