import { useState } from 'react';

import { useLoadOnFocus } from '@/components/hooks/useLoadOnFocus';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectLang } from '@/store/selectors';

import { selectIsTransactionInfoLoading, selectTransactionInfo } from '../state/selectors';
import { getTransactionInfo, getZorTransactionInfo } from '../state/transactionDetail/transactionDetailActions';
import type { TransactionItem } from '../state/transactions/transactionRecords';

/** Loads the detail of a row of the history. Once it has stopped loading, no `info` means a failure. */
export function useTransactionInfo(currency: string, { id, tx, type }: TransactionItem) {
  const dispatch = useAppDispatch();
  const lang = useAppSelector(selectLang);
  const zorHash = currency === 'ZOR' && tx && tx !== '-' ? tx : undefined;
  const asked = zorHash ? { currency, id: zorHash, type } : { currency, id };
  const info = useAppSelector((state) => selectTransactionInfo(state, asked));
  const isRunning = useAppSelector(selectIsTransactionInfoLoading);
  const [isAnswered, setIsAnswered] = useState(false);

  const reload = () => {
    const request = zorHash ? getZorTransactionInfo(currency, zorHash, type) : getTransactionInfo(currency, id);
    void dispatch(request).then(() => setIsAnswered(true));
  };
  // A withdrawal is confirmed by a mailed link, for which its user leaves the application.
  useLoadOnFocus(reload, `${Object.values(asked).join(' ')} ${lang}`);

  return { info, isLoading: !isAnswered || (isRunning && !info), reload };
}
