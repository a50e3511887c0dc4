import type { Failure } from '@/core/api/answer';

import {
  type RemotePushControllerAction,
  remotePushControllerActionTypes as types,
} from './remotePushControllerActionTypes';

type RemotePushControllerState = {
  isPush: boolean;
  /** The token is being registered with the service. */
  loading: boolean;
  errors: Failure | null;
  pushToken: string;
};

const initialRemotePushControllerState: RemotePushControllerState = {
  isPush: false,
  loading: false,
  errors: null,
  pushToken: '',
};

export function RemotePushControllerReducers(
  state = initialRemotePushControllerState,
  action: RemotePushControllerAction,
): RemotePushControllerState {
  switch (action.type) {
    case types.SET_IS_PUSH:
      return { ...state, isPush: action.isPush };
    case types.SET_PUSH_TOKEN:
      return { ...state, pushToken: action.token };
    case types.SET_PUSH_TOKEN_ON_SERVER:
      return { ...state, loading: true };
    case types.SET_PUSH_TOKEN_ON_SERVER_SUCCESS:
      return { ...state, loading: false };
    case types.SET_PUSH_TOKEN_ON_SERVER_FAIL:
      return { ...state, loading: false, errors: action.errors };
    default:
      return state;
  }
}
