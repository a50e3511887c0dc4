export { reloadAfterUnknownOutcome } from './reloadAfterUnknownOutcome';
export { selectAvailable, selectWalletCurrency, selectWalletEntry, selectWallets } from './selectors';
export { changeBalanceFromSocket, getWallets, setWalletCurrency } from './walletActions';
export type { BalanceMessage, WalletEntry } from './walletRecords';
export type * from './withdrawalRecords';
