import { useEffect, useEffectEvent } from 'react';

import { useLostAnswer } from '@/components/hooks/useLostAnswer';
import { closeOwnRoute } from '@/components/stack/closeOwnRoute';
import type { ScreenProps } from '@/core/routes';
import { PinModeScreen, useCloseWhenLeft } from '@/PinCode';
import { onBackground } from '@/platform/appState';
import { useAppSelector } from '@/store/hooks';
import { selectIsPinStepRunning } from '@/store/selectors';

import { releaseMode } from './releaseMode';

/** Asks for the PIN that releases a deal's coins. */
export function ConfirmDealGenerateCodePinScreen({ navigation, route }: ScreenProps<'ConfirmDealGenerateCode'>) {
  const isSending = useAppSelector(selectIsPinStepRunning);
  const close = () => closeOwnRoute(navigation, route);

  useCloseWhenLeft(close);
  // An earlier release may have gone through.
  useLostAnswer('dealStatus', (dealId) => {
    if (dealId === String(route.params.dealId)) close();
  });

  // Who comes back, perhaps from a look at the bank account, would take the keypad for the way into the application.
  const onLeft = useEffectEvent(() => {
    if (!isSending) close();
  });
  useEffect(() => onBackground(() => onLeft()), []);

  return <PinModeScreen mode={releaseMode(route.params)} />;
}
