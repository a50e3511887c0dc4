import type { Failure } from '@/core/api/answer';
import type { ActionOf } from '@/store/actionOf';

import type { TransactionFilter, TransactionPage } from './transactionRecords';

export const transactionsActionTypes = {
  GET_TRANSACTIONS: 'GET_TRANSACTIONS',
  GET_TRANSACTIONS_MORE: 'GET_TRANSACTIONS_MORE',
  GET_TRANSACTIONS_SUCCESS: 'GET_TRANSACTIONS_SUCCESS',
  GET_TRANSACTIONS_FAIL: 'GET_TRANSACTIONS_FAIL',
  GET_STRUCTURES_TRANSACTIONS: 'GET_STRUCTURES_TRANSACTIONS',
  GET_STRUCTURES_TRANSACTIONS_MORE: 'GET_STRUCTURES_TRANSACTIONS_MORE',
  GET_STRUCTURES_TRANSACTIONS_SUCCESS: 'GET_STRUCTURES_TRANSACTIONS_SUCCESS',
  GET_STRUCTURES_TRANSACTIONS_FAIL: 'GET_STRUCTURES_TRANSACTIONS_FAIL',
} as const;

type TradeList = { currency: string; transactionType: TransactionFilter };
type StructureList = { address: string; transactionType: TransactionFilter };
type Received = { data: TransactionPage; loadMore: boolean };

/** Names one list: a coin's trade history or a structure address's, under a filter. */
export type TransactionList = TradeList | StructureList;

export type TransactionsAction = ActionOf<
  typeof transactionsActionTypes,
  {
    GET_TRANSACTIONS: TradeList;
    GET_TRANSACTIONS_MORE: TradeList;
    GET_TRANSACTIONS_SUCCESS: TradeList & Received;
    GET_TRANSACTIONS_FAIL: TradeList & { errors?: Failure };
    GET_STRUCTURES_TRANSACTIONS: StructureList;
    GET_STRUCTURES_TRANSACTIONS_MORE: StructureList;
    GET_STRUCTURES_TRANSACTIONS_SUCCESS: StructureList & Received;
    GET_STRUCTURES_TRANSACTIONS_FAIL: StructureList & { errors?: Failure };
  }
>;
