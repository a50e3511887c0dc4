import type { Failure } from '@/core/api/answer';
import type { ActionOf } from '@/store/actionOf';

import type { TransactionInfo, TransactionItem } from '../transactions/transactionRecords';

export const transactionDetailActionTypes = {
  RESEND_EMAIL: 'RESEND_EMAIL',
  RESEND_EMAIL_SUCCESS: 'RESEND_EMAIL_SUCCESS',
  RESEND_EMAIL_FAIL: 'RESEND_EMAIL_FAIL',
  GET_TRANSACTION_INFO: 'GET_TRANSACTION_INFO',
  GET_TRANSACTION_INFO_SUCCESS: 'GET_TRANSACTION_INFO_SUCCESS',
  GET_TRANSACTION_INFO_FAIL: 'GET_TRANSACTION_INFO_FAIL',
} as const;

/** The row's id or, for ZOR, its hash and the direction in which the user saw it. */
export type AskedTransaction = { currency: string; id: TransactionItem['id']; type?: number };

export type TransactionDetailAction = ActionOf<
  typeof transactionDetailActionTypes,
  {
    RESEND_EMAIL_FAIL: { errors?: Failure };
    GET_TRANSACTION_INFO_SUCCESS: { transactionInfo: TransactionInfo; asked: AskedTransaction };
    GET_TRANSACTION_INFO_FAIL: { errors?: Failure };
  }
>;
