/*
 * Folds registration, confirmation and code renewal into one loading flag and one set of errors. A
 * request of any of the three clears the errors of the one before. Requests are not counted, so
 * the first to end stops the loading for all.
 */
import type { Failure } from '@/core/api/answer';

import { type SignUpAction, signUpActionTypes as types } from './signUpActionTypes';

type SignUpState = { isLoading: boolean; errors: Failure | null };

const initialSignUpState: SignUpState = { isLoading: false, errors: null };

export function SignUpReducers(state = initialSignUpState, action: SignUpAction): SignUpState {
  switch (action.type) {
    case types.REGISTRATION_REQUEST:
    case types.REGISTRATION_CONFIRM_REQUEST:
    case types.REGENERATE_CODE_REQUEST:
      return { isLoading: true, errors: null };
    case types.REGISTRATION_SUCCESS:
    case types.REGISTRATION_CONFIRM_SUCCESS:
    case types.REGENERATE_CODE_SUCCESS:
      return { ...state, isLoading: false };
    case types.REGISTRATION_FAIL:
    case types.REGISTRATION_CONFIRM_FAIL:
    case types.REGENERATE_CODE_FAIL:
      return { isLoading: false, errors: action.errors ?? null };
    default:
      return state;
  }
}
