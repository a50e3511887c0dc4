import { selectEmail } from '@/store/selectors';
import type { AppThunk } from '@/store/types';

import { pinCodeActionTypes as types } from './pinCodeActionTypes';
import { initialPinCodeState } from './pinCodeReducers';

/** Parks a navigation until the PIN has been entered. A later one takes the place of an earlier one. */
export const setDeeplinkCallback = (deepLinkCallback: () => void) => ({
  type: types.SET_DEEPLINK_CALLBACK,
  deepLinkCallback,
});

/** The same for the present account alone: the next may come without a sign-out. */
export const setOwnDeeplinkCallback =
  (deepLinkCallback: () => void): AppThunk =>
  (dispatch, getState) => {
    const account = () => selectEmail(getState()).toLowerCase();
    const owner = account();
    const openForOwner = () => {
      if (owner === account()) deepLinkCallback();
    };
    dispatch(setDeeplinkCallback(openForOwner));
  };

/** Runs the parked navigation, once. The slot is emptied first, since the navigation may park itself again. */
export const runDeeplinkCallback = (): AppThunk => (dispatch, getState) => {
  const { deepLinkCallback } = getState().pincode;
  dispatch(setDeeplinkCallback(initialPinCodeState.deepLinkCallback));
  deepLinkCallback();
};
