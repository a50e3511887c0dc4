import {
  errorText,
  fieldError,
  isOutcomeUnknown,
  isRecord,
  isRejected,
  type Rejection,
  TECHNICAL_WORK_CODE,
} from '@/core/api/answer';
import { apiClient } from '@/core/api/apiClient';
import { toPlain } from '@/core/decimal';
import { toFlag } from '@/core/helpers/toFlag';
import { translate } from '@/core/localeService';
import { asSeconds, type LockSeconds } from '@/PinCode/state';
import { reportUnknownOutcome } from '@/store/app/unknownOutcomes';
import { selectLang } from '@/store/selectors';
import { sharedPinCodeActionTypes as types } from '@/store/sharedActionTypes';
import type { RequestThunk } from '@/store/types';

import { reloadAfterUnknownOutcome } from './reloadAfterUnknownOutcome';
import type { TransactionData } from './withdrawalRecords';

type Outcomes = {
  /** With `showModal` the coins leave only after the user has followed a link in an e-mail. */
  onSuccess: (showModal: boolean) => void;
  /** Every failure but a wrong PIN and a lock-out. No message comes where another notice tells of it. */
  onFail: (message?: string) => void;
  onLock: (seconds: LockSeconds) => void;
};

const UNAUTHORIZED = 401;

function feeFields({ walletName, isVordaAddress, networkFeePriority, ...fees }: TransactionData) {
  if (isVordaAddress) return { commission_offchain: toPlain(fees.networkCommission) };
  const ticker = walletName.toUpperCase();
  return {
    on_chain_btc_commission_priority: ticker === 'BTC' ? networkFeePriority : undefined,
    commission_profit: toPlain(fees.platformCommission),
    commission_onchain: ticker === 'PZM' ? '0' : toPlain(fees.networkCommission),
  };
}

const fieldErrorsOf = ({ params }: Rejection) => (isRecord(params) ? params : {});

/** What the service says of the PIN: a text for a wrong one, the seconds for a lock-out. */
function pinVerdictOf(rejection: Rejection) {
  const [first]: unknown[] = [fieldErrorsOf(rejection).code].flat();
  return asSeconds(first) ?? fieldError(rejection, 'code');
}

function feeErrorOf(rejection: Rejection) {
  const fees = ['commission_onchain', 'commission_offchain', 'commission_profit'];
  const listed = fees.find((fee) => Array.isArray(fieldErrorsOf(rejection)[fee]));
  return listed && fieldError(rejection, listed)?.replace('<p>', '').replace('<br />', '').replace('</p>', '');
}

function messageOf(rejection: Rejection) {
  if (isOutcomeUnknown(rejection) || rejection.code === TECHNICAL_WORK_CODE) return undefined;
  if (rejection.status === UNAUTHORIZED) return translate('added.somethingWentWrong');
  if (rejection.data === 'USER_IS_ON_MORATORIUM') return translate('transactions.userUnderMoratoryError');
  const ofForm = fieldError(rejection, 'message', 'public', 'address', 'amount') ?? feeErrorOf(rejection);
  return ofForm ?? errorText(rejection) ?? translate('added.somethingWentWrong');
}

/** Sends a withdrawal with the PIN as its confirmation. ZOR leaves a structure address unless `isTradeBalanceZOR`. */
export const confirmTransactionWithPin =
  (data: TransactionData, code: string, outcomes: Outcomes, isTradeBalanceZOR?: boolean): RequestThunk =>
  async (dispatch, getState) => {
    dispatch({ type: types.CONFIRM_TRANSACTION_WITH_PIN });
    const isFromStructure = data.walletName === 'ZOR' && !isTradeBalanceZOR;
    const answer = await apiClient.post<{ showModal?: boolean } | null>(
      isFromStructure ? '/v2/mobile/transactions/send-kelm' : '/v2/mobile/transactions/send',
      {
        currency: data.walletName,
        amount: toPlain(data.sum),
        address: data.address,
        comment: data.publicMessage || undefined,
        code,
        public: data.walletName.toUpperCase() === 'PZM' ? data.publicKey : undefined,
        kelmAddress: isFromStructure ? data.kelmAddress : undefined,
        ...feeFields(data),
        lang: selectLang(getState()),
      },
      { movesMoney: true },
    );

    if (answer.kind === 'success') {
      dispatch({ type: types.CONFIRM_TRANSACTION_WITH_PIN_SUCCESS });
      outcomes.onSuccess(toFlag(answer.params?.showModal));
      return answer;
    }

    const verdict = isRejected(answer) && !isOutcomeUnknown(answer) ? pinVerdictOf(answer) : undefined;
    const seconds = asSeconds(verdict);
    dispatch({ type: types.CONFIRM_TRANSACTION_WITH_PIN_FAIL });
    if (verdict !== undefined && seconds === undefined) {
      dispatch({ type: types.VALIDATE_PINCODE_FAIL, textError: verdict });
      return answer;
    }
    if (seconds !== undefined) outcomes.onLock(seconds);
    else if (isRejected(answer)) outcomes.onFail(messageOf(answer));
    if (isOutcomeUnknown(answer)) {
      dispatch(reportUnknownOutcome('transactions', data.walletName));
      dispatch(reloadAfterUnknownOutcome());
    }
    return answer;
  };
