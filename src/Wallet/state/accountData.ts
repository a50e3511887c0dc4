import type { AccountData } from '@/store/types';

export const walletAccountData = {
  wallet: 'all',
  walletDetail: 'all',
  addresses: 'all',
  transactions: 'all',
  transactionDetail: 'all',
  trustedAddresses: 'all',
} satisfies AccountData;
