import { errorsOf, type Failure, fieldError, isRecord, isRejected } from '@/core/api/answer';
import { apiClient, type Fields } from '@/core/api/apiClient';
import { toFlag } from '@/core/helpers/toFlag';
import { toRecords } from '@/core/helpers/toList';
import { toText } from '@/core/helpers/toText';
import { ask } from '@/store/ask';
import { selectLang } from '@/store/selectors';
import type { RequestThunk } from '@/store/types';

import { selectTrustedAddresses } from '../selectors';
import { trustedAddressesActionTypes as types } from './trustedAddressesActionTypes';
import type { TrustedAddress, TrustedAddressForm } from './trustedAddressRecords';

type TrustedList = { addresses: TrustedAddress[]; count: number };
type OnFail = (failure: Failure) => void;

const toTrustedAddress = (sent: TrustedAddress): TrustedAddress => ({
  ...sent,
  name: toText(sent.name),
  address: toText(sent.address),
  public_key: toText(sent.public_key),
  comment: toText(sent.comment),
  is_secure: toFlag(sent.is_secure),
});

export const getTrustedAddresses = (ccy: string) =>
  ask<TrustedList>((getState) => {
    const currency = ccy.toUpperCase();
    return {
      start: { type: types.GET_TRUSTED_ADDRESSES },
      send: () =>
        apiClient.get(
          '/v2/mobile/allowedaddresses/list',
          { lang: selectLang(getState()), ccy },
          { slot: `trustedAddresses.${currency}`, id: currency },
        ),
      success: ({ params }) => {
        const trustedAddresses = toRecords<TrustedAddress>(params?.addresses)?.map(toTrustedAddress);
        if (!trustedAddresses) return undefined;
        const count = params?.count ?? trustedAddresses.length;
        return { type: types.GET_TRUSTED_ADDRESSES_SUCCESS, trustedAddresses, count, currency };
      },
      fail: ({ kind }) => kind !== 'cancelled' && { type: types.GET_TRUSTED_ADDRESSES_FAIL },
    };
  });

export const getCountTrustedAddresses = () =>
  ask<Record<string, number>>((getState) => ({
    start: { type: types.GET_COUNT_TRUSTED_ADDRESSES },
    send: () => apiClient.get('/v2/mobile/allowedaddresses/count', { lang: selectLang(getState()) }),
    success: ({ params }) => ({
      type: types.GET_COUNT_TRUSTED_ADDRESSES_SUCCESS,
      countTrustedAddresses: isRecord(params) ? params : {},
    }),
    fail: () => ({ type: types.GET_COUNT_TRUSTED_ADDRESSES_FAIL }),
  }));

/**
 * Sends a change. One whose answer was lost, this time or at the try before, counts as made once the list shows it: the
 * service would only refuse a further try.
 */
const change =
  (
    kind: 'add' | 'update' | 'delete',
    ccy: string,
    fields: Fields,
    isMade: (list: readonly TrustedAddress[]) => boolean,
  ): RequestThunk =>
  async (dispatch, getState) => {
    const lang = selectLang(getState());
    const answer = await apiClient.post(`/v2/mobile/allowedaddresses/${kind}`, { lang, ...fields });
    if (!isRejected(answer) || fieldError(answer)) return answer;
    const { kind: outcome } = await dispatch(getTrustedAddresses(ccy));
    const list = selectTrustedAddresses(getState(), ccy);
    return outcome === 'success' && list && isMade(list) ? { kind: 'success', params: null, data: null } : answer;
  };

const addressFields = ({ name, address, publicKey, comment }: TrustedAddressForm) => ({
  name,
  address,
  publicKey: publicKey || undefined,
  comment: comment || undefined,
});

const savings = {
  add: [types.ADD_TRUSTED_ADDRESS, types.ADD_TRUSTED_ADDRESS_SUCCESS, types.ADD_TRUSTED_ADDRESS_FAIL],
  update: [types.EDIT_TRUSTED_ADDRESS, types.EDIT_TRUSTED_ADDRESS_SUCCESS, types.EDIT_TRUSTED_ADDRESS_FAIL],
} as const;

