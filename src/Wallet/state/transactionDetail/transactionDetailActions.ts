import { errorsOf, errorText, isOutcomeUnknown, isRecord, isRejected } from '@/core/api/answer';
import { apiClient } from '@/core/api/apiClient';
import { toFlag } from '@/core/helpers/toFlag';
import { toId } from '@/core/helpers/toId';
import { translate } from '@/core/localeService';
import { Toast } from '@/core/toast';
import { selectLang } from '@/store/selectors';
import type { RequestThunk } from '@/store/types';

import type { TransactionInfo, TransactionItem } from '../transactions/transactionRecords';
import { type AskedTransaction, transactionDetailActionTypes as types } from './transactionDetailActionTypes';

/** Has the link that confirms a withdrawal sent again. `onFail` gets the reason, unless the service kept it to itself. */
export const resendEmail =
  (
    currency: string,
    id: TransactionItem['id'],
    onSuccess: () => void,
    onFail: (text: string | undefined) => void,
  ): RequestThunk =>
  async (dispatch, getState) => {
    dispatch({ type: types.RESEND_EMAIL });
    const answer = await apiClient.post('/v2/mobile/transactions/resend-email', {
      lang: selectLang(getState()),
      currency: currency.toUpperCase(),
      id,
    });
    if (answer.kind === 'success') {
      dispatch({ type: types.RESEND_EMAIL_SUCCESS });
      onSuccess();
    } else if (isRejected(answer)) {
      dispatch({ type: types.RESEND_EMAIL_FAIL, errors: errorsOf(answer) });
      onFail(errorText(answer) ?? (isOutcomeUnknown(answer) ? translate('added.noAnswer') : undefined));
    }
    return answer;
  };

/** Only ZOR has a status that is no number. */
const toInfo = (currency: string, sent: TransactionInfo): TransactionInfo => ({
  ...sent,
  type: Number(sent.type),
  in: toFlag(sent.in),
  confirmed: toFlag(sent.confirmed),
  status: currency === 'ZOR' ? sent.status : (toId(sent.status) ?? sent.status),
});

const loadInfo =
  (path: string, asked: AskedTransaction): RequestThunk<TransactionInfo> =>
  async (dispatch, getState) => {
    dispatch({ type: types.GET_TRANSACTION_INFO });
    const answer = await apiClient.get<TransactionInfo>(
      path,
      { lang: selectLang(getState()), ...asked },
      { slot: 'transactionDetail.info' },
    );
    if (answer.kind === 'success' && isRecord(answer.params)) {
      const transactionInfo = toInfo(asked.currency, answer.params);
      dispatch({ type: types.GET_TRANSACTION_INFO_SUCCESS, transactionInfo, asked });
    } else if (answer.kind !== 'cancelled') {
      dispatch({ type: types.GET_TRANSACTION_INFO_FAIL, errors: errorsOf(answer) });
    }
    return answer;
  };

export const getTransactionInfo =
  (currency: string, id: TransactionItem['id']): RequestThunk<TransactionInfo> =>
  async (dispatch) => {
    const answer = await dispatch(loadInfo('/v2/mobile/transactions/info', { currency, id }));
    if (answer.kind === 'failure' && answer.data === 'NOT_FOUND') {
      Toast.show({ message: translate('transactionDetail.transactionNotFound'), type: 'error' });
    }
    return answer;
  };

export const getZorTransactionInfo = (currency: string, hash: string, type: number) =>
  loadInfo('/v2/mobile/transactions/zor-transaction-info', { currency, id: hash, type });
