// None of these writes to the device: a caller whose choice is to outlive a restart stores it itself.
import { apiClient } from '@/core/api/apiClient';
import { biometricAuth } from '@/platform/biometrics';

import type { AppThunk, RequestThunk } from '../../types';
import { settingsActionTypes as types } from '../settingsActionTypes';

export const changeAuthorized = (isAuthorized: boolean) => ({ type: types.CHANGE_AUTHORIZED, isAuthorized });
export const changeUserId = (userId: number | null) => ({ type: types.CHANGE_USER_ID, userId });
export const changeLanguage = (language: string) => ({ type: types.CHANGE_LANGUAGE, language });
export const changeCurrency = (currency: string) => ({ type: types.CHANGE_CURRENCY, currency });

export const setSupportFaceId = (isSupportFaceId: boolean) => ({ type: types.SET_SUPPORT_FACE_ID, isSupportFaceId });
export const setSupportTouchId = (isSupportTouchId: boolean) => ({
  type: types.SET_SUPPORT_TOUCH_ID,
  isSupportTouchId,
});

/** Asks the device what it can recognise; the user may change that whenever the application is in the background. */
export const probeBiometrics = (): AppThunk<Promise<void>> => async (dispatch) => {
  const kind = await biometricAuth.isSupported();
  dispatch(setSupportFaceId(kind === 'FaceID'));
  dispatch(setSupportTouchId(kind === 'TouchID'));
};

export const setFaceId = (isFaceId: boolean) => ({ type: types.SET_FACE_ID, isFaceId });
export const setTouchId = (isTouchId: boolean) => ({ type: types.SET_TOUCH_ID, isTouchId });

export const setSupportPushInStore = (isSupportPush: boolean) => ({
  type: types.SET_SUPPORT_PUSH_SUCCESS,
  isSupportPush,
});
export const setEnablePush = () => setSupportPushInStore(true);

export const setSupportPush =
  (isSupportPush: boolean): RequestThunk =>
  async (dispatch) => {
    dispatch({ type: types.SET_SUPPORT_PUSH });
    const answer = await apiClient.post('/v2/mobile/user/enable-push', { enable: isSupportPush ? 1 : 0 });
    if (answer.kind === 'success') dispatch(setSupportPushInStore(isSupportPush));
    else if (answer.kind === 'failure') dispatch({ type: types.SET_SUPPORT_PUSH_FAIL });
    return answer;
  };

export const setLanguageOnServer =
  (language: string): RequestThunk =>
  async (dispatch) => {
    dispatch({ type: types.SET_LANGUAGE_ON_SERVER });
    const answer = await apiClient.post('/v2/mobile/user/set-language', { language }, { slot: 'settings/language' });
    if (answer.kind === 'success') dispatch({ type: types.SET_LANGUAGE_ON_SERVER_SUCCESS, language });
    else if (answer.kind === 'failure') dispatch({ type: types.SET_LANGUAGE_ON_SERVER_FAIL });
    return answer;
  };
