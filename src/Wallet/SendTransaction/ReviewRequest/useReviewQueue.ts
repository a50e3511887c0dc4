/*
 * Loads the list and keeps it together with its ticker, so that after a change of coin the old
 * list offers no `next` while the new one is on its way.
 */
import { useEffect, useState } from 'react';

import { useAppDispatch } from '@/store/hooks';

import type { WithdrawalWithoutReview } from '../../state/transactions/transactionRecords';
import { getTransactionIdsWithoutReview } from '../../state/transactions/transactionsActions';

/** The coin's withdrawals that await feedback, one at a time. `reload` and a new `occasion` read them again. */
export function useReviewQueue(ticker: string, occasion: unknown) {
  const dispatch = useAppDispatch();
  const [queue, setQueue] = useState({ ticker, withdrawals: [] as WithdrawalWithoutReview[] });
  const [round, setRound] = useState(0);

  useEffect(() => {
    // The cleanup outdates this read, so a slow answer can't overwrite the list of a later one.
    let isNewest = true;
    void dispatch(
      getTransactionIdsWithoutReview(ticker, (withdrawals) => {
        if (isNewest) setQueue({ ticker, withdrawals });
      }),
    );
    return () => {
      isNewest = false;
    };
  }, [dispatch, ticker, occasion, round]);

  return {
    next: queue.ticker === ticker ? queue.withdrawals[0] : undefined,
    reload: () => setRound(round + 1),
    // Drops the entry without a new read, and the one behind it becomes `next`.
    remove: ({ id }: WithdrawalWithoutReview) =>
      setQueue((held) => ({ ...held, withdrawals: held.withdrawals.filter((other) => other.id !== id) })),
  };
}