const save =
  (
    kind: keyof typeof savings,
    fields: ReturnType<typeof addressFields> & Fields & { ccy: string; isSecure: number },
    onSuccess?: () => void,
    onFail?: OnFail,
  ): RequestThunk =>
  async (dispatch) => {
    const [started, succeeded, failed] = savings[kind];
    dispatch({ type: started });
    const isKept = ({ name, address, comment, is_secure }: TrustedAddress) =>
      name === fields.name &&
      address === fields.address &&
      comment === (fields.comment ?? '') &&
      is_secure === Boolean(fields.isSecure);
    const answer = await dispatch(change(kind, fields.ccy, fields, (list) => list.some(isKept)));
    if (answer.kind === 'success') {
      dispatch({ type: succeeded });
      onSuccess?.();
      void dispatch(getTrustedAddresses(fields.ccy));
    } else {
      const error = errorsOf(answer);
      dispatch({ type: failed, error });
      if (error) onFail?.(error);
    }
    return answer;
  };

export function addTrustedAddress(
  form: TrustedAddressForm & { isCheckedSecurityCode: boolean },
  onSuccess?: () => void,
  onFail?: OnFail,
): RequestThunk {
  const { ccy, isCheckedSecurityCode, code } = form;
  const fields = { ...addressFields(form), ccy, isSecure: Number(isCheckedSecurityCode), emailCode: code };
  return save('add', fields, onSuccess, onFail);
}

export function editTrustedAddress(
  id: TrustedAddress['id'],
  form: TrustedAddressForm & { isSecure: boolean },
  onSuccess?: () => void,
  onFail?: OnFail,
): RequestThunk {
  const { ccy, isSecure, code } = form;
  const fields = { id, ...addressFields(form), isSecure: Number(isSecure), emailCode: code, ccy };
  return save('update', fields, onSuccess, onFail);
}

export const deleteTrustedAddress =
  (
    { id, ccy, code }: { id: TrustedAddress['id']; ccy: string; code: string },
    onSuccess?: () => void,
    onFail?: () => void,
  ): RequestThunk =>
  async (dispatch) => {
    dispatch({ type: types.DELETE_TRUSTED_ADDRESS });
    const isGone = (list: readonly TrustedAddress[]) => !list.some((held) => held.id === id);
    const answer = await dispatch(change('delete', ccy, { id, emailCode: code }, isGone));
    if (answer.kind === 'success') {
      dispatch({ type: types.DELETE_TRUSTED_ADDRESS_SUCCESS, id, currency: ccy.toUpperCase() });
      onSuccess?.();
      void dispatch(getTrustedAddresses(ccy));
    } else {
      if (answer.kind === 'failure') onFail?.();
      dispatch({ type: types.DELETE_TRUSTED_ADDRESS_FAIL, error: errorsOf(answer) });
    }
    return answer;
  };

/** Asks whether a public key belongs to a PZM address. A mismatch is a refusal; a failure leaves the question open. */
export const compareAddressAndPublicKey =
  (address: string, publicKey: string, onMismatch?: () => void): RequestThunk =>
  async (dispatch, getState) => {
    const pair = { address: address.trim(), publicKey: publicKey.trim() };
    dispatch({ type: types.COMPARE_ADDRESS_AND_PUBLIC });
    const answer = await apiClient.post(
      '/v2/mobile/address/pzm-check',
      { lang: selectLang(getState()), ...pair },
      { slot: 'trustedAddresses.keyCheck', id: `${pair.address} ${pair.publicKey}` },
    );
    if (answer.kind === 'success') dispatch({ type: types.COMPARE_ADDRESS_AND_PUBLIC_SUCCESS });
    else if (answer.kind !== 'cancelled') dispatch({ type: types.COMPARE_ADDRESS_AND_PUBLIC_FAIL });
    if (answer.kind === 'refusal') onMismatch?.();
    return answer;
  };

export const clearError = () => ({ type: types.CLEAR_ERROR });
