import {
  type Answer,
  errorsOf,
  errorText,
  isOutcomeUnknown,
  isRejected,
  LOCKED_OUT_CODE,
  type Rejection,
} from '@/core/api/answer';
import { apiClient } from '@/core/api/apiClient';
import { getDeviceInfo } from '@/core/appHelpers';
import { deviceStorage } from '@/core/deviceStorage';
import { toFlag } from '@/core/helpers/toFlag';
import { toId } from '@/core/helpers/toId';
import { translate } from '@/core/localeService';
import { showSignIn, showTabs } from '@/core/navigationService';
import { secureStorage } from '@/core/secrets/secureStorage';
import { type TokenPair, tokens } from '@/core/secrets/tokens';
import { Toast } from '@/core/toast';
import { setHasCodeWord } from '@/store/app/appActions';
import { setEmail } from '@/store/persisted/persistedActions';
import { setPushTokenOnServer } from '@/store/remotePushController/pushActions';
import { selectLang, selectPushToken, selectUserId } from '@/store/selectors';
import {
  changeAuthorized,
  changeUserId,
  setLanguageOnServer,
  setSupportPushInStore,
} from '@/store/settings/actions/preferences';
import { showRejection } from '@/store/showServiceError';
import type { AppThunk, RequestThunk } from '@/store/types';

import { runDeeplinkCallback } from './deepLinkActions';
import { pinCodeActionTypes as types } from './pinCodeActionTypes';
import { type LockSeconds, lockSecondsOf, refusalCodes, signInRefusal, validationRefusal } from './pinRefusals';
import { selectAttemptsCountText } from './selectors';
import { storedPin } from './storedPin';

type PinCredentials = { pinCode: string; securityCode?: string };
export type NewPins = { pinCode: string; pinCodeConfirm: string };
type OnLock = (seconds: LockSeconds) => void;

type Admission = Partial<TokenPair> & {
  userId?: number | string;
  /** The push token that the service holds for the user. */
  isUserHasPushToken?: string | null;
  enablePush?: boolean | number;
  deviceLanguage?: string;
  isUserHasCodeWord?: boolean | number;
};

const showError = (message: string) => Toast.show({ message, type: 'error' });

/** Tells whether the device took the write, and the user when it did not. */
const isStored = (write: Promise<unknown>): Promise<boolean> =>
  write.then(
    () => true,
    () => {
      showError(translate('added.somethingWentWrong'));
      return false;
    },
  );

/** Asks whether the account is still locked. */
export const testAccess =
  (onOpen: () => void, onLock: OnLock): RequestThunk =>
  async () => {
    const email = await deviceStorage.getItem('email');
    const answer = await apiClient.post('/v2/mobile/user/check-lock-status', { email: email || undefined });
    if (isRejected(answer) && answer.code === LOCKED_OUT_CODE) onLock(lockSecondsOf(answer) ?? 0);
    else if (answer.kind === 'success' || answer.kind === 'refusal') onOpen();
    return answer;
  };

/** A reinstall on iOS keeps the secure store and drops the rest: such a PIN belongs to nobody. */
async function dropOrphanedPin() {
  await Promise.allSettled([secureStorage.removeSecureStorage('pinCode'), tokens.clear()]);
  showSignIn();
}

const completeSignIn =
  (email: string, pinCode: string, admission: Admission): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { accessToken, refreshToken } = admission;
    if (!accessToken || !refreshToken) {
      dispatch({ type: types.LOGIN_WITH_PINCODE_FAIL, textError: 'Токены не найдены' });
      return;
    }
    const userId = toId(admission.userId) || selectUserId(getState());
    if (!userId) {
      // Nothing of the account loads without it, and the answer to the password tells it.
      await dropOrphanedPin();
      dispatch({ type: types.LOGIN_WITH_PINCODE_FAIL });
      return;
    }
    // Before the tabs, whose first requests would otherwise leave with the tokens of the last session.
    if (!(await isStored(tokens.store({ accessToken, refreshToken }).then(() => storedPin.keepAccepted(pinCode))))) {
      dispatch({ type: types.LOGIN_WITH_PINCODE_FAIL });
      return;
    }
    await deviceStorage.trySetItem('userId', String(userId));
    dispatch(changeUserId(userId));
    dispatch(setEmail(email));
    showTabs();
    dispatch(changeAuthorized(true));
    dispatch({ type: types.LOGIN_WITH_PINCODE_SUCCESS });
    dispatch(setHasCodeWord(toFlag(admission.isUserHasCodeWord)));
    if (admission.isUserHasPushToken !== selectPushToken(getState())) void dispatch(setPushTokenOnServer());
    const lang = selectLang(getState());
    if (admission.deviceLanguage !== lang) void dispatch(setLanguageOnServer(lang));
    dispatch(setSupportPushInStore(toFlag(admission.enablePush)));
    dispatch(runDeeplinkCallback());
  };

const failSignIn =
  (rejection: Rejection, pinCode: string, onLock: OnLock): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const countSeconds = lockSecondsOf(rejection);
    if (countSeconds !== undefined) {
      dispatch({ type: types.LOGIN_WITH_PINCODE_FAIL, countSeconds });
      return onLock(countSeconds);
    }
    const code = rejection.kind === 'failure' && rejection.code;
    // The service mails its code only after a right PIN.
    if (code === refusalCodes.securityCodeSent) await isStored(storedPin.keepAccepted(pinCode));
    const refusal = signInRefusal(rejection);
    dispatch({ type: types.LOGIN_WITH_PINCODE_FAIL, ...refusal });
    if (!refusal.textError && !refusal.isSecurityCode) showRejection(rejection);
  };

