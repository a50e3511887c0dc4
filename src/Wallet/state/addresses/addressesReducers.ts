import type { Failure } from '@/core/api/answer';
import { toPlain } from '@/core/decimal';
import { toFlag } from '@/core/helpers/toFlag';

import { type AddressesAction, addressesActionTypes as types } from './addressesActionTypes';
import type {
  AddressCheckResult,
  AddressCheckStatus,
  CheckedFees,
  CoinAddress,
  DepositAddressInfo,
} from './addressRecords';
import { type CoinAddresses, coinAddressesReducer, isSameAddress } from './coinAddressesReducer';

/**
 * Each coin's lists stand under its ticker. All coins share the other fields, so each of those that could
 * send money astray is kept with what it was asked for, and the selectors give it out for nothing else.
 */
type AddressesState = Partial<CheckedFees> & {
  [ticker: Uppercase<string>]: CoinAddresses | undefined;
  addressInfo?: DepositAddressInfo;
  addressInfoFor?: CoinAddress;
  addressInfoLoading?: boolean;
  coinNetwork?: string;
  coinNetworkFor?: string;
  /** The latest check of a destination. The fees are its own only once it is accepted. */
  check?: CoinAddress & { status: AddressCheckStatus };
  signature?: string;
  /** An address is being named, or a message signed. */
  loading?: boolean;
  generateLoading?: boolean;
  errors?: Failure;
};

const initialAddressesState: AddressesState = {};

export const coinOf = (state: AddressesState, ticker: string) => state[ticker as Uppercase<string>];

const withCoin = (state: AddressesState, action: AddressesAction & { currency: string }): AddressesState => ({
  ...state,
  [action.currency]: coinAddressesReducer(coinOf(state, action.currency), action),
});

function withName(state: AddressesState, { address, name }: { address: string; name: string }): AddressesState {
  const { addressInfo } = state;
  const isHeld = addressInfo && isSameAddress(addressInfo.address, address);
  return isHeld ? { ...state, addressInfo: { ...addressInfo, name } } : state;
}

const withCheck = (
  state: AddressesState,
  { currency, address }: CoinAddress,
  status: AddressCheckStatus,
): AddressesState => ({
  ...state,
  check: { currency, address, status },
});

const feesOf = ({ isVordaAddress, commission }: AddressCheckResult): CheckedFees => ({
  isVordaAddress: toFlag(isVordaAddress),
  offchainCommission: toPlain(commission?.offchain),
  onchainCommission: toPlain(commission?.onchain),
  profit: toPlain(commission?.profit),
});

export function addressesReducers(state = initialAddressesState, action: AddressesAction): AddressesState {
  switch (action.type) {
    case types.GET_ADDRESSES:
    case types.GET_ADDRESSES_MORE:
    case types.GET_ADDRESSES_SUCCESS:
    case types.GET_ADDRESSES_FAIL:
    case types.GET_STRUCTURES:
    case types.GET_STRUCTURES_SUCCESS:
    case types.GET_STRUCTURES_FAIL:
    case types.CALCULATE_STRUCTURE_BALANCE:
    case types.CALCULATE_STRUCTURE_BALANCE_SUCCESS:
    case types.CALCULATE_STRUCTURE_BALANCE_FAIL:
    case types.GET_STRUCTURE_ADDRESSES:
    case types.GET_STRUCTURE_ADDRESSES_SUCCESS:
    case types.GET_STRUCTURE_ADDRESSES_FAIL:
    case types.GET_STRUCTURE_ADDRESSES_FOR_ZOR_ADDRESS:
    case types.GET_STRUCTURE_ADDRESSES_FOR_ZOR_ADDRESS_SUCCESS:
    case types.GET_STRUCTURE_ADDRESSES_FOR_ZOR_ADDRESS_FAIL:
      return withCoin(state, action);

    case types.GENERATE_NEW_ADDRESS:
      return { ...state, generateLoading: true };
    case types.GENERATE_NEW_ADDRESS_SUCCESS:
      return { ...state, generateLoading: false };
    case types.GENERATE_NEW_ADDRESS_FAIL:
      return { ...state, generateLoading: false, errors: action.errors };

    case types.ADD_ALTERNATE_NAME:
      return { ...state, loading: true };
    case types.ADD_ALTERNATE_NAME_SUCCESS:
      return { ...withName(withCoin(state, action), action), loading: false };
    case types.ADD_ALTERNATE_NAME_FAIL:
      return { ...state, loading: false };

    case types.SIGN_MESSAGE:
      return { ...state, loading: true, signature: '' };
    case types.SIGN_MESSAGE_SUCCESS:
      return { ...state, loading: false, signature: action.signature };
    case types.SIGN_MESSAGE_FAIL:
      return { ...state, loading: false, errors: action.errors };

    case types.GET_ADDRESS_INFO:
      return { ...state, addressInfoLoading: true };
    case types.GET_ADDRESS_INFO_SUCCESS: {
      const { addressInfo, currency, address } = action;
      return { ...state, addressInfo, addressInfoFor: { currency, address }, addressInfoLoading: false };
    }
    case types.GET_ADDRESS_INFO_FAIL:
      return { ...state, addressInfoLoading: false };
    case types.FORGET_ADDRESS_INFO:
      return { ...state, addressInfo: undefined };

    case types.GET_COIN_NETWORK:
    case types.GET_COIN_NETWORK_FAIL:
      return { ...state, coinNetwork: undefined, coinNetworkFor: undefined };
    case types.GET_COIN_NETWORK_SUCCESS:
      return { ...state, coinNetwork: action.payload, coinNetworkFor: action.currency };

    case types.CHECK_ADDRESS:
      return withCheck(state, action, 'running');
    case types.CHECK_ADDRESS_SUCCESS:
      return { ...withCheck(state, action, 'accepted'), ...feesOf(action.data) };
    case types.CHECK_ADDRESS_FAIL:
      return withCheck(state, action, action.isRefused ? 'refused' : 'unanswered');

    default:
      return state;
  }
}
