import { combineReducers } from 'redux';

import { storeAccountData } from '@/store/accountData';
import { PersistedReducers } from '@/store/persisted/persistedReducers';
import type { AccountData } from '@/store/types';

const reducers = {
  persisted: PersistedReducers,
};

export const accountData: AccountData = {
  ...storeAccountData,
};

export type RootState = { [Slice in keyof typeof reducers]: ReturnType<(typeof reducers)[Slice]> };
export type RootAction = Parameters<(typeof reducers)[keyof typeof reducers]>[1];

export const rootReducer = combineReducers(reducers);
