import { type Answer, isOutcomeUnknown, LOCKED_OUT_CODE, pinRefusalText } from '@/core/api/answer';
import { apiClient } from '@/core/api/apiClient';
import { translate } from '@/core/localeService';
import { Toast } from '@/core/toast';

import { selectLang } from '../../selectors';
import { sharedPinCodeActionTypes } from '../../sharedActionTypes';
import { showRejection } from '../../showServiceError';
import type { RequestThunk } from '../../types';
import type { ActivationKey } from '../records';
import { settingsActionTypes as types } from '../settingsActionTypes';

/** `onLock` gets the seconds for which too many wrong PINs have locked the user out. */
export const confirmGenerateActivationKey =
  (pinCode: string, onDone: () => void, onLock: (seconds: number) => void): RequestThunk<ActivationKey> =>
  async (dispatch, getState) => {
    dispatch({ type: types.CONFIRM_GENERATE_ACTIVATION_KEY });
    const reply = await apiClient.post<ActivationKey>('/v2/mobile/profilesecurity/generate-ga-code', {
      pinCode,
      lang: selectLang(getState()),
    });
    const isUseless = reply.kind === 'success' && typeof reply.params?.qr !== 'string';
    const answer: Answer<ActivationKey> = isUseless ? { kind: 'refusal' } : reply;
    if (answer.kind === 'success') {
      const activationKey = answer.params;
      dispatch({
        type: types.CONFIRM_GENERATE_ACTIVATION_KEY_SUCCESS,
        activationKey,
        qrCode: activationKey.qr.replace('|', '%7C'),
        numberPaperCode: activationKey.number ?? null,
      });
      onDone();
      return answer;
    }
    dispatch({ type: types.CONFIRM_GENERATE_ACTIVATION_KEY_FAIL });
    if (answer.kind === 'cancelled') return answer;
    const textError = isOutcomeUnknown(answer) ? undefined : pinRefusalText(answer);
    if (answer.code === LOCKED_OUT_CODE) onLock(Number(answer.params) || 0);
    else if (textError === undefined) showRejection(answer);
    else dispatch({ type: sharedPinCodeActionTypes.VALIDATE_PINCODE_FAIL, textError });
    return answer;
  };

/** The key is a secret: it leaves the store with the screen that shows it. */
export const clearActivationKey = () => ({ type: types.CLEAR_ACTIVATION_KEY });

/** `code` is the e-mailed or the paper code, `codeGA` the one that the authenticator shows. */
export const activateGA =
  ({ code, codeGA }: { code: string; codeGA: string }, onDone: () => void): RequestThunk =>
  async (dispatch, getState) => {
    dispatch({ type: types.ACTIVATE_GA });
    const answer = await apiClient.post('/v2/mobile/profilesecurity/include-ga', {
      code,
      gaCode: codeGA,
      confirm: 1,
      lang: selectLang(getState()),
    });
    if (answer.kind === 'success') {
      dispatch({ type: types.ACTIVATE_GA_SUCCESS });
      onDone();
    } else {
      dispatch({ type: types.ACTIVATE_GA_FAIL });
      // Without an answer the caller finds out what came of it.
      if (!isOutcomeUnknown(answer)) showRejection(answer);
    }
    return answer;
  };

export const deactivateGA =
  (code: string, onDone: () => void): RequestThunk =>
  async (dispatch, getState) => {
    dispatch({ type: types.DEACTIVATE_GA });
    const answer = await apiClient.post('/v2/mobile/profilesecurity/deactivate-ga', {
      code,
      lang: selectLang(getState()),
    });
    if (answer.kind === 'success') {
      dispatch({ type: types.DEACTIVATE_GA_SUCCESS });
      onDone();
      Toast.show({ message: translate('ga.successfullyDisabledGA'), type: 'success' });
    } else dispatch({ type: types.DEACTIVATE_GA_FAIL });
    return answer;
  };
