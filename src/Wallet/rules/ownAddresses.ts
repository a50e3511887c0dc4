import { MAX_COUNT_ADDRESSES, MAX_COUNT_ADDRESSES_FOR_TON_OR_WBTC } from '@/core/appConfig/appConstants';
import { coins } from '@/core/coins';

import type { DepositAddressInfo } from '../state/addresses/addressRecords';

export const isOneAddressCoin = (ticker: string): boolean => !!coins[ticker]?.hasOneAddress;

/** How many more deposit addresses the user may generate: none for PZM, and none while the count is not known. */
export function countAddressesLeft(ticker: string, count: number | undefined): number {
  if (ticker === 'PZM' || count === undefined) return 0;
  const quota = isOneAddressCoin(ticker) ? MAX_COUNT_ADDRESSES_FOR_TON_OR_WBTC : MAX_COUNT_ADDRESSES;
  return Math.max(0, quota - count);
}

export const offersSegwit = (ticker: string): boolean => !!coins[ticker]?.hasSegwit;

export const canSignMessages = (ticker: string, { isSegwit }: DepositAddressInfo): boolean =>
  !!coins[ticker]?.signsMessages && !isSegwit;

/** Empty for an address without a name, which the service may also send as the text "null". */
export const addressName = (name: string | null | undefined): string => (!name || name === 'null' ? '' : name);
