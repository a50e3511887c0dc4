import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { isDenied } from '@/core/api/answer';
import { translate } from '@/core/localeService';
import { Toast } from '@/core/toast';
import { useAppDispatch } from '@/store/hooks';

import { isWellFormedAddress } from '../../rules/addressFormat';
import { getPublicByAddress } from '../../state/addresses/addressesActions';
import { compareAddressAndPublicKey } from '../../state/trustedAddresses/trustedAddressesActions';
import { type ChangeDraft, destinationOf, type Draft } from './draft';
import { RETRY_DELAY, useServiceCheck } from './useServiceCheck';

/**
 * `unchecked`: the comparison failed on the way. The service makes it again when the coins are sent. A coin without keys
 * has none that could fail to match.
 */
export type KeyStatus = 'waiting' | 'matching' | 'mismatching' | 'unchecked';

/** Fills in the public key of a PZM destination, and tells whether the key in the form belongs to it. */
export function usePublicKey(draft: Draft, change: ChangeDraft): KeyStatus {
  const dispatch = useAppDispatch();
  const mustLookUp = useIsFocused() && draft.needsKeyLookup;
  const { needsKeyLookup, focus } = draft;
  const address = destinationOf(draft);
  const publicKey = draft.publicKey.trim();
  const hasScannedKey = draft.checkQR && publicKey !== '';

  useEffect(() => {
    if (!mustLookUp) return;
    let isCurrent = true;
    let retry: ReturnType<typeof setTimeout>;
    const lookUp = async () => {
      let found: string | undefined;
      const answer = await dispatch(getPublicByAddress(address, (key) => (found = key)));
      if (!isCurrent) return;
      // Only the service's word makes an address one without a key.
      if (answer.kind !== 'success' && !isDenied(answer)) {
        retry = setTimeout(() => void lookUp(), RETRY_DELAY);
        return;
      }
      change({ type: 'keyLookedUp', address, publicKey: found });
      if (!found && !hasScannedKey)
        Toast.show({ message: translate('sendTransacrion.isNotActivatedAddressWarning'), type: 'warning' });
    };
    void lookUp();
    return () => {
      isCurrent = false;
      clearTimeout(retry);
    };
  }, [mustLookUp, address, hasScannedKey, change, dispatch]);

  const hasPair = draft.walletName === 'PZM' && isWellFormedAddress('PZM', address) && publicKey !== '';
  const isDue = hasPair && !needsKeyLookup && focus !== 'address' && focus !== 'publicKey';
  const verdict = useServiceCheck([address, publicKey, draft.checkRound], isDue, () =>
    dispatch(compareAddressAndPublicKey(address, publicKey)),
  );

  if (draft.walletName !== 'PZM') return 'matching';
  if (needsKeyLookup || verdict.status === 'waiting') return 'waiting';
  if (verdict.status === 'accepted') return 'matching';
  return verdict.status === 'refused' && verdict.rejection.kind === 'refusal' ? 'mismatching' : 'unchecked';
}
