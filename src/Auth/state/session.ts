// What the device keeps of a sign-in by password and of a confirmed sign-up alike.
import { deviceStorage } from '@/core/deviceStorage';
import { toId } from '@/core/helpers/toId';
import { secureStorage } from '@/core/secrets/secureStorage';
import { tokens } from '@/core/secrets/tokens';
import { removeDeliveredNotifications } from '@/platform/push';
import { changeIsReadZizBurningModal, changeIsReadZorBurningModal, setEmail } from '@/store/persisted/persistedActions';
import { selectEmail, selectLang } from '@/store/selectors';
import { changeUserId, setFaceId, setLanguageOnServer, setTouchId } from '@/store/settings/actions/preferences';
import type { AppThunk, RootState } from '@/store/types';

export type SessionReply = { accessToken?: string; refreshToken?: string; userId?: number; deviceLanguage?: string };

export const isLastAccount = (state: RootState, email: string) =>
  selectEmail(state).toLowerCase() === email.toLowerCase();

/**
 * The last user's finger must not release the next one's PIN, nor their wish for a new PIN reset it. And whose coins may
 * burn has to be told so, whatever the last user did not want to hear any more.
 */
const forgetLastAccount = (): AppThunk<Promise<void>> => async (dispatch) => {
  dispatch(setFaceId(false));
  dispatch(setTouchId(false));
  dispatch(changeUserId(null));
  dispatch(changeIsReadZizBurningModal(false));
  dispatch(changeIsReadZorBurningModal(false));
  void removeDeliveredNotifications();
  await Promise.all(['isForgotPIN', 'isFaceId', 'isTouchId', 'userId'].map(deviceStorage.removeItem));
  await secureStorage.removeSecureStorage('pinCode');
};

/** Makes the account the device's own. Rejects when a storage refuses. */
export const rememberEmail =
  (email: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    // From here on the answer to every other way in comes too late.
    tokens.disown();
    if (!isLastAccount(getState(), email)) await dispatch(forgetLastAccount());
    await deviceStorage.setItem('email', email);
    dispatch(setEmail(email.toLowerCase()));
  };

/** Tells whether the reply held a session. Rejects when a storage refuses. */
export const keepSession =
  ({ accessToken, refreshToken, deviceLanguage, ...reply }: SessionReply): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    if (!accessToken || !refreshToken) return false;
    await tokens.store({ accessToken, refreshToken });
    const userId = toId(reply.userId);
    if (userId) {
      await deviceStorage.setItem('userId', String(userId));
      dispatch(changeUserId(userId));
    }
    const lang = selectLang(getState());
    if (deviceLanguage !== lang) void dispatch(setLanguageOnServer(lang));
    return true;
  };
