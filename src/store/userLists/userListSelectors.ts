import type { RootState } from '@/store/types';

import type { UserListKind } from './userListKinds';

export const selectListedUsers = ({ favorites, blacklists }: RootState, kind: UserListKind) =>
  kind === 'favorites' ? favorites.favoriteUsers : blacklists.blackUsers;

const selectCount = ({ favorites, blacklists }: RootState, kind: UserListKind) =>
  kind === 'favorites' ? favorites.favoriteUsersCount : blacklists.blackUsersCount;

/** The first page is on its way, or has not been asked for yet. */
export function selectIsUserListLoading(state: RootState, kind: UserListKind) {
  const { loading, isLoaded, hasFailed } = state[kind];
  return loading || (!isLoaded && !hasFailed);
}

/** Undefined while a page loads, before the first and after the last. */
export function selectNextUserPage(state: RootState, kind: UserListKind) {
  const { page, isLoaded, loading, refreshLoading } = state[kind];
  const hasMore = isLoaded && selectListedUsers(state, kind).length < selectCount(state, kind);
  return hasMore && !loading && !refreshLoading ? page + 1 : undefined;
}

/** Undefined while a page loads, before the first and after the last. */
export function selectNextSearchPage(state: RootState, kind: UserListKind) {
  const { searchPage, searchResults, searchResultsCount, refreshSearchLoading } = state[kind];
  return searchResults.length < searchResultsCount && !refreshSearchLoading ? searchPage + 1 : undefined;
}
