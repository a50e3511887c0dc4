/*
 * Signs a user in by password with two posts to the same path: the first asks for the second
 * factor, the second sends it and stores the session. `login` wraps `attempt`, which posts through
 * `sendLogin` and, in the second stage alone, hands the reply to `keepSignIn` before success is
 * announced. Every outcome ends as an action for the reducer; all but a cancelled one then go on
 * to a callback, a notice or the lock screen.
 */
import {
  type Answer,
  type Failure,
  failureOf,
  fieldError,
  isOutcomeUnknown,
  isRecord,
  LOCKED_OUT_CODE,
  removeTags,
} from '@/core/api/answer';
import { apiClient } from '@/core/api/apiClient';
import { getDeviceId, getDeviceInfo, getHashCash } from '@/core/appHelpers';
import { deviceStorage } from '@/core/deviceStorage';
import { toFlag } from '@/core/helpers/toFlag';
import { translate } from '@/core/localeService';
import { getActiveRouteNames, navigate } from '@/core/navigationService';
import { tokens } from '@/core/secrets/tokens';
import { setHasCodeWord } from '@/store/app/appActions';
import { selectLang } from '@/store/selectors';
import { setSupportPushInStore } from '@/store/settings/actions/preferences';
import { showRejection } from '@/store/showServiceError';
import type { AppThunk, RequestThunk } from '@/store/types';

import { isLastAccount, keepSession, rememberEmail, type SessionReply } from '../session';
import { signInActionTypes as types } from './signInActionTypes';

export type TwoFactorMethod = 'email' | 'ga' | 'paperCode';

/**
 * Both stages take the whole payload, but `code` is sent only in the second; the method goes out
 * in both, and so does `security` unless it is empty.
 */
export type SignInPayload = {
  /** False asks for the second factor, true sends it. */
  is2FA: boolean;
  email: string;
  password: string;
  selected2FA: TwoFactorMethod;
  code: string;
  security: string;
};

export type SignInResult = { paperCodeNum: number | null; isSecurity: boolean; isHasPinCode: boolean };
export type SignInFieldErrors = Record<'email' | 'password' | 'selected2FA' | 'code' | 'security', string | null>;

type LoginReply = SessionReply & {
  number?: number | null;
  securityCode?: boolean;
  isUserHasPin?: boolean;
  isUserHasCodeWord?: boolean;
  enablePush?: boolean;
};

type OnLost = () => void;

const sendLogin =
  (
    { is2FA, email: typedEmail, password, selected2FA, code, security }: SignInPayload,
    onLost?: OnLost,
  ): RequestThunk<LoginReply> =>
  async (_dispatch, getState) => {
    // Read before anything is awaited: read later, it could already be the new session, and the
    // comparison below would find no change.
    const session = tokens.session();
    const lang = selectLang(getState());
    const email = typedEmail.toLowerCase();
    // The stored flag counts only if `isLastAccount` accepts the lowercased email. It then ends as
    // `forgetPinCode: 1`, in the second stage alone.
    const resetsPin = isLastAccount(getState(), email) && (await deviceStorage.getItem('isForgotPIN'));
    // The stamp is made from the same lowercased email and password that are posted. If it fails,
    // its own answer is returned and no login is sent.
    const stamp = await getHashCash({ deviceId: await getDeviceId(), email, password });
    if (stamp.kind !== 'success') return stamp;
    // Somebody has come in by the sign-up while the stamp was made.
    if (session !== tokens.session()) return { kind: 'cancelled' };

    const stage = is2FA
      ? { codeTwoFactorAuthentication: code, forgetPinCode: resetsPin ? 1 : undefined }
      : { firstStage: 1 };
    const fields = {
      ...stage,
      email,
      password,
      deviceInfo: getDeviceInfo(),
      method: selected2FA,
      lang,
      hashcash: stamp.data,
      securityCode: security || undefined,
    };
    const answer = await apiClient.post<LoginReply>('/v2/mobile/user/login', fields, { params: { lang } });
    // Runs before the answer travels back, so the caller hears of the doubtful code before the
    // failure action and any notice.
    if (isOutcomeUnknown(answer)) onLost?.();
    return answer;
  };

