import type { UserListEntry } from '../records';
import type { FavoritesAction } from './favoritesActionTypes';
import { initialUserListState, type UserListState } from './userListState';

export type FavoritesState = UserListState & {
  favoriteUsers: UserListEntry[];
  /** How many the service holds. */
  favoriteUsersCount: number;
};

export const initialFavoritesState: FavoritesState = {
  ...initialUserListState,
  favoriteUsers: [],
  favoriteUsersCount: 0,
};

export function FavoritesReducers(state = initialFavoritesState, _action: FavoritesAction): FavoritesState {
  return state;
}
