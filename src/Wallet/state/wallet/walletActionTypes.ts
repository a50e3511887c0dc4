import type { Failure } from '@/core/api/answer';
import type { Numeric } from '@/core/decimal';
import type { ActionOf } from '@/store/actionOf';

import type { BalanceMessage, SentBalances, WalletDetails, WalletList } from './walletRecords';

export const walletActionTypes = {
  GET_WALLETS: 'GET_WALLETS',
  GET_WALLETS_SUCCESS: 'GET_WALLETS_SUCCESS',
  GET_WALLETS_FAIL: 'GET_WALLETS_FAIL',
  GET_WALLET: 'GET_WALLET',
  GET_WALLET_SUCCESS: 'GET_WALLET_SUCCESS',
  GET_WALLET_FAIL: 'GET_WALLET_FAIL',
  SET_WALLET_CURRENCY: 'SET_WALLET_CURRENCY',
  CHANGE_BALANCE_FROM_SOCKET: 'CHANGE_BALANCE_FROM_SOCKET',
} as const;

export type WalletAction = ActionOf<
  typeof walletActionTypes,
  {
    GET_WALLETS_SUCCESS: { wallets: WalletList['list']; totalUSD: Numeric; user_head_currency: string };
    GET_WALLETS_FAIL: { errors?: Failure };
    GET_WALLET: { currency: string; walletDetailLoading: boolean };
    GET_WALLET_SUCCESS: { walletResponse: SentBalances & WalletDetails; currency: string };
    GET_WALLET_FAIL: { errors?: Failure };
    SET_WALLET_CURRENCY: { currency: string };
    CHANGE_BALANCE_FROM_SOCKET: { message: BalanceMessage };
  }
>;
