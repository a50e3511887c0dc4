// A storage address is where the service sends the user's ZIZ or ZOR coins before they would burn.
import {
  type Answer,
  type Failure,
  fieldError,
  isOutcomeUnknown,
  isRecord,
  isRejected,
  serviceText,
} from '@/core/api/answer';
import { apiClient } from '@/core/api/apiClient';
import { toText } from '@/core/helpers/toText';
import { translate } from '@/core/localeService';
import { Toast } from '@/core/toast';

import { ask } from '../../ask';
import { showRejection } from '../../showServiceError';
import type { RequestThunk } from '../../types';
import { settingsActionTypes as types } from '../settingsActionTypes';
import { accountSlot } from './accountSlot';

const ziz = {
  readPath: '/v1/web/ziz/address',
  read: types.GET_ZIZ_ADDRESS,
  readSuccess: (zizAddress: string) => ({ type: types.GET_ZIZ_ADDRESS_SUCCESS, zizAddress }),
  readFail: types.GET_ZIZ_ADDRESS_FAIL,
  setPath: '/v1/web-public/ziz/set-address',
  set: types.SET_ZIZ_ADDRESS,
  setSuccess: (zizAddress: string) => ({ type: types.SET_ZIZ_ADDRESS_SUCCESS, zizAddress }),
  setFail: types.SET_ZIZ_ADDRESS_FAIL,
  addedText: 'address.zizAddressForStorageHasBeenAdded',
} as const;

const zor = {
  readPath: '/v1/web/zor/address',
  read: types.GET_ZOR_ADDRESS,
  readSuccess: (zorAddress: string) => ({ type: types.GET_ZOR_ADDRESS_SUCCESS, zorAddress }),
  readFail: types.GET_ZOR_ADDRESS_FAIL,
  setPath: '/v1/web-public/zor/set-address',
  set: types.SET_ZOR_ADDRESS,
  setSuccess: (zorAddress: string) => ({ type: types.SET_ZOR_ADDRESS_SUCCESS, zorAddress }),
  setFail: types.SET_ZOR_ADDRESS_FAIL,
  addedText: 'address.zorAddressForStorageHasBeenAdded',
} as const;

type Coin = typeof ziz | typeof zor;
type AddressReply = { address?: string | null };

const readerOf = (coin: Coin) => (): RequestThunk<AddressReply> =>
  ask<AddressReply>((getState) => ({
    start: { type: coin.read },
    send: () => apiClient.get(coin.readPath, undefined, accountSlot(coin.read, getState())),
    success: ({ data }) => !!data && typeof data === 'object' && coin.readSuccess(toText(data.address)),
    fail: () => ({ type: coin.readFail }),
  }));

/** The service's sentence, or its complaint about the address. Of several none says all. */
function complaintOf(failure: Failure) {
  const errors = failure.params ?? failure.data;
  const hasSeveral = isRecord(errors) && Array.isArray(errors.address) && errors.address.length > 1;
  if (hasSeveral) return translate('added.somethingWentWrong');
  return serviceText(failure) ?? fieldError(failure, 'address');
}

const setterOf =
  (coin: Coin) =>
  (typed = '', onDone?: () => void, onFailed?: () => void): RequestThunk =>
  async (dispatch) => {
    dispatch({ type: coin.set });
    const address = typed.trim();
    // A blank address would take the protection away.
    const answer: Answer = address ? await apiClient.post(coin.setPath, { address }) : { kind: 'refusal' };
    if (answer.kind === 'success') {
      dispatch(coin.setSuccess(address));
      onDone?.();
      Toast.show({ message: translate(coin.addedText), type: 'success' });
    } else if (isRejected(answer)) {
      dispatch({ type: coin.setFail });
      onFailed?.();
      // The PIN's window has closed, so silence would read as a yes, and the coins would burn.
      showRejection(answer, complaintOf(answer));
    }
    // A lost answer may have meant a yes.
    if (answer.kind === 'success' || isOutcomeUnknown(answer)) await dispatch(readerOf(coin)());
    return answer;
  };

export const getZizAddress = readerOf(ziz);
export const getZorAddress = readerOf(zor);

export const getZizAndZorAddress = (): RequestThunk => async (dispatch) => {
  const answer = await dispatch(getZizAddress());
  return answer.kind === 'cancelled' ? answer : dispatch(getZorAddress());
};

/** The caller has had the user's PIN confirmed. */
export const setZizAddress = setterOf(ziz);
export const setZorAddress = setterOf(zor);
