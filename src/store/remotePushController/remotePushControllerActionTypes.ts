import type { Failure } from '@/core/api/answer';

import type { ActionOf } from '../actionOf';

export const remotePushControllerActionTypes = {
  SET_IS_PUSH: 'SET_IS_PUSH',
  SET_PUSH_TOKEN: 'SET_PUSH_TOKEN',
  SET_PUSH_TOKEN_ON_SERVER: 'SET_PUSH_TOKEN_ON_SERVER',
  SET_PUSH_TOKEN_ON_SERVER_SUCCESS: 'SET_PUSH_TOKEN_ON_SERVER_SUCCESS',
  SET_PUSH_TOKEN_ON_SERVER_FAIL: 'SET_PUSH_TOKEN_ON_SERVER_FAIL',
} as const;

export type RemotePushControllerAction = ActionOf<
  typeof remotePushControllerActionTypes,
  {
    SET_IS_PUSH: { isPush: boolean };
    SET_PUSH_TOKEN: { token: string };
    SET_PUSH_TOKEN_ON_SERVER_FAIL: { errors: Failure };
  }
>;
