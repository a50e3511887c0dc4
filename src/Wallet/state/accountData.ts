import type { AccountData } from '@/store/types';

export const walletAccountData: AccountData = {
  wallet: 'all',
  walletDetail: 'all',
  addresses: 'all',
  transactions: 'all',
  transactionDetail: 'all',
  trustedAddresses: 'all',
};
