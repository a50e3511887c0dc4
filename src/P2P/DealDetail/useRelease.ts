import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';

import { navigate } from '@/core/navigationService';
import { onBackground } from '@/platform/appState';
import { useAppDispatch } from '@/store/hooks';
import { get2FA } from '@/store/settings/actions/secondFactors';
import { showRejection } from '@/store/showServiceError';

import { get2FAMethod } from '../state/deals/dealSelectors';

/** The way to the PIN that releases the coins. It opens only once the user's second factors were read in this visit. */
export function useRelease(dealId: number) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const [isAsking, setIsAsking] = useState(false);
  const visitRef = useRef<{ knowsMethods: boolean }>(undefined);

  useEffect(() => {
    if (!isFocused) return undefined;
    const begin = () => void (visitRef.current = { knowsMethods: false });
    begin();
    // Who comes back from another application must not find a keypad that has opened meanwhile.
    const stopWatching = onBackground(begin);
    return () => {
      stopWatching();
      visitRef.current = undefined;
    };
  }, [isFocused]);

  const loadMethods = () => {
    const visit = visitRef.current;
    return dispatch(get2FA(() => visit && (visit.knowsMethods = true)));
  };

  const release = async () => {
    const visit = visitRef.current;
    if (!visit?.knowsMethods) {
      setIsAsking(true);
      const answer = await loadMethods();
      setIsAsking(false);
      showRejection(answer);
    }
    if (!visit?.knowsMethods || visit !== visitRef.current) return;
    const method = dispatch((_, getState) => get2FAMethod(getState()));
    navigate('ConfirmDealGenerateCode', { isDealGenerateConfirm: true, dealId, method });
  };

  return { loadMethods, release, isAsking };
}
