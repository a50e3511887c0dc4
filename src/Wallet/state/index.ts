export { loadMissingBalances } from './loadMissingBalances';
export { selectAvailable, selectWalletCurrency } from './selectors';
export { changeBalanceFromSocket, getWallets, setWalletCurrency } from './wallet/walletActions';
export type { BalanceMessage, WalletEntry } from './wallet/walletRecords';
export type * from './withdrawalRecords';
