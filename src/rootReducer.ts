import { combineReducers } from 'redux';

import { storeAccountData } from '@/store/accountData';
import { AppReducers } from '@/store/app/appReducers';
import { NotificationsUnreadedReducers } from '@/store/notificationsUnreaded/notificationsUnreadedReducers';
import { PersistedReducers } from '@/store/persisted/persistedReducers';
import { RemotePushControllerReducers } from '@/store/remotePushController/remotePushControllerReducers';
import { settingsActionTypes } from '@/store/settings/settingsActionTypes';
import { SettingsReducers } from '@/store/settings/settingsReducers';
import type { AccountData } from '@/store/types';

const reducers = {
  app: AppReducers,
  settings: SettingsReducers,
  persisted: PersistedReducers,
  remotePushController: RemotePushControllerReducers,
  notificationsUnreaded: NotificationsUnreadedReducers,
};

const accountData: AccountData = {
  ...storeAccountData,
};

export type RootState = { [Slice in keyof typeof reducers]: ReturnType<(typeof reducers)[Slice]> };
export type RootAction = Parameters<(typeof reducers)[keyof typeof reducers]>[1];

const combined = combineReducers(reducers);

function withoutAccountData(state: RootState): RootState {
  const initial = combined(undefined, { type: settingsActionTypes.LOGOUT });
  const emptied = Object.entries(accountData).map(([name, fields]) => {
    const slice = name as keyof RootState;
    if (fields === 'all') return [slice, initial[slice]];
    const initialFields = fields.map((field) => [field, Reflect.get(initial[slice], field)]);
    return [slice, { ...state[slice], ...Object.fromEntries(initialFields) }];
  });
  return { ...state, ...Object.fromEntries(emptied) };
}

/** All slices together. When an account leaves, by signing out or by giving way to another, its data goes with it. */
export function rootReducer(state: RootState | undefined, action: RootAction): RootState {
  const next = combined(state, action);
  const formerUserId = state?.settings.userId ?? null;
  const hasAccountLeft =
    action.type === settingsActionTypes.LOGOUT_SUCCESS ||
    action.type === settingsActionTypes.LOGOUT_FAIL ||
    (formerUserId !== null && formerUserId !== next.settings.userId);
  return hasAccountLeft ? withoutAccountData(next) : next;
}
