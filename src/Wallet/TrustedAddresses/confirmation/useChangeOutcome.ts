import { useEffect } from 'react';

import { useWhileMounted } from '@/components/hooks/useWhileMounted';
import { type Answer, fieldError, isRejected } from '@/core/api/answer';
import { useAppDispatch } from '@/store/hooks';
import { showRejection } from '@/store/showServiceError';

import { clearError } from '../../state/trustedAddresses/trustedAddressesActions';

/** What both sheets do with the outcome of a change to the list. Call it in the sheet's body. */
export function useChangeOutcome(closeModal: () => void) {
  const dispatch = useAppDispatch();
  const closeOwnSheet = useWhileMounted(closeModal);

  useEffect(() => () => void dispatch(clearError()), [dispatch]);

  return {
    closeOwnSheet,
    /** Says why a change failed, unless one of the sheet's `fields` does. */
    tellFailure: (answer: Answer, ...fields: string[]) => {
      if (isRejected(answer) && !fieldError(answer, ...fields)) showRejection(answer);
    },
  };
}