/** The user is not authorised yet: the PIN screen that follows sees to that. */
const keepSignIn =
  (email: string, reply: LoginReply): AppThunk<Promise<void>> =>
  async (dispatch) => {
    await dispatch(rememberEmail(email));
    // Reached only after a second stage that succeeded, so a failed try leaves the flag for the
    // next one.
    await deviceStorage.removeItem('isForgotPIN');
    dispatch(setHasCodeWord(toFlag(reply.isUserHasCodeWord)));
    // The push setting is taken over only if `keepSession` reports a kept session. A rejection
    // passes through `attempt` to the `catch` in `login`.
    if (await dispatch(keepSession(reply))) dispatch(setSupportPushInStore(toFlag(reply.enablePush)));
  };

const attempt =
  (payload: SignInPayload, onLost?: OnLost): RequestThunk<LoginReply> =>
  async (dispatch) => {
    const answer = await dispatch(sendLogin(payload, onLost));
    if (answer.kind !== 'success') return answer;
    // A success without a record holds nothing to store, so it is turned into a failure; `login`
    // can therefore destructure `params` of a success.
    if (!isRecord(answer.params)) return { kind: 'failure' };
    if (payload.is2FA) await dispatch(keepSignIn(payload.email, answer.params));
    return answer;
  };

/**
 * Joins at most two messages: ['a', 'b', 'c'] gives 'a b', without tags. A value that is not an
 * array is left to `fieldError`, and an empty text becomes null.
 */
const firstTwoErrors = (failure: Failure, field: string): string | null => {
  const messages = isRecord(failure.params) ? failure.params[field] : undefined;
  return (Array.isArray(messages) ? removeTags(messages.slice(0, 2).join(' ')) : fieldError(failure, field)) || null;
};

/**
 * Maps the names the service uses to those of the form: `method` becomes `selected2FA`, and
 * `securityCode` becomes `security`.
 */
const fieldErrorsOf = (failure: Failure): SignInFieldErrors => ({
  email: firstTwoErrors(failure, 'email'),
  password: firstTwoErrors(failure, 'password'),
  selected2FA: fieldError(failure, 'method') ?? null,
  code: fieldError(failure, 'codeTwoFactorAuthentication') ?? null,
  security: fieldError(failure, 'securityCode') ?? null,
});

/**
 * Both stages of the sign-in by password. After the second, all is stored by the time `onSuccess` runs. `onLost` tells that
 * a code that was sent may be used up without a sign-in, and would cost an attempt.
 */
export const login =
  (
    payload: SignInPayload,
    onSuccess: (result: SignInResult) => void,
    onError: (fieldErrors: SignInFieldErrors) => void,
    onLost?: OnLost,
  ): RequestThunk<LoginReply> =>
  async (dispatch) => {
    dispatch({ type: types.LOGIN_REQUEST });
    // It rejects when the device does not store the session, for which the code has been used up.
    const answer = await dispatch(attempt(payload, onLost)).catch((): Answer<LoginReply> => {
      onLost?.();
      return { kind: 'refusal' };
    });

    if (answer.kind === 'success') {
      const { number, securityCode, isUserHasPin } = answer.params;
      dispatch({ type: types.LOGIN_SUCCESS });
      // The number counts only for paper codes: with 7 in the reply, 'paperCode' gives 7 and 'ga'
      // gives null. A missing number gives null too, while `??` keeps a 0.
      onSuccess({
        paperCodeNum: payload.selected2FA === 'paperCode' ? (number ?? null) : null,
        isSecurity: toFlag(securityCode),
        isHasPinCode: toFlag(isUserHasPin),
      });
    } else if (answer.kind === 'failure') {
      const fieldErrors = fieldErrorsOf(answer);
      dispatch({ type: types.LOGIN_FAIL, errors: failureOf(answer) });
      // The form gets its errors whenever the answer carries params, even if all are null. The
      // notice below comes only when no field has a text, so the same message is not told twice.
      if (answer.params) onError(fieldErrors);
      if (!Object.values(fieldErrors).some(Boolean)) showRejection(answer);
    } else {
      dispatch({ type: types.LOGIN_FAIL });
      // A cancelled attempt still ends the loading through the action above, but the user is told
      // nothing.
      if (answer.kind === 'cancelled') return answer;
      // A lockout opens 'AppBlocked' only while the 'Auth' route is active, with `params` as the
      // seconds to count; every other code gets the usual notice.
      if (answer.code !== LOCKED_OUT_CODE) showRejection(answer);
      // A guest who looks at the market again is not held for as long as the lock lasts.
      else if (!getActiveRouteNames().includes('Auth'))
        showRejection(answer, translate('pinCode.tooManyFailedAttempts'));
      else navigate('AppBlocked', { countSeconds: answer.params as number | string });
    }
    return answer;
  };
