import { useEffect } from 'react';

import { useWhileMounted } from '@/components/hooks/useWhileMounted';
import { type Answer, isOutcomeUnknown, isRejected } from '@/core/api/answer';
import { translate } from '@/core/localeService';
import { Toast } from '@/core/toast';
import { useAppDispatch } from '@/store/hooks';

import { clearError, getTrustedAddresses } from '../../state/trustedAddresses/trustedAddressesActions';

/** What both sheets do with the outcome of a change to a coin's list. Call it in the sheet's body. */
export function useChangeOutcome(ccy: string, closeModal: () => void) {
  const dispatch = useAppDispatch();
  const closeOwnSheet = useWhileMounted(closeModal);

  useEffect(() => () => void dispatch(clearError()), [dispatch]);

  return {
    closeOwnSheet,
    /** Without an answer the change may still have been made, which only the list can tell. */
    reloadIfUnknown: (answer: Answer) => {
      if (!isRejected(answer) || !isOutcomeUnknown(answer)) return;
      // The client announces a server error by itself.
      if (answer.status !== 500) Toast.show({ message: translate('added.somethingWentWrong'), type: 'error' });
      void dispatch(getTrustedAddresses(ccy));
    },
  };
}
