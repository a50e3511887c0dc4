import { shallowEqual } from 'react-redux';
import { createSelector, lruMemoize } from 'reselect';

import type { RootState } from './types';

/** A selector of the names in a live list. It gives the same array for as long as only the records' figures change. */
export const selectNamesOf = (selectList: (state: RootState) => readonly { name: string }[]) =>
  createSelector([selectList], (list) => list.map(({ name }) => name), {
    memoize: lruMemoize,
    argsMemoize: lruMemoize,
    memoizeOptions: { resultEqualityCheck: shallowEqual },
  });