export const loginWithPinCode =
  ({ pinCode, securityCode }: PinCredentials, onLock: OnLock): RequestThunk =>
  async (dispatch, getState) => {
    dispatch({ type: types.LOGIN_WITH_PINCODE });
    const storedEmail = await deviceStorage.readItem('email').catch(() => undefined);
    if (!storedEmail) {
      if (storedEmail === false) await dropOrphanedPin();
      else showError(translate('added.somethingWentWrong'));
      dispatch({ type: types.LOGIN_WITH_PINCODE_FAIL });
      return { kind: 'cancelled' };
    }

    const email = storedEmail.toLowerCase();
    const answer = await apiClient.post<Admission | null>('/v2/mobile/user/login-with-pin', {
      pinCode,
      deviceInfo: getDeviceInfo(),
      email,
      lang: selectLang(getState()),
      securityCode: securityCode || undefined,
    });
    if (answer.kind === 'success') await dispatch(completeSignIn(email, pinCode, answer.params ?? {}));
    else if (isRejected(answer)) await dispatch(failSignIn(answer, pinCode, onLock));
    else dispatch({ type: types.LOGIN_WITH_PINCODE_FAIL });
    return answer;
  };

export const validatePinCode =
  ({ pinCode }: PinCredentials, onSuccess: () => unknown, onLock: OnLock): RequestThunk =>
  async (dispatch, getState) => {
    dispatch({ type: types.VALIDATE_PINCODE });
    const answer = await apiClient.post('/v2/mobile/user/validate-pin', { pinCode, lang: selectLang(getState()) });
    if (answer.kind === 'success' && (await isStored(storedPin.keepAccepted(pinCode)))) {
      dispatch({ type: types.VALIDATE_PINCODE_SUCCESS });
      await onSuccess();
      return answer;
    }
    const seconds = isRejected(answer) ? lockSecondsOf(answer) : undefined;
    const refusal = isRejected(answer) && seconds === undefined ? validationRefusal(answer) : undefined;
    dispatch({ type: types.VALIDATE_PINCODE_FAIL, ...refusal });
    if (seconds !== undefined) onLock(seconds);
    else if (isRejected(answer) && !refusal?.textError) showRejection(answer);
    return answer;
  };

/** The error box speaks only of a PIN that was asked for, so the refusal of a new one is told by a notice. */
function reportRefusedPin(answer: Answer) {
  if (!isRejected(answer)) return;
  const text = lockSecondsOf(answer) === undefined ? errorText(answer) : translate('pinCode.tooManyFailedAttempts');
  showError(text ?? translate(isOutcomeUnknown(answer) ? 'added.noAnswer' : 'apiService.serverError'));
}

/** The first PIN of an account. It completes the password sign-in or the sign-up, which stored the tokens. */
export const setPinCode =
  (pins: NewPins, onSuccess: () => void): RequestThunk =>
  async (dispatch, getState) => {
    dispatch({ type: types.SET_PINCODE });
    const answer = await apiClient.post('/v2/mobile/user/set-pin', { ...pins, lang: selectLang(getState()) });
    if (answer.kind === 'success' && (await isStored(storedPin.keepAccepted(pins.pinCode)))) {
      dispatch(changeAuthorized(true));
      dispatch({ type: types.SET_PINCODE_SUCCESS });
      onSuccess();
      void dispatch(setPushTokenOnServer());
    } else {
      const textError = answer.kind === 'refusal' ? errorText(answer) : undefined;
      dispatch({ type: types.SET_PINCODE_FAIL, errors: errorsOf(answer), textError });
      reportRefusedPin(answer);
    }
    return answer;
  };

/** For a step with the stored PIN. If it is refused, it was changed on another device, and must not cost further attempts. */
export const withStoredPin =
  (step: AppThunk<Promise<unknown>>): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    await dispatch(step);
    if (selectAttemptsCountText(getState())) await storedPin.doubt().catch(() => undefined);
  };

/** Without an answer the change may have been made, which the caller has to tell. */
export const updatePinCode =
  (pins: { oldPinCode: string } & NewPins, onSuccess: () => void): RequestThunk =>
  async (dispatch, getState) => {
    dispatch({ type: types.UPDATE_PINCODE });
    const answer = await apiClient.post('/v2/mobile/user/update-pin', { ...pins, lang: selectLang(getState()) });
    if (answer.kind === 'success') {
      // The PIN has changed whether or not the device takes it; the next sign-in stores it again.
      await storedPin.keepAccepted(pins.pinCode).catch(() => undefined);
      dispatch({ type: types.UPDATE_PINCODE_SUCCESS });
      onSuccess();
    } else {
      // At the next start, biometrics would spend an attempt on a PIN that may hold no longer.
      if (isOutcomeUnknown(answer)) await storedPin.doubt().catch(() => undefined);
      else reportRefusedPin(answer);
      dispatch({ type: types.UPDATE_PINCODE_FAIL, errors: errorsOf(answer) });
    }
    return answer;
  };
