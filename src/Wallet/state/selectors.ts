// A record that all coins or addresses share is given out only for the one that it was loaded for.
import { shallowEqual } from 'react-redux';
import { createSelector } from 'reselect';

import { add, multiply } from '@/core/decimal';
import { priceOf } from '@/store/priceList';
import { selectAllPrices } from '@/store/prices';
import { selectNamesOf } from '@/store/selectNamesOf';
import { selectCurrency } from '@/store/selectors';
import type { RootState } from '@/store/types';

import { coinOf } from './addresses/addressesReducers';
import type { CheckedFees, CoinAddress, StructureAddress } from './addresses/addressRecords';
import type { TradeAddresses } from './addresses/coinAddressesReducer';
import type { AskedTransaction } from './transactionDetail/transactionDetailActionTypes';
import type { TransactionFilter } from './transactions/transactionRecords';
import { type TransactionSlot, typeRatio } from './transactions/transactionsReducers';
import type { WalletEntry } from './wallet/walletRecords';

export const selectWalletTickers = selectNamesOf((state) => state.wallet.wallets);
export const selectWalletEntry = (state: RootState, ticker: string): WalletEntry | undefined =>
  state.wallet.walletsObject[ticker];
/** What the user can spend of a coin. Undefined until the balances have been read. */
export const selectAvailable = (state: RootState, ticker: string) =>
  selectWalletEntry(state, ticker)?.available ?? (state.wallet.wallets.length > 0 ? '0' : undefined);
export const selectIsWalletsLoading = (state: RootState) => state.wallet.loading;
/** Changes may be missing that the feed did not bring: the last reading, perhaps after a lost connection, has failed. */
export const selectHaveWalletsFailed = (state: RootState) => state.wallet.hasListFailed;

/** What the coins of the list add up to. Undefined while no price is known in the display currency. */
const selectSum = createSelector(
  [(state: RootState) => state.wallet.wallets, selectAllPrices, selectCurrency],
  (wallets, prices, fiat) =>
    wallets.length > 0 && prices.some(({ price }) => price?.[fiat])
      ? add(...wallets.map(({ name, total }) => multiply(total, priceOf(prices, name, fiat))))
      : undefined,
);
export const selectTotalValue = (state: RootState) => selectSum(state) ?? state.wallet.totalUSD;
/** Empty until the balances have been read. */
export const selectTotalCurrency = (state: RootState) =>
  selectSum(state) === undefined ? state.wallet.user_head_currency : selectCurrency(state);

/** The ticker of the open coin. */
export const selectWalletCurrency = (state: RootState) => state.wallet.walletCurrency;
/** The open coin with its limits and its trade address, once those have been loaded. */
export const selectWalletDetails = ({ wallet: { wallet, walletCurrency } }: RootState) =>
  wallet.name && wallet.name === walletCurrency ? wallet : undefined;
/** The open coin's amounts, which the list knows before the details have come. */
export const selectOpenWallet = (state: RootState) =>
  selectWalletDetails(state) ?? selectWalletEntry(state, selectWalletCurrency(state));

const notLoaded: TradeAddresses & TransactionSlot = {};
const noStructureAddresses: StructureAddress[] = [];

export const selectTradeAddresses = (state: RootState, ticker: string): TradeAddresses =>
  coinOf(state.addresses, ticker)?.tradeAddresses ?? notLoaded;
export const selectAddressesCount = (state: RootState, ticker: string) =>
  selectTradeAddresses(state, ticker).data?.count;
export const selectStructureAddresses = (state: RootState, ticker: string) =>
  coinOf(state.addresses, ticker)?.structureAddresses?.data?.list ?? noStructureAddresses;
export const selectIsStructureAddressesLoading = (state: RootState, ticker: string) =>
  coinOf(state.addresses, ticker)?.structureAddresses?.isLoading ?? false;
export const selectHaveStructureAddressesFailed = (state: RootState, ticker: string) =>
  coinOf(state.addresses, ticker)?.structureAddresses?.isError ?? false;
