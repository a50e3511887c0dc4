import { Platform } from 'react-native';

import { failureOf, isRejected } from '@/core/api/answer';
import { apiClient } from '@/core/api/apiClient';

import { selectIsAuthorized, selectLang, selectPushToken } from '../selectors';
import type { AppThunk, RequestThunk } from '../types';
import { remotePushControllerActionTypes as types } from './remotePushControllerActionTypes';

export const setIsPush = (isPush: boolean) => ({ type: types.SET_IS_PUSH, isPush });

export const setPushToken = (token: string) => ({ type: types.SET_PUSH_TOKEN, token });

export const setPushTokenOnServer = (): RequestThunk => async (dispatch, getState) => {
  const pushToken = selectPushToken(getState());
  // A browser has none, and an empty one would replace the token of the user's phone.
  if (!pushToken) return { kind: 'cancelled' };
  dispatch({ type: types.SET_PUSH_TOKEN_ON_SERVER });
  const answer = await apiClient.post('/v2/mobile/user/set-push', {
    lang: selectLang(getState()),
    pushToken,
    mobileSystem: Platform.OS,
  });
  if (answer.kind === 'success') dispatch({ type: types.SET_PUSH_TOKEN_ON_SERVER_SUCCESS });
  else if (isRejected(answer)) dispatch({ type: types.SET_PUSH_TOKEN_ON_SERVER_FAIL, errors: failureOf(answer) });
  return answer;
};

/** A sign-in registers the token known by then. One that comes later, or is renewed, must not wait for another. */
export const takePushToken =
  (token: string): AppThunk =>
  (dispatch, getState) => {
    if (token === selectPushToken(getState())) return;
    dispatch(setPushToken(token));
    if (selectIsAuthorized(getState())) void dispatch(setPushTokenOnServer());
  };
