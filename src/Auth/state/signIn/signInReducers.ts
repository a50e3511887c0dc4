/*
 * Tracks whether a sign-in is running and how the last one failed: a request clears the old
 * errors, either ending stops the loading, and a failure without details stores null.
 */
import type { Failure } from '@/core/api/answer';

import { type SignInAction, signInActionTypes as types } from './signInActionTypes';

type SignInState = { isLoading: boolean; errors: Failure | null };

const initialSignInState: SignInState = { isLoading: false, errors: null };

export function SignInReducers(state = initialSignInState, action: SignInAction): SignInState {
  switch (action.type) {
    case types.LOGIN_REQUEST:
      return { isLoading: true, errors: null };
    case types.LOGIN_SUCCESS:
      return { ...state, isLoading: false };
    case types.LOGIN_FAIL:
      return { isLoading: false, errors: action.errors ?? null };
    default:
      return state;
  }
}
