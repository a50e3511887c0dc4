import { applyMiddleware, legacy_createStore } from 'redux';
import { thunk } from 'redux-thunk';

import { afterBatch } from '@/core/feed/batch';
import { rootReducer } from '@/rootReducer';
import type { AppStore } from '@/store/types';

/** Nothing but functions as actions stands between `dispatch` and the reducers: the live feed passes through here. */
export function createStore(): AppStore {
  const store: AppStore = legacy_createStore(rootReducer, applyMiddleware(thunk));
  // The selectors of all open screens run once for a batch of messages, not once for each.
  return { ...store, subscribe: (listener) => store.subscribe(() => afterBatch(listener)) };
}
