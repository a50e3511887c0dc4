import { Platform } from 'react-native';

import { type Answer, isOutcomeUnknown, isRejected, TECHNICAL_WORK_CODE } from '@/core/api/answer';
import { apiClient } from '@/core/api/apiClient';
import { deviceStorage } from '@/core/deviceStorage';
import { pause } from '@/core/helpers/pause';
import { showSignIn } from '@/core/navigationService';
import { secureStorage } from '@/core/secrets/secureStorage';
import { tokens } from '@/core/secrets/tokens';
import { removeDeliveredNotifications } from '@/platform/push';

import { setHasCodeWord } from '../../app/appActions';
import { persistedActionTypes } from '../../persisted/persistedActionTypes';
import { selectLang } from '../../selectors';
import { sharedPinCodeActionTypes } from '../../sharedActionTypes';
import type { AppThunk, RequestThunk } from '../../types';
import { settingsActionTypes as types } from '../settingsActionTypes';

const FIRST_PAUSE = 5000;

/** Deletes the PIN and the tokens, and returns the tokens for one last request. */
async function forgetSecrets() {
  const [accessToken, refreshToken] = [await tokens.accessToken(), await tokens.refreshToken()];
  // A store that refuses one of them must not keep the other, nor hold up the sign-out.
  await Promise.allSettled([secureStorage.removeSecureStorage('pinCode'), tokens.clear()]);
  return { accessToken, refreshToken };
}

const forgetUser = () =>
  Promise.allSettled(['isFaceId', 'isTouchId', 'userId'].map((key) => deviceStorage.removeItem(key)));

const isUnheard = (answer: Answer) =>
  isOutcomeUnknown(answer) || (isRejected(answer) && answer.code === TECHNICAL_WORK_CODE);

/** Until the service hears of the sign-out, the session lives on there, and this device still gets the user's pushes. */
async function endSessionLater(...[left, query]: Parameters<typeof apiClient.endSession>) {
  // A phone may end the application before. A browser has no pushes, and may be anybody's.
  if (Platform.OS !== 'web') await secureStorage.setSecureStorage('leftSession', JSON.stringify(left)).catch(() => {});
  for (let [wait, isHeard] = [FIRST_PAUSE, false]; !isHeard; wait *= 2) {
    await pause(wait);
    // It would unlink the device from whoever has signed in since.
    if (await tokens.refreshToken()) break;
    isHeard = !isUnheard(await apiClient.endSession(left, query, true));
    if (isHeard) void removeDeliveredNotifications();
  }
  await secureStorage.removeSecureStorage('leftSession').catch(() => {});
}

/** To be called at the start: goes on with a sign-out that the service had not heard of when the application ended. */
export const finishLogout = (): AppThunk<Promise<void>> => async (_dispatch, getState) => {
  const { value } = await secureStorage.readSecret('leftSession');
  if (value) await endSessionLater(JSON.parse(value), { lang: selectLang(getState()) });
};

/** Ends signed out, whatever the service answers. With `forgotPin` the next sign-in tells the service to reset the PIN. */
export const logout =
  (forgotPin = false, onDone?: () => void): RequestThunk =>
  async (dispatch, getState) => {
    dispatch({ type: types.LOGOUT });
    // First of all, since the application may be closed before the answer comes.
    if (forgotPin) await deviceStorage.trySetItem('isForgotPIN', 'true');
    const left = await forgetSecrets();
    const session = tokens.session();
    dispatch(setHasCodeWord(false));

    const query = { lang: selectLang(getState()) };
    const answer = await apiClient.endSession(left, query);
    if (isUnheard(answer)) void endSessionLater(left, query);
    // The answer can take half a minute: whoever has signed in meanwhile stays signed in.
    if (session !== tokens.session() && (await tokens.accessToken())) {
      dispatch({ type: types.LOGOUT_OVERTAKEN });
      return answer;
    }

    const isConfirmed = answer.kind === 'success';
    const hasFailed = answer.kind === 'failure';
    const resetsPin = forgotPin && answer.kind !== 'refusal';

    if (isConfirmed) void removeDeliveredNotifications();
    // Who only resets the PIN comes back with the same biometrics.
    if (!(resetsPin && isConfirmed)) await forgetUser();
    if (resetsPin) dispatch({ type: sharedPinCodeActionTypes.FORGOT_PIN });
    else if (forgotPin) await deviceStorage.removeItem('isForgotPIN').catch(() => undefined);

    dispatch({ type: persistedActionTypes.RESET_SELECTED_ADDRESS });
    dispatch({ type: hasFailed ? types.LOGOUT_FAIL : types.LOGOUT_SUCCESS });
    showSignIn();
    if (resetsPin || hasFailed) onDone?.();
    return answer;
  };
