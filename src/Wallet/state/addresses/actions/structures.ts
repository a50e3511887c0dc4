// The user's staking structures in the partner club, which exist for ZOR alone.
import { errorsOf } from '@/core/api/answer';
import { apiClient } from '@/core/api/apiClient';
import type { Numeric } from '@/core/decimal';
import { toRecords } from '@/core/helpers/toList';
import { ask } from '@/store/ask';
import { selectLang } from '@/store/selectors';
import type { RequestThunk } from '@/store/types';

import { addressesActionTypes as types } from '../addressesActionTypes';
import type { StructureAddress, StructureBalance, ZorStructure } from '../addressRecords';

const currency = 'ZOR';
const EMPTY_STRUCTURE_CODE = 404;

export const getStructures = (): RequestThunk<ZorStructure[]> =>
  ask<ZorStructure[]>(() => ({
    start: { type: types.GET_STRUCTURES, currency },
    send: () => apiClient.get('/v2/mobile/address/zor-structure', {}, { slot: 'addresses.structures' }),
    success: ({ params }) => {
      const data = toRecords<ZorStructure>(params);
      return data && { type: types.GET_STRUCTURES_SUCCESS, currency, data };
    },
    fail: (answer) => ({ type: types.GET_STRUCTURES_FAIL, currency, errors: errorsOf(answer) }),
  }));

export const getStructureAddresses = (): RequestThunk<StructureAddress[]> => async (dispatch) => {
  dispatch({ type: types.GET_STRUCTURE_ADDRESSES, currency });
  const answer = await apiClient.get<StructureAddress[]>(
    '/v2/mobile/address/structure-address-list',
    {},
    { slot: 'addresses.structureAddresses', id: currency },
  );
  const data = answer.kind === 'success' && toRecords<StructureAddress>(answer.params);
  if (data) {
    dispatch({ type: types.GET_STRUCTURE_ADDRESSES_SUCCESS, currency, data });
  } else if (answer.kind !== 'cancelled') {
    dispatch({ type: types.GET_STRUCTURE_ADDRESSES_FAIL, currency, errors: errorsOf(answer) });
  }
  return answer;
};

/** Loads the structure addresses that are tied to one ZOR address. */
export const getStructureAddressesForZorAddress =
  (address: string): RequestThunk<StructureAddress[]> =>
  async (dispatch, getState) => {
    dispatch({ type: types.GET_STRUCTURE_ADDRESSES_FOR_ZOR_ADDRESS, currency, address });
    const lang = selectLang(getState());
    const answer = await apiClient.get<StructureAddress[]>('/v2/mobile/address/structure-address', { lang, address });
    const data = answer.kind === 'success' && toRecords<StructureAddress>(answer.params);
    if (data) {
      dispatch({ type: types.GET_STRUCTURE_ADDRESSES_FOR_ZOR_ADDRESS_SUCCESS, currency, address, data });
    } else if (answer.kind !== 'cancelled') {
      dispatch({
        type: types.GET_STRUCTURE_ADDRESSES_FOR_ZOR_ADDRESS_FAIL,
        currency,
        address,
        errors: errorsOf(answer),
      });
    }
    return answer;
  };

/** Reads what a structure holds. `onTotal` gets nothing when that could not be told. */
export const calculateStructureBalance =
  (structure: ZorStructure['id'], structureIndex: number, onTotal: (sum?: Numeric) => void): RequestThunk =>
  async (dispatch) => {
    dispatch({ type: types.CALCULATE_STRUCTURE_BALANCE, currency });
    const answer = await apiClient.get<StructureBalance>('/v2/mobile/address/structure-balance', { structure });
    const isEmpty = answer.kind === 'failure' && answer.code === EMPTY_STRUCTURE_CODE;
    const data = isEmpty ? { sum: 0, count: 0 } : answer.kind === 'success' && answer.params;
    if (data) {
      dispatch({ type: types.CALCULATE_STRUCTURE_BALANCE_SUCCESS, currency, structureIndex, data });
      onTotal(data.sum);
    } else if (answer.kind !== 'cancelled') {
      onTotal();
      dispatch({ type: types.CALCULATE_STRUCTURE_BALANCE_FAIL, currency, structureIndex, errors: errorsOf(answer) });
    }
    return answer;
  };
