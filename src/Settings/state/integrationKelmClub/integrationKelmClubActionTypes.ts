import type { Failure } from '@/core/api/answer';
import type { ActionOf } from '@/store/actionOf';

import type { KelmAddressEntry } from '../records';

export const integrationKelmClubActionTypes = {
  GET_KELM_ADDRESSES: 'GET_KELM_ADDRESSES',
  GET_KELM_ADDRESSES_SUCCESS: 'GET_KELM_ADDRESSES_SUCCESS',
  GET_KELM_ADDRESSES_FAIL: 'GET_KELM_ADDRESSES_FAIL',
  INTEGRATE_ADDRESS_WITH_KELM: 'INTEGRATE_ADDRESS_WITH_KELM',
  INTEGRATE_ADDRESS_WITH_KELM_SUCCESS: 'INTEGRATE_ADDRESS_WITH_KELM_SUCCESS',
  INTEGRATE_ADDRESS_WITH_KELM_FAIL: 'INTEGRATE_ADDRESS_WITH_KELM_FAIL',
  CREATE_ADDRESS_ON_KELM: 'CREATE_ADDRESS_ON_KELM',
  CREATE_ADDRESS_ON_KELM_SUCCESS: 'CREATE_ADDRESS_ON_KELM_SUCCESS',
  CREATE_ADDRESS_ON_KELM_FAIL: 'CREATE_ADDRESS_ON_KELM_FAIL',
  DELETE_KELM_ADDRESS: 'DELETE_KELM_ADDRESS',
} as const;

type Failed = { errors?: Failure };

export type IntegrationKelmClubAction = ActionOf<
  typeof integrationKelmClubActionTypes,
  {
    GET_KELM_ADDRESSES_SUCCESS: { kelmAddresses: KelmAddressEntry[] };
    GET_KELM_ADDRESSES_FAIL: Failed;
    INTEGRATE_ADDRESS_WITH_KELM_SUCCESS: { address: string };
    INTEGRATE_ADDRESS_WITH_KELM_FAIL: Failed;
    CREATE_ADDRESS_ON_KELM_FAIL: Failed;
    DELETE_KELM_ADDRESS: { index: number };
  }
>;
