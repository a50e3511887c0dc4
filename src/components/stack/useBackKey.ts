import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { addBackHandler } from '@/platform/backKey';

import { isAnyWindowShown } from '../windows/host/windowQueue';

/** Takes the back key while the screen has the focus and `active` holds. Without `onPress` the key does nothing. */
export const useBackKey = (active = true, onPress?: () => void): void => {
  const focused = useIsFocused();
  const press = useEffectEvent(() => {
    // The key is the window's, also when this screen came up under it later and so is asked first.
    if (isAnyWindowShown()) return false;
    onPress?.();
    return true;
  });
  useEffect(() => (focused && active ? addBackHandler(() => press()) : undefined), [focused, active]);
};
