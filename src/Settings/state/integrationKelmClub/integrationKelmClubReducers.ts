import type { Failure } from '@/core/answer';

import type { KelmAddressEntry } from '../records';
import type { IntegrationKelmClubAction } from './integrationKelmClubActionTypes';

export type IntegrationKelmClubState = {
  errors: Failure | null;
  loading: boolean;
  integrateLoading: boolean;
  kelmAddresses: KelmAddressEntry[];
  /** The value of the linked entry; empty when nothing is linked. */
  integratedAddressZOR: string;
  isTrustedZOR: boolean;
};

export const initialIntegrationKelmClubState: IntegrationKelmClubState = {
  errors: null,
  loading: false,
  integrateLoading: false,
  kelmAddresses: [],
  integratedAddressZOR: '',
  isTrustedZOR: false,
};

export function IntegrationKelmClubReducers(
  state = initialIntegrationKelmClubState,
  _action: IntegrationKelmClubAction,
): IntegrationKelmClubState {
  return state;
}
