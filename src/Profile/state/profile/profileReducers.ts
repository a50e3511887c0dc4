import type { ReviewRate } from '../records';
import type { ProfileAction } from './profileActionTypes';

export type ProfileState = {
  favorites: { favorite_user_id: number }[];
  blackLists: { blacklist_user_id: number }[];
  isLoading: boolean;
  /** Empty for all reviews. */
  filterReview: ReviewRate | '';
};

export const initialProfileState: ProfileState = {
  favorites: [],
  blackLists: [],
  isLoading: false,
  filterReview: '',
};

export function ProfileReducers(state = initialProfileState, _action: ProfileAction): ProfileState {
  return state;
}
