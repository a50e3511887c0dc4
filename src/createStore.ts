import { applyMiddleware, legacy_createStore } from 'redux';
import { thunk } from 'redux-thunk';

import { rootReducer } from '@/rootReducer';
import type { AppStore } from '@/store/types';

/** Nothing but functions as actions stands between `dispatch` and the reducers: the live feed passes through here. */
export const createStore = (): AppStore => legacy_createStore(rootReducer, applyMiddleware(thunk));
