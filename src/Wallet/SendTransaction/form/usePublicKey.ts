import { useEffect } from 'react';

import { translate } from '@/core/localeService';
import { Toast } from '@/core/toast';
import { useAppDispatch } from '@/store/hooks';

import { isWellFormedAddress } from '../../rules/addressFormat';
import { getPublicByAddress } from '../../state/addresses/addressesActions';
import { compareAddressAndPublicKey } from '../../state/trustedAddresses/trustedAddressesActions';
import { type ChangeDraft, destinationOf, type Draft } from './draft';
import { useServiceCheck } from './useServiceCheck';

/** `unchecked`: the comparison failed on the way. The service makes it again when the coins are sent. */
export type KeyStatus = 'waiting' | 'matching' | 'mismatching' | 'unchecked';

/** Fills in the public key of a PZM destination, and tells whether the key in the form belongs to it. */
export function usePublicKey(draft: Draft, change: ChangeDraft): KeyStatus {
  const dispatch = useAppDispatch();
  const { needsKeyLookup, checkQR, focus } = draft;
  const address = destinationOf(draft);
  const publicKey = draft.publicKey.trim();

  useEffect(() => {
    if (!needsKeyLookup) return;
    let isCurrent = true;
    const onFound = (found: string) => change({ type: 'keyLookedUp', address, publicKey: found });
    const onMissing = () => {
      if (!isCurrent) return;
      change({ type: 'keyLookedUp', address });
      if (!checkQR) Toast.show({ message: translate('sendTransacrion.isNotActivatedAddressWarning'), type: 'warning' });
    };
    void dispatch(getPublicByAddress(address, onFound, onMissing));
    return () => {
      isCurrent = false;
    };
  }, [needsKeyLookup, address, checkQR, change, dispatch]);

  const hasPair = draft.walletName === 'PZM' && isWellFormedAddress('PZM', address) && publicKey !== '';
  const isDue = hasPair && !needsKeyLookup && focus !== 'address' && focus !== 'publicKey';
  const verdict = useServiceCheck([address, publicKey, draft.checkRound], isDue, () =>
    dispatch(compareAddressAndPublicKey(address, publicKey)),
  );

  if (needsKeyLookup || verdict.status === 'waiting') return 'waiting';
  if (verdict.status === 'accepted') return 'matching';
  return verdict.status === 'refused' && verdict.rejection.kind === 'refusal' ? 'mismatching' : 'unchecked';
}
