import { errorsOf } from '@/core/api/answer';
import { apiClient } from '@/core/api/apiClient';
import { readPages } from '@/core/api/readPages';
import { toFlag } from '@/core/helpers/toFlag';
import { toRecords } from '@/core/helpers/toList';
import { selectLang } from '@/store/selectors';
import type { RequestThunk } from '@/store/types';

import { selectStructureTransactions, selectTradeTransactions } from '../selectors';
import type {
  TransactionFilter,
  TransactionItem,
  TransactionPage,
  WithdrawalWithoutReview,
} from './transactionRecords';
import { transactionsActionTypes as types } from './transactionsActionTypes';

export const TRANSACTIONS_PER_PAGE = 5;

// One history is on show at a time, so both kinds share a request.
const slot = 'transactions.list';

const toRow = (row: TransactionItem): TransactionItem => ({
  ...row,
  type: Number(row.type),
  confirmed: toFlag(row.confirmed),
  canResend: toFlag(row.canResend),
  outputs: toRecords(row.outputs),
});

function withRows(page: TransactionPage | undefined): TransactionPage {
  const list = toRecords<TransactionItem>(page?.list)?.map(toRow);
  return page && list ? { ...page, list } : { ...page, list: [], page: 1, lastPage: 0 };
}

/** `isAgain`: page 1 is for the list that is shown, which is read again as far as it is held. */
export const getTradeTransactions =
  (
    currency: string,
    page: number,
    limit: number,
    transactionType: TransactionFilter,
    isAgain = false,
  ): RequestThunk<TransactionPage> =>
  async (dispatch, getState) => {
    const list = { currency, transactionType };
    const loadMore = page > 1;
    dispatch({ type: loadMore || isAgain ? types.GET_TRANSACTIONS_MORE : types.GET_TRANSACTIONS, ...list });
    const get = (number: number) =>
      apiClient.get<TransactionPage>(
        '/v2/mobile/transactions/list',
        { currency, type: transactionType || undefined, page: number, limit, lang: selectLang(getState()) },
        { slot },
      );
    const held = isAgain && selectTradeTransactions(getState(), currency, transactionType).data;
    const { answer, found } = await readPages(page, held ? held.page - 1 : page, get, withRows);
    if (found) {
      dispatch({ type: types.GET_TRANSACTIONS_SUCCESS, ...list, data: found, loadMore });
    } else if (answer.kind !== 'cancelled') {
      dispatch({ type: types.GET_TRANSACTIONS_FAIL, ...list, errors: errorsOf(answer) });
    }
    return answer;
  };

export const getStructuresTransactions =
  (
    currency: string,
    page: number,
    limit: number,
    transactionType: TransactionFilter,
    address: string,
    isAgain = false,
  ): RequestThunk<TransactionPage> =>
  async (dispatch, getState) => {
    const list = { address, transactionType };
    const loadMore = page > 1;
    dispatch({
      type: loadMore || isAgain ? types.GET_STRUCTURES_TRANSACTIONS_MORE : types.GET_STRUCTURES_TRANSACTIONS,
      ...list,
    });
    const get = (number: number) =>
      apiClient.get<TransactionPage>(
        '/v2/mobile/transactions/kelm-list',
        { currency, type: transactionType || undefined, page: number, limit, lang: selectLang(getState()), address },
        { slot },
      );
    const held = isAgain && selectStructureTransactions(getState(), address, transactionType).data;
    const { answer, found } = await readPages(page, held ? held.page - 1 : page, get, withRows);
    if (found) {
      dispatch({ type: types.GET_STRUCTURES_TRANSACTIONS_SUCCESS, ...list, data: found, loadMore });
    } else if (answer.kind !== 'cancelled') {
      dispatch({ type: types.GET_STRUCTURES_TRANSACTIONS_FAIL, ...list, errors: errorsOf(answer) });
    }
    return answer;
  };

/** Loads the first page of a coin's history again: of the list that the user looked at last, if that was this coin's. */
export const reloadTransactions =
  (currency: string): RequestThunk<TransactionPage> =>
  (dispatch, getState) => {
    const last = getState().transactions.lastAsked;
    if (last && 'address' in last && currency === 'ZOR') {
      return dispatch(
        getStructuresTransactions(currency, 1, TRANSACTIONS_PER_PAGE, last.transactionType, last.address),
      );
    }
    const filter = last && 'currency' in last && last.currency === currency ? last.transactionType : 0;
    return dispatch(getTradeTransactions(currency, 1, TRANSACTIONS_PER_PAGE, filter));
  };

/** Asks for the finished withdrawals of a coin on which the user has left no feedback. */
export const getTransactionIdsWithoutReview =
  (currency: string, onResult: (withdrawals: WithdrawalWithoutReview[]) => void): RequestThunk =>
  async (_dispatch, getState) => {
    const lang = selectLang(getState());
    const answer = await apiClient.get<WithdrawalWithoutReview[]>('/v2/mobile/transactions/without-review', {
      lang,
      currency,
    });
    const withdrawals = answer.kind === 'success' && toRecords<WithdrawalWithoutReview>(answer.params);
    if (withdrawals) onResult(withdrawals);
    return answer;
  };
