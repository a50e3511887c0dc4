import { searchByPattern } from '@/core/helpers/patternSearch';

import type { TrustedAddress } from '../state/trustedAddresses/trustedAddressRecords';
import { needsNetworkName } from './addressFormat';
import { hasComments, isCommentTooLong } from './comment';

const MAX_ADDRESSES_OF_A_COIN = 50;
const MAX_NAME_LENGTH = 100;
const CODE_LENGTH = 6;

export type TrustedAddressTexts = Record<'name' | 'address' | 'publicKey' | 'comment' | 'code', string>;

/** How the form of a trusted address differs by coin, whose ticker is in lower case here. */
export const trustedAddressFields = (ccy: string) => ({
  hasPublicKey: ccy === 'pzm',
  hasComment: hasComments(ccy.toUpperCase()),
  hasNetworkWarning: needsNetworkName(ccy.toUpperCase()),
});

export const isCompleteCode = (code: string): boolean => code.trim().length === CODE_LENGTH;

/** The address itself is left to the service, which knows the format of every network. */
export function isCompleteTrustedAddress(ccy: string, texts: TrustedAddressTexts): boolean {
  const length = (field: keyof TrustedAddressTexts) => texts[field].trim().length;
  return (
    length('name') > 0 &&
    length('name') <= MAX_NAME_LENGTH &&
    length('address') > 0 &&
    (ccy === 'zor' || !isCommentTooLong(texts.comment)) &&
    (!trustedAddressFields(ccy).hasPublicKey || length('publicKey') > 0) &&
    isCompleteCode(texts.code)
  );
}

export const hasRoomForTrustedAddress = (count: number): boolean => count < MAX_ADDRESSES_OF_A_COIN;

export const searchTrustedAddresses = (addresses: readonly TrustedAddress[], search: string): TrustedAddress[] =>
  searchByPattern(addresses, search, ({ name, address }) => [name, address]);
