import { type Answer, failureOf, fieldError, isRecord, isRejected, serviceText } from '@/core/api/answer';
import { apiClient } from '@/core/api/apiClient';
import { getDeviceInfo } from '@/core/appHelpers';
import { setHasCodeWord } from '@/store/app/appActions';
import { setPushTokenOnServer } from '@/store/remotePushController/pushActions';
import { selectLang } from '@/store/selectors';
import { changeAuthorized, setEnablePush } from '@/store/settings/settingsActions';
import { showMissingAnswer } from '@/store/showServiceError';
import type { AppThunk, RequestThunk } from '@/store/types';

import { keepSession, rememberEmail, type SessionReply } from '../session';
import { signUpActionTypes as types } from './signUpActionTypes';

type Credentials = { email: string; password: string };
type Confirmation = { email: string; code: string };

type RegistrationErrors = { email: string | null; password: string | null };
type ConfirmationErrors = { email: null; code: string | null };

/** The refusals of a confirmation whose text belongs under the code field. */
const codeRefusals = [2, 3, 4, 8];

const errorsOf = (answer: Answer) => (isRejected(answer) ? failureOf(answer) : undefined);

const sendWithDevice =
  <Reply>(path: string, form: Credentials | Confirmation): RequestThunk<Reply> =>
  async (_dispatch, getState) => {
    const lang = selectLang(getState());
    const fields = { ...form, email: form.email.toLowerCase(), deviceInfo: getDeviceInfo(), lang };
    const answer = await apiClient.post<Reply>(path, fields, { params: { lang } });
    showMissingAnswer(answer);
    return answer;
  };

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
    } else dispatch({ type: types.REGISTRATION_FAIL, errors: errorsOf(answer) });
    if (answer.kind === 'failure' && answer.params)
      onError?.({ email: fieldError(answer, 'email') ?? null, password: fieldError(answer, 'password') ?? null });
    return answer;
  };

const keepNewAccount =
  (email: string, reply: SessionReply): AppThunk<Promise<void>> =>
  async (dispatch) => {
    await dispatch(rememberEmail(email));
    if (!(await dispatch(keepSession(reply)))) return;
    // The flag may still be that of the account that used the device before.
    dispatch(setHasCodeWord(false));
    dispatch(changeAuthorized(true));
    void dispatch(setPushTokenOnServer());
    dispatch(setEnablePush());
  };

const confirm =
  ({ email, code }: Confirmation): RequestThunk<SessionReply> =>
  async (dispatch) => {
    const answer = await dispatch(sendWithDevice<SessionReply>('/v2/mobile/user/confirm-register', { email, code }));
    if (answer.kind === 'success') await dispatch(keepNewAccount(email, isRecord(answer.params) ? answer.params : {}));
    return answer;
  };

/** Signs the new user in. All is stored by the time `onSuccess` runs. */
export const registrationConfirm =
  (form: Confirmation, onSuccess?: () => void, onError?: (errors: ConfirmationErrors) => void): RequestThunk =>
  async (dispatch) => {
    dispatch({ type: types.REGISTRATION_CONFIRM_REQUEST });
    const answer = await dispatch(confirm(form)).catch((): Answer => ({ kind: 'failure' }));
    if (answer.kind === 'success') {
      dispatch({ type: types.REGISTRATION_CONFIRM_SUCCESS });
      onSuccess?.();
    } else dispatch({ type: types.REGISTRATION_CONFIRM_FAIL, errors: errorsOf(answer) });
    if (answer.kind === 'failure' && answer.status) {
      const isAboutCode = codeRefusals.some((code) => code === answer.code);
      onError?.({ email: null, code: (isAboutCode && serviceText(answer)) || null });
    }
    return answer;
  };

export const regenerateCode =
  ({ email, password }: Credentials, onSuccess?: () => void): RequestThunk =>
  async (dispatch, getState) => {
    dispatch({ type: types.REGENERATE_CODE_REQUEST });
    const fields = { email: email.toLowerCase(), password, lang: selectLang(getState()) };
    const answer = await apiClient.post('/v2/mobile/user/regenerate-code', fields);
    showMissingAnswer(answer);
    if (answer.kind === 'success') {
      dispatch({ type: types.REGENERATE_CODE_SUCCESS });
      onSuccess?.();
    } else dispatch({ type: types.REGENERATE_CODE_FAIL, errors: errorsOf(answer) });
    return answer;
  };
