/*
 * Names the three steps of a sign-in request and types their actions; only the failure is given a
 * payload here.
 */
import type { Failure } from '@/core/api/answer';
import type { ActionOf } from '@/store/actionOf';

export const signInActionTypes = {
  LOGIN_REQUEST: 'signIn/LOGIN_REQUEST',
  LOGIN_SUCCESS: 'signIn/LOGIN_SUCCESS',
  LOGIN_FAIL: 'signIn/LOGIN_FAIL',
} as const;

export type SignInAction = ActionOf<
  typeof signInActionTypes,
  {
    LOGIN_FAIL: { errors?: Failure };
  }
>;
