import type { Failure } from '@/core/api/answer';
import type { ActionOf } from '@/store/actionOf';

import type { TransactionInfo } from '../transactions/transactionRecords';

export const transactionDetailActionTypes = {
  RESEND_EMAIL: 'RESEND_EMAIL',
  RESEND_EMAIL_SUCCESS: 'RESEND_EMAIL_SUCCESS',
  RESEND_EMAIL_FAIL: 'RESEND_EMAIL_FAIL',
  GET_TRANSACTION_INFO: 'GET_TRANSACTION_INFO',
  GET_TRANSACTION_INFO_SUCCESS: 'GET_TRANSACTION_INFO_SUCCESS',
  GET_TRANSACTION_INFO_FAIL: 'GET_TRANSACTION_INFO_FAIL',
} as const;

export type TransactionDetailAction = ActionOf<
  typeof transactionDetailActionTypes,
  {
    RESEND_EMAIL_FAIL: { errors?: Failure };
    GET_TRANSACTION_INFO_SUCCESS: { transactionInfo: TransactionInfo; currency: string; id: string };
    GET_TRANSACTION_INFO_FAIL: { errors?: Failure };
  }
>;
