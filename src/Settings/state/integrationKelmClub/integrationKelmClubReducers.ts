import type { Failure } from '@/core/api/answer';

import type { KelmAddressEntry } from '../records';
import {
  type IntegrationKelmClubAction,
  integrationKelmClubActionTypes as types,
} from './integrationKelmClubActionTypes';
import { valueOfEntry } from './valueOfEntry';

type IntegrationKelmClubState = {
  errors: Failure | null;
  /** The list is being read, or an address registered. */
  loading: boolean;
  integrateLoading: boolean;
  /** How the last read ended. Only after a success does an empty link mean that there is none. */
  lastRead: 'none' | 'succeeded' | 'failed';
  kelmAddresses: KelmAddressEntry[];
  /** The value of the linked entry; empty when nothing is linked. */
  integratedAddressZOR: string;
  isTrustedZOR: boolean;
};

const initialIntegrationKelmClubState: IntegrationKelmClubState = {
  errors: null,
  loading: false,
  integrateLoading: false,
  lastRead: 'none',
  kelmAddresses: [],
  integratedAddressZOR: '',
  isTrustedZOR: false,
};

function withList(kelmAddresses: KelmAddressEntry[]) {
  const linked = kelmAddresses.find(({ selected }) => selected);
  return {
    loading: false,
    kelmAddresses,
    integratedAddressZOR: linked ? valueOfEntry(linked) : '',
    isTrustedZOR: Boolean(linked?.is_trusted),
  };
}

export function IntegrationKelmClubReducers(
  state = initialIntegrationKelmClubState,
  action: IntegrationKelmClubAction,
): IntegrationKelmClubState {
  switch (action.type) {
    case types.GET_KELM_ADDRESSES:
    case types.CREATE_ADDRESS_ON_KELM:
      return { ...state, errors: null, loading: true };
    case types.GET_KELM_ADDRESSES_SUCCESS:
      return { ...state, ...withList(action.kelmAddresses), lastRead: 'succeeded' };
    case types.GET_KELM_ADDRESSES_FAIL:
      return { ...state, ...withList([]), lastRead: 'failed', errors: action.errors ?? null };
    case types.INTEGRATE_ADDRESS_WITH_KELM:
      return { ...state, errors: null, integrateLoading: true };
    case types.INTEGRATE_ADDRESS_WITH_KELM_SUCCESS:
      return { ...state, integrateLoading: false, integratedAddressZOR: action.address };
    case types.INTEGRATE_ADDRESS_WITH_KELM_FAIL:
      return { ...state, integrateLoading: false, errors: action.errors ?? null };
    case types.CREATE_ADDRESS_ON_KELM_SUCCESS:
      return { ...state, loading: false };
    case types.CREATE_ADDRESS_ON_KELM_FAIL:
      return { ...state, loading: false, errors: action.errors ?? null };
    case types.DELETE_KELM_ADDRESS:
      return { ...state, kelmAddresses: state.kelmAddresses.filter((_, index) => index !== action.index) };
    default:
      return state;
  }
}
