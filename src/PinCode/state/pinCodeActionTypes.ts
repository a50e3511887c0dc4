import type { Failure } from '@/core/api/answer';
import type { ActionOf } from '@/store/actionOf';
import { sharedPinCodeActionTypes } from '@/store/sharedActionTypes';

export const pinCodeActionTypes = {
  SET_PINCODE: 'SET_PINCODE',
  SET_PINCODE_SUCCESS: 'SET_PINCODE_SUCCESS',
  SET_PINCODE_FAIL: 'SET_PINCODE_FAIL',
  VALIDATE_PINCODE: 'VALIDATE_PINCODE',
  VALIDATE_PINCODE_SUCCESS: 'VALIDATE_PINCODE_SUCCESS',
  UPDATE_PINCODE: 'UPDATE_PINCODE',
  UPDATE_PINCODE_SUCCESS: 'UPDATE_PINCODE_SUCCESS',
  UPDATE_PINCODE_FAIL: 'UPDATE_PINCODE_FAIL',
  LOGIN_WITH_PINCODE: 'LOGIN_WITH_PINCODE',
  LOGIN_WITH_PINCODE_SUCCESS: 'LOGIN_WITH_PINCODE_SUCCESS',
  LOGIN_WITH_PINCODE_FAIL: 'LOGIN_WITH_PINCODE_FAIL',
  SET_DEEPLINK_CALLBACK: 'SET_DEEPLINK_CALLBACK',
  ...sharedPinCodeActionTypes,
} as const;

type PinRefusal = { errors?: Failure; textError?: string | number };

export type PinCodeAction = ActionOf<
  typeof pinCodeActionTypes,
  {
    SET_PINCODE_FAIL: PinRefusal;
    VALIDATE_PINCODE_FAIL: PinRefusal;
    UPDATE_PINCODE_FAIL: { errors?: Failure };
    LOGIN_WITH_PINCODE_FAIL: PinRefusal & { countSeconds?: number | string; isSecurityCode?: boolean; isBan?: boolean };
    SET_DEEPLINK_CALLBACK: { deepLinkCallback: () => void };
  }
>;
