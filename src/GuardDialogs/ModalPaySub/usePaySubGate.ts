import { useState } from 'react';
import { useStore } from 'react-redux';

import { isPositive } from '@/core/decimal';
import { navigate } from '@/core/navigationService';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectIsAuthorized, selectSubscriptionStatuses, selectZorLimit } from '@/store/selectors';
import { getCheckSubscriptionsZor, getListCheckSubscriptions } from '@/store/settings/actions/subscriptions';
import type { RootState } from '@/store/types';

import type { PaySubGate } from './records';

/** What has not been loaded counts as unpaid. */
const selectIsGatePaid = (state: RootState, gate: PaySubGate): boolean =>
  gate === 'noExchange' ? isPositive(selectZorLimit(state)) : Boolean(selectSubscriptionStatuses(state)[gate]?.status);

/** Guards the actions that need a payment. The screen draws `<ModalPaySubContainer {...gateDialog} />` once. */
export function usePaySubGate() {
  const store = useStore<RootState>();
  const dispatch = useAppDispatch();
  const [unpaid, setUnpaid] = useState<PaySubGate>();
  const isPaid = useAppSelector((state) => unpaid !== undefined && selectIsGatePaid(state, unpaid));

  /** Runs the action without a gate or if it is paid right now. Else a user is asked to pay, and a guest to sign in. */
  const passGate = (gate: PaySubGate | undefined, action?: () => unknown): boolean => {
    const isPassed = !gate || selectIsGatePaid(store.getState(), gate);
    if (isPassed) action?.();
    else if (selectIsAuthorized(store.getState())) {
      setUnpaid(gate);
      // It may have been paid on another device, or not been read: then this closes the dialog, and the next try passes.
      void (gate === 'noExchange' ? dispatch(getCheckSubscriptionsZor()) : dispatch(getListCheckSubscriptions()));
    } else navigate('Auth');
    return isPassed;
  };

  return { passGate, gateDialog: { name: unpaid, mode: 'gate' as const, isPaid, onClose: () => setUnpaid(undefined) } };
}
