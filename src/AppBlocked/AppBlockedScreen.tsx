/*
 * Connects the lock notice to navigation, the stored lock and the sign-out. There are two ways
 * out: the lock runs out and leave picks the next screen, or the user resets the PIN and is signed
 * out.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';

import { closeOwnRoute } from '@/components/stack/closeOwnRoute';
import { useBackKey } from '@/components/stack/useBackKey';
import { push } from '@/core/navigationService';
import type { ScreenProps } from '@/core/routes';
import { hasStoredPin, lockMark } from '@/PinCode/state';
import { useAppDispatch } from '@/store/hooks';
import { logout } from '@/store/settings/actions/logout';

import { AppBlocked } from './AppBlocked';

export function AppBlockedScreen({ navigation, route }: ScreenProps<'AppBlocked'>) {
  const { countSeconds, isGenerateCodePin, isActivationKeyCodePin } = route.params;
  const dispatch = useAppDispatch();
  const [isResetting, setResetting] = useState(false);
  useBackKey();

  const leave = async () => {
    // A lock that runs out during a reset must not open another screen while the sign-out is under
    // way.
    if (isResetting) return;
    // In these two cases only this route closes, and the lock mark is left alone.
    if (isGenerateCodePin || isActivationKeyCodePin) return closeOwnRoute(navigation, route);
    await lockMark.clear();
    if (await hasStoredPin()) push('PinCode', { isSettings: false, noPIN: false });
    // Without a stored PIN it was the password form or the confirmation after it, which still stands below.
    else closeOwnRoute(navigation, route);
  };

  const resetPin = async () => {
    // Stays true from here on, which keeps the button disabled and leave without effect.
    setResetting(true);
    await lockMark.clear();
    await dispatch(logout(true));
  };

  return (
    <AppBlocked
      countSeconds={Number(countSeconds) || 0}
      isFocused={useIsFocused()}
      isResetting={isResetting}
      onEnd={() => void leave()}
      onResetPin={() => void resetPin()}
    />
  );
}
