import type { ActionOf } from '@/store/actionOf';

import type { StructureAddress } from '../addresses/addressRecords';

export const walletDetailActionTypes = {
  CHANGE_ACTIVE_INDEX: 'CHANGE_ACTIVE_INDEX',
  CHANGE_FROM_ADDRESS_INFO: 'CHANGE_FROM_ADDRESS_INFO',
} as const;

export type WalletDetailAction = ActionOf<
  typeof walletDetailActionTypes,
  {
    CHANGE_ACTIVE_INDEX: { activeMenuIndex: number };
    CHANGE_FROM_ADDRESS_INFO: { fromAddressInfo: boolean; structureAddress?: StructureAddress };
  }
>;
