import type { Numeric } from '@/core/decimal';

export type DepositAddress = { user_address: string; user_name?: string | null; user_date: string };

export type DepositAddressInfo = {
  address: string;
  /** The text "null" also means that there is none. */
  name?: string | null;
  /** PZM only. */
  publicKey?: string | null;
  isSegwit?: boolean;
};

export type AddressType = 'normal' | 'segwit';

/** A staking structure of the partner club. The two totals are there once its balance has been read. */
export type ZorStructure = { id?: number | string; structure_total?: Numeric; countStructureAddresses?: number };

export type StructureBalance = { sum: Numeric; count: number };

export type StructureAddress = {
  address: string;
  balance: Numeric;
  /** By how many per cent the balance grows in a month. */
  percent_mounth?: Numeric;
  structureName: string;
};

/** An address means something only together with its coin. */
export type CoinAddress = { currency: string; address: string };

/** What the service says of a withdrawal's destination. */
export type AddressCheckResult = {
  isVordaAddress?: boolean;
  commission?: { offchain?: Numeric; onchain?: Numeric; profit?: Numeric } | null;
};

/** `unanswered` says nothing against the address: the check has to be made again. */
export type AddressCheckStatus = 'running' | 'accepted' | 'refused' | 'unanswered';

export type CheckedFees = {
  /** The destination belongs to an account of the service, so the transfer stays off-chain. */
  isVordaAddress: boolean;
  offchainCommission: string;
  onchainCommission: string;
  /** The service's own fee. */
  profit: string;
};
