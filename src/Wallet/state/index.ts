export { reloadAfterUnknownOutcome } from './reloadAfterUnknownOutcome';
export { selectAvailable, selectWalletCurrency } from './selectors';
export { changeBalanceFromSocket, getWallets, setWalletCurrency } from './walletActions';
export type { BalanceMessage } from './walletRecords';
export type * from './withdrawalRecords';
