// Each check cancels the one before it, so that a late answer never speaks for a newer address.
import { errorsOf, fieldError, isDenied } from '@/core/api/answer';
import { apiClient } from '@/core/api/apiClient';
import { selectLang } from '@/store/selectors';
import type { RequestThunk } from '@/store/types';

import { addressesActionTypes as types } from '../addressesActionTypes';
import type { AddressCheckResult } from '../addressRecords';

/** Asks whether coins can be sent to an address, and at what fees. `onError` runs for a refusal only. */
export const checkAddress =
  (
    currency: string,
    address: string,
    onError?: () => void,
    onDone?: (result: AddressCheckResult) => void,
  ): RequestThunk<AddressCheckResult> =>
  async (dispatch, getState) => {
    dispatch({ type: types.CHECK_ADDRESS, currency, address });
    const answer = await apiClient.post<AddressCheckResult>(
      '/v2/mobile/address/check',
      { currency, address, lang: selectLang(getState()) },
      { slot: 'addresses.check', id: `${currency} ${address}` },
    );
    if (answer.kind === 'success' && answer.params) {
      dispatch({ type: types.CHECK_ADDRESS_SUCCESS, currency, address, data: answer.params });
      onDone?.(answer.params);
    } else if (answer.kind !== 'cancelled') {
      const isRefused = isDenied(answer);
      if (isRefused) onError?.();
      dispatch({ type: types.CHECK_ADDRESS_FAIL, currency, address, isRefused, errors: errorsOf(answer) });
    }
    return answer;
  };

/** Asks whether ZOR or ZAZ may go from one address to another. Without an answer neither callback runs. */
export const checkZORAddress =
  (
    currency: string,
    address: string,
    fromAddress: string | undefined,
    onValid?: () => void,
    onInvalid?: (text: string | undefined) => void,
  ): RequestThunk =>
  async (dispatch, getState) => {
    dispatch({ type: types.CHECK_ZOR_ADDRESS });
    const answer = await apiClient.post(
      '/v2/mobile/address/address-check',
      { currency, address, fromAddress: fromAddress || undefined, lang: selectLang(getState()) },
      { slot: 'addresses.zorCheck', id: `${currency} ${address} ${fromAddress ?? ''}` },
    );
    if (answer.kind === 'success') onValid?.();
    else if (isDenied(answer)) onInvalid?.(fieldError(answer, 'address'));
    return answer;
  };

/** Looks up the public key of a PZM address; one that has never been used has none. */
export const getPublicByAddress =
  (address: string, onFound?: (publicKey: string) => void, onMissing?: () => void): RequestThunk<string> =>
  async (dispatch, getState) => {
    dispatch({ type: types.GET_PUBLIC_BY_ADDRESS });
    const answer = await apiClient.post<string>(
      '/v2/mobile/address/public-by-address',
      { address, lang: selectLang(getState()) },
      { slot: 'addresses.publicKey', id: address },
    );
    if (answer.kind === 'success' && typeof answer.params === 'string' && answer.params) {
      dispatch({ type: types.GET_PUBLIC_BY_ADDRESS_SUCCESS });
      onFound?.(answer.params);
    } else if (answer.kind !== 'cancelled') {
      dispatch({ type: types.GET_PUBLIC_BY_ADDRESS_FAIL, errors: errorsOf(answer) });
      onMissing?.();
    }
    return answer;
  };