export const selectIsGeneratingAddress = (state: RootState) => state.addresses.generateLoading ?? false;
export const selectIsNamingOrSigning = (state: RootState) => state.addresses.loading ?? false;
export const selectSignature = (state: RootState) => state.addresses.signature ?? '';

const isFor = (held: CoinAddress | undefined, ticker: string, address: string) =>
  held?.currency === ticker && held.address === address;

export const selectAddressInfo = ({ addresses }: RootState, ticker: string, address: string) =>
  isFor(addresses.addressInfoFor, ticker, address) ? addresses.addressInfo : undefined;
/** Undefined until it is known; empty when the service names none. */
export const selectCoinNetwork = ({ addresses }: RootState, ticker: string) =>
  addresses.coinNetworkFor === ticker ? addresses.coinNetwork : undefined;

/** Undefined when the latest check was of another destination. */
export const selectAddressCheckStatus = ({ addresses: { check } }: RootState, ticker: string, address: string) =>
  isFor(check, ticker, address) ? check?.status : undefined;

const selectHeldFees = createSelector(
  [
    (state: RootState) => state.addresses.isVordaAddress ?? false,
    (state: RootState) => state.addresses.offchainCommission ?? '0',
    (state: RootState) => state.addresses.onchainCommission ?? '0',
    (state: RootState) => state.addresses.profit ?? '0',
  ],
  (isVordaAddress, offchainCommission, onchainCommission, profit): CheckedFees => ({
    isVordaAddress,
    offchainCommission,
    onchainCommission,
    profit,
  }),
);

/** The fees of a withdrawal, once the service has accepted this very destination. */
export const selectCheckedFees = (state: RootState, ticker: string, address: string) =>
  selectAddressCheckStatus(state, ticker, address) === 'accepted' ? selectHeldFees(state) : undefined;

export const selectTradeTransactions = (state: RootState, ticker: string, filter: TransactionFilter): TransactionSlot =>
  state.transactions.tradeTransactions[ticker]?.[typeRatio(filter)] ?? notLoaded;
export const selectStructureTransactions = (
  state: RootState,
  address: string,
  filter: TransactionFilter,
): TransactionSlot => state.transactions.structuresTransactions[address]?.[typeRatio(filter)] ?? notLoaded;
/** Of the list that the user looked at last. */
export function selectIsHistoryOld(state: RootState): boolean {
  const { lastAsked } = state.transactions;
  if (!lastAsked) return true;
  const { isLoading, isError } =
    'address' in lastAsked
      ? selectStructureTransactions(state, lastAsked.address, lastAsked.transactionType)
      : selectTradeTransactions(state, lastAsked.currency, lastAsked.transactionType);
  return Boolean(isLoading || isError);
}

export function selectTransactionInfo({ transactionDetail }: RootState, asked: AskedTransaction) {
  const { transactionInfo, transactionInfoFor } = transactionDetail;
  return transactionInfo && shallowEqual(transactionInfoFor, asked) ? transactionInfo : undefined;
}
export const selectIsTransactionInfoLoading = (state: RootState) => state.transactionDetail.loading;
export const selectIsResendingEmail = (state: RootState) => state.transactionDetail.resendLoading;

/** Undefined until the coin's list has been loaded. */
export const selectTrustedAddresses = (state: RootState, ticker: string) =>
  state.trustedAddresses.trustedAddresses[ticker.toUpperCase()];
export const selectTrustedCounts = (state: RootState) => state.trustedAddresses.countTrustedAddresses;
export const selectIsTrustedLoading = (state: RootState) => state.trustedAddresses.loading;
export const selectKeyAndAddressDoNotMatch = (state: RootState) => state.trustedAddresses.keyAndAddressDoNotMatch;
export const selectIsSavingTrustedAddress = (state: RootState) => state.trustedAddresses.loadingAddOrEditTrustedAddress;
export const selectIsDeletingTrustedAddress = (state: RootState) => state.trustedAddresses.loadingDeleteTrustedAddress;
