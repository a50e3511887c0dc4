import type { Failure } from '@/core/api/answer';
import { type SettingsAction, settingsActionTypes } from '@/store/settings/settingsActionTypes';

import { type PinCodeAction, pinCodeActionTypes as types } from './pinCodeActionTypes';

type PinCodeState = {
  errors: Failure | null;
  loading: boolean;
  /** Coins are on their way without an answer. A sign-in that comes between ends `loading`, but not this. */
  isConfirming: boolean;
  /** What the service said of the last failure: the attempts left, a ban, a wrong PIN. */
  attemptsCountText: string | number;
  /** The length of the last lock-out, as the service sent it. */
  countSeconds: number | string;
  /** The service asks for the code that it e-mailed, since it does not know this device. */
  isSecurityCode: boolean;
  isBan: boolean;
  /** The navigation that waits for the PIN to be entered. */
  deepLinkCallback: () => void;
};

export const initialPinCodeState: PinCodeState = {
  errors: null,
  loading: false,
  isConfirming: false,
  attemptsCountText: '',
  countSeconds: 0,
  isSecurityCode: false,
  isBan: false,
  deepLinkCallback: () => {},
};

const noFailure = { errors: null, attemptsCountText: '', countSeconds: '', isBan: false };

export function PinCodeReducers(state = initialPinCodeState, action: PinCodeAction | SettingsAction): PinCodeState {
  switch (action.type) {
    case types.SET_PINCODE:
    case types.VALIDATE_PINCODE:
    case types.UPDATE_PINCODE:
    case types.LOGIN_WITH_PINCODE:
      return { ...state, ...noFailure, loading: true };
    case types.SET_PINCODE_SUCCESS:
    case types.VALIDATE_PINCODE_SUCCESS:
    case types.UPDATE_PINCODE_SUCCESS:
      return { ...state, loading: false };
    case types.LOGIN_WITH_PINCODE_SUCCESS:
      return { ...state, loading: false, attemptsCountText: '', isSecurityCode: false, isBan: false };
    case types.SET_PINCODE_FAIL:
    case types.VALIDATE_PINCODE_FAIL:
      return { ...state, loading: false, errors: action.errors ?? null, attemptsCountText: action.textError ?? '' };
    case types.UPDATE_PINCODE_FAIL:
      return { ...state, loading: false, errors: action.errors ?? null };
    case types.LOGIN_WITH_PINCODE_FAIL: {
      const { errors = null, textError = '', countSeconds = 0, isSecurityCode = false, isBan = false } = action;
      return {
        ...state,
        loading: false,
        errors,
        attemptsCountText: textError,
        countSeconds: Number(countSeconds) > 0 ? countSeconds : 0,
        isSecurityCode,
        isBan,
      };
    }
    case types.FORGOT_PIN:
      return { ...state, ...noFailure };
    case types.CONFIRM_TRANSACTION_WITH_PIN:
      return { ...state, loading: true, isConfirming: true, isBan: false };
    case types.CONFIRM_TRANSACTION_WITH_PIN_SUCCESS:
      return { ...state, loading: false, isConfirming: false, attemptsCountText: '' };
    case types.CONFIRM_TRANSACTION_WITH_PIN_FAIL:
      return { ...state, loading: false, isConfirming: false };
    case types.SET_DEEPLINK_CALLBACK:
      return { ...state, deepLinkCallback: action.deepLinkCallback };
    // Not at each change of the user: a guest's link opens after the sign-in that it asked for.
    case settingsActionTypes.LOGOUT_SUCCESS:
    case settingsActionTypes.LOGOUT_FAIL:
      return { ...state, isConfirming: false, deepLinkCallback: initialPinCodeState.deepLinkCallback };
    default:
      return state;
  }
}
