import type { TransactionInfo } from '../transactions/transactionRecords';
import {
  type AskedTransaction,
  type TransactionDetailAction,
  transactionDetailActionTypes as types,
} from './transactionDetailActionTypes';

type TransactionDetailState = {
  transactionInfo: TransactionInfo | null;
  transactionInfoFor: AskedTransaction | null;
  loading: boolean;
  resendLoading: boolean;
};

const initialTransactionDetailState: TransactionDetailState = {
  transactionInfo: null,
  transactionInfoFor: null,
  loading: false,
  resendLoading: false,
};

export function TransactionDetailReducers(
  state = initialTransactionDetailState,
  action: TransactionDetailAction,
): TransactionDetailState {
  switch (action.type) {
    case types.RESEND_EMAIL:
      return { ...state, resendLoading: true };
    case types.RESEND_EMAIL_SUCCESS:
    case types.RESEND_EMAIL_FAIL:
      return { ...state, resendLoading: false };
    case types.GET_TRANSACTION_INFO:
      return { ...state, loading: true };
    case types.GET_TRANSACTION_INFO_SUCCESS:
      return { ...state, loading: false, transactionInfo: action.transactionInfo, transactionInfoFor: action.asked };
    case types.GET_TRANSACTION_INFO_FAIL:
      return { ...state, loading: false };
    default:
      return state;
  }
}
