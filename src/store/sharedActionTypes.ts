import type { ActionOf } from './actionOf';
// Action types that more than one slice or layer knows. A slice spreads the ones it needs into its own list.
import type { SubscriptionKinds, SubscriptionStatuses } from './settings/records';

/** Heard by `settings`, `p2p` and `exchange`, each of which keeps the two maps. */
export const subscriptionActionTypes = {
  GET_LIST_TYPE_SUBSCRIPRIONS: 'settings/GET_LIST_TYPE_SUBSCRIPRIONS',
  GET_LIST_TYPE_SUBSCRIPRIONS_SUCCESS: 'settings/GET_LIST_TYPE_SUBSCRIPRIONS_SUCCESS',
  GET_LIST_TYPE_SUBSCRIPRIONS_FAIL: 'settings/GET_LIST_TYPE_SUBSCRIPRIONS_FAIL',
  GET_LIST_CHECK_SUBSCRIPRIONS: 'settings/GET_LIST_CHECK_SUBSCRIPRIONS',
  GET_LIST_CHECK_SUBSCRIPRIONS_SUCCESS: 'settings/GET_LIST_CHECK_SUBSCRIPRIONS_SUCCESS',
  GET_LIST_CHECK_SUBSCRIPRIONS_FAIL: 'settings/GET_LIST_CHECK_SUBSCRIPRIONS_FAIL',
  POST_REGISTER_SUBSCRIPRIONS: 'settings/POST_REGISTER_SUBSCRIPRIONS',
  POST_REGISTER_SUBSCRIPRIONS_SUCCESS: 'settings/POST_REGISTER_SUBSCRIPRIONS_SUCCESS',
  POST_REGISTER_SUBSCRIPRIONS_FAIL: 'settings/POST_REGISTER_SUBSCRIPRIONS_FAIL',
} as const;

export type SubscriptionAction = ActionOf<
  typeof subscriptionActionTypes,
  {
    GET_LIST_TYPE_SUBSCRIPRIONS_SUCCESS: { listTypesSubscribe: SubscriptionKinds };
    GET_LIST_CHECK_SUBSCRIPRIONS_SUCCESS: { listCheckSubscribe: SubscriptionStatuses };
  }
>;

/** Heard by `pincode`. Whoever has the PIN confirm something of its own sends them too. */
export const sharedPinCodeActionTypes = {
  CONFIRM_TRANSACTION_WITH_PIN: 'CONFIRM_TRANSACTION_WITH_PIN',
  CONFIRM_TRANSACTION_WITH_PIN_SUCCESS: 'CONFIRM_TRANSACTION_WITH_PIN_SUCCESS',
  CONFIRM_TRANSACTION_WITH_PIN_FAIL: 'CONFIRM_TRANSACTION_WITH_PIN_FAIL',
  VALIDATE_PINCODE_FAIL: 'VALIDATE_PINCODE_FAIL',
  FORGOT_PIN: 'FORGOT_PIN',
} as const;

/** Heard by `deals`, which keeps the user's second factors. */
export const twoFactorActionTypes = {
  GET_2FA_REQUEST: 'deals/GET_2FA_REQUEST',
  GET_2FA_SUCCESS: 'deals/GET_2FA_SUCCESS',
  GET_2FA_FAIL: 'deals/GET_2FA_FAIL',
} as const;

/** Heard by the slices of the P2P market, and by `app`, which keeps the lists of its filter. */
export const sharedP2PActionTypes = {
  CLEAN_P2P: 'CLEAN_P2P',
} as const;
