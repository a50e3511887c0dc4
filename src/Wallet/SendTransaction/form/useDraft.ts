import { useIsFocused } from '@react-navigation/native';
import { useReducer, useState } from 'react';

import { useLoadOnFocus } from '@/components/hooks/useLoadOnFocus';
import { useEmptyAfterLostAnswer } from '@/components/hooks/useLostAnswer';

import type { WithdrawalRefill } from '../../state/withdrawalRecords';
import { draftReducer, emptyDraft } from './draft';

/** The form's draft. It takes each refill that the route is handed, and is checked afresh at each return to it. */
export function useDraft(walletName: string, refill: WithdrawalRefill | undefined) {
  const [draft, change] = useReducer(draftReducer, walletName, emptyDraft);

  // Both are followed while rendering, so that no frame offers to send what has just been sent.
  const [taken, setTaken] = useState<WithdrawalRefill>();
  if (refill && refill !== taken) {
    setTaken(refill);
    change({ type: 'refilled', refill });
  }

  const isFocused = useIsFocused();
  const [wasFocused, setWasFocused] = useState(isFocused);
  if (isFocused !== wasFocused) {
    setWasFocused(isFocused);
    if (isFocused) change({ type: 'returned' });
  }
  // A phone may have slept on the form, and the fees have changed.
  useLoadOnFocus((reason) => reason === 'missed' && change({ type: 'outdated' }));

  // The coins may be gone: the same taps must not send them again.
  useEmptyAfterLostAnswer('transactions', walletName.toUpperCase(), () => change({ type: 'sumEntered', text: '' }));

  return [draft, change] as const;
}
