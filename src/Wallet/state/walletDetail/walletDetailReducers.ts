import type { StructureAddress } from '../addresses/addressRecords';
import { type WalletDetailAction, walletDetailActionTypes as types } from './walletDetailActionTypes';

type WalletDetailState = {
  /** 0 when the coin was opened from the list, 2 when through a link. */
  activeMenuIndex: number;
  fromAddressInfo: boolean;
  structureAddress?: Partial<StructureAddress>;
};

const initialWalletDetailState: WalletDetailState = {
  activeMenuIndex: 0,
  fromAddressInfo: false,
  structureAddress: {},
};

export function walletDetailReducers(state = initialWalletDetailState, action: WalletDetailAction): WalletDetailState {
  switch (action.type) {
    case types.CHANGE_ACTIVE_INDEX:
      return { ...state, activeMenuIndex: action.activeMenuIndex };
    case types.CHANGE_FROM_ADDRESS_INFO:
      return { ...state, fromAddressInfo: action.fromAddressInfo, structureAddress: action.structureAddress };
    default:
      return state;
  }
}
