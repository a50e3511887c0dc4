import { useEffect, useState } from 'react';

import { useAppDispatch } from '@/store/hooks';

import type { WithdrawalWithoutReview } from '../../state/transactions/transactionRecords';
import { getTransactionIdsWithoutReview } from '../../state/transactions/transactionsActions';

/** The coin's withdrawals that await feedback, one at a time. They are read again whenever `occasion` changes. */
export function useReviewQueue(ticker: string, occasion: unknown) {
  const dispatch = useAppDispatch();
  const [queue, setQueue] = useState({ ticker, withdrawals: [] as WithdrawalWithoutReview[] });

  useEffect(() => {
    let isNewest = true;
    void dispatch(
      getTransactionIdsWithoutReview(ticker, (withdrawals) => {
        if (isNewest && withdrawals.length > 0) setQueue({ ticker, withdrawals });
      }),
    );
    return () => {
      isNewest = false;
    };
  }, [dispatch, ticker, occasion]);

  return {
    next: queue.ticker === ticker ? queue.withdrawals[0] : undefined,
    remove: ({ id }: WithdrawalWithoutReview) =>
      setQueue((held) => ({ ...held, withdrawals: held.withdrawals.filter((other) => other.id !== id) })),
  };
}
