import type { StructureAddress } from '../addresses/addressRecords';
import { walletDetailActionTypes as types } from './walletDetailActionTypes';

export const changeActiveIndex = (activeMenuIndex: number) => ({ type: types.CHANGE_ACTIVE_INDEX, activeMenuIndex });

export const changeFromAddressInfo = (fromAddressInfo: boolean, structureAddress?: StructureAddress) => ({
  type: types.CHANGE_FROM_ADDRESS_INFO,
  fromAddressInfo,
  structureAddress,
});
