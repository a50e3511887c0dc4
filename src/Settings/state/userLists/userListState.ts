import type { Failure } from '@/core/answer';

import type { UserListEntry } from '../records';

/** What the featured users and the blacklist have alike. A "refresh" is the reading of a further page. */
export type UserListState = {
  page: number;
  loading: boolean;
  refreshLoading: boolean;
  searchResults: UserListEntry[];
  searchResultsCount: number;
  searchLoading: boolean;
  refreshSearchLoading: boolean;
  errors: Failure | null;
};

export const initialUserListState: UserListState = {
  page: 1,
  loading: false,
  refreshLoading: false,
  searchResults: [],
  searchResultsCount: 0,
  searchLoading: false,
  refreshSearchLoading: false,
  errors: null,
};
