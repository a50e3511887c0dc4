import type { Failure } from '@/core/api/answer';

import { type TrustedAddressesAction, trustedAddressesActionTypes as types } from './trustedAddressesActionTypes';
import type { TrustedAddress } from './trustedAddressRecords';

type TrustedAddressesState = {
  /** Both by ticker in upper case. */
  trustedAddresses: Record<string, TrustedAddress[]>;
  countTrustedAddresses: Record<string, number>;
  /** A list or the counts are being loaded. */
  loading: boolean;
  /** Why the last change failed. */
  errors: Failure | null;
  /** Also set when the key could not be checked. */
  keyAndAddressDoNotMatch: boolean;
  loadingAddOrEditTrustedAddress: boolean;
  loadingDeleteTrustedAddress: boolean;
};

const initialTrustedAddressesState: TrustedAddressesState = {
  trustedAddresses: {},
  countTrustedAddresses: {},
  loading: false,
  errors: null,
  keyAndAddressDoNotMatch: false,
  loadingAddOrEditTrustedAddress: false,
  loadingDeleteTrustedAddress: false,
};

export function TrustedAddressesReducers(
  state = initialTrustedAddressesState,
  action: TrustedAddressesAction,
): TrustedAddressesState {
  switch (action.type) {
    case types.GET_TRUSTED_ADDRESSES:
    case types.GET_COUNT_TRUSTED_ADDRESSES:
      return { ...state, loading: true };
    case types.GET_TRUSTED_ADDRESSES_SUCCESS:
      return {
        ...state,
        trustedAddresses: { ...state.trustedAddresses, [action.currency]: action.trustedAddresses },
        countTrustedAddresses: { ...state.countTrustedAddresses, [action.currency]: action.count },
        loading: false,
      };
    case types.GET_COUNT_TRUSTED_ADDRESSES_SUCCESS:
      return { ...state, countTrustedAddresses: action.countTrustedAddresses, loading: false };
    case types.GET_TRUSTED_ADDRESSES_FAIL:
    case types.GET_COUNT_TRUSTED_ADDRESSES_FAIL:
      return { ...state, loading: false, errors: null };

    case types.ADD_TRUSTED_ADDRESS:
    case types.EDIT_TRUSTED_ADDRESS:
      return { ...state, loadingAddOrEditTrustedAddress: true };
    case types.ADD_TRUSTED_ADDRESS_SUCCESS:
    case types.EDIT_TRUSTED_ADDRESS_SUCCESS:
      return { ...state, loadingAddOrEditTrustedAddress: false };
    case types.ADD_TRUSTED_ADDRESS_FAIL:
    case types.EDIT_TRUSTED_ADDRESS_FAIL:
      return { ...state, loadingAddOrEditTrustedAddress: false, errors: action.error ?? null };

    case types.DELETE_TRUSTED_ADDRESS:
      return { ...state, loadingDeleteTrustedAddress: true };
    case types.DELETE_TRUSTED_ADDRESS_SUCCESS: {
      const { id, currency } = action;
      const left = state.trustedAddresses[currency]?.filter((held) => held.id !== id) ?? [];
      return {
        ...state,
        trustedAddresses: { ...state.trustedAddresses, [currency]: left },
        countTrustedAddresses: { ...state.countTrustedAddresses, [currency]: left.length },
        loadingDeleteTrustedAddress: false,
      };
    }
    case types.DELETE_TRUSTED_ADDRESS_FAIL:
      return { ...state, loadingDeleteTrustedAddress: false, errors: action.error ?? null };

    case types.COMPARE_ADDRESS_AND_PUBLIC:
      return { ...state, keyAndAddressDoNotMatch: false, errors: null };
    case types.COMPARE_ADDRESS_AND_PUBLIC_FAIL:
      return { ...state, keyAndAddressDoNotMatch: true };
    case types.CLEAR_ERROR:
      return { ...state, errors: null };
    default:
      return state;
  }
}
