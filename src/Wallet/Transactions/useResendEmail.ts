import { useEffect, useState } from 'react';

import { translate } from '@/core/localeService';
import { Toast } from '@/core/toast';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { selectIsResendingEmail } from '../state/selectors';
import { resendEmail } from '../state/transactionDetail/transactionDetailActions';
import type { TransactionItem } from '../state/transactions/transactionRecords';

const LOCK_MS = 10 * 60 * 1000;

export type Resend = ReturnType<typeof useResendEmail>;

/** Has a withdrawal's confirmation link mailed again. After each mail no row offers it for ten minutes. */
export function useResendEmail(currency: string) {
  const dispatch = useAppDispatch();
  const isSending = useAppSelector(selectIsResendingEmail);
  const [isLocked, setIsLocked] = useState(false);

  useEffect(() => {
    if (!isLocked) return;
    const timer = setTimeout(() => setIsLocked(false), LOCK_MS);
    return () => clearTimeout(timer);
  }, [isLocked]);

  const sent = () => {
    setIsLocked(true);
    Toast.show({ message: translate('transactions.letterWithNewLinkConfirmWithdrawalBeenSent'), type: 'success' });
  };

  return {
    isLocked,
    isSending,
    send: ({ id }: TransactionItem) => void dispatch(resendEmail(currency, id, sent, showRefusal)),
  };
}

const showRefusal = (text: string | undefined) =>
  Toast.show({ message: text || translate('transactions.noLeftTenMinutes'), type: 'error' });
