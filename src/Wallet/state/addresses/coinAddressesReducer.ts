// The part of the `addresses` slice that each coin has for itself.
import { COUNT_ADDRESSES_IN_ONE_PAGE } from '@/core/appConfig/appConstants';
import { removeDuplicate } from '@/core/appHelpers';

import { type AddressesAction, addressesActionTypes as types } from './addressesActionTypes';
import type { DepositAddress, StructureAddress, ZorStructure } from './addressRecords';

/** Each step replaces a holder whole, so only the flag of the latest step stands. */
type Holder<Data, Flag extends string = never> = { data?: Data } & {
  [Name in Flag | 'isLoading' | 'isError']?: boolean;
};

export type TradeAddresses = Holder<
  { list: DepositAddress[]; count?: number; page: number; lastPage: number },
  'isLoadingMore' | 'isLoadingBackground'
>;

export type CoinAddresses = {
  tradeAddresses?: TradeAddresses;
  structuresInfo?: Holder<{ list: ZorStructure[] }, 'isCalculating' | 'isErrorCalculating'>;
  structureAddresses?: Holder<{ list: StructureAddress[] }>;
  structureAddressesForAddress?: Record<string, Holder<{ list: StructureAddress[] }>>;
};

export const isSameAddress = (a: string, b: string) => a.trim().toUpperCase() === b.trim().toUpperCase();

function withName(holder: TradeAddresses | undefined, address: string, name: string): TradeAddresses | undefined {
  const renamed = holder?.data?.list.find((entry) => isSameAddress(entry.user_address, address));
  if (!holder?.data || !renamed) return holder;
  const list = holder.data.list.map((entry) => (entry === renamed ? { ...entry, user_name: name } : entry));
  return { ...holder, data: { ...holder.data, list } };
}

function tradeAddresses(holder: TradeAddresses | undefined, action: AddressesAction): TradeAddresses | undefined {
  const data = holder?.data;
  switch (action.type) {
    case types.GET_ADDRESSES:
      return { data, isLoading: true };
    case types.GET_ADDRESSES_MORE:
      return { data, isLoadingMore: !action.backgroundLoading, isLoadingBackground: action.backgroundLoading };
    case types.GET_ADDRESSES_SUCCESS: {
      const { count, page } = action;
      const list = removeDuplicate(action.loadMore && data ? data.list : [], action.data, 'user_address');
      return { data: { list, count, page, lastPage: Math.ceil((count ?? 0) / COUNT_ADDRESSES_IN_ONE_PAGE) } };
    }
    case types.GET_ADDRESSES_FAIL:
      return { data, isError: true };
    case types.ADD_ALTERNATE_NAME_SUCCESS:
      return withName(holder, action.address, action.name);
    default:
      return holder;
  }
}

function structuresInfo(holder: CoinAddresses['structuresInfo'], action: AddressesAction): typeof holder {
  const data = holder?.data;
  switch (action.type) {
    case types.GET_STRUCTURES:
      return { data, isLoading: true };
    case types.GET_STRUCTURES_SUCCESS:
      return { data: { list: action.data } };
    case types.GET_STRUCTURES_FAIL:
      return { data, isError: true };
    case types.CALCULATE_STRUCTURE_BALANCE:
      return { data, isCalculating: true };
    case types.CALCULATE_STRUCTURE_BALANCE_SUCCESS: {
      const totals = { structure_total: action.data.sum, countStructureAddresses: action.data.count };
      const list = data?.list.map((entry, index) =>
        index === action.structureIndex ? { ...entry, ...totals } : entry,
      );
      return { data: list && { list } };
    }
    case types.CALCULATE_STRUCTURE_BALANCE_FAIL:
      return { data, isErrorCalculating: true };
    default:
      return holder;
  }
}

function structureAddresses(holder: CoinAddresses['structureAddresses'], action: AddressesAction): typeof holder {
  switch (action.type) {
    case types.GET_STRUCTURE_ADDRESSES:
      return { data: holder?.data, isLoading: true };
    case types.GET_STRUCTURE_ADDRESSES_SUCCESS:
      return { data: { list: action.data } };
    case types.GET_STRUCTURE_ADDRESSES_FAIL:
      return { data: holder?.data ?? { list: [] }, isError: true };
    default:
      return holder;
  }
}

function structureAddressesForAddress(
  holders: CoinAddresses['structureAddressesForAddress'],
  action: AddressesAction,
): typeof holders {
  switch (action.type) {
    case types.GET_STRUCTURE_ADDRESSES_FOR_ZOR_ADDRESS:
      return { ...holders, [action.address]: { data: holders?.[action.address]?.data, isLoading: true } };
    case types.GET_STRUCTURE_ADDRESSES_FOR_ZOR_ADDRESS_SUCCESS:
      return { ...holders, [action.address]: { data: { list: action.data } } };
    case types.GET_STRUCTURE_ADDRESSES_FOR_ZOR_ADDRESS_FAIL:
      return { ...holders, [action.address]: { data: holders?.[action.address]?.data, isError: true } };
    default:
      return holders;
  }
}

export const coinAddressesReducer = (coin: CoinAddresses | undefined, action: AddressesAction): CoinAddresses => ({
  tradeAddresses: tradeAddresses(coin?.tradeAddresses, action),
  structuresInfo: structuresInfo(coin?.structuresInfo, action),
  structureAddresses: structureAddresses(coin?.structureAddresses, action),
  structureAddressesForAddress: structureAddressesForAddress(coin?.structureAddressesForAddress, action),
});
