import type { UserListEntry } from '../records';
import type { BlacklistsAction } from './blacklistsActionTypes';
import { initialUserListState, type UserListState } from './userListState';

export type BlacklistsState = UserListState & {
  blackUsers: UserListEntry[];
  /** How many the service holds. */
  blackUsersCount: number;
};

export const initialBlacklistsState: BlacklistsState = {
  ...initialUserListState,
  blackUsers: [],
  blackUsersCount: 0,
};

export function BlacksReducers(state = initialBlacklistsState, _action: BlacklistsAction): BlacklistsState {
  return state;
}
