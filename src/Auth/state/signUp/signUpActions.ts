/*
 * Takes a new account from registration to a stored session. `registration` posts the credentials,
 * `registrationConfirm` posts the code and stores the session, and `regenerateCode` asks for
 * another code. Each brackets its request with actions for the reducer, puts a rejection into the
 * state through `rejectionOf` and returns the answer. The first two share `sendWithDevice` for the
 * post and `report` for splitting errors between the form and a notice.
 */
import { type Answer, failureOf, fieldError, isRecord, isRejected, serviceText } from '@/core/api/answer';
import { apiClient } from '@/core/api/apiClient';
import { getDeviceInfo } from '@/core/appHelpers';
import { setHasCodeWord } from '@/store/app/appActions';
import { setPushTokenOnServer } from '@/store/remotePushController/pushActions';
import { selectLang } from '@/store/selectors';
import { changeAuthorized, setEnablePush } from '@/store/settings/actions/preferences';
import { showRejection } from '@/store/showServiceError';
import type { AppThunk, RequestThunk } from '@/store/types';

import { keepSession, rememberEmail, type SessionReply } from '../session';
import { signUpActionTypes as types } from './signUpActionTypes';

type Credentials = { email: string; password: string };
type Confirmation = { email: string; code: string };

type RegistrationErrors = { email: string | null; password: string | null };
/**
 * `email` can only be null here: a refusal that is not about the code reaches the user by the
 * notice.
 */
type ConfirmationErrors = { email: null; code: string | null };

/** The refusals of a confirmation whose text belongs under the code field. */
const codeRefusals = [2, 3, 4, 8];

/**
 * Gives undefined for an answer that `isRejected` does not accept, which the reducer stores as
 * null.
 */
const rejectionOf = (answer: Answer) => (isRejected(answer) ? failureOf(answer) : undefined);

const sendWithDevice =
  <Reply>(path: string, form: Credentials | Confirmation): RequestThunk<Reply> =>
  async (_dispatch, getState) => {
    const lang = selectLang(getState());
    // The spread has to come first, so that the lowercased email replaces the typed one.
    const fields = { ...form, email: form.email.toLowerCase(), deviceInfo: getDeviceInfo(), lang };
    return apiClient.post<Reply>(path, fields, { params: { lang } });
  };

/** Hands the form what belongs at its fields, and tells the rest by a notice. */
function report<Errors extends Record<string, string | null>>(
  answer: Answer,
  errors: Errors,
  onError?: (errors: Errors) => void,
) {
  // A failure calls `onError` even when every error is null, so the form can replace what an
  // earlier try left. The notice below is then the only message.
  if (answer.kind === 'failure') onError?.(errors);
  if (isRejected(answer) && !Object.values(errors).some(Boolean)) showRejection(answer);
}

export const registration =
  (
    { email, password }: Credentials,
    onSuccess?: () => void,
    onError?: (errors: RegistrationErrors) => void,
  ): RequestThunk =>
  async (dispatch) => {
    dispatch({ type: types.REGISTRATION_REQUEST });
    const answer = await dispatch(sendWithDevice('/v2/mobile/user/register', { email, password }));
    if (answer.kind === 'success') {
      dispatch({ type: types.REGISTRATION_SUCCESS });
      onSuccess?.();
    } else dispatch({ type: types.REGISTRATION_FAIL, errors: rejectionOf(answer) });
    // Only a 'failure' is searched for field texts; for other kinds, and for an empty text, the
    // result is null and the message is left to `report`.
    const textAt = (field: string) => (answer.kind === 'failure' && fieldError(answer, field)) || null;
    report(answer, { email: textAt('email'), password: textAt('password') }, onError);
    return answer;
  };

/**
 * Unlike the sign-in by password, this authorises the user at once, with no PIN step between.
 */
const keepNewAccount =
  (email: string, reply: SessionReply): AppThunk<Promise<void>> =>
  async (dispatch) => {
    await dispatch(rememberEmail(email));
    // Without a kept session the steps below are skipped: the user is not marked as authorised and
    // no push token is sent.
    if (!(await dispatch(keepSession(reply)))) return;
    // The flag may still be that of the account that used the device before.
    dispatch(setHasCodeWord(false));
    dispatch(changeAuthorized(true));
    // Not waited for, so a slow reply about the push token does not hold up the confirmation.
    void dispatch(setPushTokenOnServer());
    dispatch(setEnablePush());
  };

const confirm =
  ({ email, code }: Confirmation): RequestThunk<SessionReply> =>
  async (dispatch) => {
    const answer = await dispatch(sendWithDevice<SessionReply>('/v2/mobile/user/confirm-register', { email, code }));
    // A reply that is not a record is passed on as an empty one, which leaves it to `keepSession`
    // to find that the session is missing. The wait ensures that storing ends before the success
    // is announced.
    if (answer.kind === 'success') await dispatch(keepNewAccount(email, isRecord(answer.params) ? answer.params : {}));
    return answer;
  };

/** Signs the new user in. All is stored by the time `onSuccess` runs. */
export const registrationConfirm =
  (form: Confirmation, onSuccess?: () => void, onError?: (errors: ConfirmationErrors) => void): RequestThunk =>
  async (dispatch) => {
    dispatch({ type: types.REGISTRATION_CONFIRM_REQUEST });
    // It rejects when the device does not store the session.
    const answer = await dispatch(confirm(form)).catch((): Answer => ({ kind: 'refusal' }));
    if (answer.kind === 'success') {
      dispatch({ type: types.REGISTRATION_CONFIRM_SUCCESS });
      onSuccess?.();
    } else dispatch({ type: types.REGISTRATION_CONFIRM_FAIL, errors: rejectionOf(answer) });
    // Code 3 with a text lands under the code field and raises no notice. Code 5, or code 3
    // without a text, leaves `code` null, so the message falls to the notice.
    const isAboutCode = answer.kind === 'failure' && codeRefusals.some((code) => code === answer.code);
    report(answer, { email: null, code: (isAboutCode && serviceText(answer)) || null }, onError);
    return answer;
  };

/**
 * Posts the credentials again, without the device info and with the language in the body only, so
 * it does not go through `sendWithDevice`. There are no field errors to hand out: a rejection goes
 * to the state and to `showRejection`.
 */
export const regenerateCode =
  ({ email, password }: Credentials, onSuccess?: () => void): RequestThunk =>
  async (dispatch, getState) => {
    dispatch({ type: types.REGENERATE_CODE_REQUEST });
    const fields = { email: email.toLowerCase(), password, lang: selectLang(getState()) };
    const answer = await apiClient.post('/v2/mobile/user/regenerate-code', fields);
    if (answer.kind === 'success') {
      dispatch({ type: types.REGENERATE_CODE_SUCCESS });
      onSuccess?.();
    } else dispatch({ type: types.REGENERATE_CODE_FAIL, errors: rejectionOf(answer) });
    // Receives each answer, a success included, so whether a notice appears is decided in
    // `showRejection`.
    showRejection(answer);
    return answer;
  };
